using System.Collections;

/// <summary>T puts an effect on some units and counts its seconds over them, Y takes it off, U counts seconds over the hero.</summary>
public sealed class EffectsTest : Component
{
    public enum UnitType { Player = 0, Enemy = 1, Furniture = 2 }

    public required EffectContainer effect;
    public UnitType unitType;

    /// <summary>Shows the seconds as bubbles.</summary>
    public bool showLength;

    /// <summary>Seconds that U counts.</summary>
    public int playerTimer = 10;

    /// <summary>T starts again while a test runs; Y does nothing.</summary>
    public bool multistart;

    private readonly Dictionary<Unit, Routine> effectTimers = [];
    private int totalCount, finishedCount;
    private ISpecialEffect? curEffect;
    private bool playerTimerStarted;

    public bool isStarted { get; private set; }

    protected override void Frame()
    {
        if (TestKeys.WasPressed(Key.U) && !playerTimerStarted && PlayerManager.instancePlayer is { } hero) StartRoutine(CountOver(hero));
        if (TestKeys.WasPressed(Key.T) && (!isStarted || multistart)) StartTest();
        if (TestKeys.WasPressed(Key.Y) && isStarted && !multistart) StopTest();
    }

    private Unit[] GetUnits() => (unitType, ZoneManager.Instance?.actualRoom) switch
    {
        (UnitType.Player, _) => PlayerManager.instancePlayer is { } hero ? [hero] : [],
        (UnitType.Enemy, { } room) => [.. room.enemiesContainer.GetAllBelow<UnitEnemy>()],
        (UnitType.Furniture, { } room) => [.. room.roomPropsContainer.GetAllBelow<Unit>()],
        _ => [],
    };

    private void StartTest()
    {
        var units = GetUnits();
        totalCount = units.Length;
        finishedCount = 0;
        isStarted = totalCount > 0;
        foreach (var unit in units)
        {
            curEffect = effect.effectFactory!.GetEffect();
            unit.SetEffect(curEffect, unit.Object.position);
            effectTimers[unit] = StartRoutine(Time(unit, effect.effectFactory.duration));
        }
    }

    private void StopTest()
    {
        foreach (var (unit, timer) in effectTimers)
        {
            if (unit.exists && curEffect != null) unit.GetEffectManager()?.RemoveCommonEffect(curEffect.GetEffectVisualType(), removeAll: false);
            timer.Stop();
        }
        effectTimers.Clear();
        isStarted = false;
    }

    private IEnumerator Time(Unit unit, int duration)
    {
        for (int t = 0; t < duration; t++)
        {
            Show(t == 0 ? "Start" : $"{t}", unit);
            yield return Wait.Seconds(1);
        }
        if (duration > 0) Show("End", unit);
        if (++finishedCount >= totalCount) isStarted = false;
    }

    private IEnumerator CountOver(Unit hero)
    {
        playerTimerStarted = true;
        for (int t = 0; t <= playerTimer; t++)
        {
            Show($"{t}", hero);
            if (t < playerTimer) yield return Wait.Seconds(1);
        }
        playerTimerStarted = false;
    }

    private void Show(string text, Unit unit)
    {
        if (showLength && unit.exists) GameUIMessages.DisplayBubbleText(text, unit.Object.position);
    }
}

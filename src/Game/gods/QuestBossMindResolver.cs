using GamePlayEvents;
using StorePlatfroms;
using static LegenderyInfoItemDatabase;

/// <summary>Opens a god's fight with his dialogue, and then drains the hero's mind by the share of that god's lore that is still missing.</summary>
public sealed class QuestBossMindResolver : Component, IAnswerCallback
{
    /// <summary>Cleared when the lose overlay appears, so that the hero's death no longer counts as a defeat of its own.</summary>
    public static bool playerIsAlive;

    /// <summary>The second follows the first only when the lore is complete.</summary>
    public required DialogEvent firstDialogue, secondDialogue;
    public required LegenderyInfoItemDatabase dataBase;
    public required BossesType bossType;
    public required GamePlayEvent playerLoseEvent;

    /// <summary>Seconds between two drains.</summary>
    public float delayTime = 10;

    /// <summary>The change of mind in one drain when all lore is missing.</summary>
    public float mindDamage = -5;

    private float timer;

    public static QuestBossMindResolver? Inst { get; private set; }

    public bool isActive { get; private set; }

    private int MissingPercent => dataBase.GetMindPercent(bossType);

    public static void PlayerWin()
    {
        if (Inst is not { exists: true } resolver) return;
        resolver.StopDamage();
        if (resolver.MissingPercent != 0) StorePlatformManager.UnlockAchievement(nameof(AchivementsId.KILL_BOSS_OUT_INFO));
        StorePlatformManager.achievementResolver?.CheckKillAllBosses();
        if (PlayerManager.instancePlayer is { } hero) StorePlatformManager.achievementResolver?.PlayerKillingBosses(hero.heroType);
    }

    public void StartDamage()
    {
        if (isActive) return;
        firstDialogue.Run(this);
        timer = 0;
        isActive = true;
        GlobalTime.onUpdate += Press;
        GamePlayStateManager.Inst!.specialDie = PlayerDie;
        playerIsAlive = true;
    }

    /// <summary>Ends the drain, and a death leads to the ordinary screen again.</summary>
    public void StopDamage()
    {
        isActive = false;
        GlobalTime.onUpdate -= Press;
        GamePlayStateManager.Inst?.specialDie = null;
    }

    public void Call(string message)
    {
        if (MissingPercent <= 0) secondDialogue.Run(null);
    }

    public bool Understands(string message) => true;

    public void PlayerDie()
    {
        if (playerIsAlive) playerLoseEvent.Run(null);
        else GameplayUIManager.Inst?.ShowUIElement(UIDieScreen.Element);
    }

    protected override void Enabled() => Inst = this;

    protected override void Destroyed() => GlobalTime.onUpdate -= Press;

    private void Press()
    {
        if (GamePlayStateManager.Inst?.getInputState != InputCharacterState.Enable) timer = 0;
        else if (PlayerManager.instancePlayer is { isDead: false } hero && (timer += Clock.delta) >= delayTime)
        {
            timer = 0;
            if (MissingPercent is > 0 and var missing)
                hero.SetEffect(new ModifyStat(UnitStat.Mind, missing / 100f * mindDamage, 0, isPeriodic: false, isInstant: true), hero.Object.position);
        }
    }

    [Reset]
    private static void Reset()
    {
        playerIsAlive = false;
        Inst = null;
    }
}

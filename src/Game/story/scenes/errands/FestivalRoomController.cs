using System.Collections;
using GamePlayEvents;

/// <summary>Holds the hero at her first arrival and opens a dialogue. Its answer "Wrong", or a blow at one of them, wakes the room's dormant figures.</summary>
public sealed class FestivalRoomController : Component, IAnswerCallback
{
    public const string WrongAnswer = "Wrong";

    public required DialogEvent dialog;

    /// <summary>Seconds of real time.</summary>
    public float waitSecondForStartDialog = 3;
    public bool isActivate;
    public EnemyNPC[] enemies = [];

    private ZoneManager? zone;

    /// <summary>At the start of a zone the arrival waits until play begins.</summary>
    public void StartEnterHeroInRoo()
    {
        StopListening();
        if (GamePlayStateManager.Inst is not { isInitialize: true })
        {
            GamePlayStateManager.OnGamePlayIsInitialize += StartEnterHeroInRoo;
            return;
        }
        isActivate = true;
        enemies = [.. ZoneManager.Instance!.actualRoom!.enemiesContainer.GetAllBelow<EnemyNPC>()];
        enemies.Watch(ActivateAllEnemies);
        StartRoutine(Wait());
    }

    public bool Understands(string message) => message == WrongAnswer;

    public void Call(string message)
    {
        if (Understands(message)) ActivateAllEnemies();
    }

    public void ActivateAllEnemies() => enemies.WakeAll(ActivateAllEnemies);

    protected override void Enabled()
    {
        if (isActivate) Object.SetActive(false);
        else (zone = ZoneManager.Instance)?.RoomChangeEnd += StartEnterHeroInRoo;
    }

    protected override void Disabled() => StopListening();

    private void StopListening()
    {
        zone?.RoomChangeEnd -= StartEnterHeroInRoo;
        GamePlayStateManager.OnGamePlayIsInitialize -= StartEnterHeroInRoo;
    }

    private IEnumerator Wait()
    {
        using (GamePlayStateManager.Inst!.inputOff.Hold(this)) yield return Engine.Wait.RealSeconds(waitSecondForStartDialog);
        dialog.Run(this);
    }
}

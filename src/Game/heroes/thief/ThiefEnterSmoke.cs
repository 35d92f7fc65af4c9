/// <summary>The Thief breaks a smoke pellet. She is hidden at once; the clip only shows it.</summary>
public sealed class ThiefEnterSmoke(Thief thief) : StandingAction(thief)
{
    private const string EnterSmokeAnimKey = "EnterSmoke";

    protected override float EnergyCost => thief.smokeCost;

    protected override bool IsReady => !isBusy && !thief.isInSmoke;

    public override void Start()
    {
        base.Start();
        Play(EnterSmokeAnimKey, player.faceDirection, 1 / thief.smokeAnimTime);
        SpendEnergy();
        player.unitSfx.PlaySound(thief.smokeSound);
        thief.EnterSmoke();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnAnimationEnd") End();
    }

    public override void Finish()
    {
        base.Finish();
        StopPlaying(EnterSmokeAnimKey);
    }
}

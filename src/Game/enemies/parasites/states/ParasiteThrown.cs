/// <summary>Tumbles through the air while a trap moves it. The clip lasts one second at speed 1.</summary>
public sealed class ParasiteThrown(Parasite parasite) : EnemyState(parasite)
{
    private float duration, landingTime;                            // seconds

    private bool isThrown => Clock.now < landingTime;

    public void SetDuration(float seconds) => duration = seconds;

    public override void Start()
    {
        if (duration <= 0) Log.Error("Throw duration is not set");
        landingTime = Clock.now + duration;
        enemy.anim.speed = duration > 0 ? 1 / duration : 1;
        enemy.anim.SetFlag("Throw", true);
        parasite.ShowOnFloor(false);
    }

    public override void Update()
    {
        if (!isThrown) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Throw", false);
        enemy.anim.speed = 1;
        parasite.ShowOnFloor(true);
    }
}

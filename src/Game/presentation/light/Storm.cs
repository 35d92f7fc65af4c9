/// <summary>Strikes at random intervals while its room is shown, sometimes with thunder.</summary>
public abstract class Storm : Component
{
    /// <summary>Seconds.</summary>
    public float minTimeBetweenStrikes = 5, maxTimeBetweenStrikes = 15;
    public SoundClips thunder = "World/Thunder";

    /// <summary>Percent.</summary>
    public int thunderProbability = 30;

    private float currentTime;

    protected float nextStrikeTime { get; set; }
    protected bool isInit { get; private set; }

    /// <summary>Runs once, before the first strike.</summary>
    protected abstract void Prepare();

    protected abstract void Strike();

    protected void Init()
    {
        if (isInit) return;
        isInit = true;
        DrawPause();
        Prepare();
    }

    protected bool RollThunder() => SceneryDice.Dice(thunderProbability);

    /// <summary>It is heard alike everywhere in the room.</summary>
    protected void SoundThunder() => SoundManager.Instance?.GetAudioSource().SetClip(thunder).SetType(Sounds.AudioType.Environment)
        .SetPosition(CameraView.main?.Object.position ?? Object.position).Play();

    protected override void Started() => Init();

    protected override void Frame()
    {
        currentTime += Clock.delta;
        if (currentTime < nextStrikeTime) return;
        Strike();
        currentTime = 0;
        DrawPause();
    }

    private void DrawPause() => nextStrikeTime = SceneryDice.Float(minTimeBetweenStrikes, maxTimeBetweenStrikes);
}

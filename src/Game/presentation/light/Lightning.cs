using System.Collections;

/// <summary>Lightning in the open: the ambient light flashes towards white and back. It draws nothing of its own.</summary>
public sealed class Lightning : Storm
{
    private const float ThunderDelay = 1;                           // seconds after the peak

    /// <summary>Seconds of a flash.</summary>
    public float strikeTime = .4f;

    private float currentAnimTime;
    private Color startColor;

    private float halfStrikeTime => strikeTime / 2;

    /// <summary>Makes it strike in the next frame.</summary>
    public void PlayThunder()
    {
        Init();
        nextStrikeTime = 0;
    }

    /// <summary>After a jump the room is shown before its light is set, so the room is asked.</summary>
    protected override void Prepare() => startColor = Object.GetAbove<Room>()?.AmbientLight ?? Lighting.ambient;

    protected override void Strike() => StartRoutine(Flash());

    protected override void Disabled()
    {
        StopRoutines();
        currentAnimTime = 0;
        if (isInit) Lighting.ambient = startColor;
    }

    [Template("Objects/Lightning")]
    private static SceneObject Plan() => new SceneObject(nameof(Lightning)).Add<Lightning>().Object;

    /// <summary>Each half goes half of its way, so the light jumps at the peak and at the end.</summary>
    private IEnumerator Flash()
    {
        while (Blend(startColor, Color.White)) yield return null;
        if (RollThunder()) StartRoutine(Thunder());
        while (Blend(Color.White, startColor)) yield return null;
        Lighting.ambient = startColor;
    }

    /// <summary>One frame of a half. Returns false when the half is over, and rewinds the clock.</summary>
    private bool Blend(Color from, Color to)
    {
        if (currentAnimTime >= halfStrikeTime)
        {
            currentAnimTime = 0;
            return false;
        }
        currentAnimTime += Clock.delta;
        Lighting.ambient = new(Color.Lerp(from, to, currentAnimTime / strikeTime), 1f);
        return true;
    }

    private IEnumerator Thunder()
    {
        yield return Wait.Seconds(ThunderDelay);
        SoundThunder();
    }
}

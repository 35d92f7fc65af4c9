using System.Collections;

/// <summary>The burning ground that a blast leaves: small flames that grow, burn for a given time and shrink away.</summary>
public sealed class FireAreaVFX : Component, ISceneObjectDestroy
{
    private const int Flames = 18;
    private const float Radius = 1.3f, GoldenAngle = 137.5f;        // units; degrees
    private static readonly RangedFloat firstScale = new(.05f, .3f), lastScale = new(.1f, .8f);

    public SpriteView[] sprites = [];

    /// <summary>Scale units a second.</summary>
    public float speedLights;

    /// <summary>How many flames are drawn to stay hidden; one may be drawn twice.</summary>
    public float amountDisabeRandomLights;
    public LightSource? glow;
    private Routine? growth;

    /// <summary>Flames on a spiral, which covers a disc evenly.</summary>
    public static void AddTo(SceneObject blast)
    {
        var fire = blast.Add(new FireAreaVFX { speedLights = 2, amountDisabeRandomLights = 4 });
        fire.sprites = [.. Enumerable.Range(0, Flames).Select(i =>
        {
            var flame = blast.Child("Flame", o => o.localPosition = AngleHelper.GetPos(default, i * GoldenAngle, Radius * MathF.Sqrt((i + .5f) / Flames)));
            var view = PropPicture.Show(flame, i < Flames / 2 ? "Traps/Flame" : "Traps/FlameSmall", "Player");
            view.isLit = false;
            flame.Get<Animator>()!.speed = GameRandom.common.Float(.8f, 1.2f);
            return view;
        })];
        fire.glow = blast.With(Lights.Brazier).Crackling().Get<LightSource>();
    }

    public void Destroy(float time) => StartRoutine(DisableLights(time));

    protected override void Enabled()
    {
        foreach (var flame in sprites) flame.enabled = true;
        for (int i = 0; i < amountDisabeRandomLights; i++) sprites[RandomHelper.Index(sprites.Length)].enabled = false;
        StopRoutines();
        growth = StartRoutine(ActivateLights());
    }

    /// <summary>The pool moves the patch after it was enabled. Flames that would stand in a wall stay hidden.</summary>
    private IEnumerator ActivateLights()
    {
        Scatter(firstScale);
        yield return null;
        if (ZoneManager.Instance?.actualRoom is { } room)
            foreach (var flame in sprites) flame.enabled &= room.IsPointWithinRoom(flame.Object.position);
        while (!ScaleTowards(1)) yield return null;
    }

    private IEnumerator DisableLights(float time)
    {
        yield return Wait.Seconds(time);
        growth?.Stop();                                             // growth and fade would cancel out
        Scatter(lastScale);
        while (sprites[0].Object.localScale != Vector2.Zero)
        {
            ScaleTowards(0);
            yield return null;
        }
        Object.SetActive(false);
    }

    private void Scatter(RangedFloat scales)
    {
        foreach (var flame in sprites) flame.Object.localScale = new(scales.random);
    }

    /// <summary>Returns true when all flames have that scale.</summary>
    private bool ScaleTowards(float goal)
    {
        float step = Clock.delta * speedLights;
        bool areThere = true;
        foreach (var flame in sprites)
        {
            float scale = flame.Object.localScale.X;
            scale = MathF.Abs(goal - scale) <= step ? goal : scale + MathF.CopySign(step, goal - scale);
            flame.Object.localScale = new(scale);
            areThere &= scale == goal;
        }
        glow?.intensity = sprites[0].Object.localScale.X;
        return areThere;
    }
}

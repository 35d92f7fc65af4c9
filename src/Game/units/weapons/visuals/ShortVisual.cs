/// <summary>Builds short-lived visuals: a glowing animation and a light on the floor.</summary>
internal static class ShortVisual
{
    public static readonly Color Gold = Colors.Parse("ffd27a"), Red = Colors.Parse("ff6a4a"), Blue = Colors.Parse("8ac6ff"),
        Violet = Colors.Parse("bf59ff"), Sea = Colors.Parse("42ffca"), Green = Colors.Parse("8aff5a");

    /// <summary>Slightly more than the height at which shots fly, in units, so that a visual is drawn in front of the unit it meets.</summary>
    public const float BreastHigh = .7f;

    /// <summary>Builds a visual that is sorted as being in the air.</summary>
    public static SceneObject InAir(string look, Action<SceneObject> build)
    {
        var made = Build(look, build);
        made.Get<SpriteView>()!.nearer = BreastHigh;
        return made;
    }

    /// <param name="look">One of "Effects".</param>
    public static SceneObject Build(string look, Action<SceneObject> build)
    {
        var made = new SceneObject(look);
        Show(made, look);
        build(made);
        return made;
    }

    public static SpriteView Show(SceneObject on, string look)
    {
        var view = on.Add<SpriteView>(v =>
        {
            v.sortingLayer = "Player";
            v.isLit = false;
        });
        on.Add<Animator>(a => a.look = Sprites.GetLook("Effects/" + look));
        return view;
    }

    /// <param name="radius">The radius in units.</param>
    public static void Shine(SceneObject on, Color color, float radius, float intensity = 1) =>
        on.Add<LightSource>(l =>
        {
            l.color = color;
            l.radius = radius;
            l.intensity = intensity;
            l.castsShadows = false;
        });
}

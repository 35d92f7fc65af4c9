/// <summary>The arc that a strike draws into the air, where it reaches.</summary>
public static class Slash
{
    private const float ArcRadius = .65f;                           // units from the middle of the picture to where it would still hit

    /// <param name="reach">Units from the middle of the striker's body.</param>
    public static void Show(Template template, SceneObject striker, Direction4 side, float reach)
    {
        var arc = template.Make(striker, striker.position + AngleHelper.Direction2Vector(side) * (reach - ArcRadius));
        arc.rotation = AngleHelper.Direction2EulerZ(side);
        var view = arc.Get<SpriteView>()!;
        view.flipY = side == Direction4.Left;                       // always from above
        if (striker.GetBelow<SpriteView>() is { } figure) view.Join(figure, isBehind: side == Direction4.Up);
    }

    [Template("Slashes/Steel")] private static SceneObject Steel() => Arc("Slash");
    [Template("Slashes/Lash")] private static SceneObject Lash() => Arc("Lash");
    [Template("Slashes/Claws")] private static SceneObject Claws() => Arc("Clawmark");
    [Template("Slashes/Plague")] private static SceneObject Plague() => Arc("ClawmarkGreen");
    [Template("Slashes/Rend")] private static SceneObject Rend() => Arc("Rend");
    [Template("Slashes/Heavy")] private static SceneObject Heavy() => Arc("SlashBig");
    [Template("Slashes/Foe")] private static SceneObject Foe() => Arc("SlashRed");

    private static SceneObject Arc(string look) => ShortVisual.Build(look, arc => arc.Add<AnimationDestroy>());
}

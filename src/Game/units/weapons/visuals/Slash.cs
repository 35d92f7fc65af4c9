/// <summary>The arc that a strike draws into the air, where it reaches.</summary>
public sealed class Slash : ClipListener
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

    protected override void OnClipEvent(string name)
    {
        if (name == "OnAnimationEnd") Object.Destroy();
    }

    [Template("Slashes/Steel")] private static SceneObject Steel() => ShortVisual.Build("Slash", o => o.Add<Slash>());
    [Template("Slashes/Lash")] private static SceneObject Lash() => ShortVisual.Build("Lash", o => o.Add<Slash>());
    [Template("Slashes/Claws")] private static SceneObject Claws() => ShortVisual.Build("Clawmark", o => o.Add<Slash>());
    [Template("Slashes/Plague")] private static SceneObject Plague() => ShortVisual.Build("ClawmarkGreen", o => o.Add<Slash>());
    [Template("Slashes/Rend")] private static SceneObject Rend() => ShortVisual.Build("Rend", o => o.Add<Slash>());
    [Template("Slashes/Heavy")] private static SceneObject Heavy() => ShortVisual.Build("SlashBig", o => o.Add<Slash>());
    [Template("Slashes/Foe")] private static SceneObject Foe() => ShortVisual.Build("SlashRed", o => o.Add<Slash>());
}

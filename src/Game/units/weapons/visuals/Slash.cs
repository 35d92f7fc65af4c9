/// <summary>The trace that a strike leaves in the air: as large as the area it hits, and from its first frame on where the weapon is.</summary>
public static class Slash
{
    private const int Smallest = 18, Largest = 54;                  // reaches in pixels for which sweeps are drawn
    private const float BeforeTheStruck = .5f;                      // units
    private const string Round = "SlashRound";

    /// <param name="middle">Units from the middle of the striker's body to the middle of what the strike hits.</param>
    /// <param name="radius">Units that it hits around there. If the striker stands within, it sweeps all round him.</param>
    /// <param name="largest">Units that a sweep is at most large: a low body doesn't swing as far as it reaches.</param>
    /// <param name="angle">The angle of the blow, if it isn't that of the side.</param>
    public static void Show(Template template, SceneObject striker, Direction4 side, float middle, float radius,
        float largest = float.MaxValue, float? angle = null)
    {
        float way = angle ?? AngleHelper.Direction2EulerZ(side);
        var trace = template.Make(striker, AngleHelper.GetPos(striker.position, way, middle + radius));
        trace.rotation = way;
        var view = trace.Get<SpriteView>()!;
        view.flipY = side == Direction4.Left;                       // always from above
        if (trace.Get<Sweep>() is { } sweep)
            trace.Get<Animator>()!.look = radius > middle ? LookFor(Round, radius) : LookFor(sweep.look, MathF.Min(middle + radius, largest));
        if (striker.GetBelow<SpriteView>() is not { } figure) return;
        view.Join(figure, isBehind: side == Direction4.Up);
        if (side != Direction4.Up) view.nearer += BeforeTheStruck;
    }

    /// <summary>Returns the look whose size comes nearest.</summary>
    private static LookData? LookFor(string name, float reach) => Enumerable.Range(Smallest, Largest - Smallest + 1)
        .OrderBy(size => MathF.Abs(size - reach * PixelGrid.PixelsPerUnit))
        .Select(size => Sprites.FindLook($"Effects/{name}_{size}")).First(look => look != null);

    [Template("Slashes/Steel")] private static SceneObject Steel() => Sweeping("Slash", 48);
    [Template("Slashes/Heavy")] private static SceneObject Heavy() => Sweeping("SlashBig", 54);
    [Template("Slashes/Foe")] private static SceneObject Foe() => Sweeping("SlashRed", 36);
    [Template("Slashes/Thrust")] private static SceneObject Thrust() => Trace("Thrust");
    [Template("Slashes/Prongs")] private static SceneObject Prongs() => Trace("ThrustRed");
    [Template("Slashes/Lash")] private static SceneObject Lash() => Trace("Lash");
    [Template("Slashes/Claws")] private static SceneObject Claws() => Trace("Clawmark");
    [Template("Slashes/Plague")] private static SceneObject Plague() => Trace("ClawmarkGreen");
    [Template("Slashes/Rend")] private static SceneObject Rend() => Trace("Rend");

    private static SceneObject Trace(string look) => ShortVisual.Build(look, trace => trace.Add<AnimationDestroy>());

    private static SceneObject Sweeping(string look, int usual)
    {
        var made = Trace($"{look}_{usual}");
        made.Add(new Sweep { look = look });
        return made;
    }

    /// <summary>A trace that has a look for each reach.</summary>
    private sealed class Sweep : Component
    {
        /// <summary>What their names begin with.</summary>
        public string look = "";
    }
}

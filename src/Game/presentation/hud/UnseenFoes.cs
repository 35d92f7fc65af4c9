/// <summary>
/// Eyes in the dark for each foe who sees the hero and can't be seen himself: at the edge beyond which he stands, or beside the
/// instruments that hide him. They are red while he is near enough to shoot.
/// </summary>
public sealed class UnseenFoes : Component
{
    public const string Watching = "Ui/Eyes_Watching", Aiming = "Ui/Eyes_Aiming";
    private const int Inset = 12, Flasks = 92, FlasksHigh = 80;     // pixels: from the edge; the corner that eye and flasks fill
    private const int BossTube = 42;                                // pixels from the top, with the name

    private readonly List<Image> marks = [];

    protected override void Frame()
    {
        int shown = 0;
        if (ZoneManager.Instance?.actualRoom is { } room && PlayerManager.instancePlayer is { exists: true } hero && CameraView.main is { } camera)
            foreach (var foe in room.enemyList)
            {
                if (!IsWatching(foe)) continue;
                var at = camera.ToScreen(foe.Center) / Ui.scale;
                if (IsInSight(at)) continue;
                var place = Inside(camera.ToScreen(hero.Center) / Ui.scale, at, top: room.config.IsBoss ? BossTube : Inset);
                Show(shown++, place, foe.IsWithinShootRange() ? Aiming : Watching);
            }
        for (int i = shown; i < marks.Count; i++) marks[i].enabled = false;
    }

    /// <summary>One who hides, and so can't be hit, isn't given away.</summary>
    private static bool IsWatching(UnitEnemy foe) =>
        foe is { exists: true, isRunning: true, isDead: false, damageReciever.enabled: true } && foe.IsPlayerSeen();

    private static bool IsInSight(Vector2 at) =>
        new Rectangle(Point.Zero, Ui.pixels).Contains(at) && (at.X > Flasks || at.Y < Ui.pixels.Y - FlasksHigh);

    /// <summary>Where the line from the hero to the foe leaves the picture, so that shots come from the mark.</summary>
    private static Vector2 Inside(Vector2 hero, Vector2 foe, int top)
    {
        Vector2 least = new(Inset, top), most = Ui.pixels.ToVector2() - new Vector2(Inset);
        hero = Vector2.Clamp(hero, least, most);
        Vector2 way = foe - hero, inside = Vector2.Clamp(foe, least, most) - hero;
        return BesideFlasks(hero + way * MathF.Min(way.X == 0 ? 1 : inside.X / way.X, way.Y == 0 ? 1 : inside.Y / way.Y));
    }

    private static Vector2 BesideFlasks(Vector2 at)
    {
        float right = Flasks + Inset, above = Ui.pixels.Y - FlasksHigh - Inset;
        if (at.X >= right || at.Y <= above) return at;
        return right - at.X < at.Y - above ? new(right, at.Y) : new(at.X, above);
    }

    private void Show(int number, Vector2 at, string sprite)
    {
        if (number == marks.Count) marks.Add(Widgets.Mark(Object, sprite, 0, 0));
        var mark = marks[number];
        mark.enabled = true;
        mark.sprite = sprite;
        mark.rect.Put(MathF.Round(at.X), MathF.Round(at.Y), 0, 0);
    }

    [HudPart]
    private static void Make(UIBattleScreen hud) => hud.Object.Element("Unseen foes", rect => rect.Span()).Add<UnseenFoes>();
}

/// <summary>Counts what foes shoot, throw and cast at the hero, and how much of it leaves from outside the picture. Bosses are left out.</summary>
internal sealed class ShotsInView
{
    private const int MostNames = 3;
    private const float Aimed = .8f;                                // units at which a shot that is meant for him passes him at most
    private const float Hand = 1;                                   // units from him, in which he throws himself

    /// <summary>A window with one of the smallest pictures: 13.3 by 7.5 units.</summary>
    private static readonly Point window = new(1280, 720);

    private readonly Dictionary<string, (int All, int Unseen)> shooters = [];
    private HashSet<Component> before = [], now = [];

    public static void SetWindow() => Display.Current.SetSize(window.X, window.Y, fullScreen: false);

    /// <summary>Call it in each frame.</summary>
    public void Look(TestGame game)
    {
        (before, now) = (now, before);
        now.Clear();
        HashSet<Vector2> muzzles = [];                              // pellets count as one
        foreach (var shot in World.FindAll<Bullet>())
            if (shot.Object.layer == Layers.FoeShot && IsNew(shot) && IsAimedAt(game.Hero, shot)) muzzles.Add(shot.Object.position);
        foreach (var thrown in World.FindAll<GrenadeProp>())
            if (IsNew(thrown) && Vector2.Distance(thrown.Object.position, game.Hero.Center) > Hand) muzzles.Add(thrown.Object.position);
        foreach (var thorn in World.FindAll<GroundThorn>())
            if (IsNew(thorn) && game.Boss is { } caster) muzzles.Add(caster.Center);
        foreach (var from in muzzles) Count(game, from);
    }

    public void Add(ShotsInView other)
    {
        foreach (var (kind, (all, unseen)) in other.shooters) Add(kind, all, unseen);
    }

    public override string ToString()
    {
        var (all, unseen) = (shooters.Values.Sum(count => count.All), shooters.Values.Sum(count => count.Unseen));
        var worst = shooters.Where(pair => pair.Value.Unseen > 0).OrderByDescending(pair => pair.Value.Unseen).Take(MostNames)
            .Select(pair => $"{pair.Key} {pair.Value.Unseen} of {pair.Value.All}");
        return $"unseen shots {unseen} of {all}: {string.Join(", ", worst)}";
    }

    private bool IsNew(Component shot) => now.Add(shot) && !before.Contains(shot);

    private static bool IsAimedAt(UnitPlayer hero, Bullet shot)
    {
        Vector2 way = AngleHelper.DegreeToVector(shot.Object.rotation), toHero = hero.Center - shot.Object.position;
        return Vector2.Dot(way, toHero) > 0 && MathF.Abs(way.X * toHero.Y - way.Y * toHero.X) < Aimed;
    }

    private void Count(TestGame game, Vector2 from)
    {
        var shooter = World.FindAll<UnitEnemy>().MinBy(foe => Vector2.Distance(foe.Center, from));
        if (game.Boss is { monsterRole: EnemyRole.BigBoss } || shooter is null or { monsterRole: EnemyRole.BigBoss }) return;
        var pixel = CameraView.main!.ToScreen(from);
        bool isSeen = pixel.X >= 0 && pixel.Y >= 0 && pixel.X < window.X && pixel.Y < window.Y;
        Add(shooter.Object.name, 1, isSeen ? 0 : 1);
    }

    private void Add(string kind, int all, int unseen)
    {
        var sum = shooters.GetValueOrDefault(kind);
        shooters[kind] = (sum.All + all, sum.Unseen + unseen);
    }
}

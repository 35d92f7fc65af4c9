/// <summary>Counts the frames of a fight in which the interface hides the hero, or a foe that winds up within reach of him.</summary>
internal sealed class CoveredFigures : IUiBrush
{
    private const float Reach = 5;                                  // units from which a foe can hurt him
    private const float HiddenShare = .2f;                          // of a body
    private const int Opaque = 128;                                 // from here on nothing is made out behind it
    private static readonly Vector2 Body = new(.3f, .5f);           // half of it, in units

    private readonly List<(Rectangle Area, SpriteData Sprite)> pieces = [];
    private readonly Dictionary<UnitEnemy, FoeRhythm> rhythms = [];
    private readonly UiDrawing drawing = new();
    private Rectangle clip;

    public int frames { get; private set; }
    public int hidden { get; private set; }

    /// <summary>In how many frames each sprite took part in hiding somebody.</summary>
    private readonly Dictionary<SpriteData, int> culprits = [];

    public float share => frames == 0 ? 0 : (float)hidden / frames;

    public override string ToString() => $"{share:P1} of {frames} frames: "
        + string.Join(", ", culprits.OrderByDescending(pair => pair.Value).Take(8).Select(pair => $"{NameOf(pair.Key)} {pair.Value}"));

    /// <summary>Called after each frame.</summary>
    public void Look(TestGame game)
    {
        foreach (var foe in game.Room.enemyList) if (!rhythms.ContainsKey(foe)) rhythms[foe] = new(foe, []);
        if (!game.IsPlayable || game.Hero.isDead || !game.Room.enemyList.Exists(foe => !foe.isDead && foe.IsPlayerSeen())) return;
        Draw();
        frames++;
        bool isHidden = Hides(game.Hero.Center, game.Hero.mainSprite);
        foreach (var foe in game.Room.enemyList)
            if (!foe.isDead && Stagehand.IsExposed(foe) && rhythms[foe] is { IsAboutToStrike: true } or { IsAboutToShoot: true }
                && Vector2.Distance(foe.Center, game.Hero.Center) < Reach) isHidden |= Hides(foe.Center, foe.spriteRenderer);
        if (isHidden) hidden++;
    }

    /// <summary>Takes the interface as it is now.</summary>
    public void Draw()
    {
        pieces.Clear();
        clip = new(Point.Zero, Ui.pixels);
        drawing.Draw(this);
    }

    /// <summary>Counts only as much of a body as there is to see: some foes rise out of the floor.</summary>
    public bool Hides(Vector2 center, SpriteView sprite)
    {
        var view = CameraView.main!;
        Vector2 low = Vector2.Max(center - Body, sprite.bounds.min), high = Vector2.Min(center + Body, sprite.bounds.max);
        Vector2 from = view.ToScreen(new(low.X, high.Y)) / Ui.scale, to = view.ToScreen(new(high.X, low.Y)) / Ui.scale;
        var body = Rectangle.Intersect(new((int)from.X, (int)from.Y, (int)(to.X - from.X), (int)(to.Y - from.Y)), new(Point.Zero, Ui.pixels));
        if (body.Width <= 0 || body.Height <= 0) return false;
        var over = pieces.FindAll(piece => piece.Area.Intersects(body));
        int covered = 0;
        for (int y = body.Top; y < body.Bottom; y++)
            for (int x = body.Left; x < body.Right; x++)
                if (over.Exists(piece => piece.Area.Contains(x, y))) covered++;
        if (covered < HiddenShare * body.Width * body.Height) return false;
        foreach (var culprit in over.Select(piece => piece.Sprite).Distinct()) culprits[culprit] = culprits.GetValueOrDefault(culprit) + 1;
        return true;
    }

    public void Clip(Rectangle area) => clip = area;

    public void Use(string? material) { }

    /// <summary>The aim mark belongs on a foe, and the ring of a touch stick is painted see-through.</summary>
    public void Draw(in UiPiece piece)
    {
        if (piece.color.A < Opaque || piece.sprite == Sprites.Find("Ui/Aim") || piece.sprite == Sprites.Find("Ui/Touch_Stick")) return;
        var area = Rectangle.Intersect(clip, new(piece.at.ToPoint(), piece.size.ToPoint()));
        if (!area.IsEmpty && area.Size != Ui.pixels) pieces.Add((area, piece.sprite));
    }

    private static string NameOf(SpriteData sprite) => sprite.sheet.sprites.First(pair => pair.Value == sprite).Key;

    public void DrawSign(char sign, Vector2 at, float cell, ReadOnlySpan<Color> shades) { }
}

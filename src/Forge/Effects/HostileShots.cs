using System.Numerics;

namespace Forge;

/// <summary>What foes shoot. Each has a shape of its own in strong colours, a dark rim and a tail; gold, pale blue and white cores are the heroes'.</summary>
internal sealed class HostileShots() : Family(Page.Scene)
{
    private const int Frames = 4, Width = 36, Height = 19, HeadX = 26;

    /// <summary>How far out a point lies in a head of radius 1 that flies to the right: 0 in its heart, 1 on its edge.</summary>
    private delegate float Shape(Vector2 at, float time);

    /// <param name="colours">Palette letters, from the heart to the edge.</param>
    private static void Add(Sketchbook book, string name, Shape shape, float radius, string colours, float tail = 13, float wriggle = 0) =>
        book.Add(new Film("Hostile" + name, Frames, 60) { Loops = true },
            frame => Draw(shape, radius, colours, tail, wriggle, frame / (float)Frames), (HeadX, Height / 2));

    public override void Fill(Sketchbook book)
    {
        Add(book, "Red", Slug, 3.6f, "tts", tail: 16);
        Add(book, "Pellet", Ball, 3.4f, "tts", tail: 12);
        Add(book, "Fire", Blot, 4.6f, "qtts", tail: 17, wriggle: 2);
        Add(book, "Violet", Star, 5, "QQP", wriggle: 1);
        Add(book, "VioletBig", Eye, 6, "#QQP", tail: 17, wriggle: 2);
        Add(book, "Sea", Sickle, 5, "KJJ");
        Add(book, "SeaBig", Sickle, 7, "KKJJ", tail: 17);
        Add(book, "Green", Ball, 4.6f, "#BFEE", wriggle: 2.2f);
        Add(book, "Acid", Blot, 4.4f, "BFEE", tail: 15, wriggle: 1);
        Add(book, "Drop", Slug, 3.2f, "BFEE", tail: 1);
        Add(book, "DropTail", (_, _) => 1, 3.2f, "E", tail: 15, wriggle: 1);
        Add(book, "Blue", Dart, 4, "tQQT");
        Add(book, "Ice", Dart, 4.6f, "PQQT", tail: 9);
    }

    private static float Ball(Vector2 at, float time) => at.Length();

    private static float Slug(Vector2 at, float time) => new Vector2(at.X / 1.4f, at.Y * 1.1f).Length();

    private static float Eye(Vector2 at, float time) => new Vector2(at.X, at.Y * (1 + .3f * MathF.Abs(at.X))).Length();

    private static float Dart(Vector2 at, float time) => MathF.Abs(at.X) / 1.8f + MathF.Abs(at.Y);

    private static float Sickle(Vector2 at, float time) => MathF.Abs(at.X - .4f + at.Y * at.Y * 1.1f) * 1.6f + at.Y * at.Y * .7f;

    private static float Star(Vector2 at, float time) => Lobed(at, lobes: 4, depth: .3f, time);

    private static float Blot(Vector2 at, float time) => Lobed(at, lobes: 3, depth: .14f, time);

    private static float Lobed(Vector2 at, int lobes, float depth, float time) =>
        at.Length() / (1 + depth * MathF.Cos(MathF.Atan2(at.Y, at.X) * lobes + time * MathF.Tau));

    private static Picture Draw(Shape shape, float radius, string colours, float tail, float wriggle, float time) => Picture.Of(Width, Height, (x, y) =>
    {
        var at = new Vector2(x - HeadX, y - Height / 2);
        float away = shape(at / radius, time);
        if (away < 1) return Picture.Glowing | Palette.Letters[colours[(int)(away * colours.Length)]];
        float behind = -at.X / tail, wave = MathF.Sin((behind * 1.3f - time) * MathF.Tau);
        bool isTail = behind is > 0 and < 1 && MathF.Abs(at.Y - wriggle * behind * wave) < .5f + radius * .5f * (1 - behind);
        return isTail && (behind < .65f || wave > -.3f) ? Picture.Glowing | Picture.Mix(Palette.Letters[colours[^1]], Palette.Ink, .25f) & 0xffffff : 0;
    }).Outlined();
}

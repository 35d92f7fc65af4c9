namespace Forge;

/// <summary>What the heroes shoot and throw: gold, blue and pale, with white cores.</summary>
internal sealed class Shots() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book)
    {
        foreach (var (name, ramp, radius) in new[]
        {
            ("ShotGold", "gold", 3f), ("ShotPellet", "gold", 2f), ("ShotBlue", "blue", 3f),
        })
            book.Add(new Film(name, 2, 80) { Loops = true }, frame => Brush.Shot(ramp, radius, frame == 0 ? .45f : .7f));

        foreach (var (name, ramp) in new[] { ("StreakGold", "gold"), ("StreakBlue", "blue"), ("StreakPale", "bone") })
            book.Add(new Film(name, 1, 100) { Loops = true }, _ => Streak(ramp));

        book.Add(new Film("ShotFire", 4, 60) { Loops = true }, frame => Comet(Brush.Heat.Gold, frame));
        book.Add(new Film("ShotIce", 1, 100) { Loops = true }, _ => Picture.Map(
            ".....UV.........", "..U...VVVV......", "....UVVVoooVV...", "U.UVVVoooooooooV", "....TUUVVVVUU...", "..T...UUTT......", ".....TU.........")
            .Glowing());
        Add(book, "ShotBone", ".##....##.", "#no####no#", "#mnnnnnnm#", "#lm####lm#", ".##....##.");
        Add(book, "Knife", "....###.......", "####xx########", "#bccxx5555443#", "#####x#######.", "....###.......");
    }

    /// <summary>Draws a long thin shot with a thinner tail, for shots too fast to be seen as balls.</summary>
    private static Picture Streak(string ramp)
    {
        const int length = 20;
        var colours = Palette.Ramps[ramp];
        return Picture.Of(length, 3, (x, y) => y == 1
            ? x > length - 8 ? Brush.White : Picture.Glowing | colours[x > 5 ? ^1 : ^2]
            : x > length - 9 && x < length - 1 ? Picture.Glowing | colours[^2] : 0);
    }

    /// <summary>A flame that lies on its side, its head to the right.</summary>
    private static Picture Comet(Brush.Heat heat, int frame)
    {
        var flame = Brush.Flame(9, 15, frame / 4f, heat);
        return Picture.Of(flame.Height, flame.Width, (x, y) => flame[y, x]).Outlined();
    }

    private static void Add(Sketchbook book, string name, params string[] rows) =>
        book.Add(new Film(name, 1, 100) { Loops = true }, _ => Picture.Map(rows));
}

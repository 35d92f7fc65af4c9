namespace Forge;

/// <summary>"Portraits/Dagon" and the others: each god as he stands in his arena, reduced to fit the brass frame. They load no god's page.</summary>
internal sealed class GodPortraits() : Family(Page.Scene)
{
    private const int Margin = 4, Inner = Busts.Size - 2 * Margin;

    public override void Fill(Sketchbook book)
    {
        Add(new Dagon(), "Awake", height: 148, reduction: 4);
        Add(new Cthulhu(), "Rest2", height: 168, reduction: 3);
        Add(new Nyarlathotep(), "Idle", height: 176, reduction: 2);
        Add(new ShubNiggurath(), "Special", height: 176, reduction: 3);
        Add(new Azathoth(), "Listening", height: 126, reduction: 5);

        // The height is that of the portrait's middle above the floor, in pixels.
        void Add(Family god, string clip, int height, int reduction) =>
            book.Add("Portraits/" + god.Name, 0, 0, () => Framed(Sitting(god, clip, height, Inner * reduction).Reduced(reduction)));
    }

    /// <summary>A square of the backdrop with the god before it.</summary>
    private static Picture Sitting(Family god, string clip, int height, int side)
    {
        var picture = new Picture(side, side);
        picture.Fill(Palette.Ink);
        Likeness.Draw(picture, god, clip, side / 2, side / 2 + height, backdrop: $"Arenas/{god.Name}/Back");
        return picture;
    }

    private static Picture Framed(Picture face)
    {
        var portrait = Busts.Framed(new(), "blue");
        portrait.Blit(face, Margin, Margin);
        return portrait;
    }
}

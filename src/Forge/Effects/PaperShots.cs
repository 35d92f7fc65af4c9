namespace Forge;

/// <summary>What the bosses of the customs house and the theatre throw. The tickets flutter.</summary>
internal sealed class PaperShots() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book)
    {
        Add(book, "Ticket", "sssssssssss", "sttttstttts", ".tqqtsttqt.", ".ttttstttt.", "stqqtsttqts", "sssssssssss");
        book.Add(new Film("Parcel", 1, 100) { Loops = true }, _ => Picture.Of(16, 16, (x, y) =>
            x is 0 or 15 || y is 0 or 15 ? 0 : Floors.Tone(x is 7 or 8 || y is 7 or 8 ? "red" : "bone", x + y > 18 ? 2 : 3)).Outlined());
    }

    private static void Add(Sketchbook book, string name, params string[] rows) => book.Add(new Film(name, 2, 110) { Loops = true }, frame =>
    {
        var paper = Picture.Map(rows);
        var fluttering = new Picture(paper.Width + 2, paper.Height + 3);
        fluttering.Blit(paper.Crop(0, 0, paper.Width / 2, paper.Height), 1, 1 + frame);
        fluttering.Blit(paper.Crop(paper.Width / 2, 0, paper.Width - paper.Width / 2, paper.Height), 1 + paper.Width / 2, 2 - frame);
        return fluttering.Glowing().Outlined();
    });
}

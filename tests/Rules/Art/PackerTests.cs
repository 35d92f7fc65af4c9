using Forge;

public sealed class PackerTests : FreshStart
{
    private const int Pictures = 150, LongestSide = 90;
    private const float MostEmpty = .15f;                           // of the sheet

    /// <summary>Without a clear edge, a turned or enlarged picture would show pixels of its neighbour.</summary>
    [Test]
    public void A_sheet_holds_pictures_of_all_sizes_whole_with_a_clear_edge_and_little_room_to_spare()
    {
        var random = new Random(1);
        var sketches = Enumerable.Range(0, Pictures).Select(i => new Sketch($"{i}", Picture.Of(random.Next(1, LongestSide), random.Next(1, LongestSide),
            (_, _) => Picture.Solid | (uint)random.Next(256) * 0x010101), PivotX: 0, PivotY: 0)).ToList();
        Packer.Write(Folder, new Page("Mixed"), [.. sketches, sketches[0] with { Name = "Twin" }], []);

        var sheet = SheetFile.Read(Packer.IndexOf(Folder)).Single();
        var bytes = PackedFile.Read(Path.Combine(Packer.PixelsOf(Folder), sheet.page + SheetData.PixelEnding), sheet.bytes);
        var pixels = new Picture(sheet.width, sheet.height);
        Buffer.BlockCopy(bytes, 0, pixels.Pixels, 0, bytes.Length);
        foreach (var (name, picture, _, _, _, _) in sketches)
        {
            var place = sheet.sprites[name];
            uint[] WithEdge(Picture from, int left, int top) =>
                Picture.Of(picture.Width + 2, picture.Height + 2, (x, y) => from[left + x - 1, top + y - 1]).Pixels;
            Assert.That(WithEdge(pixels, place.x, place.y), Is.EqualTo(WithEdge(picture, 0, 0)), name);
        }
        Assert.That((sheet.sprites["Twin"].x, sheet.sprites["Twin"].y), Is.EqualTo((sheet.sprites["0"].x, sheet.sprites["0"].y)));
        Assert.That(sketches.Sum(sketch => sketch.Picture.Pixels.Length), Is.GreaterThan(sheet.width * sheet.height * (1 - MostEmpty)));
    }
}

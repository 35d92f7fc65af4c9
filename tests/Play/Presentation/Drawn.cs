/// <summary>What the interface would put on the screen, but for what its clipping cuts.</summary>
internal sealed class Drawn : List<UiPiece>, IUiBrush
{
    private bool isClipped;

    public Drawn() => new UiDrawing().Draw(this);

    public void Clip(Rectangle area) => isClipped = area.Size != Ui.pixels;

    public void Use(string? material) { }

    public void Draw(in UiPiece piece)
    {
        if (!isClipped) Add(piece);
    }

    public void DrawSign(char sign, Vector2 at, float cell, ReadOnlySpan<Color> shades) => Assert.Fail($"our letters lack {sign}");
}

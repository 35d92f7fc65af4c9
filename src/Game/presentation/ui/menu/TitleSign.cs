/// <summary>The game's name in gilded letters, the last word half under water. A name for which none are drawn is a headline.</summary>
public sealed class TitleSign : Component
{
    private const int Waves = 6, HeadlineSize = 3, HeadlineWidth = 600;
    private const float WaveSeconds = .22f;

    /// <summary>How far the eyes among the letters are open: 0 for shut lids, then 1 and 2.</summary>
    public int openEyes;

    private TextView words = null!;
    private Image letters = null!, water = null!, eyes = null!;
    private Vector2 place;
    private bool isCentred;
    private string name = "";

    /// <summary>Places the upper left corner, or the middle of the upper edge, at a distance from a point of the screen.</summary>
    public static TitleSign Make(SceneObject screen, int textId, int x, int y, Vector2 from, bool isCentred = false)
    {
        var letters = Widgets.Mark(screen, "", x, y, from);
        var words = Widgets.Headline(letters.Object, isCentred ? -HeadlineWidth / 2 : 0, 0, HeadlineWidth, "", isCentred ? Spot.Upper : null);
        words.textSize = HeadlineSize;
        words.color = Color.Transparent;
        var sign = letters.Object.Add(new TitleSign { letters = letters, words = words.Says(textId), isCentred = isCentred });
        sign.water = Widgets.Mark(letters.Object, "", 0, 0);
        sign.eyes = Widgets.Mark(letters.Object, "", 0, 0);
        sign.place = letters.rect.anchoredPosition;
        return sign;
    }

    protected override void Frame()
    {
        if (name != words.text) Write();
        water.sprite = Part($"Water_{(int)(Clock.frameNow / WaveSeconds) % Waves + 1}");
        eyes.sprite = Part($"Eyes_{openEyes}");
    }

    private void Write()
    {
        name = words.text;
        var drawn = Sprites.Find("Title/" + name);
        letters.sprite = drawn == null ? "" : "Title/" + name;
        words.color = drawn == null ? Color.White : Color.Transparent;
        int left = isCentred && drawn != null ? drawn.width / 2 : 0;
        letters.rect.anchoredPosition = place - new Vector2(left * Ui.UnitsPerPixel, 0);
    }

    /// <summary>Not every name has all parts.</summary>
    private string Part(string part) => $"{letters.sprite}/{part}" is var sprite && Sprites.Find(sprite) != null ? sprite : "";
}

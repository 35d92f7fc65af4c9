/// <summary>A typewriter key with a letter or word. Buttons of a controller and a mouse are pictures, named like "Keys/LB".</summary>
public sealed class KeyCap : Component
{
    private const int Room = 8;                                     // pixels beside the word
    private const int SpaceBarWidth = 29, ReturnWidth = 17;         // pixels
    private const string Pictures = "Keys/";

    /// <summary>Names that are longer than a key.</summary>
    private static readonly Dictionary<string, string> shown = new() { ["Minus"] = "-", ["Equals"] = "+" };

    private string name = "";
    private Image cap = null!;
    private TextView word = null!;
    private LayoutWish wish = null!;

    public static KeyCap Make(SceneObject parent, string key) => parent.Child("Key", own => Make(own).key = key).Get<KeyCap>()!;

    /// <summary>Makes the object itself a key, which is still blank.</summary>
    public static KeyCap Make(SceneObject own)
    {
        var made = own.Add<KeyCap>();
        made.cap = own.Add<Image>(image => image.takesPointer = false);
        made.wish = own.Add<LayoutWish>();
        made.word = own.Element<TextView>("Word", view =>
        {
            view.align = Spot.Upper;
            view.wraps = false;
            view.color = Theme.Strong;
            view.rect.Span();
        });
        return made;
    }

    /// <summary>The picture for a controller's button by the name that players read; the name itself where there is none.</summary>
    public static string ButtonPicture(string button)
    {
        var picture = Pictures + button switch
        {
            "LS" => "LeftStick",
            "RS" => "RightStick",
            "Start" => "Menu",
            _ => button.StartsWith("D-", StringComparison.Ordinal) || button.StartsWith("D -", StringComparison.Ordinal) ? "Cross" : button,
        };
        return Sprites.Find(picture) == null ? button : picture;
    }

    private static int LeastWidthOf(string key) => key switch { "˽" => SpaceBarWidth, "↵" => ReturnWidth, _ => Theme.KeyHeight };

    public string key
    {
        get => name;
        set
        {
            if (name == value) return;
            name = value;
            var picture = name.StartsWith(Pictures, StringComparison.Ordinal) ? Sprites.Find(name) : null;
            cap.sprite = picture == null ? "Ui/Key" : name;
            word.text = picture == null ? shown.GetValueOrDefault(name, name) : "";
            int width = picture?.width ?? Math.Max(LeastWidthOf(name), Fonts.WidthOf(word.text) + Room);
            (wish.width, wish.height) = (width * Ui.UnitsPerPixel, Theme.KeyHeight * Ui.UnitsPerPixel);
            cap.rect.size = new(width * Ui.UnitsPerPixel, Theme.KeyHeight * Ui.UnitsPerPixel);
        }
    }
}

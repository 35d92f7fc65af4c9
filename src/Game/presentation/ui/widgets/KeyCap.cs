/// <summary>A typewriter key with a letter or word; keys of a controller and a mouse have pictures of their own.</summary>
public sealed class KeyCap : Component
{
    private const int Room = 8;                                     // pixels beside the word
    private string name = "";
    private Image cap = null!;
    private TextView word = null!;
    private LayoutWish wish = null!;

    public static KeyCap Make(SceneObject parent, string key) => parent.Child("Key", own =>
    {
        var made = own.Add<KeyCap>();
        made.cap = own.Add<Image>(image => image.takesPointer = false);
        made.wish = own.Add<LayoutWish>();
        made.word = own.Element<TextView>("Word", view =>
        {
            (view.align, view.wraps, view.color) = (Spot.Upper, false, Theme.Strong);
            view.rect.Span();
        });
        made.key = key;
    }).Get<KeyCap>()!;

    public string key
    {
        get => name;
        set
        {
            if (name == value) return;
            name = value;
            var picture = Sprites.Find("Keys/" + name);
            cap.sprite = picture == null ? "Ui/Key" : "Keys/" + name;
            word.text = picture == null ? name : "";
            int width = picture?.width ?? Math.Max(Theme.KeyHeight, Fonts.WidthOf(name) + Room);
            (wish.width, wish.height) = (width * Ui.UnitsPerPixel, Theme.KeyHeight * Ui.UnitsPerPixel);
            cap.rect.size = new(width * Ui.UnitsPerPixel, Theme.KeyHeight * Ui.UnitsPerPixel);
        }
    }
}

namespace Engine;

/// <summary>One line that the player types. It listens while it is selected and active.</summary>
public sealed class InputField : Selectable, IClickNotice, ISubmitNotice
{
    private const float BlinkSeconds = .5f;
    private string own = "";
    private int place;
    private float start;                                            // of the view, when all fits

    /// <summary>Shows the text; it moves to the left when the caret would leave the field. The caret is a picture below it.</summary>
    public TextView view = null!;
    public Image? caret;

    public int longest = int.MaxValue;

    public event Action<string> Changed = delegate { };

    /// <summary>Raised when typing ends, by Return or because something else is selected.</summary>
    public event Action<string> Ended = delegate { };

    /// <summary>The field that receives typed text now, or null. While there is one, keys are not actions.</summary>
    public static InputField? active { get; private set; }

    public bool isTyping => active == this;

    public string text
    {
        get => own;
        set
        {
            value = value.Length > longest ? value[..longest] : value;
            if (own == value) return;
            own = value;
            place = Math.Min(place, own.Length);
            Show();
            Changed(own);
        }
    }

    /// <summary>How many characters stand before the caret.</summary>
    public int caretPlace { get => place; set { place = Math.Clamp(value, 0, own.Length); Show(); } }

    /// <summary>Selects the field and takes what is typed from the next frame on.</summary>
    public void Activate()
    {
        Select();
        if (!isUsable || isTyping) return;
        active?.End();
        active = this;
        Devices.isTextRead = true;
        caretPlace = own.Length;
    }

    public void End()
    {
        if (!isTyping) return;
        active = null;
        Devices.isTextRead = false;
        Show();
        Ended(own);
    }

    public void OnClick(PointerEvent pointer) => Activate();

    public void OnSubmit()
    {
        if (!isTyping) Activate();
    }

    public override void OnDeselected()
    {
        base.OnDeselected();
        End();
    }

    protected override void Created() => start = view.rect.anchoredPosition.X;

    protected override void Frame()
    {
        if (!isTyping) return;
        if (Devices.WasPressed(Key.LeftArrow)) caretPlace--;
        if (Devices.WasPressed(Key.RightArrow)) caretPlace++;
        if (Devices.WasPressed(Key.Home)) caretPlace = 0;
        if (Devices.WasPressed(Key.End)) caretPlace = own.Length;
        if (Devices.WasPressed(Key.Delete) && place < own.Length) text = own.Remove(place, 1);
        foreach (char letter in Devices.text)
        {
            if (letter is '\r' or '\n')
            {
                End();
                return;
            }
            Type(letter);
        }
        if (caret != null) caret.enabled = Clock.realNow % (2 * BlinkSeconds) < BlinkSeconds;
    }

    protected override void Disabled()
    {
        End();
        base.Disabled();
    }

    private void Type(char letter)
    {
        if (letter == '\b')
        {
            if (place == 0) return;
            place--;
            text = own.Remove(place, 1);
        }
        else if (!char.IsControl(letter) && own.Length < longest)
        {
            place++;
            text = own.Insert(place - 1, letter.ToString());
        }
    }

    private void Show()
    {
        view.text = RichText.Escape(own);
        float pen = view.WidthOf(own[..place]);
        view.rect.anchoredPosition = new(start - MathF.Max(0, pen + Ui.UnitsPerPixel - view.rect.size.X), view.rect.anchoredPosition.Y);
        if (caret == null) return;
        caret.enabled = isTyping;
        caret.rect.anchoredPosition = new(pen, caret.rect.anchoredPosition.Y);
    }

    [Reset]
    private static void Reset() => active = null;
}

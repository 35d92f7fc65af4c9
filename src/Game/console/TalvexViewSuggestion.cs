/// <summary>One suggestion row below the console's line. Hovering doesn't select it, so the line keeps the focus.</summary>
public sealed class TalvexViewSuggestion : Component
{
    public TalvexView view = null!;
    public TextView label = null!;
    private Button button = null!;

    /// <summary>True when the arrow keys have chosen this row.</summary>
    public bool isChosen { get => button.isOpen; set => button.isOpen = value; }

    /// <summary>Without a text the row is hidden.</summary>
    public void ShowSuggestion(string? s)
    {
        if (!string.IsNullOrEmpty(s)) label.text = s;
        Object.SetActive(!string.IsNullOrEmpty(s));
    }

    public void OnClick()
    {
        if (Object.isActive) view.OnSuggestionClicked(label.text);
    }

    protected override void Created()
    {
        button = Get<Button>()!;
        button.isSelectedByPointing = false;
        button.Clicked += OnClick;
    }
}

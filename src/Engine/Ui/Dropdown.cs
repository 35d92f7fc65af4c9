namespace Engine;

/// <summary>Chooses one of several entries from a list that opens on demand.</summary>
public sealed class Dropdown : Selectable, IClickNotice, ISubmitNotice, ICancelNotice
{
    private readonly List<Button> entries = [];
    private List<string> names = [];
    private int chosen;

    /// <summary>Raised with the number of the entry.</summary>
    public event Action<int> Changed = delegate { };

    /// <summary>Raised when the list has opened or closed.</summary>
    public event Action<bool> Opened = delegate { };

    /// <summary>Raised for each entry of an opening list, to add parts of the window's own.</summary>
    public event Action<Button, int> EntryMade = delegate { };

    /// <summary>Builds the open list with one button for each name, and returns the list and its buttons.</summary>
    public Func<Dropdown, (SceneObject List, List<Button> Entries)>? build;

    private SceneObject? list;

    public IReadOnlyList<string> options
    {
        get => names;
        set
        {
            Close();
            names = [.. value];
            chosen = Math.Clamp(chosen, 0, Math.Max(0, names.Count - 1));
            Refreshed(chosen);
        }
    }

    /// <summary>Raised when the shown entry must be written anew, also without a choice of the player.</summary>
    public event Action<int> Refreshed = delegate { };

    public int value
    {
        get => chosen;
        set
        {
            value = Math.Clamp(value, 0, Math.Max(0, names.Count - 1));
            if (chosen == value) return;
            chosen = value;
            Refreshed(chosen);
            Changed(chosen);
        }
    }

    public string shownText => chosen < names.Count ? names[chosen] : "";

    public void Open()
    {
        if (list != null || build == null || names.Count == 0 || !isUsable) return;
        (list, var made) = build(this);
        entries.AddRange(made);
        for (int i = 0; i < made.Count; i++)
        {
            int number = i;
            made[i].Clicked += () => Choose(number);
            EntryMade(made[i], i);
        }
        isOpen = true;
        Opened(true);
        if (chosen < made.Count) made[chosen].Select();
    }

    public void Close()
    {
        if (list == null) return;
        bool hadSelection = Selection.Current is { } current && current.IsBelow(list);
        list.Destroy();
        list = null;
        entries.Clear();
        isOpen = false;
        if (hadSelection) Select();
        Opened(false);
    }

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Left) OnSubmit();
    }

    public void OnSubmit()
    {
        if (list == null) Open(); else Close();
    }

    public void OnCancel() => Close();

    protected override void Disabled()
    {
        Close();
        base.Disabled();
    }

    private void Choose(int number)
    {
        Close();
        value = number;
    }
}

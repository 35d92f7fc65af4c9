/// <summary>Tells the console's window what happens in its line.</summary>
public sealed class TalvexViewInput : Component
{
    public TalvexView view = null!;

    protected override void Created()
    {
        var input = Get<InputField>()!;
        input.Ended += onEndEdit;
        input.Changed += onChangeEdit;
    }

    /// <summary>Typing also ends when something else is clicked; only Return means the line.</summary>
    private void onEndEdit(string line)
    {
        if (Devices.Text.Contains('\r')) view.OnInput();
    }

    private void onChangeEdit(string line) => view.OnChange();
}

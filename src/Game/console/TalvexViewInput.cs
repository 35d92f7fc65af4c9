/// <summary>Forwards the events of the input line to the console's window.</summary>
public sealed class TalvexViewInput : Component
{
    public TalvexView view = null!;

    protected override void Created()
    {
        var input = Get<InputField>()!;
        input.Ended += onEndEdit;
        input.Changed += onChangeEdit;
    }

    /// <summary>Editing also ends when something else is clicked; only Return submits the line.</summary>
    private void onEndEdit(string line)
    {
        if (Devices.text.Contains('\r')) view.OnInput();
    }

    private void onChangeEdit(string line) => view.OnChange();
}

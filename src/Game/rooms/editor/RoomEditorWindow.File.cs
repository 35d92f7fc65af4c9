using System.Collections;

/// <summary>The room editor and the room's file. Pieces are placed there with a text editor, mostly while both are open side by side.</summary>
public sealed partial class RoomEditorWindow
{
    private const string Offer = " F2 puts this room in its place.";
    private const float LookAgain = .5f;                            // seconds between two looks at the file

    /// <summary>The file as it was when it was last looked at.</summary>
    private string? seen;

    protected override void Enabled() => App.Quitting += TellWhatIsKept;

    protected override void Disabled() => App.Quitting -= TellWhatIsKept;

    private IEnumerator Watch()
    {
        while (true)
        {
            yield return Wait.RealSeconds(LookAgain);
            if (held == null && draft.written != seen) TakeOver();
        }
    }

    /// <summary>Shows what another program has written. Returns false when that can't be, and says why.</summary>
    private bool TakeOver()
    {
        seen = draft.written;
        if (!draft.isOutdated) return Say(null, "");
        string? refusal = draft.Reread();
        if (refusal != null && (draft.isChanged || seen == null)) refusal += "." + Offer;
        if (!Say(refusal, "The file was changed elsewhere, and is read again.")) return false;
        Show(mode);
        return true;
    }

    /// <summary>What another program has written is only replaced when the line on the screen has just said so.</summary>
    private void Save()
    {
        if (!said.EndsWith(Offer, StringComparison.Ordinal) && !TakeOver()) return;
        string? refusal = draft.Save(out string? copy);
        seen = draft.written;
        Say(refusal, copy == null ? "Saved." : $"Saved. What another program had written is in {copy}.");
    }

    private void Undo()
    {
        Take(draft.Undo());
        if (draft.isOutdated) TakeOver();                           // what the undone edit didn't go with
    }

    private void TellWhatIsKept()
    {
        if (draft.isChanged) Log.Info($"{draft.file} has unsaved edits. They are in {draft.keptFile}, and back when the editor opens this room again.");
    }
}

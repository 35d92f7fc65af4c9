/// <summary>The draft and its file, which other programs change as well. What isn't saved is kept in the user's folder.</summary>
public sealed partial class RoomDraft
{
    private const string BeforeEnding = ".before";

    /// <summary>The file as it was last read or written here.</summary>
    private string saved;
    private (string Text, string Saved) kept;

    public string file => path + RoomReader.Ending;
    public bool isChanged => text != saved;

    /// <summary>Another program has written the file since, or taken it away.</summary>
    public bool isOutdated => written != saved;

    /// <summary>The file as it is now; null when it is gone. While another program holds it, it counts as unchanged.</summary>
    public string? written
    {
        get
        {
            try { return Resources.Text(file); }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return saved; }
        }
    }

    /// <summary>Where the unsaved draft is kept.</summary>
    public string keptFile => Path.Combine(Storage.folder, keptName);

    /// <summary>The text of the file that the kept draft began with lies beside it.</summary>
    private string keptName => string.Join('_', file.Split('/')[1..]);

    /// <summary>
    /// Takes over what another program has written, and makes the unsaved edits once more on it.
    /// Returns why that can't be; then the draft stays as it was.
    /// </summary>
    public string? Reread()
    {
        if (written is not { } now) return "the file is gone";
        if (now == text)
        {
            saved = now;
            return null;
        }
        var (oldText, oldSaved, oldOrigin, oldEarlier) = (text, saved, origin, earlier);
        string? refusal;
        try
        {
            if (Repeat(now) is not { } reason) return null;
            refusal = "the file was changed elsewhere, and " + reason;
        }
        catch (ContentException fault) { refusal = fault.Message; }
        (saved, origin, earlier) = (oldSaved, oldOrigin, oldEarlier);
        Read(oldText);
        return refusal;
    }

    /// <summary>Writes the file. What another program has written there since the last reading is put into the user's folder.</summary>
    /// <param name="copy">The path of that, or null.</param>
    public string? Save(out string? copy)
    {
        string target = Path.Combine(Resources.contentFolder, file), beside = target + ".new";
        copy = null;
        try
        {
            if (written is { } other && other != saved && (copy = PutAside(other)) == null) return "what another program has written there can't be kept";
            File.WriteAllText(beside, text);
            File.Move(beside, target, overwrite: true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return fault.Message; }
        saved = text;
        return null;
    }

    /// <summary>Keeps what isn't saved, so that the next start finds it however this one ends.</summary>
    public void Keep()
    {
        if (kept == (text, saved)) return;
        kept = (text, saved);
        if (isChanged) Storage.Together(() => Storage.Write(keptName, text) && Storage.Write(keptName + BeforeEnding, saved));
        else foreach (string ending in new[] { "", BeforeEnding }) Storage.Delete(keptName + ending);
    }

    /// <summary>Takes up what was kept; undone, it gives way to the file.</summary>
    /// <returns>What became of it, or null when there was nothing.</returns>
    public string? Resume()
    {
        if (Storage.Read(keptName) is not { } drawn || Storage.Read(keptName + BeforeEnding) is not { } before || drawn == saved) return null;
        try
        {
            Read(before);
            Read(drawn);
        }
        catch (ContentException fault)
        {
            Read(saved);
            return $"What wasn't saved last time can't be read any more: {fault.Message}. It is in {PutAside(drawn)}.";
        }
        saved = before;
        earlier.Push((before, origin, LeftFromLastTime));
        return "What wasn't saved last time is here again. Z takes it away.";
    }

    /// <summary>Stands for all edits of an earlier run. They can't be made once more.</summary>
    private static string LeftFromLastTime(RoomText parts) => "what is left from last time doesn't go with it";

    private string? Repeat(string now)
    {
        int count = isChanged ? earlier.ToList().FindIndex(edit => edit.Text == saved) + 1 : 0;
        if (isChanged && count == 0) return "an edit was undone that had been saved";
        var edits = earlier.Take(count).Reverse().ToArray();
        if (count > 0 && !new RoomText(file, now).HasShapeOf(new(file, saved))) return "its floor or doors are no longer those that were edited";
        Read(now);
        saved = now;
        if (count > 0) origin = edits[0].Origin;
        earlier = new();
        return edits.Select(edit => Change(edit.Edit)).FirstOrDefault(refusal => refusal != null);
    }

    /// <returns>The path of the new file, or null when it can't be written.</returns>
    private string? PutAside(string content)
    {
        int number = 1;
        while (Storage.Exists(Numbered())) number++;
        return Storage.Write(Numbered(), content) ? Path.Combine(Storage.folder, Numbered()) : null;

        string Numbered() => $"{Path.ChangeExtension(keptName, null)}_{number}{RoomReader.Ending}";
    }
}

using System.Text;
using System.Text.Json;

/// <summary>The order in which songs come, and how far it has been played. It outlives zones and the program.</summary>
public sealed class ScheduledMusic
{
    private static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    public int[] songSequence = [];
    public int curSongSeqIdx;

    public ScheduledMusic() { }

    public ScheduledMusic(int songs, int lastOldSongIdx = -1) => songSequence = ArrayHelper.GetRandomizedIndexes(songs, lastOldSongIdx);

    public bool IsOver => curSongSeqIdx >= songSequence.Length;

    public int Next() => songSequence[curSongSeqIdx++];

    public void Save() => Preferences.SetText(Config.ScheduledMusicKey, Convert.ToBase64String(JsonSerializer.SerializeToUtf8Bytes(this, Fields)));

    /// <summary>None when nothing was kept, or nothing that makes sense.</summary>
    public static ScheduledMusic? Load()
    {
        var kept = new Span<byte>(new byte[Preferences.GetText(Config.ScheduledMusicKey).Length]);
        if (!Convert.TryFromBase64String(Preferences.GetText(Config.ScheduledMusicKey), kept, out int length) || length == 0) return null;
        try { return JsonSerializer.Deserialize<ScheduledMusic>(Encoding.UTF8.GetString(kept[..length]), Fields) is { IsSound: true } order ? order : null; }
        catch (JsonException) { return null; }
    }

    private bool IsSound => songSequence != null && curSongSeqIdx >= 0 && curSongSeqIdx <= songSequence.Length &&
        songSequence.Order().SequenceEqual(Enumerable.Range(0, songSequence.Length));
}

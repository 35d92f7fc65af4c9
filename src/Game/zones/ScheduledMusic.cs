/// <summary>The order of the songs and the position in it. It is kept across zones and program runs.</summary>
public sealed class ScheduledMusic
{
    public int[] songSequence = [];
    public int curSongSeqIdx;

    public ScheduledMusic() { }

    /// <param name="lastOldSongIdx">The order doesn't begin with this song; -1 for any.</param>
    public ScheduledMusic(int songsLength, int lastOldSongIdx) => songSequence = ArrayHelper.GetRandomizedIndexes(songsLength, lastOldSongIdx);

    public bool NoMoreSongs => curSongSeqIdx >= SongCount;
    public int LastSong => SongCount > 0 ? songSequence[^1] : -1;
    public int SongCount => songSequence.Length;

    private bool IsSound => curSongSeqIdx >= 0 && curSongSeqIdx <= SongCount && songSequence.Order().SequenceEqual(Enumerable.Range(0, SongCount));

    /// <summary>Returns the song at the cursor and moves the cursor on.</summary>
    public int GetCurSongIdx()
    {
        if (!NoMoreSongs) return songSequence[curSongSeqIdx++];
        Log.Error("No more songs");
        return 0;
    }

    public void Save() => Serializer.SaveToKey(this, Config.ScheduledMusicKey);

    /// <summary>Returns null when nothing was stored, or nothing that makes sense.</summary>
    public static ScheduledMusic? Load() => Serializer.LoadFromKey<ScheduledMusic>(Config.ScheduledMusicKey) is { IsSound: true } order ? order : null;
}

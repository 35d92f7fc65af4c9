using static LegenderyInfoItemDatabase;

/// <summary>Chooses the song by a flag.</summary>
public sealed class RoomSongsGameplayAchievement : RoomSongs
{
    /// <summary>The gods after whom the Station's song loses a voice; the first that is dead counts.</summary>
    private static readonly BossesType[] Gods = [BossesType.Azatoth, BossesType.Shubnigurat, BossesType.Cthulhu, BossesType.Nyarlothotep, BossesType.Dagon];

    /// <summary>The first whose flag has its value is played. A missing flag reads as the empty text.</summary>
    public List<AudioGameplayAchivement> songs = [];

    public override SoundClip? getMusicClip => songs.Find(song => song.Value == GameAchievemntsController.data.GetStringValue(song.Key))?.audioClip;

    [Template("Objects/StationSongs")]
    private static SceneObject Station()
    {
        var made = new SceneObject("StationSongs");
        made.Add(new RoomSongsGameplayAchievement
        {
            songs =
            [
                new(global::Station.LitKey, "", SoundClip.Get("Music/HubDark")),
                .. Gods.Select(god => new AudioGameplayAchivement(GodFlags.DeathOf(god), "1", SoundClip.Find("Music/Hub" + god))),
            ],
        });
        return made;
    }

    public sealed record AudioGameplayAchivement(string Key, string Value, SoundClip? audioClip);
}

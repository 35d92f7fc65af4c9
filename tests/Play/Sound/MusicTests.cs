/// <summary>Which song is heard when.</summary>
public sealed class MusicTests
{
    private const string Battle = "Music/Battle", Mansion = "Music/Mansion", Crypt = "Music/Crypt";
    private const float Change = 1.5f;                              // seconds: out and in

    private static SoundManager Sounds => SoundManager.Instance!;

    [Test]
    public void A_story_is_heard_from_the_title_through_a_fight()
    {
        using var game = new TestGame(new());
        game.Run(1);
        Assert.That(Ear.Songs, Is.EqualTo(new[] { "Music/Menu" }));
        TestGame.BeginStory();
        game.AwaitPlay().Run(1);
        string song = Ear.Songs.Single();
        Assert.That(game.Zone.ZoneConfig!.songs, Does.Contain(song));
        Assert.That(Ear.Sounding.Select(voice => voice.clip.name), Does.Contain("Ambience/Mansion"));

        UnitPlayer.debugInvulnerability = true;
        var visitor = new Visitor { isFair = true };
        PlayUntil(() => Ear.Songs is [var fight] && Sounds.battleMusic.paths.Contains(fight));
        Assert.That(game.Room.isLiveMonsters);
        PlayUntil(() => game.Room.isComplete);
        game.Run(Sounds.battleMusicDelay + Change);
        Assert.That(Ear.Songs, Is.EqualTo(new[] { song }));
        game.Hero.HardDie();
        game.RunUntil(() => Ear.Songs is ["Music/Death"], within: 5);
        game.Press(Key.E);
        game.AwaitPlay().Run(1);
        Assert.That(Ear.Songs, Is.EqualTo(game.Zone.ZoneConfig.songs.Except([song])), "the zone's other song has its turn");

        void PlayUntil(Func<bool> isSo) => game.RunUntil(() =>
        {
            visitor.Act();
            return isSo();
        }, within: 120);
    }

    [Test]
    public void Battle_music_plays_over_the_song_and_gives_it_back_where_it_was()
    {
        using var game = TestGame.InZone("Mansion_Detective_prolog", 1);
        game.Run(3);
        float left = Sounds.musicSource.time;
        var battle = Sounds.GetSpecialMusic(SpecialMusicType.Battle)!;
        Sounds.OverrideMusic(battle);
        GlobalTime.SetActivePause(true);                            // fades go on behind a window
        game.Run(5);
        Assert.That(Ear.Songs, Is.EqualTo(new[] { battle.name }));
        float waited = Sounds.musicSource.time;
        Assert.That(waited, Is.InRange(left, left + Sounds.musicFadeOutTime + .1f), "it waits behind the fight's music");
        Sounds.OverrideMusicReset();
        game.Run(Change);
        Assert.That(Sounds.musicSource.time - waited, Is.EqualTo(Change - Sounds.musicFadeOutTime).Within(.1f));
    }

    [Test]
    public void A_song_that_is_written_to_end_is_heard_once_however_long_the_pause_is()
    {
        using var game = TestGame.InRoom();
        var fall = SoundClip.Find("Music/FallDagon")!;
        Sounds.OverrideMusic(fall);
        GlobalTime.SetActivePause(true);
        game.Run(Change);
        Assert.That(Ear.Songs, Is.EqualTo(new[] { fall.name }));
        game.Run(fall.length);
        Assert.That(Ear.Songs, Is.Empty);
        Sounds.ChangeMusic(SoundClip.Find(Crypt), loop: true);
        game.Run(Change);
        Assert.That(Ear.Songs, Is.EqualTo(new[] { Crypt }));
    }

    /// <summary>Every change cuts into the one before, early or late.</summary>
    [TestCase("override reset", Mansion)]
    [TestCase("override override", Battle)]
    [TestCase("override reset override", Battle)]
    [TestCase("override start", Crypt)]
    [TestCase("override change", Crypt)]
    [TestCase("change override", Battle)]
    [TestCase("reset", Mansion)]
    [TestCase("override silence", null)]
    public void The_last_change_decides_and_leaves_one_song_at_full_volume(string changes, string? song)
    {
        foreach (float apart in new[] { .3f, 1f })
        {
            using var game = TestGame.InRoom();
            Sounds.StartMusic(SoundClip.Find(Mansion));
            foreach (string change in changes.Split(' '))
            {
                if (change == "override") Sounds.OverrideMusic(SoundClip.Find(Battle));
                else if (change == "reset") Sounds.OverrideMusicReset();
                else if (change == "start") Sounds.StartMusic(SoundClip.Find(Crypt));
                else Sounds.ChangeMusic(change == "silence" ? null : SoundClip.Find(Crypt), loop: true);
                game.Run(apart);
            }
            game.Run(Change);
            Assert.That(Ear.Songs.SingleOrDefault(), Is.EqualTo(song));
            Assert.That((song == Battle ? Sounds.musicOverrideSource : Sounds.musicSource).volume, Is.EqualTo(Sounds.musicVolume));
        }
    }
}

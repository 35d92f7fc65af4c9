using Sounds;

/// <summary>Tests that a reused source keeps nothing of its previous use.</summary>
public sealed class SourceTests
{
    private TestGame game = null!;

    private static SoundManager Sounds => SoundManager.Instance!;

    [SetUp]
    public void Begin()
    {
        game = TestGame.InRoom();
        Sounds.StopAndMuteAllSounds();                              // wind and fires
    }

    [TearDown]
    public void End() => game.Dispose();

    [Test]
    public void There_is_always_another_source()
    {
        var loops = Loops(70);
        Assert.That(loops, Is.Unique);
        Assert.That(loops.Select(loop => loop.clipPriority), Is.EqualTo(Enumerable.Range(1, 70)));
        loops[3].Stop();
        Assert.That(Sounds.GetAudioSource(), Is.SameAs(loops[3]));
    }

    [Test]
    public void When_voices_run_out_the_last_sound_gives_way_to_a_song()
    {
        Sounds.musicSource.Stop();
        Loops(VoiceLimit.MostVoices + 5);
        var fires = Ear.Sounding.Where(voice => voice.clip.name == "World/Fire").ToList();
        Assert.That(fires, Has.Count.EqualTo(VoiceLimit.MostVoices));
        Sounds.musicSource.clip = SoundClip.Get("Music/Battle");
        Sounds.musicSource.Play();
        Assert.That(Ear.Songs, Has.Count.EqualTo(1));
        Assert.That(fires.Where(voice => voice.isStopped), Is.EqualTo(fires.TakeLast(1)));
    }

    [TestCase("fade"), TestCase("stop"), TestCase("scene")]
    public void However_loops_end_their_slots_are_free_and_the_next_sound_is_heard(string ending)
    {
        var ended = Loops(5);
        if (ending == "fade") Sounds.ResetAllSounds(.2f);
        else if (ending == "stop") Sounds.StopAndMuteAllSounds();
        else SceneLoader.LoadMainMenu();
        game.Run(.5f);
        Assert.That(ended.Where(loop => loop.AudioSource.isPlaying), Is.Empty);
        Assert.That(Loops(5).Select(loop => loop.clipPriority), Is.EqualTo(Enumerable.Range(1, 5)));
        Assert.That(Ear.Sounding.Count(voice => voice.clip.name == "World/Fire"), Is.EqualTo(5));
    }

    [Test]
    public void An_end_screen_silences_the_ambience_too()
    {
        Sounds.PlayAmbience(SoundClip.Get("Ambience/Quay"));
        Assert.That(Ear.Sounding.Select(voice => voice.clip.name), Has.One.EqualTo("Ambience/Quay"));
        Sounds.StopAndMuteAllSounds();
        Assert.That(Ear.Sounding.Select(voice => voice.clip.name), Has.None.EqualTo("Ambience/Quay"));
    }

    [Test]
    public void A_sound_that_begins_while_all_others_fade_is_left_alone()
    {
        Sounds.ResetAllSounds(.5f);
        var late = Loops(1)[0].AudioSource;
        game.Run(1);
        Assert.That((late.isPlaying, late.volume), Is.EqualTo((true, 1f)));
    }

    [Test]
    public void A_sound_follows_its_object_and_stays_where_that_ends()
    {
        var walker = SceneObject.Make("Walker", at: new(1, 1));
        var sound = Loops(1)[0].TrackSceneObject(walker);
        walker.position = new(4, 2);
        game.Step();
        walker.Destroy();
        game.Run(.1f);
        Assert.That((sound.Object.position, sound.AudioSource.isPlaying), Is.EqualTo((new Vector2(4, 2), true)));
    }

    [Test]
    public void A_sound_that_has_ended_cant_stop_the_next_one_of_its_source()
    {
        var source = Sounds.GetAudioSource().SetClip(SoundClip.Find("Weapons/Empty")).Play();
        var first = new PlayedSound(source);
        game.Run(1);
        Assert.That(Loops(1)[0], Is.SameAs(source));
        first.Stop();
        Assert.That((first.isPlaying, source.AudioSource.isPlaying), Is.EqualTo((false, true)));
    }

    private static List<AudioSourceObject> Loops(int count) =>
        [.. Enumerable.Range(0, count).Select(_ => Sounds.GetAudioSource().SetClip(SoundClip.Find("World/Fire")).SetLoop(true).Play())];
}

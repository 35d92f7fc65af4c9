/// <summary>Tests that sounds last as long as with a sound card, and that many equal ones are limited.</summary>
public sealed class AudioTests
{
    private const float Frame = 1 / 50f;
    private const float Usual = .40445f;                            // gain of a sound when all levels are 0 dB
    private const string Data = """
        { "rate": 32000,
          "effects": { "Blows/Flesh": { "takes": 4, "seconds": 0.5 }, "World/Rain": { "takes": 1, "seconds": 2, "loop": true },
                       "Traps/Wind": { "takes": 1, "seconds": 4, "loop": true, "steady": true } },
          "songs": { "Music/Battle": { "seconds": 80, "loop": true, "loopLength": 3528000, "layers": [0, 12, 30], "starts": [0, 20, 60] } } }
        """;
    private string madeFolder = "";
    private SilentDevice device = null!;

    [OneTimeSetUp]
    public void WriteSounds()
    {
        madeFolder = Resources.madeFolder;
        Resources.madeFolder = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(Path.Combine(Resources.madeFolder, "Audio"));
        File.WriteAllText(Path.Combine(Resources.madeFolder, "Audio", "sounds.json"), Data);
    }

    [OneTimeTearDown]
    public void RemoveSounds()
    {
        Directory.Delete(Resources.madeFolder, recursive: true);
        Resources.madeFolder = madeFolder;
        World.Reset();
    }

    [SetUp]
    public void Begin()
    {
        World.Reset();
        AudioMixer.device = device = new();
    }

    [Test]
    public void A_sound_keeps_time_and_stands_still_in_pause()
    {
        var source = Source("Blows/Flesh", 0);
        source.Play();
        Assert.That(source.isPlaying, Is.True, "at once");
        Steps(.3f);
        source.Pause();
        Assert.That(source.isPlaying, Is.False);
        Steps(1);
        Assert.That(source.time, Is.EqualTo(.3f).Within(.001f));
        source.Play();
        Steps(.18f);
        Assert.That(source.isPlaying, Is.True);
        Steps(.04f);
        Assert.That((source.isPlaying, device.started.Single().isStopped), Is.EqualTo((false, true)));
    }

    [Test]
    public void A_refused_voice_is_silent_and_lasts_as_long()
    {
        AudioMixer.device = new Refusing();
        var source = Source("Blows/Flesh", 0);
        source.Play();
        Steps(.4f);
        Assert.That(source.isPlaying, Is.True);
        Steps(.2f);
        Assert.That(source.isPlaying, Is.False);
    }

    [Test]
    public void One_event_sounds_once_and_three_takes_at_most()
    {
        for (int i = 0; i < 8; i++) Source("Blows/Flesh", i % 4).Play();
        Assert.That(device.started, Has.Count.EqualTo(1), "eight hit by one blast");
        for (int i = 1; i < 4; i++)
        {
            Steps(.06f);
            Source("Blows/Flesh", i).Play();
        }
        Assert.That(device.started.Select(v => v.isStopped), Is.EqualTo(new[] { true, false, false, false }), "the oldest gives way");
        for (int i = 0; i < 5; i++) Source("World/Rain", 0, loop: true).Play();
        Assert.That(device.started.Count(v => v.clip.name == "World/Rain"), Is.EqualTo(5), "loops are exempt");
    }

    [Test]
    public void Equal_noises_together_are_as_loud_as_one_and_never_in_step()
    {
        var winds = Enumerable.Range(0, 8).Select(_ => Source("Traps/Wind", 0, loop: true)).ToList();
        winds.ForEach(wind => wind.Play());
        Steps(Frame);
        Assert.That(device.started.Select(voice => voice.from), Is.Unique);
        Assert.That(device.started.Sum(voice => voice.settings.gain * voice.settings.gain), Is.EqualTo(Usual * Usual).Within(1e-5f));
        winds.Skip(1).ToList().ForEach(wind => wind.Object.SetActive(false));
        Steps(Frame);
        Assert.That(device.started.First().settings.gain, Is.EqualTo(Usual).Within(1e-5f), "the last one blows alone");
        device.Forget();
        for (int i = 0; i < 2; i++) Source("World/Rain", 0, loop: true).Play();
        Assert.That(device.started.Select(voice => (voice.from, voice.settings.gain)), Is.All.EqualTo((0f, Usual)).Within(1e-5f),
            "no even noise: it has a first note");
    }

    [TestCase(0, 0, 1, Usual, TestName = "The default leaves room for many")]
    [TestCase(15, 0, 1, .58f, TestName = "The master ends where a full room would clip")]
    [TestCase(15, -20, 1, .058f, TestName = "A group keeps its distance when the master is at its end")]
    [TestCase(-12.726f, 0, 1, .2275f, TestName = "A quarter of the slider is about half as loud as half of it")]
    [TestCase(-123.155f, 0, 1, 0, TestName = "The slider's start is silence")]
    [TestCase(-40, -20, .5f, .0025f, TestName = "Everything multiplies")]
    public void Levels_multiply(float master, float group, float volume, float gain)
    {
        AudioMixer.master = master;
        var source = Source("Music/Battle", 0);
        AudioMixer.SetLevel(AudioGroup.Music, group);
        source.group = AudioGroup.Music;
        source.volume = volume;
        source.Play();
        Assert.That(device.started.Single().settings.gain, Is.EqualTo(gain).Within(1e-4f));
    }

    [Test]
    public void Far_sounds_are_quieter_and_lie_to_the_side()
    {
        var source = Source("World/Rain", 0, loop: true);
        source.isPlaced = true;
        source.group = AudioGroup.Environment;
        source.Object.position = new(17, 0);
        source.Play();
        var voice = device.started.Single();
        Assert.That((voice.settings.gain, voice.settings.pan), Is.EqualTo((Usual / 2, .7f)).Within(1e-5f));
        SceneObject.Make("Camera", at: new(14, 0)).Add<CameraView>();
        Steps(Frame);
        Assert.That((voice.settings.gain, voice.settings.pan), Is.EqualTo((Usual, 3 / 14f)).Within(1e-5f));
        source.group = AudioGroup.UI;
        Steps(Frame);
        Assert.That(voice.settings.pan, Is.Zero);
    }

    [Test]
    public void Layers_of_a_song_come_in_after_their_seconds_and_stay()
    {
        var song = SoundClip.Find("Music/Battle")!;
        Assert.That(new[] { 0, 11.9, 14, 100 }.Select(at => song.LayerStrength(1, at)), Is.EqualTo(new[] { 0, 0, .5f, 1 }));
        Assert.That(song.LayerStrength(0, 0), Is.EqualTo(1));
    }

    [Test]
    public void A_song_that_was_stopped_goes_on_at_its_next_section()
    {
        foreach (float seconds in new[] { 3, 25, 3, 25, 100, 3 })
        {
            var source = Source("Music/Battle", 0, loop: true);      // each zone has a new one
            source.Play();
            Steps(seconds);
            source.Stop();
        }
        Assert.That(device.started.Select(voice => voice.from), Is.EqualTo(new[] { 0, 20, 60, 0, 20, 60 }));
    }

    [TestCase(true)]
    [TestCase(false)]
    public void A_source_that_is_gone_is_silent_and_takes_every_call(bool isDestroyed)
    {
        var source = Source("World/Rain", 0, loop: true);
        source.Play();
        if (isDestroyed) source.Object.Destroy();
        else source.Object.SetActive(false);
        Steps(Frame);
        source.Play();
        source.Pause();
        Assert.That((source.isPlaying, device.started.Single().isStopped), Is.EqualTo((false, true)));
    }

    private static AudioSource Source(string name, int take, bool loop = false) =>
        SceneObject.Make("Source").Add<AudioSource>(s =>
        {
            s.clip = SoundClip.Takes(name)[take];
            s.loop = loop;
        });

    private static void Steps(float seconds)
    {
        for (int i = (int)MathF.Round(seconds / Frame); i > 0; i--) World.Step(Frame);
    }

    private sealed class Refusing : IAudioDevice
    {
        public IVoice? Start(SoundClip clip, VoiceSettings settings, float from) => null;
    }
}

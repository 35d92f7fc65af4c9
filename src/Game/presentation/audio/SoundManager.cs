using Sounds;

/// <summary>The scene's sounds: hands out the sources from which everything is heard, and plays the music.</summary>
public sealed partial class SoundManager : Component
{
    private const int AudioSourcesCount = 64;                       // more are made when all are busy

    private static SoundManager? instance;

    private readonly List<AudioSourceObject> soundSources = new(AudioSourcesCount);
    private readonly Template audioSourceTemplate = Template.Get("Audio/AudioObject");
    private SceneObject? soundPool;

    /// <summary>Null in a scene without sound.</summary>
    public static SoundManager? Instance => instance is { exists: true } ? instance : instance = World.Find<SoundManager>();

    /// <summary>A free source, set back to defaults.</summary>
    public AudioSourceObject GetAudioSource()
    {
        Init();
        var free = GetFreeAudioSource();
        free.ResetSettings();
        return free;
    }

    /// <summary>Everything but the music fades out.</summary>
    public void ResetAllSounds(float timeFade)
    {
        foreach (var source in soundSources) source.FadeOutAndStop(timeFade);
    }

    /// <summary>Everything but the music ends at once; what plays already stays silent until it is asked for anew.</summary>
    public void StopAndMuteAllSounds()
    {
        foreach (var source in soundSources)
        {
            source.Stop().SetClip((SoundClip?)null);
            source.AudioSource.mute = true;
        }
        foreach (var sound in World.FindAll<StoppableSound>()) sound.Stop();
    }

    protected override void Started() => Init();

    protected override void Enabled() => GlobalTime.onSecondPassed += CheckFreeAudioSources;

    protected override void Disabled() => GlobalTime.onSecondPassed -= CheckFreeAudioSources;

    /// <summary>Takes idle sources back from the objects they were attached to.</summary>
    private void CheckFreeAudioSources()
    {
        soundSources.RemoveAll(static s => !s.exists);
        foreach (var source in soundSources) if (!source.AudioSource.isPlaying) source.Object.SetParent(soundPool);
    }

    private void Init()
    {
        if (soundPool != null) return;
        soundPool = SceneObject.Make("Sound Pool");
        for (int i = 0; i < AudioSourcesCount; i++) MakeSource();
    }

    private AudioSourceObject GetFreeAudioSource() => soundSources.Find(static s => s.exists && !s.AudioSource.isPlaying) ?? MakeSource();

    private AudioSourceObject MakeSource()
    {
        var made = audioSourceTemplate.Make<AudioSourceObject>(soundPool);
        soundSources.Add(made);
        return made;
    }

    [Template("Audio/SoundManager")]
    private static SceneObject Build()
    {
        var made = new SceneObject("SoundManager");
        AudioSource Player(string name, AudioGroup group = AudioGroup.Music) => made.Child(name).Add<AudioSource>(a =>
        {
            a.group = group;
            a.loop = true;
            a.priority = 0;
        });
        var (song, above, around) = (Player("Music"), Player("Music override"), Player("Ambience", AudioGroup.Environment));
        around.Object.Add<StoppableSound>();
        made.Add<SoundManager>(m =>
        {
            m.musicSource = song;
            m.musicOverrideSource = above;
            m.ambienceSource = around;
        });
        made.Add<TypeMixerContainer>(m => m.startFadeInTime = 2);    // seconds, after which a zone's first fight can begin
        return made;
    }

    [Reset]
    private static void Reset() => instance = null;
}

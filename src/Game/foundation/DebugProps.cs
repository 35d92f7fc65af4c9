/// <summary>Options for trials. Each counts only in the editor with debug mode on, or when its own override is set.</summary>
public sealed class DebugProps
{
    public bool header, editor;

    /// <summary>The hidden debug mode.</summary>
    public bool debug { get; set; }

    public bool muteAllSound, _muteAllSound;
    public bool debugInvulnerability, _debugInvulnerability;
    public HeroType hero = HeroType.None;
    public bool _hero;

    public bool MuteAllSound
    {
        get => Counts(_muteAllSound) && muteAllSound;
        set => muteAllSound = value;
    }

    /// <summary>The hero loses no health.</summary>
    public bool DebugInvulnerability
    {
        get => Counts(_debugInvulnerability) && debugInvulnerability;
        set => debugInvulnerability = value;
    }

    /// <summary>Played in the place of the story's hero.</summary>
    public HeroType Hero
    {
        get => Counts(_hero) ? hero : HeroType.None;
        set => hero = value;
    }

    private bool Counts(bool isForced) => (editor && debug) || isForced;
}

/// <summary>Debug options. Each applies only in the editor with debug mode on, or when its own override is set.</summary>
public sealed class DebugProps
{
    [Established] public bool header;
    public bool editor;

    /// <summary>Units of each of <see cref="AddItems"/>.</summary>
    public int numItemsToAdd = 1;

    private List<string>? addItems;
    private HeroType hero = HeroType.None;
    private bool healthBarsOn, muteAllSound, showAllHeroUnlockRooms, specialInvulnerability;

    /// <summary>The hidden debug mode; once on, it stays on.</summary>
    public bool debug { get; set; }

    // the overrides
    public bool _addItems { get; set; }
    public bool _healthBarsOn { get; set; }
    public bool _hero { get; set; }
    public bool _muteAllSound { get; set; }
    public bool _showAllHeroUnlockRooms { get; set; }
    public bool _specialInvulnerability { get; set; }

    /// <summary>Keys of items that the hero is given when a zone starts.</summary>
    public List<string>? AddItems { get => Counts(_addItems) ? addItems : null; set => addItems = value; }

    public bool HealthBarsOn { get => Counts(_healthBarsOn) && healthBarsOn; set => healthBarsOn = value; }

    /// <summary>The hero who is played instead of the story's hero.</summary>
    public HeroType Hero { get => Counts(_hero) ? hero : HeroType.None; set => hero = value; }

    public bool MuteAllSound { get => Counts(_muteAllSound) && muteAllSound; set => muteAllSound = value; }

    [Established]
    public bool ShowAllHeroUnlockRooms { get => Counts(_showAllHeroUnlockRooms) && showAllHeroUnlockRooms; set => showAllHeroUnlockRooms = value; }

    /// <summary>The hero loses no health.</summary>
    public bool DebugInvulnerability { get => Counts(_specialInvulnerability) && specialInvulnerability; set => specialInvulnerability = value; }

    private bool Counts(bool isForced) => (editor && debug) || isForced;
}

/// <summary>Brings the story's hero into the scene and knows who he is.</summary>
public sealed class PlayerManager : Component
{
    /// <summary>Null until the hero is there.</summary>
    public static UnitPlayer? instancePlayer;

    public static PlayerManager? Inst { get; private set; }

    // set by the template
    /// <summary>The creatures that run from a hero killed by parasites, and their number.</summary>
    public Template? parasiteNPC;
    public int numParasitesOnDeath = 5;

    /// <summary>Seconds for which they are seen before the death screen.</summary>
    public int pstDeathShowTime = 3;

    /// <summary>Units a second.</summary>
    public float parasiteSpeed = 12;

    /// <summary>Minutes that a hero lives with them.</summary>
    public float parasiteMinDeathTime = 8, parasiteMaxDeathTime = 15;

    /// <summary>The mind that a hero lacks after a resurrection from madness.</summary>
    public float mpDecrease = 10;

    /// <summary>Units of sight that enemies in ambush gain in a second.</summary>
    public float sightIncr = .1f;

    public void InstallPlayer(Vector2 at = default)
    {
        if (HeroPropertyManager.GetCurrenStorytHero() is { } hero) hero.heroGameTemplate.Make<UnitPlayer>(at: at);
    }

    protected override void Created()
    {
        Inst = this;
        instancePlayer = null;
    }

    [Reset]
    private static void Reset()
    {
        Inst = null;
        instancePlayer = null;
    }
}

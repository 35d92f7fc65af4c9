/// <summary>
/// The Watchman. Walks to where the hero stood. If he is still there it strikes with its candlestick; if not, it may send a bad dream after him.
/// Drawn in Sleepwalkers.cs.
/// </summary>
public class CthulhuAvatar : AvatarKind
{
    [TextId] private const int NameText = 7011;

    /// <summary>Percents.</summary>
    public float chanceToCastSpell = 30;
    public List<NewSpell> spells = [];
    public SceneObject[] castPositions = [];
    public SceneObject? glow;

    [Template("Enemies/CthulhuAvatar")]
    private static SceneObject Build() => EnemyTemplate.Build<CthulhuAvatar>(voice: "God", walk: "Heavy", wounds: "Violet", watchman =>
    {
        watchman.IsAvatar(EnemyType.Mage, health: 245, speed: 3.2f);
        watchman.ShowsHealth(NameText, Liquid.bone);
        watchman.Strikes(1.5f, range: 1.3f, speed: .28f);
        watchman.spells = [watchman.Casts(7, flight: 6, "VioletBig", DamageType.Mental)];
        watchman.castPositions = watchman.Anchors("Candle", across: .4f, up: .1f);
        watchman.glow = watchman.Glow(ShortVisual.Violet);
        watchman.Shines("Candlelight", ShortVisual.Gold, radius: 2.2f);
    }, size: new(.9f, 1.65f));

    public override List<NewSpell> GetSpells() => spells;

    protected override UnitState NewSecondAttack() => new CommonMageCast(this, chanceToCastSpell, castPositions, glow);
}

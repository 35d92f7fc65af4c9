/// <summary>
/// Shelf Nine. Fights like the Watchman. It also opens all its parcels at once, or tosses three of them up to come down around the hero.
/// Drawn in Sleepwalkers.cs.
/// </summary>
public sealed class CthulhuAvatarBoss : CthulhuAvatar
{
    [TextId] private const int NameText = 7061;
    private const int RingShots = 12;
    private const float RingDamage = .25f, ParcelDamage = 1.2f;

    /// <summary>Percents.</summary>
    public float chanceToCastRageSpell = 30;
    public List<BlackPharaoh.CastProperty> rageSpells = [];

    [Template("Enemies/CthulhuAvatarBoss")]
    private static SceneObject Build() => EnemyTemplate.Build<CthulhuAvatarBoss>(voice: "God", walk: "Heavy", wounds: "Violet", shelf =>
    {
        shelf.IsAvatar(EnemyType.Special, health: 330, speed: 3.3f);
        shelf.ShowsHealth(NameText, Liquid.bone);
        shelf.Strikes(1, range: 1.4f, speed: .28f);
        shelf.spells = [shelf.Casts(4, flight: 7, "VioletBig", DamageType.Mental)];
        shelf.castPositions = shelf.Anchors("Candle", across: .5f, up: .1f);
        shelf.rageSpells =
        [
            new() { animActivateKey = "CastOpen", spell = shelf.Casts(RingDamage * RingShots, flight: 4, "Contents"), castPositions = [shelf.Object] },
            new() { animActivateKey = "CastToss", spell = shelf.Casts(ParcelDamage, flight: 0, "Parcel"), castPositions = [shelf.Object] },
        ];
        shelf.glow = shelf.Glow(ShortVisual.Violet);
        shelf.Shines("Candlelight", ShortVisual.Gold, radius: 3);
    }, size: new(1.4f, 2));

    [Template("Shots/Contents")] private static SceneObject Contents() => CircleSpawnBullet.Ring("Violet", RingShots, radius: 1);

    [Template("Shots/Parcel")] private static SceneObject Parcel() => FallingBullet.Small("Shots/ParcelLook", spread: 2);

    [Template("Shots/ParcelLook")]
    private static SceneObject ParcelLook() => ShortVisual.Build("Parcel", static parcel => ShortVisual.Shine(parcel, ShortVisual.Violet, radius: 2));

    protected override UnitState NewRage() => new RandomCastState(this, chanceToCastRageSpell, glow, rageSpells);
}

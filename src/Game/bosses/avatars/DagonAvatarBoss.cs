/// <summary>The Keeper. Dives like the Ferryman. His lamp flares all round, or throws its beam at the hero. Drawn in Divers.cs.</summary>
public sealed class DagonAvatarBoss : DagonAvatar
{
    [TextId] private const int NameText = 7060;
    private const int FlareShots = 18, BeamShots = 3;
    private const float ShotDamage = .5f;

    /// <summary>Percents.</summary>
    public float chanceToCastRageSpell = 30;
    public List<BlackPharaoh.CastProperty> rageSpells = [];
    public SceneObject? glow;

    [Template("Enemies/DagonAvatarBoss")]
    private static SceneObject Build() => EnemyTemplate.Build<DagonAvatarBoss>(voice: "God", walk: "Heavy", wounds: "Slime", keeper =>
    {
        keeper.IsAvatar(EnemyType.Special, health: 250, speed: 3.5f);
        keeper.ShowsHealth(NameText, Liquid.sea);
        keeper.Strikes(2, range: 1.4f, speed: .36f);
        var lamp = keeper.Anchors("Lamp", across: .1f, up: 0);
        keeper.rageSpells =                                         // the shots of a ring or a fan share its damage
        [
            new() { animActivateKey = "Cast", spell = keeper.Casts(ShotDamage * FlareShots, flight: 5, "LampFlare"), castPositions = lamp },
            new() { animActivateKey = "CastBeam", spell = keeper.Casts(ShotDamage * BeamShots, flight: 7, "LampBeam"), castPositions = lamp },
        ];
        keeper.glow = keeper.Glow(ShortVisual.Sea);
        keeper.Shines("Lamplight", ShortVisual.Gold, radius: 4);
    }, size: new(1.4f, 2.1f));

    [Template("Shots/LampFlare")] private static SceneObject Flare() => CircleSpawnBullet.Ring("SeaBig", FlareShots, radius: 1);
    [Template("Shots/LampBeam")] private static SceneObject Beam() => MultiBullet.Fan("SeaBig", BeamShots, degrees: 24);

    protected override UnitState NewRage() => new RandomCastState(this, chanceToCastRageSpell, glow, rageSpells);
}

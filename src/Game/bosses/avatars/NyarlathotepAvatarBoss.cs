/// <summary>
/// The Usher. Shows the hero to his place like the Prompter. Between two blows he deals out tickets, in a fan or to the whole house. Drawn in Gramophones.cs.
/// </summary>
public sealed class NyarlathotepAvatarBoss : NyarlathotepAvatar
{
    [TextId] private const int NameText = 7062;
    private const int FanShots = 5, RingShots = 15;
    private const float TicketDamage = 1;

    /// <summary>Percents.</summary>
    public float chanceToCastSpell = 30;
    public List<BlackPharaoh.CastProperty> rageSpells = [];
    public SceneObject? glow;

    [Template("Enemies/NyarlathotepAvatarBoss")]
    private static SceneObject Build() => EnemyTemplate.Build<NyarlathotepAvatarBoss>(voice: "God", walk: "Heavy", wounds: "Violet", usher =>
    {
        usher.IsAvatar(EnemyType.Special, health: 320, speed: 3.1f);
        usher.LeavesTrophy("Crystal_Nyarlothotep");
        usher.ShowsHealth(NameText, Liquid.red);
        usher.Strikes(2.5f, range: 1.4f, speed: .45f);
        usher.spell = usher.Object.Add(new PullObject { speed = 5 });
        var hand = usher.Anchors("Hand", across: .3f, up: 0);
        usher.rageSpells =                                          // the shots of a ring or a fan share its damage
        [
            new() { animActivateKey = "Cast", spell = usher.Casts(TicketDamage * FanShots, flight: 6, "TicketFan"), castPositions = hand },
            new() { animActivateKey = "CastRing", spell = usher.Casts(TicketDamage * RingShots, flight: 4.5f, "TicketRing"), castPositions = hand },
        ];
        usher.glow = usher.Glow(ShortVisual.Red);
        usher.Shines("Torchlight", ShortVisual.Gold, radius: 3.5f);
    }, size: new(.9f, 2.1f));

    [Template("Shots/Ticket")] private static SceneObject Ticket() => Bullet.OfFoe("Ticket", ShortVisual.Red, "Red");
    [Template("Shots/TicketFan")] private static SceneObject Fan() => MultiBullet.Fan("Ticket", FanShots, degrees: 70);
    [Template("Shots/TicketRing")] private static SceneObject Ring() => CircleSpawnBullet.Ring("Ticket", RingShots, radius: 1);

    protected override UnitState NewRage() => new RandomCastState(this, chanceToCastSpell, glow, rageSpells);
}

/// <summary>Charges like the Nanny, and letters fly from his antlers as he sets off. At a hero within reach he would as soon roar as strike.</summary>
public sealed class ShubNiggurathAvatarBoss : ShubNiggurathAvatar
{
    [TextId] private const int NameText = 7063;
    private const int Letters = 10;
    private const float LetterDamage = .75f;

    public Template roarTemplate = null!;
    public SceneObject roarPos = null!;
    public SoundClips? roarSounds;

    /// <summary>Percents.</summary>
    public float roarChance = 50;

    [Template("Enemies/ShubNiggurathAvatarBoss")]
    private static SceneObject Build() => EnemyTemplate.Build<ShubNiggurathAvatarBoss>(voice: "God", walk: "Heavy", wounds: "Blood", postman =>
    {
        postman.IsAvatar(EnemyType.Special, health: 310, speed: 3.5f);
        postman.ShowsHealth(NameText, Liquid.bone);
        postman.Strikes(1.5f, range: 1.5f, speed: .45f);
        postman.roarTemplate = Template.Get("Effects/Bellow");
        postman.roarPos = postman.Object.Child("Roar", mouth => mouth.localPosition = new(0, .7f));
        postman.roarSounds = "Foes/PostHorn";
        postman.Object.Add(new ClipSpell { clipEvent = "OnPawEnd", spell = postman.Casts(LetterDamage * Letters, flight: 3.5f, "Delivery") });
        postman.Shines("Lantern", ShortVisual.Gold, radius: 3);
    }, size: new(1.6f, 1.7f));

    [Template("Shots/Letter")] private static SceneObject Letter() => Bullet.OfFoe("Letter", ShortVisual.Red, "Dust");
    [Template("Shots/Delivery")] private static SceneObject Delivery() => CircleSpawnBullet.Ring("Letter", Letters, radius: 1, startingAngle: 18);

    protected override UnitState NewRage() => new AvatarRageRoar(this, roarTemplate, roarPos, roarSounds, roarChance, needShake: false);

    /// <summary>No link leaves the state after the hero's death; only the sight of a hero who has risen again does.</summary>
    protected override void PostInitialize() => OnUpdate += () =>
    {
        if (currentState == endGame && IsPlayerSeen()) ChangeState(idle);
    };

    protected override void LinkStates()
    {
        Link(idle, rage, chasePlayer, attack1, attack2);
        Link(chasePlayer, rage, attack1, attack2, chasePlayer, idle);
        Link(attack1, rage, attack2, attack1, chasePlayer, idle);
        Link(attack2, rage, attack1, chasePlayer, idle);
        Link(rage, attack1, attack2, idle, rage, chasePlayer);
        Link(hit, chasePlayer, rage, attack1, death!);
    }
}

/// <summary>The Postman. Charges like the Nanny. At a hero within reach he would as soon roar as strike. Drawn in Prams.cs.</summary>
public sealed class ShubNiggurathAvatarBoss : ShubNiggurathAvatar
{
    [TextId] private const int NameText = 7063;

    public Template roarTemplate = null!;
    public SceneObject roarPos = null!;
    public SoundClips? roarSounds;

    /// <summary>Percents.</summary>
    public float roarChance = 50;

    [Template("Enemies/ShubNiggurathAvatarBoss")]
    private static SceneObject Build() => EnemyTemplate.Build<ShubNiggurathAvatarBoss>(voice: "God", walk: "Heavy", wounds: "Blood", postman =>
    {
        postman.IsAvatar(EnemyType.Special, health: 310, speed: 3.5f);
        postman.hitAnimationChance = 5;                             // a stagger is all that wakes him when the hero has died and risen
        postman.ShowsHealth(NameText, Liquid.bone);
        postman.Strikes(1.5f, range: 1.5f, speed: .31f);
        postman.roarTemplate = Template.Get("Effects/Bellow");
        postman.roarPos = postman.Object.Child("Roar", mouth => mouth.localPosition = new(0, .7f));
        postman.roarSounds = "Foes/PostHorn";
        postman.Shines("Lantern", ShortVisual.Gold, radius: 3);
    }, size: new(1.6f, 1.7f));

    protected override UnitState NewRage() => new AvatarRageRoar(this, roarTemplate, roarPos, roarSounds, roarChance, needShake: false);

    /// <summary>No link leaves the state after the hero's death; only a staggering blow ends it.</summary>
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

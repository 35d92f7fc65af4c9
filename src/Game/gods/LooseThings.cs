/// <summary>
/// What a god's work shakes loose. It comes down around the hero, each thing on a shadow that grows first. Nothing falls while the hero
/// can't move.
/// </summary>
public sealed class LooseThings : Component
{
    private const float Damage = 1.5f;
    private const float OutOfSight = 15;                            // units above the hero
    private const float Aimed = .4f, Strayed = 2.5f;                // units around him

    public required GodFight fight;

    /// <summary>Its look, such as "Shots/AnchorLook".</summary>
    public required Template thing;

    /// <summary>Seconds between two falls, and how many things come down in one.</summary>
    public float pause = 6;
    public int atOnce = 1;

    private float waited;

    protected override void Frame()
    {
        if (fight.isDecided || PlayerManager.instancePlayer is not { isDead: false, isInvisible: false } hero) return;
        if (GamePlayStateManager.Inst?.getInputState != InputCharacterState.Enable) return;
        waited += Clock.delta;
        if (waited >= pause) Fall(hero);
    }

    private void Fall(UnitPlayer hero)
    {
        waited = 0;
        for (int i = 0; i < atOnce; i++)
        {
            var fall = (FallingBullet)Bullet.Take(Template.Get("Shots/LooseThing"), hero.Center + new Vector2(0, OutOfSight), 0)!;
            fall.fakeEmptyBullet = thing;
            fall.radiusMultiplier = i == 0 ? Aimed : Strayed;
            fall.Initialize(0, 0, [new() { value = Damage }], [], 1, 0);
        }
    }

    [Template("Shots/LooseThing")]
    private static SceneObject Fall() => FallingBullet.Small("Shots/AnchorLook", spread: .4f, fall =>
    {
        fall.hitMask = LayerMask.Of(Layers.Player);                 // a cot that it broke would be held against the hero
        fall.explosionViewTemplate = Template.Get("Blasts/Rubble");
        fall.explosionSound = "Foes/StoneLands";
    });

    [Template("Shots/AnchorLook")] private static SceneObject Anchor() => Look("Anchor");
    [Template("Shots/ButtonLook")] private static SceneObject Button() => Look("Button");
    [Template("Shots/SandbagLook")] private static SceneObject Sandbag() => Look("Sandbag");
    [Template("Shots/ThimbleLook")] private static SceneObject Thimble() => Look("Thimble");
    [Template("Shots/NoteLook")] private static SceneObject Note() => Look("Note");

    private static SceneObject Look(string name) => ShortVisual.Build(name, static _ => { });
}

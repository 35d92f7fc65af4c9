/// <summary>The pawnshop's ferret: as fast as a rat, but it takes several hits. It always shakes itself before it begins.</summary>
public sealed class BrownJenkin : RatKind
{
    private const float ShadowBehind = .08f;                        // units: its hoop stands behind its place

    [Template("Enemies/BrownJenkin")]
    private static SceneObject Build() => EnemyTemplate.Build<BrownJenkin>(voice: "Vermin", walk: "Claws", wounds: "Blood", ferret =>
    {
        ferret.Is(EnemyType.Melee, EnemyRace.Beast, health: 6, speed: 3.8f, sight: 7, hit: 20, special: 4);
        ferret.Resists((DamageType.Poison, 50));
        ferret.Strikes(1, range: .9f, speed: .7f);
    }, size: new(.85f, .75f));

    protected override bool StartsInSpawn => true;

    public override void FlipSprite(bool isFlipped)
    {
        shadow?.Get<GroundShadow>()!.offset = new(isFlipped ? ShadowBehind : -ShadowBehind, 0);
        base.FlipSprite(isFlipped);
    }
}

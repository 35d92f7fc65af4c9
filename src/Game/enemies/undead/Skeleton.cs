/// <summary>Quick and brittle. Once its room was left it stands about unburied.</summary>
public sealed class Skeleton : RisingKind
{
    [Template("Enemies/Skeleton")]
    private static SceneObject Build() => EnemyTemplate.Build<Skeleton>(voice: "Undead", walk: "Feet", wounds: "Bone", skeleton =>
    {
        skeleton.Is(EnemyType.Melee, EnemyRace.Skeleton, health: 4, speed: 3.3f, sight: 6, hit: 30, special: 3);
        skeleton.Resists((DamageType.Poison, 100), (DamageType.Mental, 100), (DamageType.Ice, 50));
        skeleton.Strikes(1, range: 1, speed: .52f);
    });
}

/// <summary>A tall ghoul that lasts longer, reaches farther and minds the cold less.</summary>
public sealed class Ghast : GhoulKind
{
    [Template("Enemies/Ghast")]
    private static SceneObject Build() => EnemyTemplate.Build<Ghast>(voice: "Ghoul", walk: "Claws", wounds: "Blood", ghast =>
    {
        ghast.Is(EnemyType.Melee, EnemyRace.Ghouls, health: 11, speed: 3.2f, sight: 7, hit: 20, special: 4);
        ghast.Resists((DamageType.Poison, 50), (DamageType.Ice, 50));
        ghast.Strikes(1.5f, range: 1.1f, speed: .5f);
        ghast.speedIncreaseDuringJump = 1;
    }, size: new(.6f, 1.25f));
}

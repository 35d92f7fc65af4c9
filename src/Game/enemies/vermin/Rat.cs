/// <summary>Faster than anything else on the floor, bites quickly, and dies of one hit. Drawn in Vermin.cs.</summary>
public sealed class Rat : RatKind
{
    [Template("Enemies/Rat")]
    private static SceneObject Build() => EnemyTemplate.Build<Rat>(voice: "Vermin", walk: "Claws", wounds: "Blood", rat =>
    {
        rat.Is(EnemyType.Melee, EnemyRace.Beast, health: 1, speed: 3.8f, sight: 6, hit: 0, special: 3);
        rat.Strikes(.5f, range: .7f, speed: .9f);
    }, size: new(.65f, .7f));
}

/// <summary>The quickest and weakest of the ghouls.</summary>
public sealed class Ghoul : GhoulKind
{
    [Template("Enemies/Ghoul")]
    private static SceneObject Build() => EnemyTemplate.Build<Ghoul>(voice: "Ghoul", walk: "Claws", wounds: "Blood", ghoul =>
    {
        ghoul.Is(EnemyType.Melee, EnemyRace.Ghouls, health: 6, speed: 3.4f, sight: 7, hit: 30, special: 4);
        ghoul.Resists((DamageType.Poison, 50));
        ghoul.Strikes(1.5f, range: 1, speed: .6f);
        ghoul.speedIncreaseDuringJump = 1;
    }, size: new(.7f, .85f));
}

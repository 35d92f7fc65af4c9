/// <summary>
/// The Ferryman. Strikes with an oar. From a hero who keeps his distance he dives through the floor, and comes up beside him. Drawn in Divers.cs.
/// </summary>
public class DagonAvatar : AvatarKind
{
    [TextId] private const int NameText = 7012;

    [Template("Enemies/DagonAvatar")]
    private static SceneObject Build() => EnemyTemplate.Build<DagonAvatar>(voice: "God", walk: "Heavy", wounds: "Slime", ferryman =>
    {
        ferryman.IsAvatar(EnemyType.Melee, health: 125, speed: 3.6f);
        ferryman.ShowsHealth(NameText, Liquid.sea);
        ferryman.Strikes(2, range: 1.3f, speed: .45f);
    }, size: new(1.1f, 1.65f));

    protected override UnitState NewSecondAttack() => new AvatarSpecialAttack(this);
}

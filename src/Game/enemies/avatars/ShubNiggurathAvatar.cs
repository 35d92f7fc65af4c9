/// <summary>The Nanny. Rears and tramples. At a hero who has stepped away she shuts her hood and charges from wall to wall. Drawn in Prams.cs.</summary>
public class ShubNiggurathAvatar : AvatarKind
{
    [TextId] private const int NameText = 7014;

    public LayerMask runningAttackMask = LayerMask.Of(Layers.Wall, Layers.Border);

    [Template("Enemies/ShubNiggurathAvatar")]
    private static SceneObject Build() => EnemyTemplate.Build<ShubNiggurathAvatar>(voice: "God", walk: "Heavy", wounds: "Blood", nanny =>
    {
        nanny.IsAvatar(EnemyType.Melee, health: 135, speed: 3.4f);
        nanny.LeavesTrophy("Nurses_Cape");
        nanny.ShowsHealth(NameText, Liquid.green);
        nanny.Strikes(2.5f, range: 1.4f, speed: .35f);
    }, size: new(1.3f, 1.35f));

    protected override UnitState NewSecondAttack() => new AvatarRunningAttack(this, runningAttackMask);
}

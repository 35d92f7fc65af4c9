/// <summary>Rises out of the floor, may strike the hero once, and sinks back.</summary>
public sealed class GroundThorn : ClipListener
{
    private const float Radius = .45f;                              // units

    public List<Damage> allDamage = [];
    private bool isCanAttack;

    public void Inititalize(List<Damage> damage, float animSpeed)
    {
        allDamage = damage;
        anim.speed = animSpeed;
    }

    protected override void OnClipEvent(string name)
    {
        if (name == "Attack") isCanAttack = true;
        if (name == "AttackEnd") Object.Destroy();
    }

    /// <summary>Any hurt box uses up the blow.</summary>
    protected override void TriggerStay(Collider other)
    {
        if (!isCanAttack || other.tag != Tags.Trigger) return;
        isCanAttack = false;
        if (other.Object.parent?.Get<UnitPlayer>() is { } player) Blow.Deliver(player, allDamage, Object.position, [], Object.position);
    }

    [Template("Effects/GroundThorn")] private static SceneObject Build() => Build("Thorns");
    [Template("Effects/GroundThornStone")] private static SceneObject Stone() => Build("ThornsStone");

    private static SceneObject Build(string look) => ShortVisual.Build(look, made =>
    {
        made.layer = Layers.Trap;
        made.Add<CircleCollider>(c =>
        {
            c.radius = Radius;
            c.isTrigger = true;
        });
        ShortVisual.Shine(made, ShortVisual.Green, radius: 1.2f);             // the warning must be seen on a dark floor
        made.Add<GroundThorn>();
    });
}

/// <summary>A prop that explodes when it breaks.</summary>
public sealed class ExplosiveBarrel : ExplosiveItem
{
    public Damage _damage = new();

    /// <summary>Units.</summary>
    public float _radius = 1.5f;

    /// <summary>Seconds.</summary>
    public float TtlAfterExplosion = .25f;

    protected override void Created()
    {
        damage = _damage;
        radius = _radius;
        ttlAfterExplosion = TtlAfterExplosion;
        base.Created();
    }
}

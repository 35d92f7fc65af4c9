/// <summary>A target with plain hit points that is no enemy: it has neither resistances nor effects.</summary>
public class BossUnit : Unit
{
    /// <summary>It still stands at exactly 0.</summary>
    public float hp = 15;
    public VFXUnitBlink? vfx;

    protected bool isDie;

    public event Action OnDie = delegate { };

    public bool isBroken => isDie;

    public override bool stopsCloseShots => !isDie;

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDie) return;
        hp -= damage.value;
        vfx?.Blink();
        if (hp < 0) Die();
    }

    public override void Die()
    {
        if (isDie) return;
        isDie = true;
        OnDie();
    }

    protected override void Created() => type = UnitType.NPC;
}

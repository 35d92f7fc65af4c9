/// <summary>What the hero holds in his hands.</summary>
public abstract class Weapon : Component
{
    protected static UnitPlayer? Hero => PlayerManager.instancePlayer;

    public virtual bool IsCanAttack() => false;
}

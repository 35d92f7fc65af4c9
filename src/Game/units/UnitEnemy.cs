/// <summary>What every enemy and boss is made of.</summary>
public abstract class UnitEnemy : Unit
{
    public Animator? anim;
    public Action? OnDie;
}

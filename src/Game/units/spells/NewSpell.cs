/// <summary>A spell of an enemy. Casting states fire it from a place; one that needs no place is fired by a state of its own.</summary>
public abstract class NewSpell : Component
{
    public virtual bool isCanCast => true;
    public virtual void Execute() { }
    public virtual void Execute(Vector2 castPostion) { }
    public virtual void Disable() { }
}

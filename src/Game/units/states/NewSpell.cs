/// <summary>A spell that casting states fire.</summary>
public abstract class NewSpell : Component
{
    public virtual bool isCanCast => true;
    public abstract void Execute();
    public virtual void Execute(Vector2 castPostion) => Execute();
    public virtual void Disable() { }
}

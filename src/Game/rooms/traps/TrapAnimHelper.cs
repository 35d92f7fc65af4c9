/// <summary>Passes the events of a trap's clips on to the trap.</summary>
public sealed class TrapAnimHelper : ClipListener
{
    public event Action onActivate = delegate { }, onDeactivate = delegate { }, onSetDamage = delegate { }, onAnimdEnd = delegate { };

    public void Activate() => onActivate();
    public void Deactivate() => onDeactivate();
    public void SetDamage() => onSetDamage();
    public void AnimEnd() => onAnimdEnd();

    protected override void OnClipEvent(string name)
    {
        switch (name)
        {
            case nameof(Activate): Activate(); break;
            case nameof(Deactivate): Deactivate(); break;
            case nameof(SetDamage): SetDamage(); break;
            case nameof(AnimEnd): AnimEnd(); break;
        }
    }
}

/// <summary>Casts a spell whenever one of its owner's clips raises an event, whatever state plays that clip.</summary>
public sealed class ClipSpell : Component
{
    public required string clipEvent;
    public required NewSpell spell;

    protected override void Enabled() => Object.GetBelow<Animator>()!.Raised += Cast;

    protected override void Disabled() => Object.GetBelow<Animator>()?.Raised -= Cast;

    private void Cast(string eventName)
    {
        if (eventName == clipEvent) spell.Execute(Object.position);
    }
}

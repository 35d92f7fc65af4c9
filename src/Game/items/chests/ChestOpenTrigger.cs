/// <summary>Tracks whether the hero stands at the chest.</summary>
public sealed class ChestOpenTrigger : Component
{
    public bool playerApproached;

    protected override void TriggerEnter(Collider other) => playerApproached |= other.tag == Tags.Player;

    protected override void TriggerStay(Collider other) => playerApproached |= other.tag == Tags.Player;

    protected override void TriggerExit(Collider other) => playerApproached &= other.tag != Tags.Player;
}

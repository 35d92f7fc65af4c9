/// <summary>Keeps the hero from the radio with a curtain of water, until the third crystal breaks.</summary>
public sealed class DagonRadioController : Component
{
    public required Collider useCollider, wall;

    /// <summary>The spray at the curtain's foot.</summary>
    public required Particles paritcle;

    public event Action OnUnlock = delegate { };

    public bool isUnlocked => useCollider.enabled;

    public void Unlock()
    {
        useCollider.enabled = true;
        wall.enabled = false;
        paritcle.isLooping = false;
        OnUnlock();
    }

    protected override void Created() => useCollider.enabled = false;
}

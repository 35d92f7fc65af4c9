/// <summary>A stand of candles that is either out or burns.</summary>
public sealed class Candelabra : Component
{
    public bool isActive;

    // set by the template: how it looks when out, how it burns, and its light
    public SpriteView mainSprite = null!;
    public Animator animator = null!;
    public SceneObject glow = null!;

    public void Activate()
    {
        mainSprite.enabled = false;
        glow.SetActive(true);
        animator.SetFlag("Activate", true);
    }

    protected override void Enabled()
    {
        if (isActive) Activate();
    }
}

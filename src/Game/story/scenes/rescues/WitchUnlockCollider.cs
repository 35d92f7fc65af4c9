/// <summary>The fire that keeps the hero off the altar's stairs while the guard lives.</summary>
public sealed class WitchUnlockCollider : Component
{
    public void Enable() => Object.SetActive(true);

    public void Disable() => Object.SetActive(false);
}

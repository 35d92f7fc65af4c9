/// <summary>Shows hits and effects on a unit's sprite and around it.</summary>
public sealed class FXEventSystem : Component
{
    public void Initialize(SpriteView mainSprite) { }
    public void ShowHitParticles(Vector2 hitPoint) { }
    public void ShowHitSplash(Vector2 hitPoint) { }
    public void ShowGroundStain(Vector2 hitPoint, Room room) { }
    public void AnimateColorBlink(SpriteView? sprite) { }
    public void AddEffect(ISpecialEffect effect) { }
    public void RemoveEffect(ISpecialEffect? effect) { }
}

/// <summary>The flash at the muzzle of an enemy's gun.</summary>
public sealed class CultistGunfire : ClipListener
{
    private const float Speed = 5;                                  // the speed of its clip, the same for all shooters
    private const float LightRadius = 2.5f;                         // units

    private SpriteView view = null!;

    protected override void Created()
    {
        base.Created();
        view = Get<SpriteView>()!;
    }

    /// <param name="speed">The shooter's speed, which the flash ignores.</param>
    public void Init(float speed, SpriteView shooter, bool isBehind, bool flip)
    {
        anim.speed = Speed;
        view.Join(shooter, isBehind);
        view.flipX = flip;
    }

    protected override void OnClipEvent(string name)
    {
        if (name == "OnGunFireLastFrame") ZoneManager.Instance?.ZoneObjectPool.ReturnObject(Object);
    }

    [Template("Flashes/Red")] private static SceneObject Red() => Build("GunfireRed", ShortVisual.Red);

    private static SceneObject Build(string look, Color light) => ShortVisual.Build(look, o =>
    {
        ShortVisual.Shine(o, light, LightRadius);
        o.Add<CultistGunfire>();
    });
}

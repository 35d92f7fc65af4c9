/// <summary>The whirl in which the Witch vanishes or appears.</summary>
public sealed class WitchTeleportEffect : ClipListener
{
    private const float LightRadius = 2.4f;                         // units

    /// <summary>Called on the frame on which the whirl covers her.</summary>
    public Action? onTeleport;

    public void SetAnimationTime(float time) => anim.speed = 1 / time;

    protected override void OnClipEvent(string name)
    {
        if (name == "OnTeleportFrame") onTeleport?.Invoke();
        if (name != "OnAnimationEnd") return;
        onTeleport = null;
        ZoneManager.Instance?.ZoneObjectPool.ReturnObject(Object);
    }

    [Template("Spells/WitchTeleport")]
    private static SceneObject Build() => ShortVisual.InAir("WitchTeleport", made =>
    {
        made.Add<WitchTeleportEffect>();
        ShortVisual.Shine(made, ShortVisual.Violet, LightRadius);
    });
}

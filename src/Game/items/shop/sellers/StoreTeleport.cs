/// <summary>Covers the store above it with flashes and switches the store off behind them.</summary>
public sealed class StoreTeleport : Component
{
    private const float Cover = .25f, FlashTime = .56f;             // seconds
    private const float Spacing = .7f, BeforeStore = .45f;          // units

    protected override void Enabled()
    {
        var store = Object.parent!;
        for (int i = -1; i <= 1; i++)
            Template.Get("Effects/StoreTeleport").Make(store.parent, store.position + new Vector2(i * Spacing, -BeforeStore)).Destroy(FlashTime);
        store.Add(new DisableObject { timeToDisable = Cover });
    }

    [Template("Effects/StoreTeleport")]
    private static SceneObject Flash() => ShortVisual.Build("TeleportFlash", flash => ShortVisual.Shine(flash, ShortVisual.Violet, radius: 2));
}

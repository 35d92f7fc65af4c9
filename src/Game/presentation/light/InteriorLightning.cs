/// <summary>Lightning seen from indoors: all windows flash, and the thunder comes at once. Without windows it is silent.</summary>
public sealed class InteriorLightning : Storm
{
    private WindowLightningHelper[] windows = [];

    protected override void Prepare() => windows = [.. World.FindAll<WindowLightningHelper>().Where(window => window.isRunning)];

    protected override void Strike()
    {
        if (windows.Length == 0) return;
        foreach (var window in windows) window.LightningStrike();
        if (RollThunder()) SoundThunder();
    }

    [Template("Objects/InteriorLightning")]
    private static SceneObject Plan() => new SceneObject(nameof(InteriorLightning)).Add<InteriorLightning>().Object;
}

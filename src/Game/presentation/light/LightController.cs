/// <summary>Keeps the light of its object switched like the console's normal map.</summary>
public sealed class LightController : Component
{
    private LightSource _light = null!;

    protected override void Created() => _light = Get<LightSource>()!;

    protected override void Frame() => _light.enabled = Config.isEnebleNormalMap;
}

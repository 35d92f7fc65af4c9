/// <summary>The light that the hero carries, as glossy things see it.</summary>
public sealed class PlayerLight : Component
{
    private const float Height = .5f;                               // units above the feet
    private static readonly Lights Relief = new(2.6f, Color.White, .6f, Below: Height);

    public required SceneObject groundReference;
    public required GleamSource light;

    /// <summary>Units between the light and the ground below it.</summary>
    public float lightOffset => MathF.Abs(light.Object.position.Y - groundReference.position.Y);

    public static void AddTo(SceneObject feet) => feet.Child(nameof(PlayerLight), held =>
    {
        held.localPosition = new(0, Height);
        held.Add(new PlayerLight { groundReference = feet, light = held.Add<GleamSource>() });
        held.With(Relief).Get<LightSource>()!.enabled = false;
        held.Add<LightController>();
    });
}

/// <summary>Lights of furniture and walls.</summary>
internal sealed record Lights(float Radius, Color Color, float Strength, float Flicker, Vector2 Offset)
{
    private const float Breath = .05f;                              // share by which a flame varies

    // On the floor: a torch's light lies below it
    private static readonly Vector2 AtFoot = new(0, -.1f), BelowWall = new(0, -1.1f);

    public static readonly Lights
        Torch = new(4.2f, new(255, 145, 67), 1.3f, Breath, BelowWall),
        Sconce = new(4.2f, new(255, 176, 106), 1.2f, Breath / 2, BelowWall),
        Brazier = new(3.75f, new(255, 117, 53), 1.2f, Breath, AtFoot),
        Candelabra = new(3.75f, new(255, 149, 74), 1.2f, Breath, AtFoot),
        Glowcap = new(3.4f, new(96, 224, 255), .8f, 0, AtFoot),
        Crystals = new(4.6f, new(110, 196, 255), 1.1f, 0, BelowWall),
        Fungus = new(4.2f, new(130, 255, 200), .9f, 0, BelowWall);
}

internal static class LightExtension
{
    public static SceneObject With(this SceneObject thing, Lights light)
    {
        thing.Add<LightSource>(l => (l.radius, l.color, l.intensity, l.flicker, l.offset) = (light.Radius, light.Color, light.Strength, light.Flicker, light.Offset));
        return thing;
    }
}

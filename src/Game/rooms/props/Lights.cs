/// <summary>Lights of furniture, walls, floors and doors. A look with a lamp of its own declares that light in its own file.</summary>
/// <param name="Below">The offset in units. A standing prop's light lies in the middle of its own shadow caster, which would otherwise block it.</param>
internal sealed record Lights(float Radius, Color Color, float Strength, float Flicker = 0, float Below = -.1f)
{
    public const float Breath = .05f;                               // share by which a flame varies
    public const float OnWall = 1.1f;                               // units: a light lies on the floor, a torch's below it

    public static readonly Lights
        Torch = new(4.2f, new(255, 145, 67), 1.2f, Breath, OnWall),
        Sconce = new(4.2f, new(255, 186, 116), .95f, Breath / 2, OnWall),
        Hearth = new(4.6f, new(255, 130, 55), 1.25f, 2 * Breath, OnWall),
        Window = new(4.2f, new(110, 160, 255), 1, Below: 1.6f),
        Crystals = new(4.4f, new(110, 196, 255), .9f, Below: OnWall),
        Fungus = new(4.2f, new(220, 130, 255), .8f, Below: OnWall),
        Brazier = new(3.75f, new(255, 117, 53), 1.2f, Breath),
        Candelabra = new(3.75f, new(255, 165, 85), 1.05f, Breath),
        Glowcap = new(3.6f, new(96, 224, 255), .9f),
        Candles = new(3.6f, new(255, 170, 90), .95f, Breath),
        Lichen = new(3.8f, new(110, 255, 200), .7f),
        Ritual = new(3.6f, new(66, 255, 200), .75f),
        Door = new(2.8f, new(255, 196, 120), .7f),
        Seal = new(3.2f, new(200, 90, 255), 1.1f);
}

internal static class LightExtension
{
    public static SceneObject With(this SceneObject thing, Lights light)
    {
        var source = thing.Add<LightSource>(l =>
        {
            l.radius = light.Radius;
            l.color = light.Color;
            l.intensity = light.Strength;
            l.offset = new(0, -light.Below);
        });
        if (light.Flicker > 0) thing.Add(FlickerOf(source, light.Flicker));
        return thing;
    }

    /// <summary>The light goes down while a picture plays this clip.</summary>
    public static void SinksWith(this LightSource light, Animator picture, string clip)
    {
        float full = light.intensity;
        picture.Showed += (shown, frame) =>
        {
            if (shown == clip) light.intensity = full * (1 - frame / (float)picture.look!.clips[clip].frames.Count);
        };
    }

    /// <summary>The light of an open fire also dances.</summary>
    private static LightFlicker FlickerOf(LightSource source, float share) => new()
    {
        lightSource = source,
        maxVariance = (int)MathF.Round(share * 100),
        positionFlicker = share > Lights.Breath,
        maxPositionFlicker = 1f / PixelGrid.PixelsPerUnit,
    };
}

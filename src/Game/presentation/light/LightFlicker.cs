using Microsoft.Xna.Framework;

/// <summary>Lets a flame's light jump in reach, brightness and place, at uneven intervals.</summary>
public sealed class LightFlicker : Component
{
    public required LightSource lightSource;

    /// <summary>Percent of the radius and of the brightness.</summary>
    public int maxVariance = 30;

    /// <summary>The longest time between two changes, in seconds.</summary>
    public float maxFlockerTime = .2f;
    public bool positionFlicker;

    /// <summary>Units along each axis.</summary>
    public float maxPositionFlicker = .125f;

    private float startRadius, nextTime;
    private Color startColor;
    private Vector2 startPos;

    protected override void Started()
    {
        startRadius = lightSource.radius;
        startColor = lightSource.color;
        startPos = lightSource.offset;
    }

    protected override void Frame()
    {
        if (Clock.now <= nextTime) return;
        lightSource.radius = startRadius * Variation();
        lightSource.color = Brightened(startColor.ToVector3(), Variation());
        if (positionFlicker) lightSource.offset = startPos + new Vector2(SceneryDice.Float(-maxPositionFlicker, maxPositionFlicker));
        nextTime = Clock.now + SceneryDice.Float(0, maxFlockerTime);
    }

    private float Variation() => 1 + SceneryDice.Float(-maxVariance, maxVariance) / 100;

    /// <summary>Hue and saturation stay, so the brightest channel ends at 1.</summary>
    private static Color Brightened(Vector3 color, float factor) => new(color * MathF.Min(factor, 1 / MathF.Max(color.X, MathF.Max(color.Y, color.Z))));
}

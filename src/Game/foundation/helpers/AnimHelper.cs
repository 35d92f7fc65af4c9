/// <summary>Easing curves of a ratio from 0 to 1, and the paths of throws and hops.</summary>
[Established]
public static class AnimHelper
{
    private const float Back = 1.70158f, BackInOut = Back * 1.525f;

    public static float EaseInQuad(float r) => r * r;
    public static float EaseOutQuad(float r) => -r * (r - 2);
    public static float EaseInOutQuad(float r) => InOut(r, EaseInQuad);
    public static float EaseInCubic(float r) => r * r * r;
    public static float EaseOutCubic(float r) => 1 + MathF.Pow(r - 1, 3);
    public static float EaseInOutCubic(float r) => InOut(r, EaseInCubic);
    public static float EaseInQuart(float r) => MathF.Pow(r, 4);
    public static float EaseOutQuart(float r) => 1 - MathF.Pow(r - 1, 4);
    public static float EaseInOutQuart(float r) => InOut(r, EaseInQuart);
    public static float EaseInQuint(float r) => MathF.Pow(r, 5);
    public static float EaseOutQuint(float r) => 1 + MathF.Pow(r - 1, 5);
    public static float EaseInOutQuint(float r) => InOut(r, EaseInQuint);
    public static float EaseInSine(float r) => 1 - MathF.Cos(r * MathF.PI / 2);
    public static float EaseOutSine(float r) => MathF.Sin(r * MathF.PI / 2);
    public static float EaseInOutSine(float r) => -(MathF.Cos(r * MathF.PI) - 1) / 2;

    /// <summary>Begins at 2^-10, not at 0.</summary>
    public static float EaseInExpo(float r) => MathF.Pow(2, 10 * (r - 1));
    public static float EaseOutExpo(float r) => 1 - MathF.Pow(2, -10 * r);
    public static float EaseInOutExpo(float r) => InOut(r, EaseInExpo);
    public static float EaseInCirc(float r) => 1 - MathF.Sqrt(1 - r * r);
    public static float EaseOutCirc(float r) => MathF.Sqrt(1 - (r - 1) * (r - 1));
    public static float EaseInOutCirc(float r) => InOut(r, EaseInCirc);

    public static float EaseOutBounce(float r) => r switch
    {
        < 1 / 2.75f => 7.5625f * r * r,
        < 2 / 2.75f => 7.5625f * (r - 1.5f / 2.75f) * (r - 1.5f / 2.75f) + .75f,
        < 2.5f / 2.75f => 7.5625f * (r - 2.25f / 2.75f) * (r - 2.25f / 2.75f) + .9375f,
        _ => 7.5625f * (r - 2.625f / 2.75f) * (r - 2.625f / 2.75f) + .984375f,
    };
    public static float EaseInBounce(float r) => 1 - EaseOutBounce(1 - r);
    public static float EaseInOutBounce(float r) => InOut(r, EaseInBounce);

    public static float EaseInBack(float r) => r * r * ((Back + 1) * r - Back);
    public static float EaseOutBack(float r) => (r - 1) * (r - 1) * ((Back + 1) * (r - 1) + Back) + 1;
    public static float EaseInOutBack(float r) => InOut(r, q => q * q * ((BackInOut + 1) * q - BackInOut));

    public static float EaseInElastic(float r) => r is 0 or 1 ? r : -MathF.Pow(2, 10 * (r - 1)) * Swing(r - 1);
    public static float EaseOutElastic(float r) => r is 0 or 1 ? r : MathF.Pow(2, -10 * r) * Swing(r) + 1;
    public static float EaseInOutElastic(float r)
    {
        if (r is 0 or 1) return r;
        float q = 2 * r - 1;
        return q < 0 ? -MathF.Pow(2, 10 * q) * Swing(q) / 2 : MathF.Pow(2, -10 * q) * Swing(q) / 2 + 1;
    }

    public static float Punch(float amplitude, float r) => r is 0 or 1 ? 0 : amplitude * MathF.Pow(2, -10 * r) * MathF.Sin(r * MathF.Tau / .3f);

    public static float Spring(float r) => (MathF.Sin(r * MathF.PI * (.2f + 2.5f * r * r * r)) * MathF.Pow(1 - r, 2.2f) + r) * (1 + 1.2f * (1 - r));

    /// <summary>The arc of a throw.</summary>
    public static Vector2 ParabolicLerp(Vector2 start, Vector2 end, float height, float r) =>
        start + r * (end - start) + new Vector2(0, MathF.Sin(r * MathF.PI) * height);

    /// <summary>A hop that peaks at half the height.</summary>
    public static Vector2 BounceLerp(Vector2 pos, float height, float r)
    {
        r = Math.Clamp(r, 0, 1);
        return pos + new Vector2(0, height * (r < .5f ? r : 1 - r));
    }

    private static float Swing(float r) => MathF.Sin((r - .075f) * MathF.Tau / .3f);

    /// <summary>Eases in over the first half and out over the second.</summary>
    private static float InOut(float r, Func<float, float> easeIn) => r < .5f ? easeIn(2 * r) / 2 : 1 - easeIn(2 - 2 * r) / 2;
}

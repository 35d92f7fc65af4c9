using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>Collects the frame's lights, draws them into the floor's light map, and gives the tint for sprites that stand on it.</summary>
internal sealed class LightField
{
    private const float Squeeze = 1.25f;                            // seen at a slant, a step down the floor counts more than one aside
    private const float Paling = .45f;                              // actors take less colour from the light than the floor does
    private const int MostBlockers = 6;
    private const float BlockerShare = .55f, BlockerHeight = 3;     // of the contact shadow's radius; pixels above the foot
    private static readonly string[] BlockerNames = [.. Enumerable.Range(0, MostBlockers).Select(i => "blocker" + i)];

    private readonly record struct Light(Vector2 At, float Radius, Vector3 Colour, bool CastsShadows);

    private readonly SpriteBatch batch;
    private readonly Texture2D white;
    private readonly Effect[] effects;                              // by the number of blockers
    private readonly (Vector4 Blocker, float Distance)[] nearest = new (Vector4, float)[MostBlockers];
    private readonly List<LightSource> sources = [];
    private readonly List<Light> lights = [];
    private Vector3 ambient;
    private bool isCompiled;

    public LightField(SpriteBatch batch, Texture2D white, Shaders shaders)
    {
        this.batch = batch;
        this.white = white;
        effects = [.. Enumerable.Range(0, MostBlockers + 1).Select(count => shaders.WithCount("Shaders/Light", count))];
    }

    public Vector3 Ambient => ambient;

    /// <summary>Collects the lights that reach into the view.</summary>
    public void Read(Rectangle view, bool isLit)
    {
        ambient = isLit ? Lighting.ambient.ToVector3() : Vector3.One;
        sources.Clear();
        lights.Clear();
        if (isLit) World.FindAll(sources);
        foreach (var source in sources)
        {
            float radius = source.radius * PixelGrid.PixelsPerUnit;
            var at = PixelGrid.ToPixels(source.place).ToVector2();
            if (!source.isRunning || radius < 1 || source.intensity <= 0 || !Reaches(at, radius, view)) continue;
            lights.Add(new(at, radius, source.colour, source.castsShadows));
        }
    }

    /// <summary>Fills the current target with half the light of each pixel.</summary>
    public void Draw(Matrix toTarget, List<GroundShadow> standing)
    {
        if (!isCompiled) Array.ForEach(effects, effect => Shaders.Compile(effect, batch, white));      // with the first room, not in a fight
        isCompiled = true;
        batch.GraphicsDevice.Clear(new Color(ambient / 2));
        foreach (var light in lights)
        {
            var effect = EffectFor(light, standing);
            var half = new Point((int)light.Radius, (int)(light.Radius / Squeeze));
            batch.Begin(SpriteSortMode.Deferred, Blends.Add, SamplerState.PointClamp, null, null, effect, toTarget);
            batch.Draw(white, new Rectangle(light.At.ToPoint() - half, half + half), new Color(light.Colour / 2));
            batch.End();
        }
    }

    /// <summary>Returns half the tint of a sprite that stands here: paler than the floor, and no darker than its limit.</summary>
    public Vector3 HalfTint(Vector2 foot, float darkest)
    {
        var sum = ambient;
        foreach (var light in lights)
        {
            float f = 1 - Away(foot, light).LengthSquared();
            if (f > 0) sum += light.Colour * (f * f);
        }
        float strength = MathF.Max(sum.X, MathF.Max(sum.Y, sum.Z));
        if (strength <= 0) return new(darkest / 2);
        return Vector3.Lerp(sum / strength, Vector3.One, Paling) * (Math.Clamp(strength, darkest, 1) / 2);
    }

    /// <summary>Picks the nearest objects as shadow casters, except those that the light lies inside.</summary>
    private Effect EffectFor(Light light, List<GroundShadow> standing)
    {
        int count = 0;
        if (light.CastsShadows)
            foreach (var thing in standing)
            {
                if (!thing.blocksLight) continue;
                var away = Away(PixelGrid.ToPixels(thing.place).ToVector2() - new Vector2(0, BlockerHeight), light);
                float size = thing.radius * PixelGrid.PixelsPerUnit * BlockerShare / light.Radius, distance = away.Length();
                if (distance > size && distance < 1 + size) Insert(ref count, new(away, size, 0), distance);
            }
        for (int i = 0; i < count; i++) effects[count].Parameters[BlockerNames[i]].SetValue(nearest[i].Blocker);
        return effects[count];
    }

    private void Insert(ref int count, Vector4 blocker, float distance)
    {
        if (count == MostBlockers && distance >= nearest[count - 1].Distance) return;
        if (count < MostBlockers) count++;
        int at = count - 1;
        for (; at > 0 && nearest[at - 1].Distance > distance; at--) nearest[at] = nearest[at - 1];
        nearest[at] = (blocker, distance);
    }

    private static Vector2 Away(Vector2 at, Light light) => (at - light.At) * new Vector2(1, Squeeze) / light.Radius;

    private static bool Reaches(Vector2 at, float radius, Rectangle view) =>
        at.X + radius > view.Left && at.X - radius < view.Right && at.Y + radius > view.Top && at.Y - radius < view.Bottom;
}

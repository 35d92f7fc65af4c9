using static Forge.Palette;
using static Forge.Shapes;

namespace Forge;

/// <summary>Where the heroes are chosen: the cone of light and a shadow, both with their pivot on the floor, and the padlock of those still below.</summary>
public sealed class HeroStage() : Family(Page.Interface)
{
    private const int ConeWidth = 170, ConeHeight = 400, PoolWidth = 70, PoolDepth = 16, ShadowWidth = 30, ShadowDepth = 7;

    public override void Fill(Sketchbook book)
    {
        book.Add("Menu/Spotlight", ConeWidth / 2, ConeHeight, () => Picture.Of(ConeWidth, ConeHeight + PoolDepth, Light));
        book.Add("Menu/Shadow", ShadowWidth, ShadowDepth, () => Picture.Of(2 * ShadowWidth, 2 * ShadowDepth, (x, y) =>
            Oval(x - ShadowWidth, y - ShadowDepth, ShadowWidth, ShadowDepth) < 1 ? Veil(Ink, .6f) : 0));
        book.Add("Menu/Lock", 12, 15, () => Caster.Draw(Padlock(), 24, 30, 12, 15, .2f, .1f).Flat());
    }

    private static uint Light(int x, int y)
    {
        int across = x - ConeWidth / 2, above = ConeHeight - y;
        float inCone = above < 0 ? 0 : 1 - MathF.Abs(across) / MathF.Max(8, PoolWidth + 4 - above * .22f);
        float steps = MathF.Floor(MathF.Max(0, inCone) * 5 + ((x + y) % 2 == 0 ? .5f : 0));
        float strength = steps * .04f + (Oval(across, above, PoolWidth, PoolDepth) < 1 ? .14f : 0);
        return strength > 0 ? Veil(Of("wood", 5), strength) : 0;
    }

    private static float Oval(int x, int y, float width, float depth) => float.Hypot((x + .5f) / width, (y + .5f) / depth);

    private static Model Padlock()
    {
        var padlock = new Model();
        padlock.Ring("stone", new(0, 4, 0), 5, 1.3f, .25f, System.Numerics.Quaternion.CreateFromAxisAngle(System.Numerics.Vector3.UnitX, MathF.PI / 2));
        padlock.Box("gold", new(0, -4, 0), new(7.5f, 6, 2.5f), 1);
        padlock.Ball("coat", new(0, -3, 2.4f), 1.7f, -1);
        padlock.Limb("coat", new(0, -3, 2.6f), new(0, -7, 2.6f), .8f, .8f, -1);
        return padlock;
    }
}

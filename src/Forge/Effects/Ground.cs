using System.Numerics;

namespace Forge;

/// <summary>Effects on the floor: the shadows of rolls, splinters, spent casings, thorns and thrown things.</summary>
internal sealed class Ground() : Family(Page.Scene)
{
    private const int Struck = 3;                                   // the frame on which the thorns hurt

    public override void Fill(Sketchbook book)
    {
        RollShadow(book, "Up", -Vector2.UnitY);
        RollShadow(book, "Down", Vector2.UnitY);
        RollShadow(book, "Right", Vector2.UnitX);
        RollShadow(book, "Left", -Vector2.UnitX);

        // first the floor cracks: whoever stands there has .4 s
        int[] rising = [35, 35, 30, 15, 45, 35, 20];                // played at a quarter of this speed
        foreach (var (name, ramp) in new[] { ("Thorns", "wood"), ("ThornsStone", "stone") })
            book.Add(new Film(name, rising.Length, rising) { Events = [(Struck, "Attack")], End = ["AttackEnd"] }, frame => Thorns(ramp, frame), (22, 38));

        book.Add("Particles/Shard", 0, 0, () => Picture.Map("5", "4"));
        book.Add("Effects/Casing", 1, 1, () => Picture.Map("ZZz", "YYZ"));
        book.Add("Effects/CasingShotgun", 2, 1, () => Picture.Map("Zqqr", "Ypqq"));

        Thrown(book, "Grenade", m =>
        {
            m.Ball("green", new(0, 3.6f, 0), new Vector3(3.2f, 3.8f, 3.2f), -.05f).Textured(.2f, .7f);
            m.Limb("stone", new(0, 7.4f, 0), new(1.8f, 7, 0), 1, .7f, .2f);
        });
        Thrown(book, "Molotov", m =>
        {
            m.Lathe("green", 0, 0, .05f, (0, 2.6f), (5, 2.6f), (7, 1), (9, 1));
            m.Limb("gold", new(0, 9.4f, 0), new(.8f, 12.4f, 0), 1.4f, .4f).Glowing(.9f);
        });
        Thrown(book, "Tnt", m =>
        {
            foreach (int side in new[] { -1, 0, 1 })
                m.Limb("red", new(side * 2.4f, 1.6f, side == 0 ? 1 : 0), new(side * 2.4f, 8, side == 0 ? 1 : 0), 1.5f, 1.5f, .05f);
            m.Ring("wood", new(0, 4.8f, .3f), 3.6f, .7f);
            m.Limb("gold", new(0, 10, 0), new(1.2f, 12, 0), .9f, .6f).Glowing(1);
        });
        Thrown(book, "Flask", m =>
        {
            m.Ball("sea", new(0, 3.6f, 0), 3.5f, .05f).Glossy(.6f);
            m.Limb("sea", new(0, 6.6f, 0), new(0, 9, 0), 1.2f, 1.2f, .1f);
            m.Ball("wood", new(0, 10, 0), 1.3f);
        });
        Thrown(book, "Vitriol", m =>
        {
            m.Ball("green", new(0, 3.8f, 0), 3.8f).Glowing(.85f);
            m.Limb("bone", new(0, 7, 0), new(0, 11, 0), 1.1f, 1, .2f);
        });
        Thrown(book, "BombLance", m =>
        {
            m.Limb("red", new(0, 3, 0), new(0, 9, 0), 2.6f, 2.6f, .1f);
            m.Limb("stone", new(0, 11, 0), new(0, 16, 0), 2, .5f, .5f);
        });
        Thrown(book, "Brick", m => m.Box("red", new(0, 3, 0), new(6, 2.8f, 3), .4f, .1f).Textured(.14f));
        Thrown(book, "Rock", m => m.Blend(1, () =>
        {
            m.Ball("stone", new(0, 4.4f, 0), new Vector3(5, 4.2f, 4.6f)).Textured(.25f, .5f);
            m.Ball("stone", new(2.4f, 5.6f, .6f), new Vector3(3.4f, 3.2f, 3.4f)).Textured(.25f, .5f);
        }));
    }

    /// <summary>The shadow of a tumbling body: broad at the shoulders, which lead, and narrow at the legs.</summary>
    /// <param name="way">Direction of the roll in the picture, where y grows downwards.</param>
    private static void RollShadow(Sketchbook book, string side, Vector2 way)
    {
        const int across = 30, high = 22;
        const float length = 13, breadth = 8, flat = .7f, taper = .3f;      // half sizes in pixels; height for width; narrowing to the back
        book.Add($"Shadows/Roll{side}", across / 2, high / 2, () => Picture.Of(across, high, (x, y) =>
        {
            var at = new Vector2(x + .5f - across / 2f, (y + .5f - high / 2f) / flat);
            float ahead = Vector2.Dot(at, way) / length, aside = (at.X * way.Y - at.Y * way.X) / (breadth * (1 + ahead * taper));
            return Shade(ahead * ahead + aside * aside, x, y);
        }));
    }

    /// <param name="distance">Squared distance from the middle; the outline lies at 1.</param>
    private static uint Shade(float distance, int x, int y)
    {
        const uint core = 158u << 24, rim = 115u << 24;             // the floor keeps 38 % of its light inside, 55 % at the rim
        return distance < .6f ? core | Palette.Ink : distance < 1 || distance < 1.35f && (x + y) % 2 == 0 ? rim | Palette.Ink : 0;
    }

    private static Picture Thorns(string ramp, int frame)
    {
        const int across = 44, high = 54, footX = 22, footY = 38, reach = 15;
        const float flat = .8f;
        float height = new[] { .04f, .1f, .3f, 1.15f, 1, 1, .4f }[frame];
        var m = new Model();
        for (int i = 0; i < 7; i++)                                 // six in a ring, leaning out, and a tall one between
        {
            float about = i * MathF.Tau / 6, away = i == 6 ? 0 : 6.5f, tall = (i == 6 ? 18 : 10 + i % 3 * 2.5f) * height, thick = MathF.Min(1, height + .3f);
            var side = new Vector3(MathF.Sin(about), 0, MathF.Cos(about)) * away;
            var root = side - Vector3.UnitY;
            var bend = root + side * .4f * height + new Vector3(0, tall * .6f, 0);
            m.Blend(.5f, () =>
            {
                m.Limb(ramp, root, bend, 2.8f * thick, 1.7f * thick, .02f);
                m.Limb("bone", bend, bend + side * -.1f * height + new Vector3(0, tall * .5f, 0), 1.6f * thick, .2f, .02f);
            });
        }
        for (int i = 0; i < 8; i++)                                 // broken floor
            m.Ball("stone", new(MathF.Sin(i * .8f) * 10, .3f, MathF.Cos(i * .8f) * 9), new Vector3(1.5f, 1.1f, 1.5f) * (frame == 0 ? .6f : 1), -.05f);
        var thorns = Caster.Draw(m, across, high, footX, footY, slant: Caster.PropSlant);
        if (frame >= Struck) return thorns;
        var warning = new Picture(across, high);
        warning.Blit(Brush.Peril(reach, flat), footX - reach, footY - (int)(reach * flat));
        warning.Blit(thorns, 0, 0);
        return warning;
    }

    /// <summary>A thing in the air, with its middle as pivot, so that it can spin.</summary>
    private static void Thrown(Sketchbook book, string name, Action<Model> build) => book.Add($"Effects/{name}", 12, 12, () =>
    {
        var model = new Model();
        build(model);
        return Caster.Draw(model, 24, 24, 12, 18, yaw: .3f, slant: Caster.IconSlant);
    });
}

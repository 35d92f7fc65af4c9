namespace Forge;

/// <summary>
/// Floors and walls below ground. Floors are dark and quiet, so that whatever moves on them is seen.
/// Each rock has "…/Crag 1" … and "…/Stone 1" …, of which the game builds its walls; its own picture fills the gaps between them.
/// </summary>
public sealed class CaveShell() : Family(Page.Scene)
{
    private const string Path = "Rooms/Cave/";
    private const int Shapes = 8, Size = Floors.Size;
    private const float Crevice = .2f;                              // step of the rock behind the crags
    private const uint Shadow = 0x2c000000 | Palette.Ink;
    private static readonly int[] Cyclopean = [0, 32, 64, 96, 128];

    public override void Fill(Sketchbook book)
    {
        book.AddFloor(Path + "FloorSilt", Silt);
        book.AddFloor(Path + "FloorSand", Sand);
        book.AddFloor(Path + "FloorSlate", Slate);
        book.AddFloor(Path + "FloorPaved",
            () => Floors.Flagstones(9, Cyclopean, 26, 46, "ghoul").Recoloured((_, _, c) => Picture.Mix(c, Palette.Of("sea", 1), .3f) & 0xffffff));
        book.Add(Path + "Top", 0, 0, () => Picture.Of(Size, Size, (_, _) => Picture.Solid | Palette.Ink));
        book.Flat(Path + "Shade", Picture.Of(56, 40, Shade));
        foreach (var rock in Rock.All)
        {
            book.Add(Path + rock.Name, 0, 0, () => Picture.Of(Size, Faces.Height, (_, _) => rock.Tone(Crevice)));
            book.Frames($"{Path}{rock.Name}/Crag", Rock.CragWidth / 2, Rock.CragFoot, Shapes, shape => rock.Crag(shape + rock.Bed));
            book.Frames($"{Path}{rock.Name}/Stone", Rock.StoneWidth / 2, Rock.StoneHeight / 2, Shapes, shape => rock.Stone(shape + rock.Bed));
        }
    }

    private static uint Shade(int x, int y)
    {
        float dx = (x - 27.5f) / 28, dy = (y - 19.5f) / 20, away = dx * dx + dy * dy;
        return away < .6f || away < 1 && (x + y) % 2 == 0 ? Shadow : 0;
    }

    /// <summary>Trodden mud that has dried and cracked in places.</summary>
    private static Picture Silt() => Gritty(3, "coat", (x, y) =>
    {
        float dry = Noise.Cloud(x / 32f, y / 16f, 3, 4, 8);
        bool isCrack = dry > .6f && Facet.At(x / 12.8f, y / 8f, 3, 10, 16).Edge < .08f;
        return Floors.Tone("coat", isCrack ? 1.3f : dry > .55f ? 1.72f : dry > .4f ? 1.58f : 1.46f);
    });

    /// <summary>Sand in the ripples that the last tide left.</summary>
    private static Picture Sand() => Gritty(7, "ghoul", (x, y) =>
    {
        float wave = (y / 8f + Noise.Smooth(x / 16f, y / 32f, 7, 8, 4) * 1.8f) % 1, depth = Noise.Cloud(x / 32f, y / 16f, 8, 4, 8);
        float step = depth < .45f ? 1.12f : wave < .14f ? 1.32f : wave < .32f ? 1.02f : 1.18f;
        return Picture.Mix(Floors.Tone("ghoul", step), Floors.Tone("wood", step + .3f), .3f);
    });

    /// <summary>Wide, flat sheets of wet rock, each with a low step on its near side.</summary>
    private static Picture Slate() => Gritty(12, "stone", (x, y) =>
    {
        static int Sheet(int x, int y) => (int)(Noise.Cloud(x / 42.67f, y / 21.34f, 12, 3, 6) * 7);
        float step = 1.6f + Sheet(x, y) * .05f + (Sheet(x, y - 1) > Sheet(x, y) ? -.4f : Sheet(x, y + 1) < Sheet(x, y) ? .22f : 0);
        return Picture.Mix(Floors.Tone("stone", step), Floors.Tone("ghoul", step - .6f), .55f);
    });

    private static Picture Gritty(int seed, string ramp, Func<int, int, uint> ground)
    {
        const int Grains = 26;
        var floor = Picture.Of(Size, Size, ground);
        for (int i = 0; i < Grains; i++)
        {
            int x = (int)(Noise.At(i, 1, seed) * (Size - 2)), y = (int)(Noise.At(i, 2, seed) * (Size - 2));
            for (int across = 0; across <= i % 2; across++)
            {
                floor.Tint(x + across, y, Palette.Of(ramp, 3), .3f);
                floor.Tint(x + across, y + 1, Palette.Ink, .3f);
            }
        }
        return floor;
    }
}

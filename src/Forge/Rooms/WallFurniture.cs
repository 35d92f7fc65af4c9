using System.Numerics;

namespace Forge;

/// <summary>Furniture that stands flat against an upper wall and takes no floor space. Its pivot is the middle of its lower edge.</summary>
public sealed class WallFurniture() : Family(Page.Scene)
{
    private const float Slant = .3f;                                // nearly from the front, as the wall is seen

    public override void Fill(Sketchbook book)
    {
        void Stand(string name, Action<Model> build) => book.Add("Decor/" + name, 32, 64, () => PropBook.Stand(build, slant: Slant));

        book.Add("Decor/House/Wall/Bookcase", 32, 62, () =>
        {
            var bookcase = new Picture(64, 68);
            bookcase.Blit(Shelves.Books.Draw(false, true, false, false), 0, 0);
            bookcase.Blit(Shelves.Books.Draw(true, false, false, false), 32, 0);
            return bookcase.Crop(0, 0, 64, 62);
        });
        Stand("House/Wall/Sideboard", Sideboard);
        Stand("House/Wall/Armour", Armour);
        Stand("House/Wall/Settee", Settee);
        Stand("House/Wall/Fern", m =>
        {
            m.Lathe("blue", 0, 0, .1f, (0, 3.4f), (6, 6), (11, 4.4f), (13, 5.4f));
            for (int i = -3; i <= 3; i++)
            {
                var bend = new Vector3(i * 2.6f, 30 - Math.Abs(i) * 3, i % 2 * 3);
                m.Limb("green", new(0, 12, 0), bend, .7f, 1.7f);
                m.Limb("green", bend, bend + new Vector3(i * 1.5f, 3 - Math.Abs(i) * 2.4f, 2), 1.7f, .5f);
            }
        });
        Stand("Crypt/Wall/Mourner", Mourner);
        Stand("Crypt/Wall/Urns", m =>
        {
            m.Lathe("wood", -7, 0, 0, (0, 3.4f), (9, 7), (16, 6), (20, 3), (23, 4.4f));
            m.Lathe("coat", 6, 2, .1f, (0, 3), (6, 5.6f), (11, 4.6f), (13, 2.4f), (15, 3.4f));
            m.Skull(new(14, 3, 5), 3);
        });
        Stand("Cave/Wall/Idol", Idol);
        Stand("Cave/Wall/Spires", m =>
        {
            foreach (var (x, high) in new[] { (-11, 22), (-3, 40), (6, 28), (13, 13) })
                m.Limb("coat", new(x, 2, high % 3), new(x + 1, high, 0), 3 + high / 12f, .7f, .08f).Textured(.1f, .3f);
        });
    }

    private static void Sideboard(Model m)
    {
        m.Box("wood", new(0, 10, 0), new(18, 8, 4), .3f, .02f);
        m.Box("wood", new(0, 19, 0), new(20, 1.2f, 5.4f), .3f, .05f);
        for (int side = -1; side <= 1; side += 2)
        {
            m.Box("wood", new(side * 16, 1, 2), new(1.6f, 1.6f, 1.6f));
            m.Box("wood", new(side * 9, 10, 4.6f), new(7, 5.6f, 1), .3f, -.1f);
            m.Ball("gold", new(side * 4, 11, 6), 1.1f, .2f);
        }
        m.Lathe("blue", -10, 0, .2f, (20, 2), (25, 4), (30, 1.6f), (32, 2.6f));
        m.Skull(new(9, 23.6f, 1), 3);
    }

    private static void Settee(Model m)
    {
        m.Box("red", new(0, 16, -3), new(18, 8, 2), 2, -.3f);
        for (int side = -1; side <= 1; side += 2)
        {
            m.Box("red", new(side * 8, 7.5f, 2), new(8, 3, 5), 1.8f, -.26f);
            m.Box("red", new(side * 19, 10, 1), new(3, 6.5f, 5.4f), 2.4f, -.28f);
            m.Limb("gold", new(side * 18, 0, 5), new(side * 18, 4, 5), 1, 1.5f);
        }
    }

    private static void Armour(Model m)
    {
        m.Box("wood", new(0, 2, 0), new(8, 2, 5));
        for (int side = -1; side <= 1; side += 2)
        {
            m.Limb("stone", new(side * 2.8f, 5, 0), new(side * 2.6f, 18, 0), 1.9f, 2.4f).Glossy(.4f);
            m.Ball("stone", new(side * 6, 29, 0), 3).Glossy(.4f);
            m.Limb("stone", new(side * 6.6f, 27, 0), new(side * 7, 19, 2), 1.8f, 1.6f);
        }
        m.Ball("stone", new(0, 24.5f, 0), new Vector3(5, 7, 4)).Glossy(.5f);
        m.Ball("stone", new(0, 36, 0), new Vector3(3.8f, 4.6f, 3.8f)).Glossy(.5f);
        m.Stamp(new(0, 36, 3.8f), Vector3.UnitZ, ["######", "..##.."], inset: 0);
        m.Limb("red", new(0, 41, 0), new(-3, 44, -1), 1.4f, 2);
        m.Limb("wood", new(9, 4, 3), new(9, 44, 3), .7f, .7f);
        m.Limb("stone", new(9, 44, 3), new(9, 51, 3), 1.9f, .4f, .2f);
    }

    /// <summary>A hooded figure with folded hands and wings.</summary>
    private static void Mourner(Model m)
    {
        m.Box("stone", new(0, 4, 0), new(10, 4, 6), .4f).Textured(.08f);
        m.Cone("stone", new(0, 23, 0), 15, 8, 5, .7f, 1, 9, lit: .14f);
        m.Ball("stone", new(0, 42, 1), new Vector3(5, 6, 5), .16f);
        m.Ball("stone", new(0, 41.5f, 4), new Vector3(3, 3.6f, 2.6f), -.9f);
        for (int side = -1; side <= 1; side += 2)
        {
            m.Limb("stone", new(side * 6, 35, 1), new(side * 1.5f, 28, 6), 2.4f, 2, .16f);
            for (int feather = 0; feather < 3; feather++)
                m.Limb("stone", new(side * (7 + feather * 2), 46 - feather * 2, -3), new(side * (9 + feather * 3), 18 + feather * 7, -3), 2.6f, 1, .04f);
        }
    }

    /// <summary>A head of green stone, sunk to its chin.</summary>
    private static void Idol(Model m)
    {
        m.Box("sea", new(0, 21, -1), new(11, 21, 6), 4, -.08f).Textured(.1f, .25f);
        m.Box("sea", new(0, 32, 5), new(11, 2, 2.6f), 1);
        m.Box("sea", new(0, 24, 6), new(2.6f, 7, 2.6f), 1);
        m.Stamp(new(0, 27.5f, 6), Vector3.UnitZ, ["#####......#####", "##K##......##K##", ".###........###."], inset: 0, free: true);
        m.Stamp(new(0, 12, 6), Vector3.UnitZ, [".########.", "##......##"], inset: 0);
        m.Stones("coat", 6, 14, 3.6f, 3);
    }
}

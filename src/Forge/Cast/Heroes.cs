using System.Numerics;

namespace Forge;

/// <summary>The five heroes, seen from the front, from the side and from behind.</summary>
internal sealed class Heroes() : Family(Page.Scene, ["Cast/Rig"])
{
    private static readonly string[] Eyes = ["#..#", "#..#"], EyesAside = ["#.#", "#.#"];

    public override void Fill(Sketchbook book)
    {
        new HeroLook("Detective", Detective.Build).AddTo(book);
    }

    /// <summary>Brown overcoat, hat with a red band, service revolver.</summary>
    private static Humanoid Detective => new()
    {
        Top = "wood", Legs = "stone", Boots = "wood", Face = [".#..#.", ".#..#.", "......"], FaceSide = EyesAside,
        OnBody = (m, p) =>
        {
            m.Cone("wood", new(0, -1.8f, -.3f), 4, 5.8f, 4.2f, .85f, .5f, 5, p.LegLeft);
            m.Ring("wood", new(0, 1.6f, 0), 3.7f, .55f, -.3f);
            m.Ring("wood", new(0, 8, -.4f), 3.2f, 1, .16f);
            m.Limb("bone", new(0, 6.8f, 2.6f), new(0, 4, 3.3f), 1.2f, .7f, .2f);
            m.Limb("red", new(0, 6.2f, 3.4f), new(0, 3, 4), .6f, .7f);
        },
        OnHead = (m, p) => m.Bone(Vector3.Zero, -.12f, 0, 0, () =>
        {
            m.Ball("coat", new(0, 8.2f, 0), new Vector3(7.2f, .8f, 6.6f), .1f);
            m.Cone("coat", new(0, 10.2f, -.2f), 2.2f, 4.9f, 3.9f, .95f, lit: .1f);
            m.Ring("red", new(0, 9, -.1f), 4.6f, .6f);
        }),
        InRight = (m, p) => m.Upright(p.Tool, () =>
        {
            m.Limb("stone", new(0, .8f, 0), new(0, .8f, 6.5f), .95f, .75f, .25f);
            m.Limb("wood", new(0, .6f, 0), new(0, -1.4f, -.6f), .9f, .9f);
        }),
    };
}

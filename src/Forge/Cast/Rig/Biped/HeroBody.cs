using System.Numerics;

namespace Forge;

/// <summary>What the heroes' bodies share: they stand upright, with a larger head and fuller limbs than their foes.</summary>
internal static class HeroBody
{
    /// <summary>A hero's build, with what <paramref name="dress"/> sets.</summary>
    public static Biped With(Action<Biped> dress)
    {
        var body = new Biped { Skin = new("skin", .1f), Head = 4.4f, Thick = 1.55f, Leg = 11.5f, Torso = 9.5f, Arm = 9.5f, Neck = .6f, Foot = 2.8f, Droop = 0 };
        dress(body);
        return body;
    }

    /// <summary>Open eyes, which no foe has at rest.</summary>
    public static void Eyes(this Model model) => model.Stamp(new(0, -.2f, 4.3f), Vector3.UnitZ, ["#..#", "#..#"], ["#.#", "#.#"], inset: .4f);

    public static void Hair(this Model model, Stuff hair) => model.Ball(hair, new(0, .5f, -1.4f), new Vector3(4.8f, 4.7f, 4.1f));
}

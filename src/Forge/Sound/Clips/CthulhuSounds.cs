using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>The Bedroom: a sleeper the size of a hill, his guards, and the pump that ends him.</summary>
internal sealed class CthulhuSounds() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Cthulhu/Snore", -25, 3.8f, () => (Chest(Line(30, 38, 1.6f), "uo", 1.6f) * Tremble(17, .8f)).Swell(1.6f, .7f) + Air(620, 220, 1.8f).Later(1.9f),
            1.2f, 2),
        new("Cthulhu/Yawn", -15, 2.6f, () => Chest(Fall(74, 34, .9f), "aou", 2).Swell(2, .25f) + .6f * Air(800, 240, 1.4f).Later(.9f), 1.4f, 1),
        new("Cthulhu/Stir", -14, 2.2f, () => Chest(Line(34, 56, 1.5f), "uoa", 1.5f).Swell(1.5f, .75f) + .5f * Mud(1).Swell(.5f).Later(.4f), 1.4f, 2),
        new("Cthulhu/Wings", -14, 2.2f, () => .4f * Creak(50, 95, .8f) + Swish(220, 760, .9f).Later(.3f) + 1.4f * Thump(130, 70, .2f).Later(1.15f), 1.4f, 1),
        new("Cthulhu/Hush", -16, 2.6f, () => (WhiteNoise.Band(2700, 2.2f) + .6f * WhiteNoise.Band(4100, 3)).Swell(1.7f, .25f).Later(.7f), 1.6f, 1),
        new("Cthulhu/Snuff", -14, 2.8f, () => Air(500, 1100, .8f).Later(.3f) + (Thump(120, 70, .3f) + .5f * Bell.Struck(147, .7f, .3f)).Later(1.1f), 1.8f, 1),
        new("Cthulhu/Smother", -11, 4.2f, () => (1.4f * Thump(140, 70, .16f) + Mud(Line(1.5f, .4f, 3.4f)).Swell(3.4f, .2f)).Later(.5f)
            + Chest(Fall(82, 28, 1.4f), "aou", 3).Low(Fall(2200, 260, .9f)).Swell(3, .15f).Later(.7f), 1.6f, 1),
        new("Cthulhu/Mumble", -29, 1.6f, () => (Voice(Line(62, 74, .7f), "o", .7f, 1.1f, .8f, .5f) * Tremble(26, .8f)).Swell(.7f, .7f)
            + .12f * Rising(900, 620, .6f).Later(.8f), .3f, 3),
        new("Cthulhu/Pop", -18, .7f, () => Bubble(420, 1300, .05f) + .3f * Crack(5000, .02f) + .25f * Notes(.07f, .18f, 880, 1175).Later(.08f), .5f, 1),
        new("Cthulhu/Jar", -18, 1.1f, () => .7f * Crack(7000, .04f) + Glass.Struck(1240, .2f) + Pieces(Glass, 2600, .05f, 14, .7f), .6f, 1),
        new("Cthulhu/Glance", -23, .3f, () => Glass.Knocked(620, .04f) + Crack(6000, .004f) + .5f * Bubble(300, 210, .09f), .2f, 3),
        new("Cthulhu/Unlock", -20, 1.2f, () => Iron.Knocked(520, .05f) + Repeat(3, i => Glass.Struck(780, .05f, .4f).Later(.45f + i * .17f)), .4f, 1),
        new("Cthulhu/Drain", -18, 1.6f, () => Creak(150, 210, .3f) + Repeat(9, i => Bubble(420 - i * 26, 620 - i * 40, .1f).Later(.25f + i * .11f))
            + .4f * Mud(Line(1.6f, .7f, 1.2f)).Swell(1.2f).Later(.2f), .4f, 1),
        new("Cthulhu/Pump", -15, 4.4f, () => .4f * Row(Iron, 190, 358, .1f, .6f, 7) + Repeat(7, i => (Thump(150, 85, .07f)
            + .3f * Air(2600, 1500, .25f).Later(.3f)).Later(i * .6f)) + .7f * Mud(Line(.7f, 2, 3.4f)).Swell(3.4f, .85f).Later(.5f), .8f, 1),
    ];

    private static Signal Chest(Signal pitch, string vowels, float seconds) => Voice(pitch, vowels, seconds, 2.3f, .9f, .35f).Drive(2);

    private static Signal Air(float from, float to, float seconds) => WhiteNoise.Band(Line(from, to, seconds), 1.6f).Swell(seconds, .4f);

    private static Signal Mud(Signal pitch) => WhiteNoise.Band(300 * pitch * Wander(13, .6f), 7) * Wander(11, 1);
}

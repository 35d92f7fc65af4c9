using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>What those who fly sound like besides their voices.</summary>
internal sealed class Wingbeats() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Foes/Awnings", -21, .39f, () => Swish(700, 220, .3f) + .7f * Thump(130, 75, .06f).Later(.16f) + .25f * Creak(60, 90, .2f), Loops: true),
        new("Foes/Umbrellas", -21, .39f, () =>
            Swish(500, 1900, .16f) + 1.2f * Crack(1500, .03f).Later(.13f) + .3f * Iron.Shaken(Dust(200), 1300, .01f).Swell(.2f, .2f).Later(.14f), Loops: true),
        new("Foes/Hooves", -17, .5f, () => Thump(150, 75, .1f) + Wood.Knocked(410, .03f) + .8f * Wood.Knocked(330, .03f).Later(.09f), .3f, 2),
        new("Foes/PipeBlast", -19, .4f, () =>
            (Saw(294).Low(1300) + .8f * Saw(311).Low(1300) + .7f * WhiteNoise.Band(1500, 3)).Swell(.35f, .12f), .3f, 3),
        new("Foes/Swarming", -19, .8f, () =>
            (Saw(Line(150, 240, .7f) * Wander(20, .06f)).Band(1500, 2) * Tremble(37, .8f) + .6f * Dust(500).Band(2600, 2)).Swell(.75f, .5f), Takes: 2),
    ];
}

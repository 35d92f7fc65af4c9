using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;

namespace Forge.Sound;

/// <summary>The rooms in which heroes are freed, and the book on the lectern.</summary>
internal sealed class Rescues() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        new("Lectern/Page", -30, 1.1f, () => Swish(2600, 1100, .45f) + .5f * Swish(1500, 3000, .12f).Later(.75f), .3f),
        new("Studio/Roar", -15, .9f, () => Throat.Voice(Line(150, 85, .7f) * Wander(18, .15f), "ao", .7f, .8f, .05f, .3f).Swell(.7f, .2f), .4f),
        new("Rescues/Freed", -17, 1.8f, () => Iron.Struck(330, .04f) + Repeat(3, i => .6f * Iron.Struck(440 + i * 110, .3f).Later(.15f + i * .14f)), .5f, 1),
    ];
}

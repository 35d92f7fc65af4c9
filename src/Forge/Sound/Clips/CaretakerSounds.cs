using static Forge.Sound.Body;
using static Forge.Sound.Phrases;
using static Forge.Sound.Signal;
using static Forge.Sound.Throat;

namespace Forge.Sound;

/// <summary>The Caretaker: an old man's grumble in a throat full of mud, a broom on wet sand, and a house that rises and falls.</summary>
internal sealed class CaretakerSounds() : SoundGroup()
{
    public override Effect[] Effects =>
    [
        .. Speech.Creature("Caretaker", (p, s) => Voice(52 * p, "ouo", s, 1.7f, .8f, .35f) + .5f * Mud(p)),
        new("Caretaker/Sweep", -24, 1.1f, () => (WhiteNoise.Band(Line(4200, 2200, .5f), 1.2f) * Wander(30, .5f)).Swell(.5f, .35f).Later(.35f), .3f, 3),
        new("Caretaker/Rise", -15, 2.4f, () => (Mud(Line(.5f, 1.3f, 2)) + 1.5f * WhiteNoise.Low(110)).Swell(2, .7f) + .6f * Creak(60, 110, 1.1f).Later(.5f)
            + 1.4f * Thump(110, 42, .2f).Later(1.5f), 1, 1),
        new("Caretaker/Collapse", -14, 2.2f, () => .7f * Creak(120, 55, .5f) + Mud(Line(1.2f, .4f, 1.5f)).Swell(1.5f, .3f)
            + (Pieces(Stone, 520, .02f, 22, 1.1f) + .5f * Pieces(Glass, 2300, .04f, 9, .6f)).Later(.45f), 1, 1),
    ];

    private static Signal Mud(Signal pitch) => WhiteNoise.Band(320 * pitch * Wander(12, .6f), 7) * Wander(10, 1);
}

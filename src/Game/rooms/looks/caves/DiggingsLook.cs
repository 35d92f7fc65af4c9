/*
 * Builds the pieces of a mine, one method to a template. Piece and Wide take the attribute's path
 * without Props, Hung and Lie take it whole, so a renamed piece has to change in both places.
 */
using static DecorTemplates;
using static PropTemplates;

/// <summary>A working mine: rails, a tub, pit props, a windlass and the miners' tools.</summary>
internal static class DiggingsLook
{
    [Template("Props/Diggings/Tub")] private static SceneObject Tub() => Piece("Diggings/Tub", Low);
    [Template("Props/Diggings/Windlass")] private static SceneObject Windlass() => Wide("Diggings/Windlass", Tall).With(CaveLights.Lantern);
    [Template("Props/Diggings/Spoil")] private static SceneObject Spoil() => Piece("Diggings/Spoil", Low);
    /// <summary>
    /// Shares its light with Windlass and Frame, and with pieces of other looks; retuning Lantern
    /// changes them all.
    /// </summary>
    [Template("Props/Diggings/PitProp")] private static SceneObject PitProp() => Piece("Diggings/PitProp", Tall).With(CaveLights.Lantern);
    [Template("Objects/Diggings/Frame")] private static SceneObject Frame() => Hung("Objects/Diggings/Frame").With(CaveLights.Lantern);
    [Template("Objects/Diggings/Rails")] private static SceneObject Rails() => Lie("Objects/Diggings/Rails");
    [Template("Objects/Diggings/ShaftRails")] private static SceneObject ShaftRails() => Lie("Objects/Diggings/ShaftRails");
}

/*
 * Builds the pieces of split rock, each under the path in its Template attribute. Lie and Hung
 * take that whole path, while Piece takes it without the leading Props.
 */
using static DecorTemplates;
using static PropTemplates;

/// <summary>The rock has split here, down to the embers.</summary>
internal static class CrackLook
{
    [Template("Objects/Crack/Rift")] private static SceneObject Rift() => Lie("Objects/Crack/Rift").With(CaveLights.Embers);
    [Template("Objects/Crack/Split")] private static SceneObject Split() => Hung("Objects/Crack/Split").With(CaveLights.Embers);
    [Template("Props/Crack/Halves")] private static SceneObject Halves() => Piece("Crack/Halves", Tall);
    [Template("Props/Crack/Splinters")] private static SceneObject Splinters() => Piece("Crack/Splinters", Low);
}

/*
 * Builds the pieces of the cave's entrance, each under the path in its Template attribute. Breach,
 * which hangs, is the only one that is given a light.
 */
using static DecorTemplates;
using static PropTemplates;

/// <summary>The way in from the shore: a beached boat, its gear, and the last daylight.</summary>
internal static class MouthLook
{
    [Template("Props/Mouth/Warning")] private static SceneObject Warning() => Piece("Mouth/Warning", Tall);
    [Template("Props/Mouth/Boat")] private static SceneObject Boat() => Wide("Mouth/Boat", Low);
    [Template("Props/Mouth/Anchor")] private static SceneObject Anchor() => Piece("Mouth/Anchor", Low);
    [Template("Props/Mouth/Pots")] private static SceneObject Pots() => Piece("Mouth/Pots", Low);
    [Template("Objects/Mouth/Net")] private static SceneObject Net() => Hung("Objects/Mouth/Net");
    [Template("Objects/Mouth/Breach")] private static SceneObject Breach() => Hung("Objects/Mouth/Breach").With(CaveLights.Day);
    /// <summary>
    /// Carries no light in spite of its name: it only lies on the floor, and the Day light comes
    /// with Breach.
    /// </summary>
    [Template("Objects/Mouth/Daylight")] private static SceneObject Daylight() => Lie("Objects/Mouth/Daylight");
}

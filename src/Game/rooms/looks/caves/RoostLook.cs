using static DecorTemplates;
using static PropTemplates;

/// <summary>Where the flyers sleep: nests of sticks, perches, sleepers head down, and what they let fall.</summary>
internal static class RoostLook
{
    [Template("Props/Roost/Nest")] private static SceneObject Nest() => Wide("Roost/Nest", Low);
    [Template("Props/Roost/Perch")] private static SceneObject Perch() => Piece("Roost/Perch", Tall);
    [Template("Props/Roost/Leavings")] private static SceneObject Leavings() => Piece("Roost/Leavings", Low);
    [Template("Objects/Roost/Sleepers")] private static SceneObject Sleepers() => Hung("Objects/Roost/Sleepers");
    [Template("Objects/Roost/Guano")] private static SceneObject Guano() => Lie("Objects/Roost/Guano");
}

using static DecorTemplates;
using static PropTemplates;

/// <summary>A road older than the cave, with its lamps, its watchers and what has fallen beside it.</summary>
internal static class CausewayLook
{
    [Template("Props/Causeway/Obelisk")] private static SceneObject Obelisk() => Piece("Causeway/Obelisk", Tall).With(CaveLights.Ghost);
    [Template("Props/Causeway/Watcher")] private static SceneObject Watcher() => Piece("Causeway/Watcher", Tall);
    [Template("Props/Causeway/FallenColumn")] private static SceneObject FallenColumn() => Wide("Causeway/FallenColumn", Low);
    [Template("Props/Causeway/Milestone")] private static SceneObject Milestone() => Piece("Causeway/Milestone", Low);
    [Template("Objects/Causeway/Road")] private static SceneObject Road() => Lie("Objects/Causeway/Road");
}

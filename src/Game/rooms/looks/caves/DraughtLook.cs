using static DecorTemplates;
using static PropTemplates;

/// <summary>A passage that the wind has shaped: howling faces, bent trees, rags that stream to the left.</summary>
internal static class DraughtLook
{
    [Template("Props/Draught/Tree")] private static SceneObject Tree() => Piece("Draught/Tree", Tall);
    [Template("Props/Draught/Pennant")] private static SceneObject Pennant() => Piece("Draught/Pennant", Tall);
    [Template("Objects/Draught/Howler")] private static SceneObject Howler() => Hung("Objects/Draught/Howler");
    [Template("Objects/Draught/Chimes")] private static SceneObject Chimes() => Hung("Objects/Draught/Chimes");
    [Template("Objects/Draught/Gusts")] private static SceneObject Gusts() => Lie("Objects/Draught/Gusts");
}

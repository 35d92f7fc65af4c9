/*
 * Builds the pieces of the snails' cave, each under its attribute's path. None is given a light,
 * so a room furnished with these alone needs its light from elsewhere.
 */
using static DecorTemplates;
using static PropTemplates;

/// <summary>A cave wound like a shell, and the snails that wound it.</summary>
internal static class SnailLook
{
    [Template("Props/Snail/Giant")] private static SceneObject Giant() => Wide("Snail/Giant", Tall);
    [Template("Props/Snail/Young")] private static SceneObject Young() => Piece("Snail/Young", Low);
    [Template("Objects/Snail/Ammonite")] private static SceneObject Ammonite() => Hung("Objects/Snail/Ammonite");
    [Template("Objects/Snail/Spiral")] private static SceneObject Spiral() => Lie("Objects/Snail/Spiral");
    [Template("Objects/Snail/Slime")] private static SceneObject Slime() => Lie("Objects/Snail/Slime");
}

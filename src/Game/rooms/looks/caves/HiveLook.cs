/*
 * Builds the pieces of a wax nest, each under its attribute's path. Only Comb and the full wall of
 * Cells are given the amber light.
 */
using static DecorTemplates;
using static PropTemplates;

/// <summary>The brood chambers of something that builds in wax: combs, cocoons and pots.</summary>
internal static class HiveLook
{
    [Template("Props/Hive/Comb")] private static SceneObject Comb() => Piece("Hive/Comb", Tall).With(CaveLights.Amber);
    [Template("Props/Hive/Cocoon")] private static SceneObject Cocoon() => Piece("Hive/Cocoon", Tall);
    [Template("Props/Hive/Pots")] private static SceneObject Pots() => Piece("Hive/Pots", Low);
    [Template("Objects/Hive/Cells")] private static SceneObject Cells() => Hung("Objects/Hive/Cells").With(CaveLights.Amber);
    /// <summary>
    /// Hung like Cells but without a light, so it adds no glow where it is placed.
    /// </summary>
    [Template("Objects/Hive/FewCells")] private static SceneObject FewCells() => Hung("Objects/Hive/FewCells");
    [Template("Objects/Hive/Wax")] private static SceneObject Wax() => Lie("Objects/Hive/Wax");
}

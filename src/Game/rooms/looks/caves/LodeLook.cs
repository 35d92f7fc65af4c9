using static DecorTemplates;
using static PropTemplates;

/// <summary>The vein that the miners were after, and the place where they weighed it. Its gold is dull: only loot glints.</summary>
internal static class LodeLook
{
    [Template("Objects/Lode/Vein")] private static SceneObject Vein() => Hung("Objects/Lode/Vein");
    [Template("Objects/Lode/Seam")] private static SceneObject Seam() => Lie("Objects/Lode/Seam");
    [Template("Props/Lode/Nugget")] private static SceneObject Nugget() => Piece("Lode/Nugget", Tall);
    [Template("Props/Lode/OreTub")] private static SceneObject OreTub() => Piece("Lode/OreTub", Low);
    [Template("Props/Lode/Scales")] private static SceneObject Scales() => Piece("Lode/Scales", Low).With(CaveLights.Lantern);
}

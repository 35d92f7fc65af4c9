using static DecorTemplates;
using static PropTemplates;

/// <summary>A slope of dripstone: steps across the floor, brimming basins, and a frozen cascade.</summary>
internal static class TerracesLook
{
    [Template("Props/Terraces/Basins")] private static SceneObject Basins() => Wide("Terraces/Basins", Low);
    [Template("Props/Terraces/Column")] private static SceneObject Column() => Piece("Terraces/Column", Tall);
    [Template("Objects/Terraces/Cascade")] private static SceneObject Cascade() => Hung("Objects/Terraces/Cascade");
    [Template("Objects/Terraces/Step")] private static SceneObject Step() => Water("Objects/Terraces/Step");
    [Template("Objects/Terraces/LongStep")] private static SceneObject LongStep() => Water("Objects/Terraces/LongStep");
}

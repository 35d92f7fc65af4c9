/// <summary>Stains that any room may have.</summary>
internal static class RandomObjectList
{
    public static readonly string[]
        bloodFloor = Numbered("FloorBlood", 4), bloodWall = Numbered("WallBlood", 3),
        sootFloor = Numbered("FloorSoot", 4), sootWall = Numbered("WallSoot", 3),
        graffityFloor = Numbered("FloorGraffiti", 3), graffityWall = Numbered("WallGraffiti", 3);

    private static string[] Numbered(string name, int count) => [.. Enumerable.Range(1, count).Select(i => $"Stains/{name}{i}")];
}

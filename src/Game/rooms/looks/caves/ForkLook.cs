using static DecorTemplates;
using static PropTemplates;

/// <summary>Where the way parts: a signpost, cairns, two trodden paths, and one who could not decide.</summary>
internal static class ForkLook
{
    [Template("Props/Fork/Signpost")] private static SceneObject Signpost() => Piece("Fork/Signpost", Tall).With(CaveLights.Lantern);
    [Template("Props/Fork/Cairn")] private static SceneObject Cairn() => Piece("Fork/Cairn", Low);
    [Template("Props/Fork/Undecided")] private static SceneObject Undecided() => Piece("Fork/Undecided", Low);
    [Template("Objects/Fork/Arrows")] private static SceneObject Arrows() => Hung("Objects/Fork/Arrows");
    [Template("Objects/Fork/Paths")] private static SceneObject Paths() => Lie("Objects/Fork/Paths");
}

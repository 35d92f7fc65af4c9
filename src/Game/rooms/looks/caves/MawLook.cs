using static DecorTemplates;
using static PropTemplates;

/// <summary>A cave that is a mouth: fangs in both jaws, a tongue for a floor, eyes in the wall, and the rests of its meals.</summary>
internal static class MawLook
{
    [Template("Props/Maw/Fang")] private static SceneObject Fang() => Piece("Maw/Fang", Tall);
    [Template("Props/Maw/Tooth")] private static SceneObject Tooth() => Piece("Maw/Tooth", Low);
    [Template("Props/Maw/Skulls")] private static SceneObject Skulls() => Piece("Maw/Skulls", Low);
    [Template("Objects/Maw/Eye")] private static SceneObject Eye() => Hung("Objects/Maw/Eye").With(CaveLights.Embers);
    [Template("Objects/Maw/Teeth")] private static SceneObject Teeth() => Hung("Objects/Maw/Teeth");
    [Template("Objects/Maw/Tongue")] private static SceneObject Tongue() => Lie("Objects/Maw/Tongue");
}

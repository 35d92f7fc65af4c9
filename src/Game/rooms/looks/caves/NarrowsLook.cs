using static DecorTemplates;
using static PropTemplates;

/// <summary>A gorge of basalt pipes, where climbers left their ladder and one of their number.</summary>
internal static class NarrowsLook
{
    [Template("Props/Narrows/Pipes")] private static SceneObject Pipes() => Piece("Narrows/Pipes", Tall);
    [Template("Props/Narrows/LowPipes")] private static SceneObject LowPipes() => Piece("Narrows/LowPipes", Tall);
    [Template("Props/Narrows/Climber")] private static SceneObject Climber() => Piece("Narrows/Climber", Low).With(CaveLights.Lantern);
    [Template("Objects/Narrows/Ladder")] private static SceneObject Ladder() => Hung("Objects/Narrows/Ladder");
    [Template("Objects/Narrows/Pavement")] private static SceneObject Pavement() => Lie("Objects/Narrows/Pavement");
}

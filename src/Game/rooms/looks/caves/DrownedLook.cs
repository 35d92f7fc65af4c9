using static DecorTemplates;
using static PropTemplates;

/// <summary>A hollow under water, with a wreck and the diver who went to look for it.</summary>
internal static class DrownedLook
{
    [Template("Objects/Drowned/Flood")] private static SceneObject Flood() => Water("Objects/Drowned/Flood");
    [Template("Props/Drowned/Wreck")] private static SceneObject Wreck() => Wide("Drowned/Wreck", Tall);
    [Template("Props/Drowned/Diver")] private static SceneObject Diver() => Piece("Drowned/Diver", Low).With(CaveLights.Ghost);
    [Template("Props/Drowned/Kelp")] private static SceneObject Kelp() => Piece("Drowned/Kelp", Low);
    [Template("Objects/Drowned/Wheel")] private static SceneObject Wheel() => Hung("Objects/Drowned/Wheel");
}

using static DecorTemplates;
using static PropTemplates;

/// <summary>Somebody's camp: the tent is up, the kettle is on, the washing hangs.</summary>
internal static class CampLook
{
    [Template("Props/Camp/Tent")] private static SceneObject Tent() => Wide("Camp/Tent", Tall);
    [Template("Props/Camp/Fire")] private static SceneObject Fire() => Piece("Camp/Fire", Low).With(CaveLights.Fire).Crackling();
    [Template("Props/Camp/Log")] private static SceneObject Log() => Piece("Camp/Log", Low);
    [Template("Objects/Camp/Washing")] private static SceneObject Washing() => Hung("Objects/Camp/Washing");
    [Template("Objects/Camp/Bedroll")] private static SceneObject Bedroll() => Lie("Objects/Camp/Bedroll");
}

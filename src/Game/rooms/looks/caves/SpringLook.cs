using static DecorTemplates;
using static PropTemplates;

/// <summary>Sweet water that falls from the rock and runs through ferns; pilgrims have left their jugs.</summary>
internal static class SpringLook
{
    [Template("Objects/Spring/Fall")] private static SceneObject Fall() => Hung("Objects/Spring/Fall").With(CaveLights.Day);
    [Template("Objects/Spring/Brook")] private static SceneObject Brook() => Water("Objects/Spring/Brook");
    [Template("Props/Spring/Fern")] private static SceneObject Fern() => Piece("Spring/Fern", Low);
    [Template("Props/Spring/Jugs")] private static SceneObject Jugs() => Piece("Spring/Jugs", Low).With(CaveLights.Candles);
    [Template("Props/Spring/WishTree")] private static SceneObject WishTree() => Piece("Spring/WishTree", Tall);
}

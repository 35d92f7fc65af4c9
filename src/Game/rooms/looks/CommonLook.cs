using static DecorTemplates;

/// <summary>Decoration that rooms of every look use.</summary>
internal static class CommonLook
{
    [Template("Decor/Candles")] private static SceneObject Candles() => OnFloor("Decor/Candles").With(Lights.Candles);
    [Template("Objects/BloodTrail")] private static SceneObject BloodTrail() => Lie("Objects/BloodTrail");
    [Template("Objects/RitualCircle")] private static SceneObject RitualCircle() => Show("Objects/RitualCircle", "Floor").With(Lights.Ritual);
}

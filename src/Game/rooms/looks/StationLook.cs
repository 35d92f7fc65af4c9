using static PropTemplates;

/// <summary>The furniture of the Station.</summary>
internal static class StationLook
{
    public static readonly Lights Gas = new(4.6f, new(255, 188, 110), 1.5f);

    [Template("Props/IronColumn")] private static SceneObject Column() => Stand("IronColumn", Tall, PostShadow);
    [Template("Props/Trunks")] private static SceneObject Trunks() => Stand("Trunks", Tall, RowShadow);
    [Template("Props/Bench")] private static SceneObject Bench() => Stand("Bench", Low, RowShadow);
    [Template("Props/PlatformLamp")] private static SceneObject Lamp() => Stand("PlatformLamp_Lit", Low, SmallShadow).With(Gas);
    [Template("Objects/EdgeLine")] private static SceneObject EdgeLine() => DecorTemplates.Lie("Objects/EdgeLine");
    [Template("Objects/CompassRose")] private static SceneObject CompassRose() => DecorTemplates.Lie("Objects/CompassRose");
}

using static PropTemplates;

/// <summary>The furniture of the Station.</summary>
internal static class StationLook
{
    private static readonly Lights Gas = new(4.6f, new(255, 190, 110), 1.5f);

    [Template("Props/StationBench")] private static SceneObject Bench() => Stand("StationBench", Low, ChestShadow);
    [Template("Props/PlatformLamp")] private static SceneObject Lamp() => Stand("PlatformLamp", Low, SmallShadow).With(Gas);
}

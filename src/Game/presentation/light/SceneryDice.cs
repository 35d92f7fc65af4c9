/// <summary>The dice of flames and weather. They have a stream of their own, so that the number of candles in a room changes no roll of the game.</summary>
internal static class SceneryDice
{
    private static RandomStream stream = new(1);

    public static float Float(float min, float max) => stream.Float(min, max);

    public static bool Dice(int probabilityPercents)
    {
        using var own = GameRandom.Scope(stream);
        return RandomHelper.Dice(probabilityPercents);
    }

    [Reset]
    private static void Reset() => stream = new(1);
}

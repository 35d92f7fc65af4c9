/// <summary>The heroes at full length breathe and blink, in real time.</summary>
public static class LargeFigure
{
    private const int Breaths = 4, BreathsToBlink = 3;
    private const float FrameSeconds = .36f, BlinkSeconds = .14f;

    /// <summary>Of each figure: that of its blink, then those of its breath.</summary>
    [SurvivesReset] private static readonly Dictionary<string, string[]> namesOf = [];

    /// <summary>The sprite of this moment for a figure, such as "Figures/Witch".</summary>
    public static string Alive(string figure)
    {
        int frame = (int)(Clock.frameNow / FrameSeconds);
        if (!namesOf.TryGetValue(figure, out var names)) namesOf[figure] = names = Names(figure);
        if (frame % Breaths > 0) return names[frame % Breaths];
        return frame % (Breaths * BreathsToBlink) == 0 && Clock.frameNow % FrameSeconds < BlinkSeconds ? names[0] : figure;
    }

    /// <summary>A method of its own: its lambda would cost each call of the other an object.</summary>
    private static string[] Names(string figure) => [figure + "/Blink", .. Enumerable.Range(1, Breaths - 1).Select(i => $"{figure}/Breath_{i}")];
}

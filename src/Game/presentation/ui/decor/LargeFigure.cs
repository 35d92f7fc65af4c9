/// <summary>The heroes at full length breathe and blink, in real time.</summary>
public static class LargeFigure
{
    private const int Breaths = 4, BreathsToBlink = 3;
    private const float FrameSeconds = .36f, BlinkSeconds = .14f;

    /// <summary>The sprite of this moment for a figure, such as "Figures/Witch".</summary>
    public static string Alive(string figure)
    {
        int frame = (int)(Clock.frameNow / FrameSeconds);
        if (frame % Breaths > 0) return $"{figure}/Breath_{frame % Breaths}";
        return frame % (Breaths * BreathsToBlink) == 0 && Clock.frameNow % FrameSeconds < BlinkSeconds ? figure + "/Blink" : figure;
    }
}

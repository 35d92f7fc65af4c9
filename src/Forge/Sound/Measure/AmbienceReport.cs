using static System.MathF;

namespace Forge.Sound;

/// <summary>Checks that the backgrounds of zones stay below the music, lie around the head, and go round without a click.</summary>
internal static class AmbienceReport
{
    private const float Loudest = -34;                              // LUFS; songs of peace have -27 or less as they are played
    private const float HighestPeak = -12, LeastWidth = -6;         // dB; what both ears hear alike sits inside the head
    private const float HighestSeam = 1;

    public static void Print(string folder)
    {
        foreach (var place in Ambience.All)
        {
            var loop = OggFile.LoopStart..(OggFile.LoopStart + Ambience.Frames);
            float[][] sides = [.. OggFile.Read(SoundForge.FileOf(folder, place)).Select(side => side[loop])];
            float loud = Meter.Loudness(sides), peak = Meter.Db(sides.Max(side => side.Max(Abs))), seam = sides.Max(side => Meter.Seam(side));
            float width = Meter.Db(Sqrt(Power(sides, -1) / Power(sides, 1)));
            Console.WriteLine($"{place.Name,-10} {loud:F1} LUFS{Report.Mark(loud <= Loudest)}, peak {peak:F1}{Report.Mark(peak <= HighestPeak)}, "
                + $"width {width:F1}{Report.Mark(width >= LeastWidth)}, seam {seam:F1}{Report.Mark(seam <= HighestSeam)}");
        }
    }

    /// <summary>Returns the power of both sides together (1), or of what differs between them (-1).</summary>
    private static float Power(float[][] sides, float sign) => sides[0].Zip(sides[1], (left, right) => Pow(left + sign * right, 2)).Average();
}

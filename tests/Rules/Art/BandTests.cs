using Forge.Sound;

/// <summary>Songs as the band plays them.</summary>
public sealed class BandTests : FreshStart
{
    /// <summary>Both sides together are a telephone's loudspeaker. Where the sides cancel, a tune sounds hollow on two as well.</summary>
    [Test]
    public void A_tune_from_the_side_is_not_lost_on_one_loudspeaker()
    {
        const float MostLost = 3;                                   // dB; sides that have nothing in common lose as much
        var sides = Play("tempo 120 beats 4 wow 0", "song Tune: A", "[A]", "chords : D5", "clarinet : c6 c#6 d6 eb6 e6 f6 f#6 g6");
        float both = sides.Sum(Power) / 2, one = Power([.. sides[0].Zip(sides[1], (left, right) => (left + right) / 2)]);
        Assert.That(10 * MathF.Log10(both / one), Is.LessThan(MostLost));

        static float Power(float[] sound) => sound.Average(value => value * value);
    }

    /// <summary>Players are a few milliseconds early or late.</summary>
    [Test]
    public void A_song_that_is_played_once_ends_in_silence_however_early_its_first_notes_are()
    {
        const int Moment = Signal.Rate / 50;
        var left = Play("tempo 90 beats 4 slowing 0", "song Blow once: A", "[A]", "chords : D5", "drum2 : d3! . . .", "piano : d1+a1+d2! - - -")[0];
        Assert.That(left[^Moment..].Max(MathF.Abs), Is.LessThan(.01f));
    }

    private float[][] Play(params string[] lines)
    {
        string file = Path.Combine(Folder, "Score.txt");
        File.WriteAllLines(file, lines);
        var score = Score.Read(file);
        return Band.Together(Band.Play(score, score.Songs.Single()));
    }
}

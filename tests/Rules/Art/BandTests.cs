using Forge.Sound;

/// <summary>Songs as the band plays them.</summary>
public sealed class BandTests : FreshStart
{
    /// <summary>Players are a few milliseconds early or late.</summary>
    [Test]
    public void A_song_that_is_played_once_ends_in_silence_however_early_its_first_notes_are()
    {
        const int Moment = Signal.Rate / 50;
        string file = Path.Combine(Folder, "Blow.txt");
        File.WriteAllLines(file, ["tempo 90 beats 4 slowing 0", "song Blow once: A", "[A]", "chords : D5", "drum2 : d3! . . .", "piano : d1+a1+d2! - - -"]);
        var score = Score.Read(file);
        var left = Band.Together(Band.Play(score, score.Songs.Single()))[0];
        Assert.That(left[^Moment..].Max(MathF.Abs), Is.LessThan(.01f));
    }
}

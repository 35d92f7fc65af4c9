using Forge.Sound;

/// <summary>What the build tells whoever makes a slip in a score.</summary>
public sealed class ScoreTests : FreshStart
{
    [TestCase("song Tune: A B", "2: Tune plays B, a section that is missing or has no chords")]
    [TestCase("[B]", "2: Tune plays A, a section that is missing or has no chords")]
    [TestCase("chords : Dm13", "4: no chord is called \"Dm13\"")]
    [TestCase("chords : Dm/h", "4: no note is called \"h\"")]
    [TestCase("piano : d4 h4!", "5: no note is called \"h4\"")]
    [TestCase("piano : d4 e", "5: no note is called \"e\"")]
    [TestCase("piano : 1 12", "5: no note is called \"12\"")]
    [TestCase("piano @h4 : 1", "5: no note is called \"h4\"")]
    [TestCase("piano : d4 | d4 - - - -", "5: bar 2: 5 signs don't share 4 beats")]
    [TestCase("pianno : d4", "5: nobody plays the pianno")]
    public void A_slip_is_told_with_its_line_and_the_wrong_sign(string slip, string told)
    {
        string[] score = ["tempo 90 beats 4", "song Tune: A", "[A]", "chords : Dm", "piano -9 : d4 - . 1+*!"];
        score[Array.FindIndex(score, line => line[0] == slip[0])] = slip;
        string file = Path.Combine(Folder, "Tune.txt");
        File.WriteAllLines(file, score);
        // An inner fault would make the build name a place in the code.
        Assert.That(() => Score.Read(file), Throws.TypeOf<InvalidDataException>().With.Message.EqualTo($"{file}:{told}").And.InnerException.Null);
    }
}

internal sealed class TestBenchErrand() : Errand("p1", "Handbill")
{
    public override Step[] Steps =>
    [
        WrongIn("TestBench", player => player.Use("Props/TestBench/Locker").Answer("An elementary").Break("Props/TestBench/Lamp", 1)),
        In("TestBench", player => player.Break("Props/TestBench/Lamp", 3)),
    ];
}

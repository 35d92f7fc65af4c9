// Runs the chosen benchmarks in turn and returns the result of Chosen.End; with the bare switch,
// as StartBench calls it, it shows only a bare window.
if (args is [Bench.StartBench.BareSwitch, var file])
{
    Bench.StartBench.ShowBare(file);
    return 0;
}
Bench.Chosen.names = args;
Bench.Chosen.Run("frame", Bench.FrameBench.Run);
Bench.Chosen.Run("physics", Bench.PhysicsBench.Run);
Bench.Chosen.Run("foundation", Bench.FoundationBench.Run);
Bench.Chosen.Run("zone", Bench.ZoneBench.Run);
Bench.Chosen.Run("save", Bench.SaveBench.Run);
Bench.Chosen.Run("fight", Bench.FightBench.Run);
Bench.PictureBench.Run();
Bench.Chosen.Run("start", Bench.StartBench.Run);
return Bench.Chosen.End();

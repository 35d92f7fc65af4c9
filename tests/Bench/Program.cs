if (args is [Bench.StartBench.BareSwitch, var file])
{
    Bench.StartBench.ShowBare(file);
    return;
}
Bench.FrameBench.Run();
Bench.PhysicsBench.Run();
Bench.FoundationBench.Run();
Bench.ZoneBench.Run();
Bench.SaveBench.Run();
Bench.FightBench.Run();
Bench.PictureBench.Run();
Bench.StartBench.Run();

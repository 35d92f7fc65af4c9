Bench.PhysicsBench.Run();
Bench.FoundationBench.Run();
Bench.ZoneBench.Run();
Bench.FightBench.Run();
Bench.PictureBench.Run();

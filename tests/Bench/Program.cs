Bench.PhysicsBench.Run();
Bench.FoundationBench.Run();
Bench.FightBench.Run();
Bench.PictureBench.Run();

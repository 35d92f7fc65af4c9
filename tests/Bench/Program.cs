Bench.PhysicsBench.Run();
Bench.FoundationBench.Run();
Bench.PictureBench.Run();

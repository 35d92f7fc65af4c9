Bench.PhysicsBench.Run();
Bench.FoundationBench.Run();

Bench.PhysicsBench.Run();
Bench.PictureBench.Run();

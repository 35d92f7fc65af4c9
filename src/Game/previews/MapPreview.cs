using ZoneGeneration;

/// <summary>A top-down preview of the plan of a zone.</summary>
internal static class MapPreview
{
    public const string Scene = "MapPreview";
    private const float StepPause = .5f;                            // seconds

    [Scene(Scene)]
    private static void Build()
    {
        GameInitializer.InitGame();
        var asked = Game.Options;
        var bounds = BuildPlan(asked.zone ?? ZonesManager.database!.prologResources.name, asked.seed ?? Environment.TickCount);
        var size = bounds.max - bounds.min;
        SceneObject.Make("Camera", at: bounds.center)
            .Add<CameraView>().size = MathF.Max(size.Y / 2, size.X / 2 * Display.Current.height / Display.Current.width);
    }

    private static RoomBounds BuildPlan(string zone, int seed)
    {
        var config = Resources.Load<ZoneConfig>(ZoneConfig.PathOf(zone))!;
        var plan = ZonePlanner.Plan(config, seed);
        if (Game.Options.steps)
        {
            var generator = new ZoneGenerator { useSeed = true, seed = seed, debugMode = true, debugPause = StepPause };
            SceneObject.Make("Generator").Add(generator).ShowPlanning(config);
        }
        else
        {
            SceneObject.Make("Plan").Add(PlanPicture.Of(plan));
            SceneObject.Make("Names").Add(new Names(plan));
        }
        Lighting.ambient = Color.White;
        var all = plan.FindTotalMinRect().Grown(1, 1);
        return new(all.yMax, all.yMin, all.xMin, all.xMax);
    }

    /// <summary>Writes on each room how it is called.</summary>
    private sealed class Names(ZoneGenerationState plan) : Component
    {
        private DebugLabels labels = null!;

        protected override void Created() => labels = Object.Add<DebugLabels>();

        protected override void Frame()
        {
            foreach (var room in plan.rooms) labels.Write(room.pos.ToVector2() + room.config.labelPos, room.config.roomName);
        }
    }
}

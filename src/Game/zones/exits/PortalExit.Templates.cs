/// <summary>The portals of final rooms.</summary>
public sealed partial class PortalExit
{
    private const string Look = "Props/ExitPortal";
    private const float MouthRadius = .42f;                         // units: smaller than the picture, so that loot on its rim can be picked up
    private static readonly Lights Whirl = new(4.2f, ShortVisual.Sea, 1.15f, Flicker: .06f, Below: 0);

    /// <summary>Lies shut in the final room until that is clear, and leads to the hub.</summary>
    [Template("Exits/Portal")]
    private static SceneObject Portal() => Build(new("Portal"), ExitType.VisibleOnStart, NextZoneType.Save).Object;

    /// <summary>Turns an empty object of a template into a portal.</summary>
    public static PortalExit Build(SceneObject made, ExitType type, NextZoneType next)
    {
        PropPicture.Show(made, Look, "LargeFloorObjs");
        made.Add<RoomItem>(item => item.nothingUnderneath = true);
        made.Add<CircleCollider>(mouth =>
        {
            mouth.radius = MouthRadius;
            mouth.isTrigger = true;
        });
        made.Add<UnitSFX>();
        return made.Add(new PortalExit
        {
            exitType = type,
            nextZoneType = next,
            stairsSounds = "World/Stairs",
            sound = "Effects/Teleport",
            openSound = "World/PortalOpens",
            levelExitAnim = Template.Get("Effects/LevelExit"),
            light = BuildLight(made),
            animator = made.Get<Animator>(),
        });
    }

    /// <summary>An open portal shines, hums and sends up sparks.</summary>
    private static SceneObject BuildLight(SceneObject portal)
    {
        var light = portal.Child("Light").With(Whirl);
        light.Add<EnvironmentSoundPlayer>(hum => hum.soundToPlay = "World/Portal");
        PickableObject.AddGlints(light, sparks =>
        {
            sparks.color = ShortVisual.Sea;
            sparks.area = new(.6f, .4f);
            sparks.isLooping = true;
            sparks.duration = 60;
            sparks.rate = 9;
            sparks.life = new(.7f, 1.4f);
            sparks.speed = new(.6f, 1.5f);
            sparks.direction = 90;
        });
        light.SetActive(false);
        return light;
    }
}

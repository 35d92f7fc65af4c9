using static DecorTemplates;
using static PropTemplates;

/// <summary>The stones, dunes and lamps of the desert under the college, and the slabs that close its chambers.</summary>
internal static class DesertLook
{
    private static readonly Lights
        Oil = new(3.9f, new(255, 176, 96), 1.05f, Lights.Breath),
        Day = new(4.4f, new(150, 195, 255), .9f),
        Sun = new(4.4f, new(255, 226, 160), .7f, Below: .5f),
        Glass = new(4.2f, new(185, 228, 255), .95f, Below: Lights.OnWall),
        Ruby = new(4.4f, new(255, 110, 84), 1, Below: Lights.OnWall);

    [Template("Props/Obelisk")] private static SceneObject Obelisk() => Stand("Obelisk", Tall, PostShadow);
    [Template("Props/Masonry")] private static SceneObject Masonry() => Heap("Masonry", Tall);
    [Template("Props/OilBowl")] private static SceneObject OilBowl() => Stand("OilBowl", Low, SmallShadow).With(Oil).Crackling();

    [Template("Decor/WallBowl")] private static SceneObject WallBowl() => OnWall("Decor/WallBowl").With(Oil with { Below = Lights.OnWall });
    [Template("Decor/CoalHole")] private static SceneObject CoalHole() => OnWall("Decor/CoalHole").With(Day with { Below = Lights.OnWall });
    [Template("Decor/Daylight")] private static SceneObject Daylight() => OnFloor("Decor/Daylight").With(Sun);
    [Template("Decor/Sunbeam")] private static SceneObject Sunbeam() => OnFloor("Decor/Sunbeam").With(Sun);
    [Template("Decor/GlassLantern")] private static SceneObject GlassLantern() => OnWall("Walls/PalmCourt/Lantern").With(Glass);
    [Template("Decor/RubyLamp")] private static SceneObject RubyLamp() => OnWall("Walls/Darkroom/Lamp").With(Ruby);
    [Template("Objects/Footprints")] private static SceneObject Footprints() => Lie("Objects/Footprints");
    [Template("Objects/SunDisc")] private static SceneObject SunDisc() => Lie("Objects/SunDisc").Underfoot(FloorType.Stone);

    [Template("Props/Dune")]
    private static SceneObject Dune()
    {
        var dune = Joined("Dune", Low);
        dune.Get<SpriteView>()!.isSurface = true;
        return dune;
    }

    /// <summary>Sand that flies to the right through all of the room that is seen.</summary>
    [Template("Objects/FlyingSand")]
    private static SceneObject FlyingSand()
    {
        var sand = new SceneObject("FlyingSand");
        Room? room = null;
        sand.Add<Particles>(p =>
        {
            p.sortingLayer = "Effects";
            p.sprite = "Decor/Sandstorm/Gust";
            p.rate = 110;
            p.isLooping = true;
            p.life = new(.5f, .8f);
            p.speed = new(4, 7);
            p.direction = new(-6, 4);
            p.area = new(6, 4.2f);
            p.isWithin = place => (room ??= Room.Of(sand))?.IsPointOnPicture(place) == true;
        });
        sand.Add<FollowToCamera>();
        return sand;
    }

    [Template("Doors/Desert/Top")] private static SceneObject Top() => DoorOf<TopDoor>(DoorLayout.Top);
    [Template("Doors/Desert/Bottom")] private static SceneObject Bottom() => DoorOf<DesertBottomDoor>(DoorLayout.Bottom);

    [Template("Doors/Desert/Side")]
    private static SceneObject Side()
    {
        var door = DoorOf<DesertLeftRightDoor>(DoorLayout.Side);
        foreach (string drift in (string[])["ShadowLeft", "ShadowRight"]) PropPicture.Show(door.Find("Secret")!.Child(drift), "Doors/Desert/" + drift, "Floor");
        return door;
    }

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Desert", layout, "Doors/Stone");
}

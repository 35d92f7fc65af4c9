/// <summary>Doors as the forge draws them: four kinds, each for three sides. A room's outline is open behind every door; the parts that are shut fill the gap.</summary>
internal static class DoorTemplates
{
    /// <summary>How a door lies around the middle of its first tile. Pictures have their foot on the outline.</summary>
    /// <param name="Gap">Keeps everyone in.</param>
    /// <param name="Exit">Far enough out that nobody touches it who has just come in.</param>
    /// <param name="Reach">From where it can be used.</param>
    private sealed record Layout(string Side, Vector2 Foot, (Vector2 At, Vector2 Size) Gap, (Vector2 At, Vector2 Size) Exit, (Vector2 At, Vector2 Size) Reach);

    private static readonly Layout
        Top = new("Top", new(.5f, -.5f), (new(.5f, -.25f), new(2, .5f)), (new(.5f, .1f), new(2, .6f)), (new(.5f, -.5f), new(2, 1.4f))),
        Bottom = new("Bottom", new(.5f, .5f), (new(.5f, .25f), new(2, .5f)), (new(.5f, -.6f), new(2, .8f)), (new(.5f, .5f), new(2, 1.4f))),
        Side = new("Side", new(.5f, -.5f), (new(.25f, 0), new(.5f, 1)), (new(-.6f, 0), new(.8f, 1)), (new(.5f, 0), new(1.4f, 1)));

    [Template("Doors/House/Top")] private static SceneObject HouseTop() => Build<TopDoor>("House", Top, "Doors/Wood");
    [Template("Doors/House/Bottom")] private static SceneObject HouseBottom() => Build<BottomDoor>("House", Bottom, "Doors/Wood");
    [Template("Doors/House/Side")] private static SceneObject HouseSide() => Build<LeftRightDoor>("House", Side, "Doors/Wood");

    [Template("Doors/Catacombs/Top")] private static SceneObject CatacombsTop() => Build<TopDoor>("Catacombs", Top, "Doors/Wood");
    [Template("Doors/Catacombs/Bottom")] private static SceneObject CatacombsBottom() => Build<BottomDoor>("Catacombs", Bottom, "Doors/Wood");
    [Template("Doors/Catacombs/Side")] private static SceneObject CatacombsSide() => Build<LeftRightDoor>("Catacombs", Side, "Doors/Wood");

    [Template("Doors/Graveyard/Top")] private static SceneObject GraveyardTop() => Build<GraveyardNewTopDoor>("Graveyard", Top, "Doors/Iron");
    [Template("Doors/Graveyard/Bottom")] private static SceneObject GraveyardBottom() => Build<BottomDoor>("Graveyard", Bottom, "Doors/Iron");
    [Template("Doors/Graveyard/Side")] private static SceneObject GraveyardSide() => Build<GraveyardLeftRightDoor>("Graveyard", Side, "Doors/Iron");

    [Template("Doors/Rlyeh/Top")] private static SceneObject RlyehTop() => Build<RlyehTopDoor>("Rlyeh", Top, "Doors/Stone");
    [Template("Doors/Rlyeh/Bottom")] private static SceneObject RlyehBottom() => Build<RlyehBottomDoor>("Rlyeh", Bottom, "Doors/Stone");
    [Template("Doors/Rlyeh/Side")] private static SceneObject RlyehSide() => Build<LeftRightDoor>("Rlyeh", Side, "Doors/Stone");

    private static SceneObject Build<T>(string kind, Layout layout, string sound) where T : Door, new()
    {
        var look = $"Doors/{kind}/{layout.Side}/";
        var door = new SceneObject($"{kind} door {layout.Side}") { tag = "Interactive" };
        door.Add(new T { look = look, openSounds = sound });
        door.Add<AudioSource>(s => (s.group, s.isPlaced) = (AudioGroup.SFX, true));
        AddBox(door, layout.Reach, isTrigger: true);
        AddPart("Closed", look + "Closed", Shut);
        AddPart("Spelled", look + "Spelled", Shut);
        AddPart("Secret", $"Doors/Secret/{layout.Side}", Shut);
        AddPart("Open", look + "Open", part => part.Child("Exit", exit =>
        {
            AddBox(exit, (layout.Exit.At - layout.Foot, layout.Exit.Size), isTrigger: true);
            exit.Add<DoorExitZone>();
        }));
        return door;

        void AddPart(string name, string picture, Action<SceneObject> build) => door.Child(name, part =>
        {
            part.localPosition = layout.Foot;
            Pictures.Show(part, picture, "Walls");
            build(part);
        });

        void Shut(SceneObject part)
        {
            part.layer = "Wall";
            AddBox(part, (layout.Gap.At - layout.Foot, layout.Gap.Size), isTrigger: false);
        }
    }

    private static void AddBox(SceneObject to, (Vector2 At, Vector2 Size) box, bool isTrigger) =>
        to.Add<BoxCollider>(b => (b.offset, b.size, b.isTrigger) = (box.At, box.Size, isTrigger));
}

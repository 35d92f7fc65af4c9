using static DoorLayout;

/// <summary>Doors as the forge draws them: four kinds, each for three sides. A room's outline is open behind every door; the parts that are shut fill the gap.</summary>
internal static class DoorTemplates
{
    private const float Thick = .5f, Reach = .7f, ExitDepth = .6f;  // units

    /// <summary>A sealed door stands so far back that one can press into its seal, and yet arrive before it unhurt.</summary>
    private const float SealedFrom = .12f;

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

    private static SceneObject Build<T>(string kind, DoorLayout layout, string sound) where T : Door, new()
    {
        var look = $"Doors/{kind}/{layout.Name}/";
        var root = new SceneObject($"{kind} door {layout.Name}") { tag = "Interactive" };
        var door = root.Add(new T { look = look, openSounds = sound });
        layout.AddBox(root, -Reach, Reach, isTrigger: true, layout.Foot);

        Shut(Part("Closed", Lights.Door), from: 0);

        var spelled = Part("Spelled", Lights.Seal);
        Shut(spelled, SealedFrom);
        door.doorCloseEffect = DoorEffects.AddSeal(spelled, layout, look + "Seal");
        DoorEffects.AddSpell(spelled, layout);

        var exit = Part("Open", Lights.Door).Child("Exit");
        layout.AddBox(exit, layout.Exit, layout.Exit + ExitDepth, isTrigger: true);
        exit.Add<DoorExitZone>();

        var secret = root.Child("Secret", part => part.localPosition = layout.Foot);
        Pictures.Show(secret, "Doors/Secret/" + layout.Name, "Walls");
        Shut(secret, from: 0);
        DoorEffects.AddHint(secret, layout);
        return root;

        SceneObject Part(string name, Lights light) => root.Child(name, part =>
        {
            part.localPosition = layout.Foot;
            layout.Show(part.With(light), look + name, order: 1);
            DoorEffects.AddBossSign(part, layout);
        });

        void Shut(SceneObject part, float from) => part.Child("Bar", bar =>
        {
            bar.layer = "Wall";
            layout.AddBox(bar, from, from + Thick, isTrigger: false);
        });
    }
}

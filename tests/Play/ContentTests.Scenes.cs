using GamePlayEvents;

/// <summary>Staged rooms: their anchors, events, callbacks, keys and flags. Items and languages are checked with all other files.</summary>
public sealed partial class ContentTests
{
    [Test]
    public void Every_scene_finds_all_that_it_asks_for()
    {
        var check = new SceneCheck();
        foreach (var room in StagedRooms.Names()) check.AddRoom(room);
        foreach (var (path, component) in ComponentsOfTemplates()) check.Add(path, component);
        foreach (var (path, asset) in Assets().Where(found => found.Asset is GamePlayEvent)) check.Add(path, asset);
        faults.AddRange(check.Faults());

        var placed = StagedRooms.Names().Append(StagedRooms.Workshop)
            .SelectMany(room => RoomNames.Get(room).objects).Select(piece => piece.template).ToHashSet();
        foreach (var scene in Template.Below(StagedScene.TemplateFolder).Except(placed)) Fault(scene!.path, "template", "no room places it");
        foreach (var key in StorePlatfroms.StoreAchivementResolver.secondQuestIds.Except(Errand.All.Select(errand => errand.key)))
            Fault(key, "errand", "an achievement waits for it, and it is played nowhere");
        AssertNoFaults();
    }

    [Test]
    public void The_loudspeaker_sends_every_hero_to_the_stop_where_the_lore_of_his_god_lies()
    {
        foreach (var (hero, lore) in Hall.OwnLore)
        {
            var stop = StagedRooms.ZoneOf(Errand.All.Single(errand => errand.rewards.Contains(lore)).Steps[^1].Room);
            if (ContentNames.HeroOf(stop.name) != hero) Fault(lore, "zone", $"the {hero} doesn't come to {stop.name}");
            var line = (ShowPlayerTextEvent)Resources.Load<GamePlayEvent>($"{StagedScene.EventsFolder}/Hall/Enquiries/{hero}")!;
            foreach (var (language, texts) in Localization.LocalizationManager.texts)
                if (!texts.GetText(line.textId).Contains(texts.GetText(stop.localizationZoneName)))
                    Fault($"{hero}", $"{language}", $"it doesn't name {stop.name}");
        }
        AssertNoFaults();
    }

    [Test]
    public void What_is_said_of_new_lore_leads_to_the_names_of_its_gods()
    {
        foreach (var (path, asset) in Assets())
            if (asset is UnlockInfoEvent { info.messageUnlock: var said })
                foreach (var (language, texts) in Localization.LocalizationManager.texts)
                    if (texts.GetText(said)[^1] is not (':' or '：')) Fault(path, $"{language}", "the names that follow stand alone");
        AssertNoFaults();
    }

    private static IEnumerable<TestCaseData> BrokenScenes()
    {
        yield return Broken("finds no Marks/Spawn in the room Dormitory", scene => scene.Find("Marks/Spawn"));
        yield return Broken("finds no GamePlayEvent Events/Scenes/Broken/Notice", scene => scene.Event("Notice"));
        yield return Broken("know the callback Opne",
            scene => scene.Add(new QuestCloseObject { closeEvent = Talk(new() { answerId = default, callback = "Opne" }) }));
        yield return Broken("doesn't get or doesn't know the callback Open", scene => scene.Add(new QuestCloseObject
        {
            closeEvent = new UnlockStoreAchievement { achievementId = "", nextEvent = Talk(new() { answerId = default, callback = "Open" }) },
        }));
        yield return Broken("no answer has the callback Yes", scene => scene.Add(new QuestDialogObject { events = [new("Yes", () => { })] }));
        yield return Broken("no free answer for the Witch", scene => Run(scene, Talk(new() { answerId = default, inventroyCondition = new() { money = 5 } })));
        yield return Broken("no event switches the key Broken.Bell", scene => scene.Key("Broken.Bell"));
        yield return Broken("nothing hears the key Broken.Bel",
            scene => Run(scene, new SeterStatusCloneObjectEvent { outRefSources = [new() { id = "Broken.Bel" }] }));
        yield return Broken("there is no event Events/Gone", scene => Run(scene, new ResourceLoadEvent { resources = [new() { patch = "Events/Gone" }] }));
        yield return Broken("there is no errand d9", scene => scene.Add(new MiniQuestHelper { miniQuestKey = "d9" }));
        yield return Broken("there is no text 99999", scene => Run(scene, new ShowPlayerTextEvent { textId = new(99999) }));
        yield return Broken("there is no picture Gone", scene => scene.Add(new QuestChangeSprite { sprites = ["Gone"] }));

        static TestCaseData Broken(string fault, Action<StagedScene> wire) => new TestCaseData(fault, wire).SetArgDisplayNames(fault);
        static DialogEvent Talk(AnswerItem only) => new() { dialogProperty = new() { labelId = default, messageId = default, answers = [only] } };
        static void Run(StagedScene scene, GamePlayEvent only) => scene.Add(new QuestGameplayEventHelper { gamePlayEvents = [only] });
    }

    [TestCaseSource(nameof(BrokenScenes))]
    public void A_broken_scene_is_named_with_its_fault(string fault, Action<StagedScene> wire)
    {
        var check = new SceneCheck();
        check.AddRoom("Ward/Dormitory", room => World.Place(StagedScene.Plan("Broken", wire), room.objectsContainer));
        Assert.That(check.Faults(), Has.Some.StartsWith("Ward/Dormitory").And.Contains(fault));
    }
}

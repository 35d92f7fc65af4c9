/// <summary>Crystals, arches, the star and the secret portal.</summary>
public sealed class ArchTests : StationTest
{
    private const string Elsewhere = "BaldHill";

    private static List<SaveRoomLegendaryPortal> Arches => World.FindAll<SaveRoomLegendaryPortal>();

    [Test]
    public void One_pull_sets_every_crystal_that_was_found_and_the_star_shows_who_is_beaten()
    {
        Arrive("Crystal_Cthulhu", "Crystal_Shubnigurat", "Crystal_Dagon", "legenderyPortalState1=3");
        var lever = Part<SaveRoomLever>();
        string phase = lever.spriteRender.sprite;
        game.Run(1);
        Assert.That(lever.spriteRender.sprite, Is.Not.EqualTo(phase));
        Assert.That(Arches.Select(arch => arch.portalFX.isActive), Is.All.False);

        Use("Props/Hall/Lever");
        Assert.That(game.IsPlayable, Is.False);
        game.RunUntil(() => game.IsPlayable, within: 18);
        game.Run(1);
        Assert.That(Arches.Select(arch => Flags.GetIntValue(arch.gameplayAchivementKey)), Is.EqualTo(new[] { 3, 2, 0, 2, 0 }));
        Assert.That(Arches.Select(arch => arch.portalFX.isActive), Is.EqualTo(new[] { false, true, false, true, false }));
        Assert.That(Part<SaveRoomStar>().elements.Select(pane => pane.sprirenderer.enabled), Is.EqualTo(new[] { true, false, false, false, false }));
        Assert.That((lever.isActivate, lever.spriteRender.sprite, CameraManager.Instance!.isStopped), Is.EqualTo((true, lever.state1, false)));
        Assert.That(Ear.Heard.Count(name => name == "Station/ArchOpens"), Is.EqualTo(1), "one sound for both, and none for the arch that stood open");
    }

    [Test]
    public void An_open_arch_warns_unless_all_lore_is_known([Values] bool knowsAll)
    {
        Arrive("legenderyPortalState1=2", "TideBookItem", knowsAll ? "TollReceiptItem" : "NightNotesItem");
        Arches[0].zone.name = Elsewhere;
        WalkInto(Arches[0]);
        if (!knowsAll)
        {
            Answer(1);
            Assert.That((game.IsPlayable, Window), Is.EqualTo((true, "Battle")));
            WalkInto(Arches[0]);
            Answer(0);
        }
        Assert.That(game.IsPlayable, Is.False);
        game.AwaitPlay();
        Assert.That(game.Zone.ZoneConfig!.name, Is.EqualTo(Elsewhere));
    }

    [Test]
    public void An_arch_whose_zone_is_missing_leaves_the_story_alone()
    {
        Arrive("legenderyPortalState1=2");
        Arches[0].zone.name = "Nowhere";
        WalkInto(Arches[0]);
        game.Run(2);
        Assert.That((game.IsPlayable, game.State.isLeaving), Is.EqualTo((true, false)));
    }

    [TestCase(2, "SaveRoom"), TestCase(3, Elsewhere)]
    public void The_bell_takes_the_hero_only_when_all_five_are_beaten(int lastGod, string zone)
    {
        Arrive([.. Enumerable.Range(1, 5).Select(arch => $"legenderyPortalState{arch}={(arch == 5 ? lastGod : 3)}")]);
        Flags.SetIntValue("legenderyPortalState5", 3);              // a win that is not yet saved doesn't count
        var portal = Part<SaveRoomSecretPortal>();
        portal.zoneOut.name = Elsewhere;
        game.Zone.objectsStatus.SetStatus(portal.sourceKey, true);
        Assert.That((game.IsPlayable, game.Zone.objectsStatus.GetStatus(portal, true)), Is.EqualTo((true, false)), "he stands elsewhere");
        Use("Props/Hall/Bell", from: new(0, .75f));
        game.Run(.6f);
        Assert.That(game.Room.enemyList, Has.Count.EqualTo(zone == Elsewhere ? 0 : 2), "rats");
        game.AwaitPlay();
        Assert.That(game.Zone.ZoneConfig!.name, Is.EqualTo(zone));
    }

    private void WalkInto(SaveRoomLegendaryPortal arch)
    {
        StandAt(arch.Object.position - new Vector2(0, 1.2f));
        Hands.Hold(Key.W);
        game.ComesTo(() => !game.IsPlayable, within: 1);
        Hands.Release(Key.W);
    }
}

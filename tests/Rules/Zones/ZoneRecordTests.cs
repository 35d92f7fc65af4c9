/*
 * Checks the bookkeeping around a zone: song order, the share of rooms found, the on/off state
 * shared by copies of an object, chest percentages and moved door areas. Each test builds its own
 * small input and compares results with numbers worked out by hand.
 */
using GamePlayEvents;

/// <summary>What a zone keeps count of: songs, rooms found, things that stand in several rooms.</summary>
public sealed class ZoneRecordTests : FreshStart
{
    [Test]
    public void Every_song_comes_before_one_comes_again_and_none_twice_in_a_row()
    {
        var zone = ZoneManager.editorRoomTestMission;
        Preferences.SetText(Config.ScheduledMusicKey, "not an order");
        string?[] played = [.. Enumerable.Range(0, 10 * zone.songs.Length).Select(_ => zone.RandSong)];
        // Each run of songs.Length draws must hold the whole list, so a repeat could only fall
        // where two runs meet; the next check covers those seams.
        Assert.That(played.Chunk(zone.songs.Length), Is.All.EquivalentTo(zone.songs));
        Assert.That(played.Zip(played.Skip(1)).Where(pair => pair.First == pair.Second), Is.Empty);
    }

    /// <summary>
    /// 5 of 12 is 41.67, so cutting off decimals would fail. The halves go to the even number: 62.5
    /// gives 62 and 37.5 gives 38.
    /// </summary>
    [TestCase(12, 5, 42), TestCase(8, 5, 62), TestCase(8, 3, 38)]
    public void Rooms_found_are_told_in_whole_percents(int all, int visited, int percent)
    {
        Game.NameSortingLayers();
        Room[] rooms = [.. Enumerable.Range(0, all).Select(_ => ZoneGeneration.ZoneGenerator.BuildTestRoom(RoomNames.Get("Crypt/Oubliette")))];
        var statistic = new ZonePlayStatistic(rooms);
        foreach (var room in rooms[..visited]) room.isVisited = true;
        Assert.That((statistic.FindedRoomsPercent(), statistic.FindedSecretRoomsAmount()), Is.EqualTo((percent, visited)));
    }

    [Test]
    public void The_first_copy_decides_and_all_copies_are_switched_together()
    {
        var (status, first, second, gone) = (new ZoneObjectsStatus(), new Lamp(), new Lamp(), new Lamp());
        // The first lamp's true is stored under the shared key, so the later two get true although
        // they pass false.
        Assert.That(new[] { status.GetStatus(first, true), status.GetStatus(second, false), status.GetStatus(gone, false) }, Is.All.True);
        // Removed before the switch, so this lamp stays on while the other two go off.
        status.RemoveCloneObject(gone);
        status.SetStatus(first.getSourceKey, false);
        Assert.That((first.isOn, second.isOn, gone.isOn, status.GetStatus(new Lamp(), true)), Is.EqualTo((false, false, true, false)));
    }

    private sealed class Lamp : ICloneSceneObject
    {
        public bool isOn = true;

        public string getSourceKey => "Lamp";

        public void Activate() => isOn = true;
        public void Deactivate() => isOn = false;
    }

    [Test]
    public void Chest_shares_are_brought_back_to_100_around_the_edited_one()
    {
        var zone = new ZoneConfig { pathRoomsRange = default, extraRoomsRange = default, secretRoomsRange = default, rooms = [] };
        ZoneChestData[] kinds = [zone.zoneChestProps.commonChest, zone.zoneChestProps.rareChest, zone.zoneChestProps.epicChest];
        // These add up to 200, so each share is halved.
        foreach (var (kind, share) in kinds.Zip([120, 60, 20])) kind.probability = share;
        zone.UpdatePercentChests();
        Assert.That(kinds.Select(kind => kind.probability), Is.EqualTo(new[] { 60, 30, 10 }));
        // Now 60, 50 and 10 make 120: the edited 50 stays, and the others give up 10 each.
        kinds[1].probability = 50;
        zone.UpdatePercentChests();
        Assert.That(kinds.Select(kind => kind.probability), Is.EqualTo(new[] { 50, 50, 0 }));
    }

    [Test]
    public void A_moved_door_area_keeps_its_flags_and_leaves_behind_what_lay_behind_it()
    {
        var old = new DoorArea { orientation = DoorOrientation.Top, isNeverSecret = true, obligRoom = new(), replaceEmptyWithWall = true };
        var moved = new DoorArea(old, new(4, 10), new(8, 10), sectorA: new(12, 10), sectorB: new(2, 10));
        // Distances run from the sector corner with the lower x, here sectorB: 4 - 2 = 2 and 8 - 2
        // = 6.
        Assert.That((moved.scalarPoints, moved.isNeverSecret), Is.EqualTo((new Vector2(2, 6), true)));
        Assert.That((moved.obligRoom, moved.replaceEmptyWithWall), Is.EqualTo(((RoomConfig?)null, false)));
    }
}

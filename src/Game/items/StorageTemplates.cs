using GamePlayEvents;

/// <summary>The left luggage of the Station, and its hatch in the zones. Each covers two tiles, as the sellers do.</summary>
internal static class StorageTemplates
{
    [Template("Props/Sellers/LeftLuggage")]
    private static SceneObject LeftLuggage()
    {
        var counter = Counter("LeftLuggage");
        counter.isReusable = true;
        counter.OnUse += counter.Object.Add<SaveStorageHelper>().SaveStorageAndInventory;
        counter.OnUse += () => counter.SetRoomItemField(false);     // a reusable thing would stay on the map as a goal
        return counter.Object;
    }

    [Template("Props/Sellers/LuggageHatch")]
    private static SceneObject Hatch()
    {
        var hatch = Counter("LuggageHatch");
        var shutter = hatch.Get<Animator>()!;
        shutter.enabled = false;
        hatch.OnUse += hatch.Object.Add(new DisposableStorage { anim = shutter, trigger = hatch }).SaveZoneProgress;
        return hatch.Object;
    }

    private static UseRoomObjectEventTrigger Counter(string look) =>
        SellerTemplates.Stall(look, PropTemplates.Tall).Add(new UseRoomObjectEventTrigger { gamePlayEvents = [new OpenStorageEvent()] });
}

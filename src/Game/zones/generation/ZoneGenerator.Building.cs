using System.Diagnostics;

namespace ZoneGeneration;

/// <summary>Turns a plan into the scene: a room a frame, then all doors, then the decoration of a room a frame. Every room is left hidden.</summary>
public sealed partial class ZoneGenerator
{
    /// <summary>A room by itself, with a door in every area.</summary>
    public static Room BuildTestRoom(RoomConfig config)
    {
        var room = SceneObject.Make(config.roomName).Add<Room>();
        room.Build(config, 1);
        foreach (var area in config.doorAreas)
        {
            var door = room.AddDoor(area);
            if (area.isDecorative) door.MakeDecorative();
        }
        room.PostProcess();
        ZoneManager.Instance?.AddRoomToCatalog(room);
        return room;
    }

    private void BuildRoomsAndCorridors(ZoneGenerationState plan, Order order)
    {
        if (order is { PreservedConfig: { } preserved, PreservedRoom: { } kept })
        {
            var place = plan.GetRoomDispositionByConfig(preserved) ?? throw new ZonePlanException("Preserved room not found after rebuilding zone");
            place.room = kept;
            plan.ConnectPreservedDoorsToRoom(kept);
        }
        var missing = plan.rooms.FindAll(planned => planned.room == null);
        var watch = Stopwatch.StartNew();
        Action[] steps =
        [
            .. missing.Select(planned => Seeded(() => BuildRoom(planned, plan.rooms.IndexOf(planned) + 1))),
            Seeded(() =>
            {
                Lap("Built rooms. Took ");
                plan.corridors.FindAll(corridor => corridor.IsWay).ForEach(BuildCorridor);
                Lap("Built and connected doors. Took ");
            }),
            .. missing.Select(planned => Seeded(() => PostprocessRoom(plan, planned))),
            () =>
            {
                Lap("Finished postprocessing rooms. Took: ");
                Room.postprocessTime.Report();
                order.OnFinish();
            },
        ];
        _ = new FrameSeparatedCode(this, steps, fault =>
        {
            Log.Exception(fault);
            order.OnFail();
        });

        void Lap(string what)
        {
            Log.Info($"{what}{watch.ElapsedMilliseconds / 1000f} s");
            watch.Restart();
        }
    }

    private void BuildRoom(RoomDisposition planned, int number)
    {
        var room = SceneObject.Make($"{planned.config.roomName} ({planned.assignment}) ({number})", at: planned.pos.ToVector2()).Add<Room>();
        room.Build(planned.config, number);
        planned.room = room;
        foreach (var area in planned.config.doorAreas.Where(a => a.isDecorative)) room.AddDoor(area).MakeDecorative();
        ZoneManager.Instance?.AddRoomToCatalog(room);
        room.RoomChangeStart += OnRoomChangeStart;
        room.Deactivate();
    }

    /// <summary>A door at each end that has none yet. Only the one that leads to a secret room is secret, not the way back.</summary>
    private static void BuildCorridor(CorridorDisposition corridor)
    {
        foreach (var end in corridor.doors.Where(end => end.door == null))
        {
            end.door = end.roomDisposition!.room!.AddDoor(end.area, end.point1.x, end.point1.y);
            if (corridor.GetOppositeDoor(end).roomDisposition!.config.type == RoomType.Secret) end.door.MakeSecret();
        }
        Door.ConnectDoors(corridor.prevRoomDoor.door!, corridor.newRoomDoor!.door!);
        corridor.built = true;
    }

    private static void PostprocessRoom(ZoneGenerationState plan, RoomDisposition planned)
    {
        planned.room!.ReplaceAbsentDoorsWithTemplates(plan.GetUnusedDoorAreas(planned));
        planned.room.PostProcess();
    }
}

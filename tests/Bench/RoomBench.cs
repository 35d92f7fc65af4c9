using Desktop;
using Engine;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>Whole frames of a fight, played and drawn with light, lens and HUD. The hero shoots and can't be hurt.</summary>
internal sealed class RoomBench(SceneRenderer renderer, RenderTarget2D target, Finish end)
{
    private const int WarmUp = 60, Rounds = 200, UntilFight = 180;  // frames
    private const float FrameSeconds = 1 / 60f;
    private const int Samples = 9;                                  // frames by which rooms are compared

    private (string Zone, long Bytes) mostPictures = ("", 0);

    /// <summary>Of each look the zone with the most kinds of foes.</summary>
    private static string[] Zones => [.. Resources.LoadAll<ZoneConfig>(ZoneConfig.zonesPatch).Where(zone => !zone.name.StartsWith('_'))
        .OrderByDescending(zone => zone.zonePossibleMonsters.Sum(list => list.zonePossibleMonsters.Distinct().Count()))
        .DistinctBy(zone => zone.rooms[0].baseStyle).Select(zone => zone.name)];

    private static List<Room> Rooms => ZoneManager.Instance!.roomCatalog;

    public void Run()
    {
        Begin(new() { room = Arena.RoomName });
        Play(UntilFight);
        Report("a full frame of the arena", "1.8 x");
        ReportInStorm(ZoneManager.Instance!.actualRoom!);
        ReportCaretaker();

        var (zone, number, _) = Zones.SelectMany(Visit).MaxBy(room => room.Milliseconds);
        Begin(new() { zone = zone, seed = 1 });
        Enter(Rooms[number]);
        AddLightning(Rooms[number]);
        Report($"the dearest room of all looks under lightning ({Rooms[number].config.roomName} in {zone}, {Rooms[number].enemyList.Count} enemies)", "2.1 x");
        System.Console.WriteLine($"pictures held after all rooms of a zone: at most {mostPictures.Bytes >> 20} MB, in {mostPictures.Zone}; "
            + $"all pictures are {Sprites.sheets.Sum(sheet => 4L * sheet.width * sheet.height) >> 20} MB");
        World.Reset();
    }

    /// <summary>Each god's fight with the foes of its first quarter of a minute, and the pictures that its arena has loaded.</summary>
    public void RunGods()
    {
        const int FightFrames = 900, AnswerEvery = 30;
        foreach (var zone in Resources.LoadAll<ZoneConfig>(ZoneConfig.zonesPatch).Where(zone => zone.name.StartsWith("God_", StringComparison.Ordinal)))
        {
            Begin(new() { zone = zone.name, seed = 1 });
            Hands.Release(Key.RightArrow);
            for (int fought = 0; fought < FightFrames; Play(1))
            {
                if (GamePlayStateManager.Inst!.getInputState == InputCharacterState.Enable && Clock.delta > 0) fought++;
                else if (Clock.frameCount % AnswerEvery == 0) Hands.Press(Key.E);
            }
            World.Find<GodClock>()?.SetPause(true);                 // or a scene would begin while it is measured
            Report($"a frame of the fight in {zone.name}, {Rooms[0].enemyList.Count} enemies,", "2.2 x");
            System.Console.WriteLine($"pictures held there: {renderer.PictureBytes >> 20} MB");
        }
        World.Reset();
    }

    /// <summary>Lumps on all its anchors, and the lodgers whom it has called in half a minute.</summary>
    private void ReportCaretaker()
    {
        const int HalfMinute = 1800;                                // frames
        Begin(new() { room = "Cave/Stairfoot" });
        var boss = World.Find<BossShoggoth>()!;
        boss.eyes = boss.mouths = boss.lump;
        Play(HalfMinute);
        Report("a frame of the Caretaker's fight", "2.2 x");
    }

    /// <summary>The dearest that a look can be: water everywhere, clouds, and one flash after another.</summary>
    private void ReportInStorm(Room room)
    {
        const float Water = .75f;
        var floor = room.floorSpriteMaterial!;
        float dry = floor.shininiss;
        floor.shininiss = Water;
        room.Repaint();
        AddLightning(room);
        Template.Get("Objects/Clouds").Make(room.objectsContainer, room.center);
        Report("the arena flooded, under clouds and lightning", "10 ms");
        floor.shininiss = dry;
    }

    private static void AddLightning(Room room)
    {
        const float Pause = .5f;
        room.Object.Add(new Lightning { minTimeBetweenStrikes = Pause, maxTimeBetweenStrikes = Pause });
    }

    /// <summary>What it takes to draw each room of a zone.</summary>
    private List<(string Zone, int Number, double Milliseconds)> Visit(string zone)
    {
        Begin(new() { zone = zone, seed = 1 });
        var times = Rooms.Select((room, number) =>
        {
            Enter(room);
            return (zone, number, Measure.InTurn(1, Samples, () => { renderer.Draw(target); end.Wait(target); })[0]);
        }).ToList();
        if (renderer.PictureBytes > mostPictures.Bytes) mostPictures = (zone, renderer.PictureBytes);
        return times;
    }

    private void Begin(StartOptions options)
    {
        World.Reset();
        GameRandom.Seed(1);
        Ui.window = target.Bounds.Size;
        Display.Current.SetSize(target.Width, target.Height, fullScreen: false);       // the camera takes its size from the display
        Game.Start(options);
        while (GamePlayStateManager.Inst is not { isInitialize: true }) Play(1);
        PlayerManager.instancePlayer!.invulnerability.Hold(this);
    }

    /// <summary>Plays until the room's enemies have come.</summary>
    private static void Enter(Room room)
    {
        ZoneManager.Instance!.JumpToRoom(room);
        Play(UntilFight);
    }

    private static void Play(int frames)
    {
        for (int i = 0; i < frames; i++) World.Step(FrameSeconds);
    }

    /// <param name="most">The limit in milliseconds.</param>
    private void Report(string what, string most)
    {
        var device = renderer.Device;
        Hands.Hold(Key.RightArrow);
        long before = device.Metrics.SpriteCount;
        renderer.Draw(target);
        int sprites = (int)(device.Metrics.SpriteCount - before);
        using var bare = new BareBatch(device, CameraView.main!.FrameOn(target.Bounds.Size), sprites);
        var times = Measure.InTurn(WarmUp, Rounds, () => { Play(1); renderer.Draw(target); end.Wait(target); }, () => { bare.Draw(target); end.Wait(target); });
        System.Console.WriteLine(
            $"{what} at {target.Width}x{target.Height}: {Measure.Beside(times[0], times[1], "ms", $"a bare sprite batch with its {sprites} sprites")} "
                + $"(at most {most})");
    }
}

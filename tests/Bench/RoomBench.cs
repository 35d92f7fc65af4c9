using Desktop;
using Engine;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>Whole frames of a fight, played and drawn with light, lens and HUD. The hero shoots and can't be hurt.</summary>
internal sealed class RoomBench(SceneRenderer renderer, RenderTarget2D target, Finish end)
{
    private const int WarmUp = 60, Rounds = 200, UntilFight = 180;  // frames
    private const float FrameSeconds = 1 / 60f;
    private static readonly string[] Zones = ["Mansion_Detective_prolog", "Quay_Detective_1", "Marsh_Detective_2"];

    private static List<Room> Rooms => ZoneManager.Instance!.roomCatalog;

    public void Run()
    {
        Begin(new() { room = Arena.RoomName });
        Play(UntilFight);
        Report("a full frame of the arena", most: 8);
        ReportInStorm(ZoneManager.Instance!.actualRoom!);

        var (zone, number, _) = Zones.SelectMany(Visit).MaxBy(room => room.Views);
        Begin(new() { zone = zone, seed = 1 });
        Enter(Rooms[number]);
        Report($"a frame of the fullest room ({Rooms[number].config.roomName}, {Rooms[number].enemyList.Count} enemies)", most: 10);
        World.Reset();
    }

    /// <summary>The dearest that a look can be: water everywhere, clouds, and one flash after another.</summary>
    private void ReportInStorm(Room room)
    {
        const float Water = .75f, Pause = .5f;
        var floor = room.floorSpriteMaterial!;
        float dry = floor.shininiss;
        floor.shininiss = Water;
        room.Repaint();
        room.Object.Add(new Lightning { minTimeBetweenStrikes = Pause, maxTimeBetweenStrikes = Pause });
        Template.Get("Objects/Clouds").Make(room.objectsContainer, room.center);
        Report("the arena flooded, under clouds and lightning", most: 10);
        floor.shininiss = dry;
    }

    /// <summary>How much there is to see in each room of a zone.</summary>
    private List<(string Zone, int Number, int Views)> Visit(string zone)
    {
        Begin(new() { zone = zone, seed = 1 });
        return [.. Rooms.Select((room, number) => (zone, number, Enter(room)))];
    }

    private void Begin(StartOptions options)
    {
        World.Reset();
        GameRandom.Seed(1);
        Ui.Window = target.Bounds.Size;
        Display.Current.SetSize(target.Width, target.Height, fullScreen: false);       // the camera takes its size from the display
        Game.Start(options);
        while (GamePlayStateManager.Inst is not { isInitialize: true }) Play(1);
        PlayerManager.instancePlayer!.invulnerability.Hold(this);
    }

    /// <summary>Returns how many views are switched on once the room's enemies have come.</summary>
    private static int Enter(Room room)
    {
        ZoneManager.Instance!.JumpToRoom(room);
        Play(UntilFight);
        return DrawList.Sorted().Length;
    }

    private static void Play(int frames)
    {
        for (int i = 0; i < frames; i++) World.Step(FrameSeconds);
    }

    /// <param name="most">The limit in milliseconds.</param>
    private void Report(string what, int most)
    {
        var device = renderer.Device;
        Hands.Hold(Key.RightArrow);
        long before = device.Metrics.SpriteCount;
        renderer.Draw(target);
        int sprites = (int)(device.Metrics.SpriteCount - before);
        using var bare = new BareBatch(device, CameraView.Main!.FrameOn(target.Bounds.Size), sprites);
        var times = Measure.InTurn(WarmUp, Rounds, () => { Play(1); renderer.Draw(target); end.Wait(target); }, () => { bare.Draw(target); end.Wait(target); });
        System.Console.WriteLine(
            $"{what} at {target.Width}x{target.Height}: {Measure.Beside(times[0], times[1], "ms", $"a bare sprite batch with its {sprites} sprites")} "
                + $"(at most {most} ms)");
    }
}

/// <summary>
/// Plays a zone with keys and mouse alone: fights whoever is in the room with all that his hero has, then takes the door
/// that leads towards the final room, and there the exit. He closes the help, gives every dialogue its first answer, and lights the Station.
/// </summary>
internal sealed partial class Visitor
{
    private const float Near = .12f, AtDoor = .3f;                  // units
    private const float MapRadius = .3f, GoalMoved = 1;             // units
    private const float RouteSeconds = 1;
    private const int PressFrames = 10;

    private static readonly Dictionary<string, Key> WindowKeys = new()
    {
        ["Help"] = Key.Escape,
        ["UnlockHero"] = Key.Escape,
        ["UnlockInfo"] = Key.E,
        ["Dialog"] = Key.E,
    };

    private readonly List<Vector2> corners = [];
    private Door? leavingBy;
    private float routeUntil, stepsOffUntil;

    /// <summary>Where the keys that he holds lead.</summary>
    private static Vector2 heading;

    private static UnitPlayer Hero => PlayerManager.instancePlayer!;
    private static Room Room => ZoneManager.Instance!.actualRoom!;

    /// <summary>Called before each frame.</summary>
    public void Act()
    {
        Rest();
        if (rummaging != null && Clock.frameCount % PressFrames == 0 && !rummaging.MoveNext()) rummaging = null;
        if (GamePlayStateManager.Inst is not { isInitialize: true, getInputState: InputCharacterState.Enable } || Hero.isDead) return;
        Proceed();
        if (!isFair) return;
        Dodge();
        if (rummaging == null) TendGear();
    }

    private void Proceed()
    {
        if (Room.roomName == "Queue") StagedRooms.SkipEntrance(Room);      // his map doesn't know the painted line
        if (FightOfGod is { } fight) Follow(GodPlan.Of(fight.god));
        else if (Room.Object.GetBelow<WitchUnlock>() is { isWaitingForHero: true } witch) WalkTo(witch.Object.parent!.position - Vector2.UnitY * 2);
        else if (Room.enemyList.Where(enemy => !enemy.isDead).MinBy(enemy => Vector2.Distance(enemy.Center, Hero.Center)) is { } target) Fight(target);
        else if (IsBossWaiting) Provoke();
        else if (isFair && NextLoot() is { } loot) Take(loot);
        else if (Room.Object.GetBelow<SaveRoomLever>() is { isActivate: false } lever) Use(lever);
        else if (OpenArch is { } arch) EnterArch(arch);
        else if (RescueStep(Room) is { } step) Use(step);
        else if (Room.Object.GetBelow<PortalExit>() is { } exit) StepInto(exit);
        else if (Room.config is { type: RoomType.Final, dontShowPortal: true }) Provoke();
        else if (DoorTowardsEnd() is { } door) Leave(door);
    }

    private void Use(IInteractiveItem item)
    {
        if (PlayerTriggerInteractiveObjects.currentSelectItem != item) WalkTo(item.position);
        else if (Clock.frameCount % PressFrames == 0) Hands.Press(Key.E);
    }

    /// <summary>Waits beside it until it is open. If it has opened under him, he steps off and on again.</summary>
    private void StepInto(PortalExit exit)
    {
        var way = exit.Object.position - Hero.Feet;
        if (exit.isOpen && way.Length() < 2 * Near) stepsOffUntil = Clock.now + RouteSeconds / 2;
        if (exit.isOpen && Clock.now > stepsOffUntil) WalkTo(exit.Object.position);
        else if (way.Length() < 1) Steer(new(0, -1));
    }

    private void Leave(Door door)
    {
        var outwards = -AngleHelper.Direction2Vector(door.GetPlayerDirection());
        var before = door.GetPlayerPosition() + Hero.Feet - Hero.Center;
        float distance = Vector2.Distance(Hero.Feet, before);
        if (distance < AtDoor) leavingBy = door;
        if (leavingBy != door || distance > 3) WalkTo(before);
        else
        {
            if (door.state != DoorState.Open && Clock.frameCount % PressFrames == 0) Hands.Press(Key.E);
            Steer(outwards + (before - Hero.Feet) * new Vector2(MathF.Abs(outwards.Y), MathF.Abs(outwards.X)));
        }
    }

    private Door? DoorTowardsEnd()
    {
        if (freesHeroes && ZoneManager.Instance!.roomCatalog.Find(HoldsCaptive) is { } captive) return DoorTowards(room => room == captive);
        var unseen = isFair ? DoorTowards(room => !room.isVisited && room.roomType != RoomType.Final) : null;
        return unseen ?? DoorTowards(room => room.roomType == RoomType.Final);
    }

    /// <summary>The first step of the shortest way.</summary>
    private Door? DoorTowards(Predicate<Room> isGoal)
    {
        var seen = new HashSet<Room> { Room };
        var open = new Queue<(Room Room, Door? First)>([(Room, null)]);
        while (open.TryDequeue(out var at))
        {
            if (isGoal(at.Room)) return at.First;
            foreach (var door in at.Room.doors)
                if (door is { IsSecret: false, connectedDoor.props.room: var next } && !locked.Contains(door) && seen.Add(next))
                    open.Enqueue((next, at.First ?? door));
        }
        return null;
    }

    /// <summary>
    /// Keeps to a route once it is chosen. Keys steer in eight directions only, so a route chosen anew in every frame
    /// can flip for ever between two equally long ways around an obstacle.
    /// </summary>
    private void WalkTo(Vector2 goal)
    {
        if (corners.Count == 0 || Clock.now > routeUntil || Vector2.Distance(corners[^1], goal) > GoalMoved)
        {
            corners.Clear();
            PathMapManager.Instance!.allObstaclesMap.FindPath(Hero.Feet, goal, corners);
            corners.Add(goal);
            routeUntil = Clock.now + RouteSeconds;
        }
        while (corners.Count > 1 && Vector2.Distance(corners[0], Hero.Feet) <= MapRadius) corners.RemoveAt(0);
        Steer((corners.Count > 1 ? corners[0] : goal) - Hero.Feet);
    }

    private static void Steer(Vector2 way)
    {
        heading = new(MathF.Abs(way.X) > Near ? MathF.Sign(way.X) : 0, MathF.Abs(way.Y) > Near ? MathF.Sign(way.Y) : 0);
        Set(Key.A, heading.X < 0);
        Set(Key.D, heading.X > 0);
        Set(Key.S, heading.Y < 0);
        Set(Key.W, heading.Y > 0);

        static void Set(Key key, bool isDown)
        {
            if (isDown) Hands.Hold(key);
            else Hands.Release(key);
        }
    }
}

/// <summary>
/// Plays a zone with keys and mouse alone: fights whoever is in the room with all that his hero has, then takes the door
/// that leads towards the final room, and there the exit. He closes the help, gives every dialogue its first answer, and lights the Station.
/// </summary>
internal sealed partial class Visitor
{
    private const float Near = .12f, AtDoor = .3f;                  // units
    private const float MapRadius = .3f, GoalMoved = 1;             // units
    private const float RouteSeconds = 1;
    private const float LongestRoom = 420;                          // seconds; he may meet the last boss with his first gun
    private const int PressFrames = 10;

    private static readonly Dictionary<string, Key> WindowKeys = new()
    {
        ["Help"] = Key.Escape,
        ["UnlockHero"] = Key.Escape,
        ["UnlockInfo"] = Key.E,
        ["Dialog"] = Key.E,
    };

    /// <summary>The room that he makes for before all others.</summary>
    public Room? destination;

    private readonly List<Vector2> corners = [];
    private Door? leavingBy;
    private UnitEnemy? opponent;
    private float routeUntil, stepsOffUntil;
    private Vector2 heldAt;
    private int framesHeld, stepsAside;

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
        if (staysPut) Steer(Vector2.Zero);
        if (isFair) Dodge();
        if (Loots && rummaging == null) TendGear();
    }

    /// <summary>Fails when he is stuck in a room, or when a door isn't sealed while enemies live.</summary>
    public void PlayUntil(TestGame game, Func<bool> isOver)
    {
        while (!isOver())
        {
            var room = Room;
            if (game.ComesTo(() => Room != room || isOver() || !ActsIn(room), LongestRoom)) continue;
            Assert.Fail($"{Hero.heroType} is stuck in {room.roomName} of {game.Zone.ZoneConfig!.name} at {Hero.Feet - room.Object.position}, "
                + $"seeing {game.Screens.currentActiveelement}; alive: "
                + string.Join(", ", room.enemyList.Select(foe => $"{foe.Object.name} {foe.Center - room.Object.position}")) + string.Concat(game.Faults));
        }
        LetGo();

        bool ActsIn(Room room)
        {
            Act();
            if (game.IsPlayable && room.isLiveMonsters && room.doors.Any(door => door.state is DoorState.Open or DoorState.Closed))
                Assert.Fail($"{room.roomName} is not sealed against {string.Join(", ", room.enemyList.Select(enemy => enemy.Object.name))}");
            return true;
        }
    }

    private void Proceed()
    {
        if (Room.roomName == "Queue") StagedRooms.SkipEntrance(Room);     // his map doesn't know the painted line
        if (FightOfGod is { } fight) Follow(GodPlan.Of(fight.god));
        else if (Room.Object.GetBelow<WitchUnlock>() is { isWaitingForHero: true } witch) WalkTo(witch.Object.parent!.position - Vector2.UnitY * 2);
        else if (NearestFoe() is { } target) Fight(target);
        else if (isFair && MineInSight() is { } mine) Clear(mine);
        else if (IsBossWaiting) Provoke();
        else if (Loots && NextLoot() is { } loot) Take(loot);
        else if (Room.Object.GetBelow<SaveRoomLever>() is { isActivate: false } lever) Use(lever);
        else if (OpenArch is { } arch) EnterArch(arch);
        else if (DoorOfDetour() is { } detour) Leave(detour);
        else if (RescueStep(Room) is { } step) Rescue(step);
        else if (Room.Object.GetBelow<PortalExit>() is { } exit) StepInto(exit);
        else if (Room.config is { type: RoomType.Final, dontShowPortal: true }) Provoke();
        else if (DoorTowardsEnd() is { } door) Leave(door);
    }

    /// <summary>He keeps to one until another is clearly nearer, or two that wait at the same distance would hold him between them.</summary>
    private UnitEnemy? NearestFoe() => opponent = Room.enemyList.Where(enemy => !enemy.isDead)
        .MinBy(enemy => Vector2.Distance(enemy.Center, Hero.Center) - (enemy == opponent ? GoalMoved : 0));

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
        if (StepsAside()) return;
        if (leavingBy != door || distance > 3) WalkTo(before);
        else
        {
            if (door.state != DoorState.Open && Clock.frameCount % PressFrames == 0) Hands.Press(Key.E);
            Steer(outwards + (before - Hero.Feet) * new Vector2(MathF.Abs(outwards.Y), MathF.Abs(outwards.X)));
        }
    }

    /// <summary>
    /// His map doesn't know figures, and where keys steer him beside his route he may run to and fro at a corner.
    /// When he has not got away for a while he steps aside, each time in another direction.
    /// </summary>
    private bool StepsAside()
    {
        const int held = 180, aside = 40;                           // frames
        const float away = 1.5f;                                    // units
        if (framesHeld < held && Vector2.Distance(Hero.Feet, heldAt) > away) (heldAt, framesHeld) = (Hero.Feet, 0);
        if (++framesHeld < held) return false;
        Steer(AngleHelper.DegreeToVector(stepsAside * 135));
        if (framesHeld == held + aside) (framesHeld, stepsAside) = (0, stepsAside + 1);
        return true;
    }

    /// <summary>A detour comes before any exit, because it may lead through the final room.</summary>
    private Door? DoorOfDetour() =>
        (destination ?? (freesHeroes ? ZoneManager.Instance!.roomCatalog.Find(HoldsCaptive) : null)) is { } goal ? DoorTowards(room => room == goal) : null;

    private Door? DoorTowardsEnd()
    {
        var unseen = isFair || explores ? DoorTowards(room => !room.isVisited && room.roomType != RoomType.Final && !IsForSingers(room)) : null;
        return unseen ?? DoorTowards(room => room.roomType == RoomType.Final);

        static bool IsForSingers(Room room) => room.doors.Any(door => door.connectedDoor is FestivalDoor);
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
        Steer(PastPortal((corners.Count > 1 ? corners[0] : goal) - Hero.Feet, goal));
    }

    /// <summary>Goes round an open portal that lies before him, unless he means to leave by it.</summary>
    private static Vector2 PastPortal(Vector2 way, Vector2 goal)
    {
        const float berth = 1.1f;                                   // units
        if (Room.Object.GetBelow<PortalExit>() is not { isOpen: true } exit || exit.Object.position == goal) return way;
        var mouth = exit.Object.position - Hero.Feet;
        if (mouth.Length() > berth || Vector2.Dot(mouth, way) <= 0) return way;
        var aside = new Vector2(-mouth.Y, mouth.X);
        return Vector2.Dot(aside, way) < 0 ? -aside : aside;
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

using System.Text.Json.Serialization;

public enum RoomType { Common = 0, Secret = 1, Final = 2, First = 3 }

public enum RoomCornerType { Convex = 0, Concave = 1 }

/// <summary>One room as it was designed. The planner fits it into zones, <see cref="Room"/> builds it.</summary>
[JsonConverter(typeof(RoomNames))]
public sealed partial class RoomConfig
{
    public string roomName = "";

    /// <summary>The file it was read from.</summary>
    public string asset = "";
    public RoomType type;

    /// <summary>The stage of the main path; 0 fits anywhere.</summary>
    public int layer;

    /// <summary>At most once in a zone.</summary>
    public bool noDuplicates;

    /// <summary>Above 0 the zone must have it; higher ones are offered first.</summary>
    public int spawnPriority;

    /// <summary>The outline: right angles, counter-clockwise, its rectangle begins at (0, 0).</summary>
    public Vector2[] floorVerts = [];
    public DoorArea[] doorAreas = [];
    public RoomStyle? baseStyle;

    /// <summary>A style whose entries override those of the base style.</summary>
    public RoomStyle? individualStyle;

    public readonly List<RoomObject> roomProps = [], enemies = [], objects = [];

    /// <summary>Tiles with another pattern than the room draws for itself.</summary>
    public readonly List<SpritedTile> floorSprites = [], wallSprites = [];

    public bool buildFrame, invisibleFrame, surroundWithFloor;

    /// <summary>0 is 3.</summary>
    public int surroundingTilesWidth;
    public bool hasUpperBackground, noUpperWall;

    public const int WallPiece = 2;                                 // tiles

    /// <summary>In tiles.</summary>
    public int wallHeight;

    /// <summary>Walls consist of pieces of two tiles, so an odd height leaves the top row empty.</summary>
    public int builtWallHeight => wallHeight / WallPiece * WallPiece;

    /// <summary>Units above the wall that the camera may show.</summary>
    public float backgroundHeight;
    public Color ambientLight;

    public bool setPlayerCoord;
    public Vector2 playerIniCoord;

    /// <summary>When set, a final room has no exit.</summary>
    public bool dontShowPortal;
    public bool setPortalCoord;
    public Vector2 portalCoord;

    public bool recyclePaintings, dontAttachExtraCorridors, bossRoom;

    /// <summary>A note for designers; the game doesn't read it.</summary>
    [Established] public HeroType unlocksHero = HeroType.None;

    /// <summary>The position of the room's marker on the map.</summary>
    public Vector2 labelPos;

    // How many of each the decoration places
    public int bloodFloor, bloodWall, sootFloor, sootWall, graffityFloor, graffityWall, paintings, largeFloorObjs, smallFloorObjs;

    /// <summary>When set, zones skip this room.</summary>
    public bool isDisabled;

    private RoomArea? knownArea;
    private bool? isBoss;
    private int enemyCount = -1;

    public RoomArea area => knownArea ??= new(floorVerts, roomName);
    public LineHelper.Rect rect => area.rect;

    /// <summary>When set, the room is not chosen again once it is used.</summary>
    public bool isUnique => noDuplicates || isDisabled;

    /// <summary>The zone must have it.</summary>
    public bool IsObligatory => spawnPriority > 0 && !isDisabled;

    public bool IsEnemies => enemies.Count > 0;

    /// <summary>Logs the faults of the design; the room is planned all the same.</summary>
    public void Check()
    {
        if (roomName == "") Log.Error("Room name is empty");
        if (floorVerts.Length <= 3) Err("contains less than 4 floor verts");
        if (baseStyle == null) Err("contains no base style");
        if (doorAreas.Where((area, i) => area.idx != i).Any()) Err("wrong indexes of door areas");
    }

    /// <summary>Returns the design of an already built room for planning around it: it comes first, exactly once, and only with its existing doors.</summary>
    public RoomConfig Preserved(DoorArea[] doors)
    {
        var copy = (RoomConfig)MemberwiseClone();
        copy.doorAreas = doors;
        copy.noDuplicates = true;
        copy.dontAttachExtraCorridors = true;
        if (type is RoomType.Common or RoomType.Secret) copy.spawnPriority = int.MaxValue;
        return copy;
    }

    public void Err(string text) => Log.Error("Room " + roomName + ": " + text);

    /// <summary>Returns the areas that need a door, except the given one.</summary>
    public DoorArea[] GetObligatoryDoors(DoorArea? exceptArea = null) => [.. doorAreas.Where(a => a.IsDemanding && a != exceptArea)];

    public bool IsBoss => isBoss ??= bossRoom || enemies.Any(e => RoleOf(e) is EnemyRole.MiniBoss or EnemyRole.BigBoss);

    /// <summary>The number of enemies that must die before the doors open.</summary>
    public int EnemyCount
    {
        get
        {
            if (enemyCount < 0) enemyCount = enemies.Count(e => RoleOf(e) is EnemyRole.Common or EnemyRole.MiniBoss or EnemyRole.BigBoss);
            return enemyCount;
        }
    }

    /// <summary>Takes out spawn points of common foes until so many are left, first those that are nearest to a door, and returns their places.</summary>
    public Vector2[] KeepFoes(int count)
    {
        var points = enemies.FindAll(placed => placed.templateName.StartsWith(MonsterSpawnPoint.OfZone, StringComparison.Ordinal));
        RoomObject[] surplus = [.. points.OrderByDescending(NearestDoor).Skip(count)];
        enemies.RemoveAll(surplus.Contains);
        return Array.ConvertAll(surplus, point => point.pos);

        float NearestDoor(RoomObject placed) => doorAreas.Min(area => Vector2.Distance((area.points[0] + area.points[1]) / 2, placed.pos));
    }

    /// <summary>Returns null for an object that is neither an enemy nor a spawn point.</summary>
    private static EnemyRole? RoleOf(RoomObject placed) =>
        placed.template?.Get<MonsterSpawnPoint>()?.monsterRole ?? placed.template?.Get<UnitEnemy>()?.monsterRole;

    public override string ToString() => roomName;
}

/// <summary>The parts of the hero's body: anchors and containers that turn with him, his light, and his muzzle positions.</summary>
public abstract partial class UnitPlayer
{
    private static readonly string[] postures = ["Stand", "Run"], mirroredParts = ["ParasiteSlots", "ShadowContainer", "DeadColliderContainer"];

    private readonly SceneObject?[,] shootPositions = new SceneObject?[2, 4];
    private readonly List<SceneObject> mirrored = [];
    private LightSource? movingLight;
    private float iniMovingLightRadius, iniMovingLightIntensity, iniSight, curSight;

    private void FindParts()
    {
        foreach (var name in mirroredParts) if (Object.Find(name) is { } part) mirrored.Add(part);
        for (int row = 0; row < postures.Length; row++)
            for (var side = Direction4.Down; side < Direction4.None; side++)
                shootPositions[row, (int)side] = Object.Find($"ShootPositions/{postures[row]}/{side}");
        movingLight = Object.Find("MovingLight")?.Get<LightSource>();
        if (movingLight != null)
        {
            iniMovingLightRadius = movingLight.radius;
            iniMovingLightIntensity = movingLight.intensity;
        }
        iniSight = curSight = baseStats.sight;
    }

    /// <summary>Where a shot in this direction leaves, from the hero's middle.</summary>
    public Vector2 MuzzleOf(Direction4 side, bool isMoving) => shootPositions[isMoving ? 1 : 0, (int)side]!.position - Center;

    /// <summary>Sprites face right, so only the left facing is mirrored.</summary>
    public virtual void FlipLeftOrRight(Direction4 side)
    {
        mainSprite.flipX = side == Direction4.Left;
        var scale = new Vector2(mainSprite.flipX ? -1 : 1, 1);
        foreach (var part in mirrored) part.localScale = scale;
    }

    /// <summary>Sets the lantern's radius to the hero's range of sight.</summary>
    private void ShowSight(float sight)
    {
        if (sight == 0 || sight == curSight || movingLight == null) return;
        curSight = sight;
        float share = sight / iniSight;
        movingLight.radius = iniMovingLightRadius * share;
        movingLight.intensity = iniMovingLightIntensity * share;
    }
}

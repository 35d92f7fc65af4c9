/// <summary>Keeps an upside-down copy of a sprite below it. It lives on a child of the reflected object.</summary>
public sealed class SpriteReflection : Component
{
    public const string ChildName = "ReflectionFloor";
    private const float baseReflectionHeight = .5f, UsualExtraHeight = .9f;     // units

    /// <summary>It is placed once and then switches itself off.</summary>
    public bool isStatic = true;

    /// <summary>It is as strong as the floor mirrors; otherwise it is seen on any ground.</summary>
    public bool isFloorReflection = true;

    /// <summary>Whether <see cref="offsetPositionY"/> grows with the target.</summary>
    public bool isScalable;

    /// <summary>The parent's sprite if left out.</summary>
    public SpriteView? target;

    /// <summary>Units by which the reflection is longer than the base, and by which it is shifted up.</summary>
    public float offsetHeightReflection, offsetPositionY;

    private ReflectionView _spriteRenderer = null!;
    private SpriteData? lastTargetSprite;
    private ZoneManager? zone;
    private bool wasWading;

    public float globalReflection { get; private set; } = 1;
    public bool isDisabled { get; private set; }

    /// <summary>For template builders.</summary>
    public static SpriteReflection AddTo(SpriteView picture)
    {
        var reflection = new SpriteReflection { target = picture, isStatic = false, offsetHeightReflection = UsualExtraHeight };
        picture.Object.Child(ChildName, child => child.Add(reflection));
        return reflection;
    }

    public void InitSpriteReflectionFromEditor(Room room) => InitSpriteReflection(room);

    public void UpdateReflection() => InitSpriteReflection(null);

    public void Enable()
    {
        if (!isDisabled) return;
        isDisabled = false;
        target?.wades = wasWading;
        if (target != null && _spriteRenderer != null) UpdatePosition(target);
    }

    /// <summary>For what dives, clings or lies: it has no reflection and does not wade.</summary>
    public void Disable()
    {
        if (isDisabled) return;
        isDisabled = true;
        wasWading = target is { wades: true };
        target?.wades = false;
        Clear();
    }

    protected override void Created() => _spriteRenderer = Get<ReflectionView>() ?? Object.Add<ReflectionView>();

    protected override void Enabled()
    {
        zone = ZoneManager.Instance;
        zone?.RoomChangeEnd += UpdateReflection;
    }

    protected override void Started() => UpdateReflection();

    /// <summary>Late, so that it shows the frame that the animator has just chosen.</summary>
    protected override void LateFrame()
    {
        if (target != null) UpdatePosition(target);
        if (isStatic || target == null) enabled = false;
    }

    protected override void Disabled() => zone?.RoomChangeEnd -= UpdateReflection;

    private void InitSpriteReflection(Room? room)
    {
        target ??= Object.parent?.Get<SpriteView>();
        if (target == null) return;
        room ??= Room.Of(Object);
        if (room != null && isFloorReflection) globalReflection = room.floorSpriteMaterial?.shininiss ?? 0;
        _spriteRenderer.followsFloor = isFloorReflection;
        _spriteRenderer.strength = globalReflection;
        lastTargetSprite = null;
        UpdatePosition(target);
    }

    /// <summary>The copy hangs from the sprite's lower edge. Sprites are trimmed, so one that hovers above its pivot counts down to the pivot.</summary>
    private void UpdatePosition(SpriteView from)
    {
        if (from.data is not { } sprite || isDisabled)
        {
            Clear();
            return;
        }
        _spriteRenderer.enabled = from.enabled;
        _spriteRenderer.flipX = from.flipX;
        _spriteRenderer.color = from.color;
        float lowerEdge = MathF.Min(0, sprite.pivotY - sprite.height) / PixelGrid.PixelsPerUnit;
        float offset = offsetPositionY * (isScalable ? from.Object.localScale.Y : 1);
        Object.position = from.Object.position + new Vector2(0, 2 * lowerEdge * Object.scale.Y + offset);
        if (sprite != lastTargetSprite) SetNewSprite(sprite);
    }

    private void SetNewSprite(SpriteData sprite)
    {
        _spriteRenderer.sprite = lastTargetSprite = sprite;
        _spriteRenderer.reach = (offsetHeightReflection + baseReflectionHeight) * PixelGrid.PixelsPerUnit / sprite.height;
    }

    private void Clear()
    {
        lastTargetSprite = null;
        _spriteRenderer?.sprite = null;
    }
}

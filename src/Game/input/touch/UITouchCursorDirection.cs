/// <summary>The arrow that circles the hero while a spell button is dragged.</summary>
public sealed class UITouchCursorDirection : Component
{
    private const float offsetLimitCurs = 8;                        // units that keep it inside the picture

    /// <summary>Counter-clockwise, from the one that points right.</summary>
    private static readonly string[] Arrows = [.. Enumerable.Range(0, 16).Select(turn => "Ui/Touch_Arrow_" + turn)];

    /// <summary>Units of the world between the hero and the arrow.</summary>
    public float cursorGamepadDistance = 1;

    public required Image image;
    public required UiRect canvasRect;

    public static UITouchCursorDirection? Inst { get; private set; }

    public static void Make(SceneObject canvas) =>
        canvas.Add(new UITouchCursorDirection { image = Widgets.Mark(canvas, Arrows[0], 0, 0, Spot.LowerLeft), canvasRect = canvas.Get<UiRect>()! });

    public void ShowDirection() => image.enabled = true;

    public void HideDirection() => image.enabled = false;

    /// <summary>Zero means along the hero's facing.</summary>
    public void SetDirection(Vector2 direction)
    {
        if (PlayerManager.instancePlayer is not { exists: true } player || CameraView.main is not { } camera) return;
        var way = direction == Vector2.Zero ? AngleHelper.Direction2Vector(player.faceDirection) : Vector2.Normalize(direction);
        var place = Ui.FromWindow(camera.ToScreen(player.Object.position + way * cursorGamepadDistance));
        image.rect.anchoredPosition = Vector2.Clamp(place, new(offsetLimitCurs), canvasRect.size - new Vector2(offsetLimitCurs));
        image.sprite = Arrows[(int)MathF.Round((MathF.Atan2(way.Y, way.X) / MathF.Tau + 1) * Arrows.Length) % Arrows.Length];
    }

    protected override void Created()
    {
        if (Inst is not { exists: true }) Inst = this;
        HideDirection();
    }

    [Reset]
    private static void Reset() => Inst = null;
}

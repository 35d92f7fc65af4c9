namespace Engine;

/// <summary>The drawing state that an element inherits from its ancestors.</summary>
/// <param name="clip">Pixels of the picture in which it shows.</param>
/// <param name="lower">Pixels by which a moving window is drawn below its place.</param>
/// <param name="takesPointer">False where the pointer reaches through, and in the frame in which the canvas is switched on.</param>
/// <param name="still">The still area in which it lies, or an empty one.</param>
internal readonly record struct UiSight(float opacity, Rectangle clip, int lower, bool takesPointer, Rectangle still = default);

internal interface IUiVisitor
{
    void Visit(UiRect rect, in UiSight sight);

    /// <summary>True when a still area that begins here need not be gone through.</summary>
    bool Skips(in UiSight sight) => false;
}

/// <summary>Goes through all elements that can be seen, from the lowest to the topmost.</summary>
internal sealed class UiWalk
{
    private readonly record struct Layer(UiRect root, int order, UiSight sight);

    private readonly List<Canvas> canvases = [];
    private readonly List<Layer> layers = [];

    public void Run(IUiVisitor visitor)
    {
        Ui.Layout();
        canvases.Clear();
        layers.Clear();
        World.FindAll(canvases);
        var all = new UiSight(1, new(Point.Zero, Ui.pixels), 0, true);
        foreach (var canvas in canvases)
            if (canvas.rect.parent == null) Add(new(canvas.rect, canvas.order, all));
        for (int i = 0; i < layers.Count; i++) Visit(layers[i].root, layers[i].order, layers[i].sight, visitor, isTop: true);
    }

    /// <summary>Adds a layer after all others of the same order.</summary>
    private void Add(Layer layer)
    {
        int at = layers.Count;
        while (at > 0 && layers[at - 1].order > layer.order) at--;
        layers.Insert(at, layer);
    }

    private void Visit(UiRect rect, int order, in UiSight above, IUiVisitor visitor, bool isTop = false)
    {
        var sight = above;
        if (rect.canvas is { isRemoved: false } canvas)
        {
            if (!canvas.IsSeen(out int lower, out float opacity)) return;
            if (!isTop && canvas.order > order)
            {
                Add(new(rect, canvas.order, above with { clip = new(Point.Zero, Ui.pixels), still = default }));
                return;
            }
            sight = sight with { opacity = sight.opacity * opacity, lower = sight.lower + lower, takesPointer = sight.takesPointer && IsListening(canvas) };
        }
        if (rect.group is { isRemoved: false, enabled: true } group)
        {
            if (group.opacity <= 0) return;
            sight = sight with { opacity = sight.opacity * Math.Min(1, group.opacity), takesPointer = sight.takesPointer && group.takesPointer };
        }
        if (rect.clip is { isRemoved: false, enabled: true } clip)
        {
            var area = UiPen.AreaOf(rect);
            area.Inflate(clip.sideRoom, 0);
            area.Offset(0, sight.lower);
            sight = sight with { clip = Rectangle.Intersect(sight.clip, area) };
            if (sight.clip.Width <= 0 || sight.clip.Height <= 0) return;
            if (clip.isStill) sight = sight with { still = sight.clip };
            if (clip.isStill && visitor.Skips(sight)) return;
        }
        visitor.Visit(rect, sight);
        var children = rect.Object.children;
        for (int i = 0; i < children.Count; i++)
            if (children[i] is { isActive: true, exists: true, rect: { } child }) Visit(child, order, sight, visitor);
    }

    /// <summary>A component enabled in this frame gets input from the next one on, so the key that opened a window presses nothing in it.</summary>
    public static bool IsListening(Component component) => component.isRunning && component.firstFrame <= Clock.frameCount;
}

/// <summary>Hands all pictures and letters of the interface to a brush.</summary>
public sealed class UiDrawing : IUiVisitor
{
    private readonly UiWalk walk = new();
    private readonly UiPen pen = new();
    private IUiBrush brush = null!;

    public void Draw(IUiBrush with)
    {
        brush = with;
        pen.Begin(with);
        walk.Run(this);
        brush.Still(Rectangle.Empty);
    }

    bool IUiVisitor.Skips(in UiSight sight) => brush.Recall(sight.still);

    void IUiVisitor.Visit(UiRect rect, in UiSight sight)
    {
        if (rect.graphics.Count == 0) return;
        brush.Still(sight.still);
        brush.Clip(sight.clip);
        pen.MoveTo(rect, sight);
        foreach (var graphic in rect.graphics)
        {
            if (!graphic.isRunning || graphic.isRemoved || graphic.color.A == 0) continue;
            brush.Use(graphic.material ?? Ui.shader);
            graphic.Draw(pen);
        }
    }
}

/// <summary>Four brass corners around a selected slot, card, room or pin. They pulse by one pixel.</summary>
public sealed class SelectionCorners : Component
{
    private const float BreathSeconds = .5f;
    private static readonly (string Name, Vector2 Spot)[] Corners =
        [("_UpperLeft", Spot.UpperLeft), ("_UpperRight", Spot.UpperRight), ("_LowerLeft", Spot.LowerLeft), ("_LowerRight", Spot.LowerRight)];

    private readonly Image[] corners = new Image[Corners.Length];

    /// <summary>Creates corners around the whole element; long arms suit cards.</summary>
    public static SelectionCorners Make(SceneObject around, bool isLarge = false) => around.Child("Corners", own =>
    {
        own.Add(new UiRect()).Span();
        own.Add<LayoutWish>(wish => wish.isFree = true);
        var made = own.Add<SelectionCorners>();
        for (int i = 0; i < Corners.Length; i++)
            made.corners[i] = Widgets.Mark(own, (isLarge ? "Ui/LongCorner" : "Ui/Corner") + Corners[i].Name, 0, 0, Corners[i].Spot);
    }).Get<SelectionCorners>()!;

    protected override void LateFrame()
    {
        int breath = Clock.realNow % (2 * BreathSeconds) < BreathSeconds ? 0 : Ui.UnitsPerPixel;
        for (int i = 0; i < Corners.Length; i++) corners[i].rect.anchoredPosition = (Corners[i].Spot * 2 - Vector2.One) * breath;
    }
}

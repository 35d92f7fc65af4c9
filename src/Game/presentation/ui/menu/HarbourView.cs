/// <summary>The harbour at night behind all screens of the main menu, for pictures of any size. Clouds drift over it, and the lighthouse turns.</summary>
public sealed class HarbourView : Component
{
    private const float WaterLine = .57f;                           // share of the height, from below
    private const int LampLeft = -184, LampTop = -57;               // pixels from the water line's right end
    private const int CloudWidth = 220;                             // pixels, at most
    private const float TurnSeconds = 14;

    private static readonly Vector2 AtLeft = new(0, WaterLine), AtRight = new(1, WaterLine);

    /// <summary>Pixels above the water, where it begins as a share of its way, and pixels a second.</summary>
    private static readonly (int Height, float Start, float Speed)[] Drifts = [(150, .45f, 1.5f), (112, .85f, 2.5f), (84, .2f, 4)];

    private Image[] clouds = [];
    private Image beam = null!;

    [Overlay(SceneLoader.MainMenu, order: -100)]
    public static HarbourView Make(SceneObject root)
    {
        var view = Widgets.Screen("Harbour", root).Object;
        view.SiblingIndex = 0;
        Image Layer(string name, Vector2 from, float x = 0, float y = 0) => Widgets.Mark(view, "Menu/" + name, x, y, from);

        Layer("Sky", AtRight);
        var clouds = Drifts.Select((_, i) => Layer($"Cloud_{i + 1}", AtLeft)).ToArray();
        Layer("Sea", AtRight);
        Layer("Sleeper", AtRight);
        Layer("Town", AtLeft);
        Layer("Cliff", AtRight);
        var beam = Layer("Beam", AtRight, LampLeft, LampTop);
        return view.Add<HarbourView>(harbour => (harbour.clouds, harbour.beam) = (clouds, beam));
    }

    protected override void Frame()
    {
        float way = Ui.Pixels.X + CloudWidth;
        foreach (var (i, (height, start, speed)) in Drifts.Index())
            clouds[i].rect.Put(MathF.Floor((start * way + speed * Clock.FrameNow) % way) - CloudWidth, -height, 0, 0, AtLeft);
        beam.rect.fold = new(0, Clock.FrameNow / TurnSeconds % 1 * 360);
    }
}

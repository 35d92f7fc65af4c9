using Localization;
using Options;

/// <summary>The brightness: one slider below a sample that is lit as the rooms will be. The interface itself keeps its brightness.</summary>
public sealed class UIGammaSettingScreen : UIOptionTemplate
{
    [TextId] private const int AdviceText = 1445;

    private const float SLIDER_STEP = .05f;
    private const int Order = 10;

    // Pixels
    private const int Width = 320, Height = 200, Edge = Theme.WindowPadding, SampleHeight = 52, EyePitch = 56, AdviceTop = 102;
    private const int SliderLeft = 56, SliderTop = 140, SliderWidth = 190, ButtonWidth = 106, ButtonTop = 166;

    /// <summary>The sample at the default brightness: the colour of its ground, and those of its eyes from dark to light.</summary>
    private static readonly Color Night = Colors.Parse("0c0a14");
    private static readonly Color[] EyeColors = [.. new[] { "14151f", "1a2a33", "24484c", "35706a", "5aa58c" }.Select(Colors.Parse)];

    private readonly DesciptionKey backButtonDescription = new(ActionDescriptionInputType.Back, LocalizationInterface.back);
    private readonly DesciptionKey applyButtonDescription = new(ActionDescriptionInputType.Apply, OptionWidgets.ApplyText);
    private readonly List<(Image Image, Color Color)> sample = [];
    private UIGraphicWindow grapicsWindow = null!;
    private Slider brightness = null!;
    private MenuInput input = null!;

    public float brightnessValue
    {
        set
        {
            grapicsWindow.brightnessValue = value;
            LightSample();
        }
    }

    public static UIGammaSettingScreen Make(SceneObject screen, UIGraphicWindow graphics)
    {
        var own = Widgets.WindowScreen("Brightness", screen, Order).Object;
        own.SetActive(false);
        var page = own.Add<UIGammaSettingScreen>();
        page.grapicsWindow = graphics;
        var window = Widgets.TitledWindow(own, Width, Height, OptionWidgets.BrightnessText);
        page.MakeSample(window);
        Widgets.Text(window, Edge, AdviceTop, Width - 2 * Edge, "", align: Spot.Upper).Says(AdviceText);
        page.brightness = Widgets.Slider(window, SliderLeft, SliderTop, SliderWidth, 0, value => page.brightnessValue = value, OptionWidgets.Percent);
        Widgets.Button(window, (Width - ButtonWidth) / 2, ButtonTop, ButtonWidth, "", page.Close).Says(OptionWidgets.ApplyText).isSelectedByPointing = false;
        MenuKey[] keys = [MenuKey.Apply(page.Close, page.applyButtonDescription), MenuKey.Back(page.CloseCurrentOption, page.backButtonDescription)];
        page.input = new(null, keys) { move = page.MoveSlider };
        return page;
    }

    public override void Show()
    {
        Object.SetActive(true);
        brightness.value = GraphicsSettingController.currentSetting!.brightness;
        LightSample();
        brightness.Select();
        input.Open();
    }

    public override void Hide(bool isDisableOject)
    {
        input.Close();
        Object.SetActive(false);
    }

    public override void DropChanges() => grapicsWindow.DropChanges();

    /// <summary>Closes and saves. Back only closes; then the general page saves. The page of the screen still offers to apply after both.</summary>
    public void Close()
    {
        if (!input.isOpen) return;
        CloseCurrentOption();
        GraphicsSettingController.SaveCurrentSetting();
    }

    public void MoveSlider(Direction4 direction) => OptionWidgets.Step(brightness, direction, SLIDER_STEP);

    private void MakeSample(SceneObject window)
    {
        var ground = Widgets.Picture(window, "", Edge, Theme.TitleHeight, Width - 2 * Edge, SampleHeight);
        sample.Add((ground, Night));
        foreach (var (index, color) in EyeColors.Index())
            sample.Add((Widgets.Mark(ground.Object, "Ui/SampleEye", (index - EyeColors.Length / 2) * EyePitch, 0, Spot.Middle), color));
    }

    private void LightSample()
    {
        foreach (var (image, color) in sample) image.color = new(color.ToVector3() * Lighting.gain);
    }
}

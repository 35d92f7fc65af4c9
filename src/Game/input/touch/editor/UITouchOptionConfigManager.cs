/// <summary>The page on which the controls of the touch screen are dragged to their places. Nothing is kept unless it is saved.</summary>
public sealed class UITouchOptionConfigManager : Component
{
    [TextId] private const int AdviceText = 1451;

    private const int Order = 10;
    /// <summary>
    /// Places count from the upper middle: the first button spans -216 to -120 and the second -116
    /// to -20.
    /// </summary>
    private const int AdviceTop = 40, AdviceWidth = 380, ButtonTop = 12, ButtonWidth = 96, ButtonsLeft = -216, ButtonPitch = 100;       // pixels

    public TouchBattleScreenSettingItem config = new();
    public Image spell1View = null!, spell2View = null!, spell3View = null!;
    /// <summary>
    /// Enabled looks up the current hero here and takes the pictures of the first three spell
    /// buttons.
    /// </summary>
    public HeroTouchButtonSetting[] settings = HeroTouchButtonSetting.All;
    public UITouchSettingElement use = null!, spell1 = null!, spell2 = null!, spell3 = null!;
    public UITouchSettingElement bag1 = null!, bag2 = null!, bag3 = null!, bag4 = null!, stickMove = null!, stickShoot = null!;

    /// <summary>In the order of <see cref="TouchBattleScreenSetting.Entries"/>.</summary>
    private UITouchSettingElement[] Elements => [use, spell1, spell2, spell3, bag1, bag2, bag3, bag4, stickMove, stickShoot];

    /// <summary>Builds the page over the whole picture, hidden.</summary>
    public static SceneObject Make(SceneObject screen)
    {
        var own = Widgets.Screen("TouchLayout", screen, Order, Widgets.DeafToTaps).Object;
        own.SetActive(false);
        Widgets.Deep(own, 0, 0, 0, 0).Get<UiRect>()!.Span();
        // The names of the sides look crossed: isLeft tells which side of the area its place
        // marks, so the walking stick, held at the left edge, has false.
        var page = new UITouchOptionConfigManager
        {
            stickMove = Stick(own, "Ui/Touch_Walk", isLeft: false),
            stickShoot = Stick(own, "Ui/Touch_Attack", isLeft: true),
        };
        // These are not among Elements, so Show and Save pass them by.
        foreach (var ring in TouchWindowButtons.Rings(own)) ring.color = Color.Gray;
        Widgets.Text(own, -AdviceWidth / 2, AdviceTop, AdviceWidth, "", align: Spot.Upper, from: Spot.Upper).Says(AdviceText);
        // Has to run before the page is added and shown, because Enabled places every one of
        // Elements.
        page.MakeButtons(own);
        AddButton(0, OptionWidgets.ApplyText, page.Save);
        AddButton(1, OptionWidgets.ResetText, page.ResetConfig);
        return own.Add(page).Object;

        void AddButton(int place, int textId, Action clicked) =>
            Widgets.Button(own, ButtonsLeft + place * ButtonPitch, ButtonTop, ButtonWidth, "", clicked, from: Spot.Upper).Says(textId)
                .isSelectedByPointing = false;
    }

    public void Save()
    {
        var layout = new TouchBattleScreenSetting();
        // Pairs by position alone. An element out of order would silently take another control's
        // place, and Zip drops whatever has no partner.
        foreach (var (element, entry) in Elements.Zip(layout.Entries()))
        {
            entry.position = element.getPercent;
            // Zero for buttons, which have no stick.
            entry.stickPosition = element.getStickPercent;
        }
        TouchBattleScreenSettingItem.SaveSetting(layout);
        Object.SetActive(false);
    }

    /// <summary>
    /// Only moves the elements; the stored layout stays until Save.
    /// </summary>
    public void ResetConfig() => Show(config.defaultSetting);

    protected override void Enabled()
    {
        // Each opening starts from the stored layout, which discards drags that were not saved.
        Show(config.LoadSetting());
        var hero = HeroPropertyManager.GetCurrenStorytHero()?.heroType ?? HeroType.Detective;
        // Without a story hero the Detective's pictures are used. A hero without an entry keeps
        // the pictures as they are, though the layout has been placed already.
        if (Array.Find(settings, entry => entry.hero == hero) is not { setting: var buttons }) return;
        spell1View.sprite = buttons[0].sprite;
        spell2View.sprite = buttons[1].sprite;
        spell3View.sprite = buttons[2].sprite;
    }

    private void Show(TouchBattleScreenSetting layout)
    {
        // stickPosition isn't read here, because UITouchStickSettingView derives the ring from the
        // area: a walking area whose right side is at 50 percent puts it at 25.
        foreach (var (element, entry) in Elements.Zip(layout.Entries())) element.SetPosition(entry.position);
    }

    private void MakeButtons(SceneObject own)
    {
        // An element counts its percent from its parent, so the places of the bag buttons are
        // shares of the belt, not of the page.
        var belt = own.Element("Belt", UIEquipMobile.Place);
        bag1 = Bag(1);
        bag2 = Bag(2);
        bag3 = Bag(3);
        bag4 = Bag(4);
        use = Button(own, "Ui/Touch_Use", out _);
        // The spell pictures stay empty until Enabled knows the hero.
        spell1 = Button(own, "", out spell1View);
        spell2 = Button(own, "", out spell2View);
        spell3 = Button(own, "", out spell3View);

        UITouchSettingElement Bag(int number)
        {
            var element = Button(belt, "Ui/Touch_Slot", out var ring);
            ring.Object.Element<TextView>("Number", view =>
            {
                view.rect.Span();
                view.text = number.ToString();
                view.align = Spot.Middle;
                view.color = Theme.Text;
            });
            return element;
        }
    }

    private static UITouchSettingElement Button(SceneObject parent, string sprite, out Image view)
    {
        const int size = TouchButtonControl.Size;
        // The outer element holds the chosen place and the picture is its child, so
        // UITouchSettingElement can push the picture back into sight without changing that place.
        var own = parent.Element("Button", rect => rect.Put(0, 0, size, size, Spot.LowerLeft));
        view = Widgets.Picture(own, sprite, -size / 2, -size / 2, size, size, Spot.Middle);
        view.takesPointer = true;
        return own.Add(new UITouchSettingElement { ring = view.rect });
    }

    private static UITouchSettingElement Stick(SceneObject parent, string knobSprite, bool isLeft)
    {
        var area = parent.Element<Image>("Area", image =>
        {
            image.sprite = "Ui/Touch_Area";
            // The pivot is the corner that the place marks. With an area 50 percent wide of which
            // a quarter must stay visible, the walking stick's right side can lie between 12.5 and
            // 50 percent.
            image.rect.pivot = isLeft ? Spot.UpperLeft : Spot.UpperRight;
            // Both anchors in one corner make anchoredPosition count from the parent's lower left,
            // as the percents do. The size is set later, by SetPosition.
            image.rect.lowerLeftAnchor = image.rect.upperRightAnchor = Spot.LowerLeft;
        });
        // A sibling of the area, not its child, so that both places are in the same parent's units
        // when they are saved.
        var knob = TouchControl.Ring(parent, "Ui/Touch_Stick", TouchStickControl.Size);
        Widgets.Mark(knob.Object, knobSprite, 0, 0, Spot.Middle);
        area.Object.Add(new UITouchStickSettingView { stick = knob.rect, stickArea = area.rect, isLeftStick = isLeft });
        return area.Object.Add(new UITouchSettingElement { isBorder = true, isLeft = isLeft, stick = knob.rect });
    }
}

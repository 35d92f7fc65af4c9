using Localization;

/// <summary>One hero of the ring. He darkens as he leaves the light; locked, he is grey or only a shape.</summary>
public sealed class UIPortretHero : Component, IGetDescriptionalText, IClickNotice
{
    public const string Path = "UI/HeroPortrait";

    private const int ArrowAside = 75, ArrowTop = -22, LockTop = -56, BodyWidth = 64, BodyHeight = 130;     // pixels from the feet
    private const float TapReach = 12 * Ui.UnitsPerPixel;           // beyond it a press is a swipe, which turns the ring by itself
    private const float FadeSeconds = .15f, LastSeenPlace = 3, AtRest = .01f;

    private static readonly Color grayColor = Colors.Parse("70748c");

    private const string grayscale = Graphic.Grey;

    private UISelectHeroButton LeftButton = null!, RightButton = null!;
    private Image portretSprite = null!, siluet = null!, shade = null!;
    private SceneObject lockPortret = null!;
    private UiRect portraitRect = null!;
    private GroupOpacity fade = null!;
    private UISelectHeroesScreen panel = null!;

    public HeroProperty heroProperty { get; private set; } = null!;

    public Vector2 GetPosition => portraitRect.anchoredPosition;

    public string getDescriptionalText => LocalizationManager.GetText(heroProperty.specialization);

    /// <summary>How many places he stands from the middle.</summary>
    private float Aside => MathF.Abs(GetPosition.X) / UISelectHeroesScreen.distanceBetweenPortraits;

    public void Init(UISelectHeroesScreen panel, HeroProperty heroProperty, bool isUnlock)
    {
        portraitRect = Get<UiRect>()!;
        this.panel = panel;
        this.heroProperty = heroProperty;
        portretSprite.sprite = heroProperty.selectHero;
        shade.sprite = heroProperty.selectHero + "_Dim";
        siluet.sprite = heroProperty.selectHero + "_Locked";
        DisableArrows();
        CheckLockPortet(isUnlock);
    }

    public void CheckLockPortet(bool isUnlock)
    {
        bool isGrey = !isUnlock && heroProperty.isShowGrayLock;
        portretSprite.enabled = isUnlock || isGrey;
        portretSprite.color = isGrey ? grayColor : Color.White;
        portretSprite.material = isGrey ? grayscale : null;
        siluet.enabled = !portretSprite.enabled;
        shade.enabled = isUnlock;
        lockPortret.SetActive(!isUnlock);
    }

    /// <summary>A hero who goes round from one end of the row to the other fades in there.</summary>
    public void SetPosition(Vector2 position)
    {
        if (Vector2.Distance(position, GetPosition) > LastSeenPlace * UISelectHeroesScreen.distanceBetweenPortraits) fade.opacity = 0;
        portraitRect.anchoredPosition = position;
    }

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Left && Vector2.Distance(pointer.place, pointer.pressPlace) < TapReach) panel.BringForward(this);
    }

    public void Left() => panel.StartMoveScroll(+1, isNext: false);

    public void Right() => panel.StartMoveScroll(-1, isNext: true);

    public void ShowArrow()
    {
        LeftButton.ShowButton();
        RightButton.ShowButton();
    }

    public void DisableArrows()
    {
        LeftButton.HardHideButton();
        RightButton.HardHideButton();
    }

    public void SmoothDisableArrow()
    {
        LeftButton.HideButton(isCallCallback: false);
        RightButton.HideButton(isCallCallback: false);
    }

    protected override void LateFrame()
    {
        bool isInFront = Aside < AtRest && portretSprite.material == null;
        portretSprite.sprite = isInFront ? LargeFigure.Alive(heroProperty.selectHero) : heroProperty.selectHero;
        shade.color = new(Color.White, MathF.Min(1, Aside));
        fade.opacity = Math.Clamp(MathF.Min(fade.opacity + Clock.frameDelta / FadeSeconds, LastSeenPlace - Aside), 0, 1);
    }

    [Template(Path)]
    private static SceneObject Build()
    {
        var own = new SceneObject("Hero");
        var portrait = own.Add<UIPortretHero>();
        portrait.fade = own.Add<GroupOpacity>();
        portrait.portraitRect = portrait.fade.rect;
        Widgets.Mark(own, "Menu/Shadow", 0, 0);
        portrait.portretSprite = Widgets.Mark(own, "", 0, 0);
        portrait.shade = Widgets.Mark(own, "", 0, 0);
        portrait.siluet = Widgets.Mark(own, "", 0, 0);
        portrait.lockPortret = Widgets.Mark(own, "Menu/Lock", 0, LockTop).Object;
        var body = own.Element<Image>("Body", area =>
        {
            area.color = Color.Transparent;
            area.rect.pivot = Spot.Upper;
            area.rect.Put(-BodyWidth / 2, -BodyHeight, BodyWidth, BodyHeight);
        });
        own.Add(new UIDescriptionElement { anchor = body.rect, pivot = Spot.Lower });
        portrait.LeftButton = UISelectHeroButton.Make(own, -ArrowAside, ArrowTop, "Ui/Arrow_Left", portrait.Left);
        portrait.RightButton = UISelectHeroButton.Make(own, ArrowAside, ArrowTop, "Ui/Arrow_Right", portrait.Right);
        return own;
    }
}

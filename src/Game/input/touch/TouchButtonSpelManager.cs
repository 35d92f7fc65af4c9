/// <summary>Owns the sticks and buttons of the touch screen for the whole process: places them by the layout, and gives them the hero's abilities.</summary>
public sealed class TouchButtonSpelManager : Component
{
    /// <summary>Above the HUD, so that no ring can be put away behind an instrument.</summary>
    public const int CanvasOrder = 1;

    private static bool isInit;

    public TouchSpellButtonController spell1 = null!, spell2 = null!, spell3 = null!;
    public HeroTouchButtonSetting[] settings = HeroTouchButtonSetting.All;
    public TouchButtonControl useButon = null!;
    public TouchStickControl moveStick = null!, shootStick = null!;
    public TouchBattleScreenSettingItem settingButttons = new();

    public Canvas canvas { get; private set; } = null!;

    /// <summary>The parent of all controls, which the battle screen switches.</summary>
    public SceneObject controls { get; private set; } = null!;

    /// <summary>Returns the manager, with its controls switched off; the first call makes it.</summary>
    public static TouchButtonSpelManager Take()
    {
        var manager = World.Find<TouchButtonSpelManager>() ?? Make();
        manager.controls.SetActive(false);
        return manager;
    }

    public void Init()
    {
        if (PlayerManager.instancePlayer is not { } player || Array.Find(settings, entry => entry.hero == player.heroType) is not { } found) return;
        SetSetting(found);
    }

    protected override void Created()
    {
        if (isInit) return;
        isInit = true;
        GamePlayStateManager.OnGamePlayIsInitialize += Init;
        SetCurrentSetting(settingButttons.LoadSetting());
        TouchBattleScreenSettingItem.OnChangeSetting += SetCurrentSetting;
    }

    protected override void Destroyed() => TouchBattleScreenSettingItem.OnChangeSetting -= SetCurrentSetting;

    private static TouchButtonSpelManager Make()
    {
        var canvas = Widgets.Screen("Touch", order: CanvasOrder);
        World.Keep(canvas.Object);
        var controls = canvas.Object.Element("Controls", rect => rect.Span());
        var manager = new TouchButtonSpelManager
        {
            canvas = canvas,
            controls = controls,
            moveStick = TouchStickControl.Make(controls, "Ui/Touch_Walk", StickTarget.LeftStick),
            shootStick = TouchStickControl.Make(controls, "Ui/Touch_Attack", StickTarget.RightStick),
            useButon = TouchButtonControl.Make<TouchButtonControl>(controls, "Ui/Touch_Use", PadControl.Action1),
            spell1 = TouchSpellButtonController.Make(controls),
            spell2 = TouchSpellButtonController.Make(controls),
            spell3 = TouchSpellButtonController.Make(controls, isSpecial: true),
        };
        controls.Add(new UseButtonController { button = manager.useButon.picture });
        TouchWeaponButton.MakeBoth(controls);
        UITouchCursorDirection.Make(controls);
        return canvas.Object.Add(manager);
    }

    private void SetSetting(HeroTouchButtonSetting entry)
    {
        IPlayerSpells spells = PlayerManager.instancePlayer!;
        spell1.SetSetting(entry.setting[0], spells.spell1);
        spell2.SetSetting(entry.setting[1], spells.spell2);
        spell3.SetSetting(entry.setting[2], spells.spell3);
    }

    private void SetCurrentSetting(TouchBattleScreenSetting layout)
    {
        spell1.offset = layout.spell1.position;
        spell2.offset = layout.spell2.position;
        spell3.offset = layout.spell3.position;
        useButon.offset = layout.use.position;
        SetSticjSetting(moveStick, layout.stickMove);
        SetSticjSetting(shootStick, layout.stickShoot);
    }

    /// <summary>An entry names the upper corner of the area that points to the middle of the picture.</summary>
    private void SetSticjSetting(TouchStickControl stick, ButtonBattleScreenSetting entry)
    {
        stick.offset = entry.stickPosition;
        stick.areaCorner = entry.position - new Vector2(stick == moveStick ? TouchStickControl.AreaSize.X : 0, TouchStickControl.AreaSize.Y);
    }

    [Reset]
    private static void Reset() => isInit = false;
}

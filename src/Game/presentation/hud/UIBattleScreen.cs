using System.Collections;

/// <summary>
/// The HUD: the screen of play, shown whenever no window is open. Showing it lets time run and, two frames later, gives the hero back to the
/// player: so the key that closed a window neither opens it again nor means the hero.
/// </summary>
public sealed class UIBattleScreen : Component, IScreenInit, IScreenShow, IScreenDisable
{
    private const string Inventory = "Inventory", Map = "MiniMap", Help = "Help";
    private const int HintsAbove = 60;                              // pixels: hints of play stand clear of the instruments

    /// <summary>When set, the next re-enabling of input is skipped.</summary>
    public static bool isSkeepActivatedInput;

    public UIEquipPanel? equipPanel;
    public UIEffectsPanel? effectsPanel;
    public Canvas? ammoCounters;
    public StatFlaskManager healthFlask = null!, vitalityFlask = null!;
    public Image energyFillBar = null!;
    public Image? heroPortrait;
    public RegularAmmoCounter? regularAmmoCounter;
    public WeaponWindowManager? weaponWindowManager;
    public UIBossHealth? bossHealth;
    public UIMindView? mindView;
    public MicroMap? microMap;

    /// <summary>Sticks and buttons of a touch screen, switched as one.</summary>
    public SceneObject? touchControls;

    private UnitStatsManager? stats;
    private GamePlayInputHandler? input;
    private Routine? returningInput;
    private bool isInitTouchControls;

    public bool isShow { get; private set; }

    private static UnitPlayer? Player => PlayerManager.instancePlayer;

    private static bool IsCurrent => GameplayUIManager.Inst?.currentActiveelement == GameplayUIManager.Battle;

    public void Init()
    {
        effectsPanel?.Init();
        heroPortrait?.sprite = HeroPropertyManager.GetCurrenStorytHero()?.miniaturePortret ?? "";
        if (Player is { } player) player.OnWeaponChange += ShowWeapon;
        weaponWindowManager?.DrawWeapon();
        regularAmmoCounter?.Initialize();
    }

    public void StartShow()
    {
        equipPanel?.StartShow();
        ammoCounters?.enabled = true;
        microMap?.ShowHide(true);
        bossHealth?.ActiveScreen();
        effectsPanel?.canvas.enabled = true;
        FollowStats();
        FollowInput();
        CheckTouchEnable(GlobalInputManager.currentInputDeviceType);
        GlobalInputManager.OnChangeInputDevice -= CheckTouchEnable;
        GlobalInputManager.OnChangeInputDevice += CheckTouchEnable;
        GamePlayStateManager.Inst?.SetPause(false);
        returningInput?.Stop();
        returningInput = StartRoutine(WaitActiveInput());
        if (Player is { heroType: var hero } && HeroPropertyManager.GetHeroProperty(hero) is { } property)
            energyFillBar.sprite = Liquids.InFlask(property.colorEnergyBar);
        GlobalInputManager.SetActiveCursor(CursorType.Aim);
        Selection.Select(null);
        mindView?.OnShow();
        UIDescriptionInputPanel.instance?.lift = HintsAbove;
        ClosingPress.NoteClosing();
        isShow = true;
    }

    public void Disable()
    {
        ammoCounters?.enabled = false;
        microMap?.ShowHide(false);
        bossHealth?.DisableScreen();
        LeaveStats();
        LeaveInput();
        touchControls?.SetActive(false);
        mindView?.OnHide();
        UIDescriptionInputPanel.instance?.lift = 0;
        isShow = false;
        GlobalInputManager.OnChangeInputDevice -= CheckTouchEnable;
    }

    /// <summary>Another kind of device counts only while the HUD is the current screen.</summary>
    public void CheckTouchEnable(InputDeviceType device)
    {
        if (!IsCurrent) return;
        if (!isInitTouchControls) touchControls?.SetActive(true);
        isInitTouchControls = true;
        touchControls?.SetActive(device == InputDeviceType.Touch);
    }

    public void OpenInventory()
    {
        if (Player is { isDead: true }) return;                     // the bag stops time, and an ankh couldn't save him
        Open(Inventory);
        if (!isShow) effectsPanel?.canvas.enabled = false;
    }

    public void OpenMap() => Open(Map);

    public void OpenPause() => Open(UIPause.Element);

    public void OpenHelp() => Open(Help);

    protected override void Destroyed() => Disable();

    private IEnumerator WaitActiveInput()
    {
        yield return null;
        yield return null;
        if (isSkeepActivatedInput) isSkeepActivatedInput = false;
        else if (IsCurrent) GamePlayStateManager.Inst?.EnableInput();
    }

    private static void Open(string window) => GameplayUIManager.Inst?.ShowUIElement(window);

    private void ShowWeapon()
    {
        regularAmmoCounter?.SetNewAmmo();
        weaponWindowManager?.DrawWeapon();
    }

    /// <summary>Updates the maximums first, because a value is shown as a share of its maximum.</summary>
    private void FollowStats()
    {
        LeaveStats();
        stats = Player?.playerStatsManager;
        if (stats == null) return;
        healthFlask.Follow(stats.health, stats.healthLimit);
        vitalityFlask.Follow(stats.energy, stats.energyLimit);
    }

    private void LeaveStats()
    {
        if (stats == null) return;
        healthFlask.Leave(stats.health, stats.healthLimit);
        vitalityFlask.Leave(stats.energy, stats.energyLimit);
        stats = null;
    }

    private void FollowInput()
    {
        LeaveInput();
        input = GamePlayInputHandler.Inst;
        if (input == null) return;
        input.OnInventoryUse += OpenInventory;
        input.OnMapUse += OpenMap;
        input.OnEscape += OpenPause;
        input.OnHelp += OpenHelp;
    }

    private void LeaveInput()
    {
        if (input == null) return;
        input.OnInventoryUse -= OpenInventory;
        input.OnMapUse -= OpenMap;
        input.OnEscape -= OpenPause;
        input.OnHelp -= OpenHelp;
        input = null;
    }

    [Reset]
    private static void Reset() => isSkeepActivatedInput = false;
}

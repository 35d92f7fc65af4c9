/*
 * Holds the common course of a settings page: show the values, track unsaved changes, and save,
 * reset or restore them. A derived page calls Build before the first Show and reports changes
 * through SetActiveApplyButton. That flag makes IsCanHide refuse, and CantHideOption then puts the
 * question on top, whose answers lead to SaveCurrentSetting or RessetToSaveSetting. The input is
 * open between Show and Hide, and the Apply hint depends on both it and the flag.
 */
using Localization;

/// <summary>A page whose changes act at once but are kept only when they are applied. Leaving it with changes asks whether to save them.</summary>
public abstract class SettingsPage : UIOptionTemplate
{
    protected UISelectionInputGroup buttonsGroup = null!;

    private readonly DesciptionKey backButtonDescription = new(ActionDescriptionInputType.Back, LocalizationInterface.back);
    private readonly DesciptionKey applyButtonDescription = new(ActionDescriptionInputType.Apply, OptionWidgets.ApplyText);
    private readonly DesciptionKey resetButtonDescription = new(ActionDescriptionInputType.Space, OptionWidgets.ResetText);
    private UIVerificationPopup popup = null!;
    private Button applyButton = null!;
    private MenuInput input = null!;

    public bool isNotSaveChanges { get; private set; }

    /// <summary>The page is on top and takes input.</summary>
    private bool isActiveOption => input.isOpen;

    public abstract void SaveSetting();

    public abstract void ResetToDefault();

    /// <summary>Makes the saved settings current again.</summary>
    public abstract void RessetToSaveSetting();

    public void Close() => CloseCurrentOption();

    public override void Show()
    {
        Object.SetActive(true);
        ViewCurrentSetting();
        SetActiveInput(true);
    }

    public override void Hide(bool isDisableOject)
    {
        SetActiveInput(false);
        // When something opens over the page without replacing it, such as the question, the page
        // loses its keys but stays visible.
        if (isDisableOject) Object.SetActive(false);
    }

    public override bool IsCanHide() => !isNotSaveChanges;

    /// <summary>After either answer the page is shown again.</summary>
    public override void CantHideOption()
    {
        // Cleared before the question opens, so IsCanHide no longer refuses once it has been
        // asked.
        SetActiveApplyButton(false);
        popup.SetNoCallback(RessetToSaveSetting);
        popup.SetYesCallback(SaveCurrentSetting);
        root!.OpenOption(popup, isDisableOldObject: false);
    }

    public override void DropChanges()
    {
        RessetToSaveSetting();
        // Comes last, so the flag ends up false even if restoring the values has raised it.
        SetActiveApplyButton(false);
    }

    protected abstract void SaveCurrentSetting();

    protected abstract void ViewCurrentSetting();

    /// <summary>Adds the buttons at the foot and the keys that all such pages have.</summary>
    protected void Build(UIVerificationPopup question)
    {
        popup = question;
        buttonsGroup = Object.Add<UISelectionInputGroup>();
        applyButton = OptionWidgets.ApplyButton(Object, SaveSetting);
        applyButton.isUsable = false;
        OptionWidgets.ResetButton(Object, ResetToDefault);
        // Space and Back bring their hints along. Apply has none here, because UpdateApplyHint
        // shows it only while there is something to apply.
        MenuKey[] keys = [MenuKey.Space(ResetToDefault, resetButtonDescription), MenuKey.Back(Close, backButtonDescription), MenuKey.Apply(ApplyByKey)];
        input = new(buttonsGroup, keys);
    }

    /// <summary>
    /// Sets the flag, the button and the hint together; changing one alone would let them disagree.
    /// </summary>
    protected void SetActiveApplyButton(bool isActive)
    {
        isNotSaveChanges = isActive;
        applyButton.isUsable = isActive;
        UpdateApplyHint();
    }

    private void ApplyByKey()
    {
        if (!isNotSaveChanges) UISoundsManager.Instance?.PlayRefuse();
        SaveSetting();
    }

    private void SetActiveInput(bool isActive)
    {
        // Hands over the last selected control, so returning to the page continues from there; on
        // the first opening it is null.
        if (isActive) input.Open(buttonsGroup.currentSelectable?.Object);
        else input.Close();
        // Must follow Open or Close, since the hint reads input.isOpen.
        UpdateApplyHint();
    }

    private void UpdateApplyHint() => UIDescriptionInputPanel.instance?.SetShown(applyButtonDescription, isActiveOption && isNotSaveChanges);
}

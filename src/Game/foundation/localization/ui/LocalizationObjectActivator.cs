using Localization;

/// <summary>Shows another object in languages that need one, such as a picture with writing on it.</summary>
public sealed class LocalizationObjectActivator : Component
{
    /// <summary>Shown until a language has an object of its own.</summary>
    public SceneObject? defoultObj;
    public LocaliationImageItem[] localiations = [];

    private SceneObject? shown;

    public void CheckLangObj()
    {
        if (Array.Find(localiations, l => l.language == LocalizationManager.currentLanguage && l.langObj != null)?.langObj is not { } wanted) return;
        (shown ?? defoultObj)?.SetActive(false);
        wanted.SetActive(true);
        shown = wanted;
    }

    protected override void Started()
    {
        CheckLangObj();
        LocalizationManager.OnChangeLanguage += CheckLangObj;
    }

    protected override void Destroyed() => LocalizationManager.OnChangeLanguage -= CheckLangObj;

    public sealed class LocaliationImageItem
    {
        public required GameLanguage language;
        public SceneObject? langObj;
    }
}

using Localization;

/// <summary>The row of one language; its lamp is lit while that language is in use.</summary>
public sealed class UILanguageItemOption : Component
{
    private Image activeIco = null!;
    private Action<GameLanguage>? setLanguageCallback;

    public GameLanguage language { get; private init; }

    public static UILanguageItemOption Make(SceneObject rows, GameLanguage language, string name)
    {
        var item = new UILanguageItemOption { language = language };
        var row = OptionWidgets.Row(rows, name, item.OnKlick);
        item.activeIco = OptionWidgets.Lamp(row);
        return row.Object.Add(item);
    }

    public void Init(Action<GameLanguage> callback) => setLanguageCallback = callback;

    public void OnKlick() => setLanguageCallback?.Invoke(language);

    public void SetActiveIco(bool isActive) => activeIco.enabled = isActive;
}

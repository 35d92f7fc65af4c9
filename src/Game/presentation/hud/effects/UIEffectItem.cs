/// <summary>The icon of one effect. It darkens from the top as the effect runs out.</summary>
public sealed class UIEffectItem : Component
{
    public const string Path = "UI/EffectItem";

    private const float ShortestSeconds = 1;
    private static readonly Color Spent = Colors.Parse("56566a");

    public required Image back, filledIco;
    public required AspectKeeper backRatio;

    /// <summary>Null while the icon is free.</summary>
    public ISpecialEffect? effect;

    /// <summary>Whether the icon is in use; it may be hidden all the same.</summary>
    public bool isActive;

    private float durationEffectTime, remainingDurationTime;
    private bool isGlobal, isDuration;

    /// <summary>An effect that is neither global nor timed keeps the icon, but hides it.</summary>
    public void Init(string iconSprite, ISpecialEffect effect)
    {
        this.effect = effect;
        isActive = true;
        isGlobal = effect is GlobalEffectsContainer;
        durationEffectTime = remainingDurationTime = (effect as IDurationEffect)?.durationTime ?? 0;
        isDuration = durationEffectTime > ShortestSeconds;
        SetIcoImage(iconSprite);
        filledIco.fill = 1;
        Object.SetActive(isGlobal || isDuration);
    }

    public void SetIcoImage(string sprite)
    {
        filledIco.sprite = back.sprite = sprite;
        backRatio.Follow(back);
    }

    public void Free()
    {
        effect = null;
        isActive = false;
        Object.SetActive(false);
    }

    protected override void Frame()
    {
        if (!isDuration) return;
        remainingDurationTime -= Clock.delta;
        filledIco.fill = Math.Clamp(remainingDurationTime / durationEffectTime, 0, 1);
    }

    /// <param name="inset">Pixels between its edge and the picture.</param>
    public static UIEffectItem AddTo(SceneObject own, int inset)
    {
        const int size = UIEffectIconHolder.Size;
        var back = Widgets.Picture(own, "", inset, inset, size, size);
        var filled = Widgets.Picture(own, "", inset, inset, size, size);
        back.color = Spent;
        filled.fillFrom = FillFrom.Bottom;
        return own.Add(new UIEffectItem { back = back, filledIco = filled, backRatio = back.Object.Add<AspectKeeper>() });
    }

    [Template(Path)]
    private static SceneObject Build()
    {
        var own = new SceneObject("Effect");
        own.Add<UiRect>();
        own.Add<SeeThrough>();
        return AddTo(own, inset: 0).Object;
    }
}

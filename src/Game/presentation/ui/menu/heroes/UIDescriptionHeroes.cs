using System.Collections;
using Localization;

/// <summary>The paper with the name and description of the hero in front. One text fades out before the next fades in.</summary>
public sealed class UIDescriptionHeroes : Component
{
    [TextId] private const int LockedText = 529;

    private const int Width = 382, Height = 84, NameTop = 7, TextTop = 36;      // pixels

    /// <summary>Pixels and lines that a text has; the button lies below it.</summary>
    public const int TextWidth = Width - 2 * Theme.WindowPadding, TextLines = 2;

    private const float timeHide = .2f, timeShow = .2f;                         // seconds

    public TextView heroName = null!, descriptionHero = null!;

    /// <param name="top">Pixels below the middle of the picture.</param>
    public static UIDescriptionHeroes Make(SceneObject parent, int top)
    {
        const int edge = Theme.WindowPadding;
        var paper = Widgets.Paper(parent, -Width / 2, top, Width, Height, Spot.Middle);
        var name = Widgets.Headline(paper, edge, NameTop, TextWidth, "", Spot.Upper, onPaper: true).BestFit();
        name.Object.Add<UIChinaSizeTextHelper>(helper => helper.size = name.textSize);
        var description = Widgets.Writing(paper, edge, TextTop, TextWidth, "", align: Spot.Upper);
        return paper.Add(new UIDescriptionHeroes { heroName = name, descriptionHero = description });
    }

    public void SetDescription(HeroProperty property, bool isUnlock)
    {
        StopRoutines();
        SetOpacity(0);
        heroName.Says(() => $"{LocalizationManager.GetText(property.specialization)} {LocalizationManager.GetText(property.fullName)}");
        if (isUnlock) descriptionHero.Says(property.description);
        else descriptionHero.Says(() => $"{LocalizationManager.GetText(LockedText)}\n{LocalizationManager.GetText(property.lockDiscription)}");
        StartRoutine(ChangeColorDescription(1, timeShow, null));
    }

    public void ChangeDiscription(HeroProperty property, bool isUnlock)
    {
        StopRoutines();
        StartRoutine(ChangeColorDescription(0, timeHide, () => SetDescription(property, isUnlock)));
    }

    /// <summary>Only the opacity changes: both texts keep their ink.</summary>
    private IEnumerator ChangeColorDescription(float target, float timeWork, Action? callback)
    {
        float start = heroName.color.A / (float)byte.MaxValue;
        return Tween.Steps(timeWork, share => SetOpacity(float.Lerp(start, target, share)), end: callback);
    }

    private void SetOpacity(float opacity)
    {
        heroName.color = new(Theme.Name, opacity);
        descriptionHero.color = new(Theme.Written, opacity);
    }
}

/// <summary>The row of effects in the HUD.</summary>
public sealed class UIEffectsPanel : EffectIcons
{
    private const int Gap = 2;                                      // pixels

    /// <summary>A longer row would run into the boss's health bar.</summary>
    private const int IconsInRow = 10;

    public required Template itemTemplate;
    public required Canvas canvas;

    public static UIEffectsPanel Make(SceneObject parent)
    {
        const int size = UIEffectIconHolder.Size;
        var grid = parent.Element<GridGroup>("Effects", grid =>
        {
            grid.rect.Put(Theme.Edge, Theme.Edge, IconsInRow * (size + Gap), size);
            grid.cellSize = new(size * Ui.UnitsPerPixel);
            grid.gap = Gap * Ui.UnitsPerPixel;
            grid.columns = IconsInRow;
        });
        return grid.Object.Add(new UIEffectsPanel { itemTemplate = Template.Get(UIEffectItem.Path), canvas = grid.Object.Add<Canvas>() });
    }

    protected override UIEffectItem MakeItem() => itemTemplate.Make<UIEffectItem>(Object);
}

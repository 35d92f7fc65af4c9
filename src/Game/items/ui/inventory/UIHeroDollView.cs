/// <summary>The hero at full length, between his equipment slots.</summary>
public sealed class UIHeroDollView : Component
{
    /// <summary>Indexed by <see cref="HeroType"/>.</summary>
    public Image[] icons = [];

    private Image? shown;
    private string figure = "";

    public static void Make(SceneObject parent, int x, int footY)
    {
        Widgets.Mark(parent, "Menu/Shadow", x, footY);
        var heroes = Enum.GetValues<HeroType>().Where(hero => hero != HeroType.None);
        parent.Add(new UIHeroDollView { icons = [.. heroes.Select(hero => Widgets.Mark(parent, "Figures/" + hero, x, footY))] });
    }

    public void Init()
    {
        GamePlayStateManager.OnGamePlayIsInitialize -= Init;
        var played = PlayerManager.instancePlayer is { heroType: not HeroType.None and var hero } ? hero : HeroType.Detective;
        for (int i = 0; i < icons.Length; i++) icons[i].enabled = i == (int)played;
        shown = icons[(int)played];
        figure = "Figures/" + played;
    }

    protected override void Started()
    {
        if (GamePlayStateManager.Inst is { isInitialize: true }) Init();
        else GamePlayStateManager.OnGamePlayIsInitialize += Init;
    }

    protected override void Frame() => shown?.sprite = LargeFigure.Alive(figure);

    protected override void Destroyed() => GamePlayStateManager.OnGamePlayIsInitialize -= Init;
}

/// <summary>Shows the labels that were written in this frame, and everybody's health while the debug option for health bars is on.</summary>
internal sealed class DebugLabels : Component
{
    private const int Width = 120, BelowScreens = -1;
    private static readonly Vector2 OverHead = new(0, 1.1f);

    private readonly List<(Vector2 Place, string Text)> written = [];
    private readonly List<TextView> views = [];
    private readonly List<UnitEnemy> enemies = [];
    private SceneObject? screen;

    public void Write(Vector2 place, string text) => written.Add((place, text));

    protected override void LateFrame()
    {
        if (Config.debug.HealthBarsOn) WriteHealth();
        while (views.Count < written.Count) views.Add(MakeView());
        for (int i = 0; i < views.Count; i++)
        {
            views[i].text = i < written.Count ? written[i].Text : "";
            if (i < written.Count && CameraView.main is { } camera) Place(views[i], camera.ToScreen(written[i].Place));
        }
        written.Clear();
    }

    private void WriteHealth()
    {
        enemies.Clear();
        World.FindAll(enemies);
        foreach (var enemy in enemies)
            if (enemy is { isDead: false, unitStatsManager: { } foe })
                DebugLabelHelper.DrawHP(enemy.Center + OverHead, foe.health.Value, foe.healthLimit.Value);
        if (PlayerManager.instancePlayer is not { playerStatsManager: { } stats } hero) return;
        DebugLabelHelper.DrawHPWithMind(hero.Center + OverHead,
            stats.health.Value, stats.healthLimit.Value, stats.mind.Value, stats.mindLimit.Value, hero.GetEffectManager()!.GetRemainingParasiteTime());
    }

    private TextView MakeView()
    {
        screen ??= Widgets.Screen("Debug labels", order: BelowScreens).Object;
        var view = Widgets.Text(screen, 0, 0, Width, "", Theme.Strong, Spot.Middle, style: TextStyle.Outline);
        view.rect.pivot = Spot.Middle;
        return view;
    }

    private void Place(TextView view, Vector2 pixel) =>
        view.rect.anchoredPosition = new Vector2(pixel.X, -pixel.Y) * screen!.Get<UiRect>()!.size.Y / Display.Current.height;
}

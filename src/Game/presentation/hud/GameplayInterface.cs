/// <summary>The HUD with the instruments that the battle screen drives itself. Further parts announce themselves with <see cref="HudPartAttribute"/>.</summary>
public static class GameplayInterface
{
    private const int MindSize = 35, FirstFlask = 45, SecondFlask = 69;      // pixels from the left
    private const int FaceSize = 24, FaceLeft = 11, FaceFoot = 45;          // pixels: the hero's face stands over his mind's eye
    private const int Right = Theme.Edge, MindFoot = Theme.Edge, FlaskFoot = 5;
    private const int WeaponLeft = -48, WeaponTop = -34, AmmoFoot = 36;      // pixels from the lower right corner
    private static readonly Rectangle Rounds = new(-50, -9, 50, 9); // pixels from the lower right end of their row

    [Screen(SceneLoader.GamePlay, GameplayUIManager.Battle, order: -20)]
    private static Canvas BuildHud(SceneObject root)
    {
        var (view, ammo) = (Widgets.Screen(GameplayUIManager.Battle, root), Widgets.Screen("Ammo", root));
        view.enabled = ammo.enabled = false;
        var hud = view.Object;
        var touch = TouchButtonSpelManager.Take();
        var screen = new UIBattleScreen
        {
            equipPanel = UIEquipPanel.Make(hud),
            effectsPanel = UIEffectsPanel.Make(hud),
            ammoCounters = ammo,
            mindView = UIMindView.Make(hud, Theme.Edge, -MindFoot - MindSize, MindSize, Spot.LowerLeft),
            heroPortrait = Widgets.Picture(hud, "", FaceLeft, -FaceFoot - FaceSize, FaceSize, FaceSize, Spot.LowerLeft),
            healthFlask = StatFlaskManager.Make(hud, FirstFlask, FlaskFoot, Liquid.red),
            vitalityFlask = StatFlaskManager.Make(hud, SecondFlask, FlaskFoot, Liquid.blue),
            weaponWindowManager = WeaponWindowManager.Make(hud, WeaponLeft, WeaponTop),
            regularAmmoCounter = RegularAmmoCounter.Make(ammo.Object, Right, AmmoFoot),
            microMap = MicroMap.Make(),
            bossHealth = UIBossHealth.Make(root),
            touchControls = touch.controls,
        };
        screen.vitalityFlask.roundsDown = true;
        screen.energyFillBar = screen.vitalityFlask.fillBar;
        foreach (Component part in (Component[])[screen.mindView, screen.heroPortrait, screen.weaponWindowManager])
            part.Object.Add<SeeThrough>();
        screen.regularAmmoCounter.Object.Add<SeeThrough>(glass => glass.shape = Rounds);
        hud.Add(screen);
        root.Add<GameplayUIView>(all =>
        {
            all.rootView = view;
            all.ammoView = ammo;
            all.touchView = touch.canvas;
            all.screen = screen;
        });
        root.Add<UISafeAreaScaler>(scaler => scaler.screens = [view.rect, ammo.rect, screen.microMap.canvas.rect]);
        SceneParts.Build<HudPartAttribute>(SceneLoader.GamePlay, screen);
        return view;
    }
}

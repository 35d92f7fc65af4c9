using System.Collections;
using GamePlayEvents;
using static LegenderyInfoItemDatabase;

/// <summary>
/// The makers' room, "--room Workshop". Each lever sets up one trial in the middle of the room and clears away the one before,
/// because all test components listen to the same keys. Everybody here shows health, goals and strikes.
/// </summary>
internal sealed class Workshop(StagedScene scene) : Component
{
    private const string Lever = "Props/Workshop/Lever", LeverPicture = "Props/Hall/Lever";
    private const int ItemsOnShow = 24;
    private static readonly Vector2 UnderLever = new(0, -.6f), Above = new(0, 2);

    private sealed record Trial(string Name, string Keys, Action<Workshop, SceneObject> SetUp);

    private const string EffectKeys = "T begins, Y ends, U counts seconds";

    private static readonly Trial[] Trials =
    [
        new("Effect: hero", EffectKeys, (_, bench) => bench.Add(Burning(EffectsTest.UnitType.Player))),
        new("Effect: enemies", EffectKeys, (_, bench) => bench.Add(Burning(EffectsTest.UnitType.Enemy))),
        new("Effect: furniture", EffectKeys, (_, bench) => bench.Add(Burning(EffectsTest.UnitType.Furniture))),
        new("Global effect", "T begins", (_, bench) => bench.Add(new GlobalEffectTest { effect = Haste() })),
        new("Mines", "T sets them off", (_, bench) => LayMines(bench)),
        new("Pull", "T pulls, U lets go", (_, bench) => bench.Add<PullObject>().Object.Add<PullObjectTest>()),
        new("Lose", "T loses the fight", (_, bench) => bench.Add(new PlayerLoseTest { onLoseEvent = new ShowLoseScreenEvent { bossType = BossesType.Dagon } })),
        new("Hit everybody", "The log counts their health", (shop, _) => shop.HitEverybody()),
        new("Open doors", "", (_, bench) => Room.Of(bench)!.OpenAllDoors()),
        new("Flame", "The log names what it touches", (_, bench) => LightFlame(bench)),
        new("Moon man", "W A S D steer, the pointer shines, E ends", (shop, bench) => shop.StartRoutine(shop.Fly(bench))),
        new("Item rows", "", (_, bench) => LayOutItems(bench)),
        new("Reflections", "The log counts them", (shop, _) => shop.LinkReflections()),
        new("New dummies", "", (shop, _) => shop.Restock()),
        new("Figures to enemies", "", (shop, _) => shop.WakeFigures()),
        new("Rebuild zone", "The map shows the new rooms", (shop, _) => shop.Rebuild()),
        new("Clear away", "", (_, bench) => bench.Add<EmptyTestComponent>()),
    ];

    private readonly SceneObject[] levers = scene.FindAll(Lever);
    private SceneObject? bench;
    private Trial? running;
    private bool isBusy;

    [Template("Scenes/Workshop")]
    private static SceneObject Scene() => StagedScene.Plan("Workshop", scene => scene.Add(new Workshop(scene)));

    [Template(Lever)]
    private static SceneObject BuildLever() => PropTemplates.Stand("Hall/Lever", PropTemplates.Low, PropTemplates.PostShadow);

    protected override void Created()
    {
        foreach (var (lever, trial) in levers.Zip(Trials))
        {
            lever.Add(new SpriteOutline { color = PickableObject.Gold });
            lever.Add(new UseRoomObjectEventTrigger { isReusable = true }).OnUse += () => Pull(lever, trial);
        }
        Restock();
    }

    protected override void Enabled() => Config.debug.HealthBarsOn = Config.debug._healthBarsOn = true;

    protected override void Frame()
    {
        PlayerManager.instancePlayer?.meleeWeapon?.drawDebug = true;
        foreach (var (lever, trial) in levers.Zip(Trials)) DebugLabelHelper.Draw(lever.position + UnderLever, trial.Name);
        if (running != null && bench is { exists: true }) DebugLabelHelper.Draw(bench.position + Above, running.Keys);
    }

    private void Pull(SceneObject pulled, Trial trial)
    {
        if (isBusy) return;
        foreach (var lever in levers) lever.Get<SpriteView>()!.sprite = LeverPicture + (lever == pulled ? "_Thrown" : "");
        SoundManager.PlayAt(pulled.position, SoundClip.Takes("World/Lever"));
        bench?.Destroy();
        bench = SceneObject.Make(trial.Name, scene.room.objectsContainer, scene.room.localCenter);
        running = trial;
        if (trial.Keys != "") GameUIMessages.DisplayText(trial.Keys, Color.White);
        trial.SetUp(this, bench);
    }

    private static EffectsTest Burning(EffectsTest.UnitType who) =>
        new() { effect = BlastEffects.Lasting(DamageType.Fire, .25f, 3), unitType = who, showLength = true };

    private static GlobalEffectsContainer Haste() => new()
    {
        duration = 5,
        effects = [new() { effectFactory = new() { effectType = SpecialEffectType.ModifyStat, stat = UnitStat.MovementSpeed, value = 2, duration = 5 } }],
    };

    private static void LayMines(SceneObject bench)
    {
        foreach (var (index, kind) in new[] { "MineFire", "Mine_Coil", "Mine_Frost" }.Index())
            Template.Get("Thrown/" + kind).Make(bench, bench.position + new Vector2(index - 1, 0));
        bench.Add<MineTest>();
    }

    private static void LightFlame(SceneObject bench)
    {
        bench.localRotation = 60;
        bench.Add(new FlamethrowerFlameTest { hitCollider = bench.Add(new CapsuleCollider { size = new(3, 1), isTrigger = true }) });
    }

    private static void LayOutItems(SceneObject bench)
    {
        var rows = SceneObject.Make("Rows", bench, -bench.position).Add(new PlaceItemsRoom { gapSize = .1f, lineWidth = 5 });
        var icons = Sprites.sheets.SelectMany(sheet => sheet.sprites.Keys).Where(name => name.StartsWith("Icons/", StringComparison.Ordinal));
        foreach (string icon in icons.Take(ItemsOnShow)) SceneObject.Make(icon, rows.Object).Add(new SpriteView(icon, "ItemRemnants"));
        rows.Place();
        rows.Object.localPosition = new(-2.5f, -1.5f);
    }

    /// <summary>The hero stands still while the keys steer the dummy.</summary>
    private IEnumerator Fly(SceneObject bench)
    {
        var man = new SceneObject("Moon man") { layer = Layers.Flyer };
        var anchor = SceneObject.Make("Camera", bench);
        man.Add(new Body { drag = 1 });
        man.Add(new CircleCollider { radius = .3f });
        man.Add(new MoonMan
        {
            _angleMultiplier = 8,
            _angleClamp = 40,
            _camera = anchor,
            _sprite = man.Child("Picture", picture => picture.Add(new SpriteView("Enemies/TestEnemy 1", "Player"))),
            _light = man.Child("Light", arm => arm.Child("Lamp", lamp => lamp.Add(new LightSource { radius = 2 }).Object.localPosition = new(1.5f, 0))),
        });
        World.Place(man, bench);
        var camera = bench.Add(new QuestCameraFocusHelper { target = anchor, speed = 3 });
        using var hold = GamePlayStateManager.Inst!.inputOff.Hold(man);
        isBusy = true;
        camera.FocusOnTarget();
        yield return null;
        yield return Wait.Until(() => TestKeys.WasPressed(Key.E));
        camera.ReturnToPlayerFocus();
        bench.Destroy();
        yield return null;                                          // or the same press would pull the lever again
        isBusy = false;
    }

    private void LinkReflections() =>
        (scene.room.enemiesContainer.Get<EnemySetReflections>() ?? scene.room.enemiesContainer.Add<EnemySetReflections>()).Place();

    /// <summary>Stands a dummy on each spawn mark and a figure on the camera mark, in place of all earlier ones.</summary>
    private void Restock()
    {
        var room = scene.room;
        foreach (var old in room.enemiesContainer.GetAllBelow<UnitEnemy>()) old.Object.Destroy();
        foreach (var old in room.roomPropsContainer.GetAllBelow<UnitNPC_Old>(inactive: true)) old.Object.Destroy();
        foreach (var mark in scene.FindAll("Marks/Spawn")) Template.Get("Figures/TestEnemy").Make(room.enemiesContainer, mark.position);
        Template.Get("Figures/WorkshopCultist").Make(room.roomPropsContainer, scene.Find("Marks/Camera").position);
    }

    [Template("Figures/WorkshopCultist")]
    private static SceneObject BuildFigure()
    {
        var figure = new SceneObject("Cultist");
        var npc = figure.Add(new UnitNPC_Old { enemyToSpawn = Template.Get("Enemies/NewCultistGunner") });
        npc.spriteRenderer = figure.Child("Picture", picture => picture.localPosition = new(0, -EnemyTemplate.FootDepth)).Add(new SpriteView("", "Player"));
        npc.anim = npc.spriteRenderer.Object.Add<Animator>();
        npc.AssembleTemplate();
        return figure;
    }

    private void HitEverybody()
    {
        foreach (var enemy in scene.room.enemiesContainer.GetAllBelow<UnitEnemy>())
        {
            enemy.TestDamage();
            DebugHelper.Log(enemy.Object.name, enemy.unitStatsManager.health.Value);
        }
    }

    private void WakeFigures()
    {
        scene.room.SetNPCAsEnemies();
        foreach (var enemy in World.FindAll<UnitEnemy>().Where(enemy => enemy.Object.parent == null))
        {
            enemy.Object.SetParent(scene.room.enemiesContainer);
            enemy.drawDebug = true;
        }
    }

    private void Rebuild()
    {
        isBusy = true;
        ZoneManager.Instance!.RebuildZone(scene.room, () =>
        {
            isBusy = false;
            MiniMap.Instance?.ShowAll(true, debugMode: false);
        });
    }
}

using System.Collections;
using GamePlayEvents;

/// <summary>A race against her clock. Dead priests and broken altars move it on, destroyed hearts move it back, and the last heart wins.</summary>
public sealed class ShubNigurrathController : Component
{
    public enum ShubNiggurathEmotion { Cry = 0, Laugh = 1 }

    private const float AfterLastLaugh = .5f;                       // seconds

    /// <summary>Seconds on the clock.</summary>
    public float totalTime = 600, killPriestTimeCost = 20, destrAltarTimeCost = 50, heartDestrAddsTime = 50;
    public float cameraSpeed = 3, cameraRushSpeed = 10;

    /// <summary>Seconds of the scenes.</summary>
    public float startSceneDelay = 2, showAwkningTime = 5, showEmotionDelay = 1, showEmotionTime = 1.25f;
    public int priestDieLaughChance = 30, finalLaughTimes = 3;
    public GamePlayEvent? onLoseEvent, onWinEvent;

    /// <summary>The altars are the props whose names begin with its name.</summary>
    public required Template altarTemplate;

    /// <summary>The camera's targets: for awakening, death and defeat, and for the emotions.</summary>
    public required SceneObject snCamMagnet, snCamMagnet2;
    public required GodFight fight;

    /// <summary>Skips the awakening.</summary>
    public bool debug;

    private bool isInit, isWaking;
    private int killedHearts;
    private ShubNiggurath shubNiggurath = null!;
    private ShubNiggurathPriestNPC[] priests = [];
    private ShubNiggurathHeart[] hearts = [];
    private RoomProperty[] altars = [];
    private DrawHealthBossHelper timeBar = null!;

    public bool missionStarted { get; private set; }

    /// <summary>Won, lost, or waiting for the hero's resurrection.</summary>
    public bool missionEnded { get; private set; }
    public bool isShowingEmotion { get; private set; }
    public float missionTime { get; private set; }

    private static UnitPlayer? player => PlayerManager.instancePlayer;

    public void Init()
    {
        if (isInit) return;
        isInit = true;
        FindObjects();
    }

    public void Run()
    {
        GamePlayStateManager.OnGamePlayIsInitialize -= Run;
        if (missionStarted || isWaking) return;
        Init();
        if (debug)
        {
            shubNiggurath.Awaken();
            StartMission();
        }
        else fight.Play(Awakening());
    }

    // ---- the clock

    public void IncreaseTimeCounter(float t)
    {
        missionTime += t;
        timeBar.UpdateHp(missionTime);
        if (missionTime >= totalTime) MissionFailed();
    }

    public void DecreaseTimeCounter(float t)
    {
        missionTime = MathF.Max(0, missionTime - t);
        timeBar.UpdateHp(missionTime);
    }

    private void Tick()
    {
        if (missionStarted && !missionEnded) IncreaseTimeCounter(Clock.delta);
    }

    private void OnPriestDies()
    {
        IncreaseTimeCounter(killPriestTimeCost);
        if (RandomHelper.Dice(priestDieLaughChance)) ShowShubNiggurathEmotion(ShubNiggurathEmotion.Laugh);
    }

    private void OnAltarDestroyed()
    {
        IncreaseTimeCounter(destrAltarTimeCost);
        ShowShubNiggurathEmotion(ShubNiggurathEmotion.Laugh);
    }

    private void OnHeartDies()
    {
        DecreaseTimeCounter(heartDestrAddsTime);
        if (++killedHearts < hearts.Length) ShowShubNiggurathEmotion(ShubNiggurathEmotion.Cry);
        else MissionComplete();
    }

    private void OnPlayerDie()
    {
        missionEnded = true;
        RemoveListeners();
    }

    private void OnPlayerResurrect(Action callback)
    {
        missionEnded = false;
        AddListeners();
    }

    // ---- scenes

    public void ShowShubNiggurathEmotion(ShubNiggurathEmotion emotion)
    {
        if (isShowingEmotion || missionEnded || !missionStarted) return;
        isShowingEmotion = true;
        fight.Play(Emotion(emotion), holdsClock: false);
    }

    public void MissionComplete() => fight.Win(ShowShubNiggurathDeath(), atOnce: () =>
    {
        EndMission();
        KillAllMonsters();
        fight.ReportWin();
    });

    public void MissionFailed()
    {
        if (player is { isDead: true }) return;
        fight.Lose(Defeat(), atOnce: () =>
        {
            EndMission();
            if (!Object.isActiveInScene) onLoseEvent?.Run(this);
        });
    }

    private IEnumerator Awakening()
    {
        isWaking = true;
        yield return Wait.Seconds(startSceneDelay);
        yield return fight.TakeInput();
        yield return fight.Show(snCamMagnet, cameraSpeed);
        shubNiggurath.Awaken();
        yield return Wait.Seconds(showAwkningTime);
        yield return fight.ShowHero(cameraSpeed);
        if (!fight.isDecided) StartMission();
    }

    private IEnumerator Emotion(ShubNiggurathEmotion emotion)
    {
        try
        {
            yield return Wait.Seconds(showEmotionDelay);
            if (missionEnded || player is not { isDead: false }) yield break;
            yield return HideHero();
            yield return fight.Show(snCamMagnet2, cameraRushSpeed);
            if (emotion == ShubNiggurathEmotion.Laugh) shubNiggurath.Laugh(1);
            else shubNiggurath.Cry();
            yield return Wait.Seconds(showEmotionTime);
            yield return fight.ShowHero(cameraRushSpeed);
        }
        finally { isShowingEmotion = false; }
    }

    private IEnumerator ShowShubNiggurathDeath()
    {
        yield return fight.TakeInput();
        yield return fight.Show(snCamMagnet, cameraSpeed);
        shubNiggurath.Die();
        yield return Wait.Seconds(showAwkningTime);
        yield return fight.ShowHero(cameraRushSpeed);
        yield return GodFight.HeroIsBack();
        onWinEvent?.Run(this);
    }

    private IEnumerator Defeat()
    {
        yield return HideHero();
        GodFight.PlayerCleanNegativeEffects();
        yield return fight.Show(snCamMagnet, cameraSpeed);
        shubNiggurath.Laugh(finalLaughTimes);
        yield return Wait.Seconds(showEmotionTime * finalLaughTimes + AfterLastLaugh);
        yield return fight.ShowHero(cameraRushSpeed);
        yield return GodFight.HeroIsBack();
        onLoseEvent?.Run(this);
    }

    /// <summary>Foes must not gather round a hero who can't move.</summary>
    private IEnumerator HideHero()
    {
        yield return fight.TakeInput();
        fight.cutscene.ShelterHero();
    }

    // ---- set-up

    protected override void Enabled()
    {
        if (GamePlayStateManager.Inst is { isInitialize: true }) Run();
        else GamePlayStateManager.OnGamePlayIsInitialize += Run;
    }

    protected override void Disabled() => GamePlayStateManager.OnGamePlayIsInitialize -= Run;

    protected override void Destroyed() => GlobalTime.onUpdate -= Tick;

    /// <summary>Hearts count from here on: one that burnt before the clock's start or during the hero's death would leave the fight without an end.</summary>
    private void FindObjects()
    {
        var room = Room.Of(Object)!;
        shubNiggurath = room.enemiesContainer.GetBelow<ShubNiggurath>() ?? throw new InvalidOperationException("Shub Niggurath not found");
        priests = [.. room.enemiesContainer.GetAllBelow<ShubNiggurathPriestNPC>()];
        hearts = [.. room.enemiesContainer.GetAllBelow<ShubNiggurathHeart>()];
        altars = [.. room.roomPropsContainer.children.Where(IsAltar).Select(altar => altar.Get<RoomProperty>()).OfType<RoomProperty>()];
        timeBar = Get<DrawHealthBossHelper>()!;
        foreach (var heart in hearts) heart.OnDie += OnHeartDies;

        bool IsAltar(SceneObject prop) => prop.name.StartsWith(altarTemplate.name, StringComparison.Ordinal);
    }

    private void StartMission()
    {
        timeBar.StartShowHp(0, totalTime);
        AddListeners();
        player?.OnResurrect += OnPlayerResurrect;
        missionStarted = true;
    }

    private void EndMission()
    {
        missionEnded = true;
        RemoveListeners();
        foreach (var heart in hearts) heart.OnDie -= OnHeartDies;
        player?.OnResurrect -= OnPlayerResurrect;
        timeBar.HideHp();
    }

    private void AddListeners()
    {
        RemoveListeners();
        GlobalTime.onUpdate += Tick;
        foreach (var priest in priests) priest.OnDie += OnPriestDies;
        foreach (var altar in altars) altar.OnPropDestroyed += OnAltarDestroyed;
        player?.OnDie += OnPlayerDie;
    }

    private void RemoveListeners()
    {
        GlobalTime.onUpdate -= Tick;
        foreach (var priest in priests) priest.OnDie -= OnPriestDies;
        foreach (var altar in altars) altar.OnPropDestroyed -= OnAltarDestroyed;
        player?.OnDie -= OnPlayerDie;
    }

    private void KillAllMonsters()
    {
        foreach (var child in shubNiggurath.Object.parent!.children.ToArray())
            if (child.Get<UnitEnemy>() is { monsterRole: not EnemyRole.BigBoss } monster) monster.Die();
    }
}

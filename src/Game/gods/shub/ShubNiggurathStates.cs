using System.Collections;

public sealed class ShubNiggurathSleep(ShubNiggurath enemy) : UnitState(enemy)
{
    public override void Start()
    {
        enemy.HideBody();
        enemy.dieClipObj.SetActive(false);
        enemy.awakeClipObj.SetActive(true);
    }
}

public sealed class ShubNiggurathAwake(ShubNiggurath enemy) : UnitState(enemy)
{
    private const float DisableDelay = .25f;                        // seconds
    private bool isAwaken;

    /// <summary>Null while the scene is taken apart.</summary>
    private Animator? awakeAnim => enemy.awakeClipObj.Get<Animator>();

    public override void Start()
    {
        isAwaken = false;
        enemy.HideBody();
        enemy.awakeClipObj.SetActive(true);
        enemy.OnFullyAwaken += OnAwaken;
        awakeAnim!.SetTrigger("Awake");
        enemy.sfx?.PlayOnce("Shub/Wakes");
    }

    public override void Update()
    {
        if (isAwaken) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.OnFullyAwaken -= OnAwaken;
        awakeAnim?.enabled = false;
        enemy.StartRoutine(HideAwakening());
    }

    private void OnAwaken() => isAwaken = true;

    private IEnumerator HideAwakening()
    {
        yield return Wait.Seconds(DisableDelay);
        enemy.awakeClipObj.SetActive(false);
    }
}

/// <summary>Plays one clip on body, tree and back in step, in whole rounds. Each round is heard, and after each the links are tested.</summary>
public abstract class ShubNiggurathBodyState(ShubNiggurath enemy, string flag, string sound) : UnitState(enemy)
{
    protected readonly ShubNiggurath enemy = enemy;
    private readonly Animator treeAnim = enemy.treeClipObj.Get<Animator>()!, backAnim = enemy.backClipObj.Get<Animator>()!;
    private float time;

    /// <summary>True for a state that leaves the animators alone while she is switched off.</summary>
    protected virtual bool NeedsActiveObject => false;

    public override void Start()
    {
        enemy.ShowBody();
        Play(true);
        BeginRound();
    }

    public override void Update()
    {
        time += Clock.delta;
        if (time > enemy.animCycleTime && !(MayEnd() && ChangeStateIfPossible())) BeginRound();
    }

    public override void Finish() => Play(false);

    /// <summary>Asked once at the end of each round.</summary>
    protected virtual bool MayEnd() => true;

    private void BeginRound()
    {
        time = 0;
        enemy.sfx?.PlayOnce(sound);
    }

    private void Play(bool isOn)
    {
        if (NeedsActiveObject && !enemy.Object.isActiveInScene) return;
        foreach (var animator in (ReadOnlySpan<Animator>)[enemy.anim, treeAnim, backAnim])
        {
            animator.speed = 1 / enemy.animCycleTime;
            animator.SetFlag(flag, isOn);
        }
    }
}

/// <summary>She knits.</summary>
public sealed class ShubNiggurathIdle(ShubNiggurath god) : ShubNiggurathBodyState(god, "Idle", "Shub/Needles")
{
    public override bool isCanTransition => true;
    protected override bool NeedsActiveObject => true;
}

/// <summary>She stops and looks at the hero.</summary>
public sealed class ShubNiggurathSpecial(ShubNiggurath god) : ShubNiggurathBodyState(god, "Special", "Shub/Hush")
{
    public override bool isCanTransition => RandomHelper.Dice(enemy.specialAnimationChance);
    protected override bool NeedsActiveObject => true;
}

public sealed class ShubNiggurathLaugh(ShubNiggurath god) : ShubNiggurathBodyState(god, "Laugh", "Shub/Laugh")
{
    private int laughCounter;

    public override void Start()
    {
        laughCounter = 0;
        base.Start();
    }

    public override void Finish()
    {
        base.Finish();
        enemy.laughTimes = 1;
    }

    protected override bool MayEnd() => ++laughCounter >= enemy.laughTimes;
}

public sealed class ShubNiggurathCry(ShubNiggurath god) : ShubNiggurathBodyState(god, "Cry", "Shub/Cry");

public sealed class ShubNiggurathDie(ShubNiggurath enemy) : UnitState(enemy)
{
    public override void Start()
    {
        enemy.HideBody();
        enemy.awakeClipObj.SetActive(false);
        enemy.OnFullyDied += OnDied;
        enemy.dieClipObj.Get<Animator>()!.SetFlag("Die", true);
        enemy.dieClipObj.SetActive(true);
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Die);
    }

    private void OnDied()
    {
        enemy.OnFullyDied -= OnDied;
        enemy.SetLastDieAnimFrame();
    }
}

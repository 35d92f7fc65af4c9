/*
 * Lets the hero talk to a unit and acts on the messages that the answers send back. Use runs the
 * start dialogue with this unit as sender, and Call takes Finish or Spawn; Spawn also puts an
 * enemy in its place. isCanBeUsed gates both the outline and the talk, and no method here sets it
 * back to true.
 */
using GamePlayEvents;

/// <summary>Somebody to talk to, whom nothing harms. An answer can end the talk for good, or turn him into an enemy.</summary>
public class UnitNPC_Old : Unit, IInteractiveItem, IAnswerCallback, IChangeState
{
    public const string Finish = "Finish", Spawn = "Spawn";

    /// <summary>Chooses the map of its agent.</summary>
    public EnemyType monsterType;
    public UnitState? currentState;
    public Template? enemyToSpawn;
    public GamePlayEvent? startDialogue;
    public SpriteView? spriteRenderer;
    public Animator? anim;
    public SpriteOutline? outline;
    public Collider? obstacleCollider;
    public EnemyPathAgent? agent;
    [Established] public UnitSFX? sfx;
    public FXEventSystem? vfx;
    public bool isCanBeUsed = true;

    [Established] public string _currentStateName { get; private set; } = "";
    public Vector2 position => Object.position;
    /// <summary>
    /// True once the talk is over, so a QuestObserverCloseObjects that lists him crosses him off.
    /// Without a start dialogue that holds from his creation.
    /// </summary>
    public bool isActivate => !isCanBeUsed;

    public void ShowOutline(bool isShow)
    {
        if (isCanBeUsed) outline?.SetActive(isShow);
    }

    public void Use(UnitPlayer player)
    {
        if (isCanBeUsed) startDialogue?.Run(this);
    }

    public virtual bool Understands(string message) => message is Finish or Spawn;

    public virtual void Call(string message)
    {
        if (message == Finish) EndTalk();
        else if (message == Spawn && enemyToSpawn != null)
        {
            enemyToSpawn.Make<UnitEnemy>(null, position);
            EndTalk();
            spriteRenderer?.enabled = false;
            obstacleCollider?.enabled = false;
            Object.SetActive(false);
        }
    }

    public override void ChangeState(UnitState newState)
    {
        // The old state finishes first, and field and name already hold the new one when Start
        // runs, so a Start that changes state again finishes the right one.
        currentState?.Finish();
        currentState = newState;
        _currentStateName = newState.GetType().Name;
        newState.Start();
    }

    public virtual void InitBehaviour()
    {
        if (startDialogue == null) isCanBeUsed = false;
        anim?.SetFlag("Idle", true);
    }

    /// <summary>No event of its clips means anything to it.</summary>
    [Established] public void SetAnimationEvent(string eventName) { }

    /// <summary>For templates: it takes the parts of its own object, and the look of the enemy that it turns into.</summary>
    public void AssembleTemplate()
    {
        // Without an enemy to copy nothing is assembled, not even his own parts.
        if (enemyToSpawn?.Get<UnitEnemy>() is not { } model) return;
        FindParts();
        obstacleCollider = Get<CircleCollider>();
        Get<BoxCollider>()?.isTrigger = true;
        anim?.look = model.anim.look;
        spriteRenderer?.sortingLayer = "Player";
        spriteRenderer?.sprite = model.spriteRenderer.sprite;
    }

    protected override void Created()
    {
        type = UnitType.NPC;
        // The parts must be found before vfx and InitBehaviour use them.
        FindParts();
        agent?.map = PathMapManager.Instance?.GetMap(monsterType);
        if (spriteRenderer != null) vfx?.Initialize(spriteRenderer);
        InitBehaviour();
    }

    private void FindParts()
    {
        // Only empty fields are filled, so parts assigned beforehand stay.
        anim ??= Get<Animator>();
        spriteRenderer ??= Get<SpriteView>();
        outline ??= Get<SpriteOutline>();
    }

    private void EndTalk()
    {
        // Must come before the flag is cleared, because ShowOutline does nothing afterwards and
        // the outline would stay active.
        ShowOutline(false);
        outline?.enabled = false;
        isCanBeUsed = false;
    }
}

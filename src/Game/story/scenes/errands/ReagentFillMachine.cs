using System.Collections;
using GamePlayEvents;

/// <summary>Fills one syringe, on the answer "Finish", and drops it at the hero's feet.</summary>
public sealed class ReagentFillMachine : QuestObject, IAnswerCallback
{
    public const string finish = "Finish";

    private const float StageSeconds = .75f;

    /// <summary>The syringe's picture.</summary>
    public required SpriteView spriteRenderer;
    [SpriteName] public string syringeFilling = "", syringeFilled = "";

    /// <summary>Runs when the hero uses it.</summary>
    public GamePlayEvent? gameEvent;

    /// <summary>Runs without a sender when the syringe is full.</summary>
    public GamePlayEvent? dropFilledSyringe;

    /// <summary>Its flag is set when the filling starts.</summary>
    public QuestStatusHelper? questStatusHelper;
    public bool canBeInteracted = true;

    /// <summary>Raised when the filling starts, and after the drop.</summary>
    public event Action OnFilling = delegate { }, OnFilled = delegate { };

    private bool isFilling;

    public override bool isActivate => !canBeInteracted;

    public override void ShowOutline(bool isShow)
    {
        if (canBeInteracted) base.ShowOutline(isShow);
    }

    public override void Use(UnitPlayer player)
    {
        if (canBeInteracted) gameEvent?.Run(this);
    }

    public void Call(string message)
    {
        if (message != finish) return;
        StartRoutine(Fill());
        Retire();
        questStatusHelper?.ActivateFlag();
    }

    public bool Understands(string message) => message == finish;

    /// <summary>Shows the finished look at once, without an event or the flag.</summary>
    public void Activated()
    {
        Retire();
        spriteRenderer.sprite = syringeFilled;
    }

    /// <summary>Leaving the room stops the routine, so the filling ends here.</summary>
    protected override void Disabled()
    {
        if (isFilling && GamePlayStateManager.Inst is { isInitialize: true, isLeaving: false }) EndFilling();
    }

    private void Retire()
    {
        ShowOutline(false);
        canBeInteracted = false;
        SetRoomItemField(false);
    }

    private IEnumerator Fill()
    {
        isFilling = true;
        OnFilling();
        yield return Wait.Seconds(StageSeconds);
        spriteRenderer.sprite = syringeFilling;
        yield return Wait.Seconds(StageSeconds);
        EndFilling();
    }

    private void EndFilling()
    {
        isFilling = false;
        spriteRenderer.sprite = syringeFilled;
        dropFilledSyringe?.Run();
        OnFilled();
    }
}

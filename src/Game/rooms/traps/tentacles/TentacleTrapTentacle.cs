/// <summary>One arm of a tentacle trap. It plays one clip at a time and calls back when that reaches its event.</summary>
public sealed class TentacleTrapTentacle : ClipListener
{
    private const int Lashes = 4;

    private AnimatedState idle = null!, appear = null!, disappear = null!;
    private AnimatedState[] hit = [];
    private AnimatedState? curState;
    private Action? callback;
    private SpriteView view = null!;
    private bool initialFlipX, initialFlipY;

    public bool IsHitting => Array.IndexOf(hit, curState) >= 0;

    public void Idle()
    {
        if (curState == idle) return;
        FlipIdleRandomly();
        SetState(idle);
    }

    public void Appear(Action whenOut) => Begin(appear, whenOut);

    public void Disappear(Action whenIn) => Begin(disappear, whenIn);

    public void Hit(Action onImpact)
    {
        if (IsHitting) return;
        callback = onImpact;
        view.flipX = initialFlipX;
        view.flipY = initialFlipY;
        SetRandomHitState();
    }

    public void SetState(AnimatedState? state)
    {
        curState?.Finish();
        curState = state;
        curState?.Start();
    }

    public void SetRandomHitState() => SetState(hit[RandomHelper.Index(hit.Length)]);

    public void FlipIdleRandomly() => view.flipX = RandomHelper.Coin();

    protected override void Created()
    {
        base.Created();
        view = Get<SpriteView>()!;
        initialFlipX = view.flipX;
        initialFlipY = view.flipY;
        idle = new(anim, "Idle");
        appear = new(anim, "Appear");
        disappear = new(anim, "Disappear");
        hit = [.. Enumerable.Range(1, Lashes).Select(number => new AnimatedState(anim, "Hit", AnimatedState.TriggerType.Int, number))];
    }

    /// <summary>Its trap is hidden when the room is entered again.</summary>
    protected override void Disabled()
    {
        SetState(null);
        view.sprite = "";
    }

    protected override void OnClipEvent(string name)
    {
        switch (name)
        {
            case "OnAppear" when curState == appear:
                callback?.Invoke();
                Idle();
                break;
            case "OnDisappear" when curState == disappear:
            case "OnHitDamagePlayer" when IsHitting:
                callback?.Invoke();
                break;
            case "OnHitEnd" when IsHitting: SetRandomHitState(); break;
            case "OnIdleEnd" when curState == idle: FlipIdleRandomly(); break;
        }
    }

    private void Begin(AnimatedState state, Action atEnd)
    {
        if (curState == state) return;
        callback = atEnd;
        SetState(state);
    }
}

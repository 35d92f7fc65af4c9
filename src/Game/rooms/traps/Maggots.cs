/// <summary>A harmless heap that crawls into the floor when the hero comes near, and out again when he has gone.</summary>
public sealed class Maggots : Component
{
    /// <summary>Units.</summary>
    public float enterDistance, leaveDistance;
    public Animator animator = null!;
    public bool isActive { get; private set; }
    private UnitPlayer? player;

    [Template("Objects/Maggots")]
    private static SceneObject Build()
    {
        var heap = DecorTemplates.OnFloor("Traps/Maggots");
        var maggots = heap.Add(new Maggots { enterDistance = 1.6f, leaveDistance = 3, animator = heap.Get<Animator>()! });
        maggots.animator.Sounded += heap.Add<UnitSFX>().PlayNamed;
        return heap;
    }

    protected override void Started() => player = PlayerManager.instancePlayer;

    protected override void Frame()
    {
        if (player is not { exists: true }) player = PlayerManager.instancePlayer;      // the first room starts before the hero is made
        if (player == null) return;
        float distance = Vector2.Distance(player.Center, Object.position);
        if (!isActive && distance <= enterDistance) OnPCEnter();
        else if (isActive && distance >= leaveDistance) OnPCLeave();
    }

    protected override void Disabled()
    {
        isActive = false;
        animator.ResetParameters();
    }

    private void OnPCEnter()
    {
        animator.SetTrigger("Enter");
        isActive = true;
    }

    private void OnPCLeave()
    {
        animator.SetTrigger("Leave");
        isActive = false;
    }
}

using GamePlayEvents;

/// <summary>Somebody whom the hero can use, and who dies of the first damage or effect that reaches him, however harmless.</summary>
public sealed class DieNPC : Unit, IInteractiveItem
{
    private const string DieKey = "IsDead";

    public SpriteOutline? outline;
    public GamePlayEvent? useEvent;
    public GamePlayEvent?[] dieEvents = [];
    public Animator animator = null!;
    private bool _isDead;

    /// <summary>The scene's hook. It comes after the events and before <see cref="OnDie"/>.</summary>
    public event Action? uDieEvent;
    public event Action? OnDie;

    public Vector2 position => Object.position;
    public bool isActivate => _isDead;

    public override void SetDamage(Damage damage, Vector2 hitPoint) => PlayDie();

    public override void SetEffect(ISpecialEffect? effect, Vector2 hitPoint) => PlayDie();

    public void PlayDie()
    {
        if (_isDead) return;
        _isDead = true;
        animator.SetFlag(DieKey, true);
        foreach (var dieEvent in dieEvents) dieEvent?.Run(this);
        uDieEvent?.Invoke();
        OnDie?.Invoke();
    }

    public void ShowOutline(bool isShown) => outline?.SetActive(isShown);

    public void Use(UnitPlayer player) => useEvent?.Run(this);

    protected override void Created() => type = UnitType.NPC;

    protected override void Enabled()
    {
        if (_isDead) animator.SetFlag(DieKey, true);
    }
}

/// <summary>Grows out of a locked door and stings whoever comes too near.</summary>
public sealed class DoorTentacle : Component
{
    private const float maxShift = .15f;                            // units

    public List<EffectContainer> effects = [];

    /// <summary>The sprite is on a child, so that its growth doesn't move the sting's collider.</summary>
    public SpriteView spriteRenderer = null!;
    private Vector2 origPosition;

    public void StartAnimation() => spriteRenderer.Get<Animator>()!.SetFlag("Stir", true);

    public void StartAnimationDelayed(float delay) => Tween.Run(this, delay, _ => { }, end: StartAnimation);

    public void Vanish()
    {
        if (isRunning) Tween.Run(this, DoorSpell.fadeOutTime, share => Grow(1 - share));
    }

    protected override void Created() => origPosition = Object.localPosition;

    protected override void Enabled()
    {
        if (!Object.GetAbove<Door>()!.IsWithPlayer) return;
        Object.localPosition = origPosition + new Vector2(RandomHelper.Float(-maxShift, maxShift), 0);
        spriteRenderer.flipY = RandomHelper.Coin();
        Tween.Run(this, DoorSpell.fadeInTime, Grow);
    }

    protected override void Disabled()
    {
        Object.localPosition = origPosition;
        spriteRenderer.flipY = false;
    }

    protected override void TriggerEnter(Collider other) => TriggerStay(other);

    protected override void TriggerStay(Collider other)
    {
        if (other.tag != Tags.Player || PlayerManager.instancePlayer is not { } player || !CollisionDamageTimer.IsCanAttack()) return;
        foreach (var effect in effects)
            if (effect.effectFactory?.GetEffect() is Damage damage) player.SetDamage(damage, Object.position);
    }

    private void Grow(float share)
    {
        spriteRenderer.color = new(Color.White, DoorSpell.alpha * share);
        spriteRenderer.Object.localScale = new(share, 1);
    }
}

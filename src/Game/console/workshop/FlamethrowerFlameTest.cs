/// <summary>Draws a flame's capsule and logs, in every frame, what it touches.</summary>
public sealed class FlamethrowerFlameTest : Component
{
    private const int MaxHitCollisions = 32;

    public required CapsuleCollider hitCollider;

    private readonly Collider[] hitResults = new Collider[MaxHitCollisions];

    protected override void Frame()
    {
        var (center, size, angle) = (hitCollider.bounds.center, hitCollider.size, Object.rotation + 90);
        int count = Physics.OverlapCapsule(center, size, angle, hitResults, LayerMask.Everything);
        DebugDrawHelper.Instance?.AddCapsule(center, size, angle);
        for (int i = 0; i < count; i++) Log.Info("Collided with: " + hitResults[i].Object.name + ": " + Clock.frameCount);
    }

    protected override void Disabled() => DebugDrawHelper.Instance?.ResetCapsule();
}

/// <summary>Turns towards the hero when it leaves, whatever the weapon aimed at; then it flies straight.</summary>
public sealed class TargetTrackingBullet : Bullet
{
    protected override void ModifyStartAngle()
    {
        if (PlayerManager.instancePlayer is { } player) Object.rotation = AngleHelper.Vector2EulerZ(player.Center - startPos);
    }

    protected override Vector2 GetFurthestTrajectoryPoint()
    {
        if (PlayerManager.instancePlayer is not { } player || player.Object.position == startPos) return base.GetFurthestTrajectoryPoint();
        return startPos + Vector2.Normalize(player.Object.position - startPos) * flightDistance;
    }
}

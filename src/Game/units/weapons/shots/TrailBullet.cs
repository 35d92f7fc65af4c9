/// <summary>Draws a streak behind itself, anew for each flight.</summary>
public sealed class TrailBullet : Bullet
{
    public TrailView? trail;

    protected override void Enabled() => trail?.Clear();
}

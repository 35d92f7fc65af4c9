using System.Collections;

/// <summary>A drop whose tail shows only once it is clear of the spout.</summary>
public sealed class LumpBullet : Bullet
{
    /// <summary>Seconds.</summary>
    public float tailDelay = .2f;
    private Routine? growing;

    [Template("Shots/Lump")]
    private static SceneObject Drop()
    {
        var drop = Build<LumpBullet>("HostileDrop", ShortVisual.Green, "Green", FoeRadius, bullet => bullet.ServeFoe());
        drop.Child("Tail", tail => ShortVisual.Show(tail, "HostileDropTail").nearer = ShortVisual.BreastHigh / 2);
        return drop;
    }

    protected override void Enabled()
    {
        if (tailDelay > 0) growing = StartRoutine(GrowTail(Object.Find("Tail")!.Get<SpriteView>()!));
    }

    protected override void Disabled() => growing?.Stop();

    private IEnumerator GrowTail(SpriteView tail)
    {
        tail.enabled = false;
        yield return Wait.Seconds(tailDelay);
        tail.enabled = true;
    }
}

using System.Collections;

/// <summary>An avatar's boss stands still until the camera has found him, and greets the hero with his own gesture.</summary>
public sealed class AvatarEntrance : BossEntrance
{
    private const float CameraSpeed = 4;
    private const float GreetingTime = 1.8f;                        // seconds

    public required UnitEnemy boss;
    public required QuestMessageHelper greeting;

    /// <summary>Wires the room of such a boss. Its folder holds his "Greeting" and his "LastWords".</summary>
    /// <param name="showDone">How the room looks without him.</param>
    public static void Stage(StagedScene scene, string kind, Action? showDone = null)
    {
        var boss = scene.Find("Enemies/" + kind).Get<UnitEnemy>()!;
        var entrance = scene.Find("Marks/Area").Add(new AvatarEntrance
        {
            boss = boss,
            greeting = scene.Says(boss.Object, "Greeting"),
            bossCamSpeed = CameraSpeed,
            back2PlayerCamSpeed = CameraSpeed,
            timeToShowBoss = GreetingTime,
        });
        boss.OnDie += scene.Says(boss.Object, "LastWords").PlayRandomMessage;
        scene.AfterBoss(() =>
        {
            entrance.Object.SetActive(false);
            showDone?.Invoke();
        });
    }

    protected override UnitEnemy FindBoss(Room room)
    {
        if (!boss.isDead) boss.ChangeState(new CommonEmptyState(boss));
        return boss;
    }

    protected override IEnumerator Reveal()
    {
        if (boss.isDead) yield break;
        boss.FlipToAttackDirection();
        boss.anim.SetFlag("Enter", true);
        greeting.PlayRandomMessage();
        try { yield return Wait.Seconds(timeToShowBoss); }
        finally { boss.anim.SetFlag("Enter", false); }
    }

    protected override void Release()
    {
        if (boss is { exists: true, isDead: false }) boss.ChangeState(boss.chaseState!);
    }
}

using System.Collections;

/// <summary>The seat on which the Heir sleeps. Its clip shows the waking; a hook then calls <see cref="SpawnBoss"/>, and the seat stays empty.</summary>
public sealed class MagicCreatureThrone : Component
{
    public Animator animator = null!;
    public SceneObject anchorSpawnPoint = null!;
    public Template enemy = null!;
    public float speedCameraFocus = 1;
    public bool isStartFightBoss, isBossSpawned;

    private readonly Cutscene cutscene = new();

    public void StartPlayBossFight()
    {
        if (isStartFightBoss) return;
        isStartFightBoss = true;
        StartRoutine(Wake());
    }

    public void SpawnBoss()
    {
        if (isBossSpawned) return;
        cutscene.End();
        var room = Room.Of(Object)!;
        room.AddEnemy(enemy.Make<UnitEnemy>(room.enemiesContainer, anchorSpawnPoint.position));
        Vacate();
    }

    /// <summary>From now on it is empty and starts nothing.</summary>
    public void Vacate()
    {
        isStartFightBoss = true;
        isBossSpawned = true;
        animator.SetTrigger("EmptyThrone");
    }

    protected override void Enabled()
    {
        if (isBossSpawned) animator.SetTrigger("EmptyThrone");
    }

    /// <summary>A waking that is cut off can be started again.</summary>
    protected override void Disabled()
    {
        StopRoutines();
        cutscene.End();
        animator.ResetTrigger("StartFight");
        isStartFightBoss = isBossSpawned;
    }

    private IEnumerator Wake()
    {
        cutscene.Begin();
        cutscene.ShelterHero();
        yield return cutscene.Glide(Object, speedCameraFocus);
        if (!isBossSpawned) animator.SetTrigger("StartFight");
    }
}

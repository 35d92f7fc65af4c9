using System.Collections;

/// <summary>Leads a walker from point to point while the camera follows it and the hero waits.</summary>
public sealed class MoveNpcController : Component
{
    /// <summary>A <see cref="MovingNPC"/>.</summary>
    public required Template npc;
    public required SceneObject spawnPoint;
    public SceneObject[] npcPoints = [];
    public float speedMoveCamera = 3;

    /// <summary>Raised when the route is done and the walker is hidden. The scene calls <see cref="Finish"/> then, or later.</summary>
    public event Action OnFinish = delegate { };

    private readonly Cutscene cutscene = new();
    private int indexPoint;

    public MovingNPC? movingNPC { get; private set; }

    private bool IsOnTheWay => movingNPC is { exists: true, Object.isActive: true };

    public void SpawnAndRunNpc()
    {
        movingNPC = npc.Make<MovingNPC>(Room.Of(Object)!.enemiesContainer, spawnPoint.position + new Vector2(0, EnemyTemplate.FootDepth));
        movingNPC.OnDie += EndRoute;
        indexPoint = 0;
        Lead();
    }

    public void CheckFinishPoint()
    {
        if (indexPoint >= npcPoints.Length) EndRoute();
        else movingNPC!.MoveToPoint(npcPoints[indexPoint++].position, CheckFinishPoint);
    }

    public void Finish() => cutscene.End();

    protected override void Enabled()
    {
        if (IsOnTheWay) StartRoutine(Resume());
    }

    protected override void Disabled() => cutscene.End();

    private void Lead()
    {
        cutscene.Begin();
        cutscene.Follow(movingNPC!.Object, speedMoveCamera);
        CheckFinishPoint();
    }

    /// <summary>A walker stops when its room is left. It takes the same walk again once the room's paths are made.</summary>
    private IEnumerator Resume()
    {
        yield return null;
        indexPoint--;
        Lead();
    }

    private void EndRoute()
    {
        movingNPC!.Object.SetActive(false);
        OnFinish();
    }
}

using System.Collections;

/// <summary>Leads a penguin along its points, with the camera behind it, and eats it. The hero waits until <see cref="Finish"/>.</summary>
public sealed class Cave : Component
{
    /// <summary>A <see cref="MovingNPC"/>.</summary>
    public Template penguin = null!;
    public SceneObject[] penguinPoints = [];
    public float speedMoveCamera = 3;

    public event Action OnPenguinFinish = delegate { };

    private readonly Cutscene cutscene = new();
    private MovingNPC? movingNPC;
    private int indexPoint;

    public void SpawnAndRunPenguin(Vector2 position)
    {
        movingNPC = penguin.Make<MovingNPC>(ZoneManager.Instance!.actualRoom!.enemiesContainer, position);
        Lead();
    }

    public void CheckFinishPoint()
    {
        if (indexPoint >= penguinPoints.Length) CaveEat();
        else movingNPC!.MoveToPoint(penguinPoints[indexPoint++].position, CheckFinishPoint);
    }

    public void CaveEat()
    {
        movingNPC!.Object.SetActive(false);
        OnPenguinFinish();
    }

    public void Finish() => cutscene.End();

    protected override void Enabled()
    {
        if (movingNPC is { exists: true, Object.isActive: true }) StartRoutine(Resume());
    }

    protected override void Disabled() => cutscene.End();

    private void Lead()
    {
        cutscene.Begin();
        CheckFinishPoint();
        cutscene.Follow(movingNPC!.Object, speedMoveCamera);
    }

    /// <summary>The penguin stops when its room is left. It takes the same walk again once the room's paths are made.</summary>
    private IEnumerator Resume()
    {
        yield return null;
        indexPoint--;
        Lead();
    }
}

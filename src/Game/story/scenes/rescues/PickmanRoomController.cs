using System.Collections;
using GamePlayEvents;

/// <summary>Pickman runs from behind his rock into the cave, comes back, and speaks. Then a dormant figure stands in for him.</summary>
public sealed class PickmanRoomController : Component
{
    private const float BeforeCamera = 1.5f, BeforeDialog = 2;      // seconds

    public required Animator pickman;
    public required SceneObject rockAnchor, caveAnchor, startPosition, endPosition;
    public float cameraSpeed = 1;

    /// <summary>Units a second of real time.</summary>
    public float speedMovePickman = 2;
    public required DialogEvent pickmanDialog;
    public required EnemyNPC pickmanDoll;
    public required GamePlayEvent handsOff, handsOn;

    /// <summary>Runs when the woken figure dies.</summary>
    public required GamePlayEvent dropNotes;

    private readonly Cutscene cutscene = new();
    private bool isPlaying;

    private SpriteView Picture => pickman.Get<SpriteView>()!;

    public void StartPickmanOutRock()
    {
        isPlaying = true;
        StartRoutine(Entrance());
    }

    public void EnableHandsWall()
    {
        pickmanDoll.OnSpawnEnemy -= EnableHandsWall;
        var woken = pickmanDoll.spawned!;
        woken.dieEvents = [.. woken.dieEvents, dropNotes];
        handsOn.Run(this);
    }

    public void DisabledHandsWall() => handsOff.Run(this);

    /// <summary>An entrance that was broken off by a change of rooms goes on with his return from the cave.</summary>
    protected override void Enabled()
    {
        if (isPlaying) StartRoutine(MoveToAltar());
    }

    protected override void Disabled() => cutscene.End();

    private IEnumerator Entrance()
    {
        cutscene.Begin();
        yield return Wait.Seconds(BeforeCamera);
        yield return cutscene.Glide(rockAnchor, cameraSpeed);
        yield return PickmanOutRock();
        yield return MoveToAltar();
    }

    private IEnumerator PickmanOutRock() => MoveToPoint(caveAnchor);

    private IEnumerator MoveToAltar()
    {
        cutscene.Begin();
        Picture.masked = MaskUse.Everywhere;
        pickman.Object.position = startPosition.position;
        cutscene.ReturnCamera();
        yield return MoveToPoint(endPosition);
        yield return PlayDialog();
    }

    private IEnumerator PlayDialog()
    {
        pickman.SetFlag("IsRun", false);
        yield return Wait.Seconds(BeforeDialog);
        isPlaying = false;
        pickman.Object.SetActive(false);
        pickmanDoll.StandAt(pickman.Object.position, Picture.flipX);
        pickmanDoll.OnSpawnEnemy += EnableHandsWall;
        cutscene.End();
        DisabledHandsWall();
        pickmanDialog.Run(pickman);
    }

    private IEnumerator MoveToPoint(SceneObject target)
    {
        pickman.SetFlag("IsRun", true);
        return pickman.Object.RunTo(pickman.Object.PlaceOf(target), speedMovePickman, ClockKind.Frame);
    }
}

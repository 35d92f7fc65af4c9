using System.Collections;

/// <summary>The penguin while it is stuck. Once freed it is the <see cref="Cave"/>'s.</summary>
public sealed class StackPenguine : Component
{
    private const int LockFrames = 5;

    public SceneObject poitnSpawn = null!;

    public void PenguinOut()
    {
        StartRoutine(LockInput());
        World.Find<Cave>()?.SpawnAndRunPenguin(poitnSpawn.position);
    }

    private IEnumerator LockInput()
    {
        using var hold = GamePlayStateManager.Inst?.inputOff.Hold(this);
        for (int frame = 0; frame < LockFrames; frame++) yield return null;
    }
}

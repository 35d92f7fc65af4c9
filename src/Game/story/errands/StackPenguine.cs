using System.Collections;

/// <summary>The penguin while it is stuck. Once freed it is the <see cref="Cave"/>'s, which also gives the input back.</summary>
public sealed class StackPenguine : Component
{
    private const int LockFrames = 5;

    public SceneObject poitnSpawn = null!;

    public void PenguinOut()
    {
        SceneScript.HoldInput();
        if (World.Find<Cave>() is { } cave) cave.SpawnAndRunPenguin(poitnSpawn.position);
        else StartRoutine(Unlock());
    }

    private static IEnumerator Unlock()
    {
        for (int frame = 0; frame < LockFrames; frame++) yield return null;
        SceneScript.ReleaseInput();
    }
}

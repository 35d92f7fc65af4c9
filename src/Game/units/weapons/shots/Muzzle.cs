/// <summary>Tells what a line of fire passes at its muzzle: a run of walls that begins there, and things, even if it meets them again further on.</summary>
/// <param name="passed">Receives all that the line has passed.</param>
public struct Muzzle(HashSet<SceneObject> passed)
{
    private bool isInWall;

    /// <summary>Called with each hit in turn, the nearest first.</summary>
    /// <param name="isNear">The muzzle is in what was hit, or right before it.</param>
    public bool Passes(Hit hit, bool isWall, bool isNear)
    {
        if (!isNear && !(isWall ? isInWall : passed.Contains(hit.collider.Object))) return false;
        isInWall = isWall;
        passed.Add(hit.collider.Object);
        return true;
    }
}

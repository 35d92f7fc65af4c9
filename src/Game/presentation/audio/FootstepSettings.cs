/// <summary>How the heroes' steps sound on each kind of floor.</summary>
public sealed class FootstepSettings
{
    public required FloorStepsContainer[] detectiveFootsteps;

    public IReadOnlyList<SoundClip> StepsOn(FloorType floor)
    {
        foreach (var steps in detectiveFootsteps) if (steps.floorType == floor) return steps.stepsSounds;
        return [];
    }
}

public sealed class FloorStepsContainer
{
    public required FloorType floorType;
    public required SoundClips stepsSounds;
}

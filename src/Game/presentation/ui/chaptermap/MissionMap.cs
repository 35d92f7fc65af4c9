/// <summary>The mission behind a pin.</summary>
public sealed class MissionMap(PinProperty pinProperty, int missionIndex)
{
    public readonly PinProperty pinProperty = pinProperty;
    public readonly int missionIndex = missionIndex;
    public bool isComplete;
}

namespace GamePlayEvents;

/// <summary>Opens the left luggage wherever the hero is.</summary>
public sealed class OpenStorageEvent : GamePlayEvent
{
    private const string Screen = "Storage";

    public override void Run(object? sender) => GameplayUIManager.Inst?.ShowUIElement(Screen);
}

/// <summary>Makes a checkpoint.</summary>
public sealed class SaveZoneProgressEvent : GamePlayEvent
{
    public override void Run(object? sender) => GamePlayStateManager.Inst?.SaveCurrentZoneProgress();
}

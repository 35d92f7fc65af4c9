namespace GamePlayEvents;

/// <summary>Opens the left luggage wherever the hero is.</summary>
public sealed class OpenStorageEvent : GamePlayEvent
{
    public override void Run(object? sender) => GameplayUIManager.Inst?.ShowUIElement(UIStorage.Screen);
}

/// <summary>Makes a checkpoint.</summary>
public sealed class SaveZoneProgressEvent : GamePlayEvent
{
    public override void Run(object? sender) => GamePlayStateManager.Inst?.SaveCurrentZoneProgress();
}

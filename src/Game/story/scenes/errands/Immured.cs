using GamePlayEvents;

/// <summary>Somebody behind bricks, who comes out when he gets the items he asks for.</summary>
public sealed class Immured : QuestObject, ISuccessfulQuestEvent
{
    /// <summary>The walled-up look and the freed one.</summary>
    public required SceneObject closeState, openState;

    /// <summary>The first use runs the current event, all later ones the next.</summary>
    public required GamePlayEvent currentGamePlayEvent, nextGamePlayEvent, finalGamePlayEvent;
    public bool isOpen;

    public override bool isActivate => isOpen;

    public override void Use(UnitPlayer player)
    {
        if (isOpen) return;
        currentGamePlayEvent.Run(this);
        currentGamePlayEvent = nextGamePlayEvent;
    }

    public void OnSuccessfulQuestEvent()
    {
        isOpen = true;
        ShowState();
    }

    public void PlayFinalEvent() => finalGamePlayEvent.Run(this);

    protected override void Created() => ShowState();

    private void ShowState()
    {
        closeState.SetActive(!isOpen);
        openState.SetActive(isOpen);
    }
}

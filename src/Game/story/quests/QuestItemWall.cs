using GamePlayEvents;

/// <summary>A wall that gives way when it gets the items it asks for.</summary>
public sealed class QuestItemWall : QuestObject, ISuccessfulQuestEvent
{
    /// <summary>What is shown while it stands, and afterwards.</summary>
    public SceneObject? activeState, disableState;

    /// <summary>Runs when the hero uses it.</summary>
    public GamePlayEvent? gamePlayEvent;

    /// <summary>It stands.</summary>
    public bool isActive = true;

    public override bool isActivate => !isActive;

    public override void Use(UnitPlayer player)
    {
        if (isActive) gamePlayEvent?.Run(this);
    }

    public void OnSuccessfulQuestEvent()
    {
        isActive = false;
        activeState?.SetActive(false);
        disableState?.SetActive(true);
        foreach (var box in Object.GetAll<BoxCollider>()) box.enabled = false;
    }
}

/// <summary>A step of a quest that checkpoints remember by its key.</summary>
public sealed class QuestStatusHelper : Component
{
    /// <summary>The object's name, unless it is longer than one character.</summary>
    public string questKey = "";
    public bool isActivate;

    /// <summary>Puts the room into the state after the step, also in a continued zone.</summary>
    public event Action OnActivate = delegate { };

    public void ActivateQuest()
    {
        OnActivate();
        isActivate = true;
    }

    /// <summary>Sets the flag without raising the event.</summary>
    public void ActivateFlag() => isActivate = true;

    protected override void Created()
    {
        if (questKey.Length <= 1) questKey = Object.name;
    }
}

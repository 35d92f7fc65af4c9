/*
 * Use passes this object to the dialogue as its answer callback, and the accepted answer comes
 * back through Call, which hides the slab and sets isOpen, so that later uses do nothing.
 */
using GamePlayEvents;

/// <summary>A slab that vanishes on the answer "Finish".</summary>
public sealed class CryptEntrance : QuestObject, IAnswerCallback
{
    public const string finish = "Finish";

    public required SpriteView mainSprite;
    public required GamePlayEvent startDialogue;
    public bool isCanBeUsed = true, isOpen;

    public override bool isActivate => isOpen;

    public override void ShowOutline(bool isShow)
    {
        if (isCanBeUsed) base.ShowOutline(isShow);
    }

    public override void Use(UnitPlayer player)
    {
        if (isCanBeUsed && !isOpen) startDialogue.Run(this);
    }

    public void Call(string message)
    {
        // Any other answer leaves the slab in place and usable again.
        if (!Understands(message)) return;
        // Only the picture goes; the object itself stays active.
        mainSprite.enabled = false;
        outline?.enabled = false;
        isOpen = true;
        Get<RoomItem>()?.ResetQuestObject();
    }

    public bool Understands(string message) => message == finish;

    /// <summary>Does nothing: an entrance stays as it is.</summary>
    [Established] public void Disable() { }
}

using GamePlayEvents;

/// <summary>A door that opens on the answer "Finish". Behind it a portal leads to a named zone.</summary>
public sealed class LaboratoryDoor : QuestObject, IAnswerCallback
{
    private const string Finish = "Finish";

    public required SpriteView mainSprite;
    public required GamePlayEvent gameEvent;
    public required Collider obstacleCollider;
    public required string openedDoor;
    public required SceneObject portal;
    public required ZoneConfigResourceSimple zone;
    public SoundClips openSound = new();
    public bool canBeInteracted = true;
    public QuestStatusHelper qStatus = null!;

    public override bool isActivate => !canBeInteracted;

    public override void ShowOutline(bool isShow)
    {
        if (canBeInteracted) base.ShowOutline(isShow);
    }

    public override void Use(UnitPlayer player)
    {
        if (canBeInteracted) gameEvent.Run(this);
    }

    public bool Understands(string message) => message == Finish;

    public void Call(string message)
    {
        if (!Understands(message)) return;
        Activate();
        PlayOpenSound();
        Get<RoomItem>()?.ResetQuestObject();
        qStatus.ActivateFlag();
    }

    /// <summary>Opens it without sound, mark or flag.</summary>
    public void Activate()
    {
        mainSprite.sprite = openedDoor;
        canBeInteracted = false;
        base.ShowOutline(false);
        obstacleCollider.enabled = false;
        portal.SetActive(true);
    }

    public void PlayOpenSound() => SoundManager.PlayAt(position, openSound);

    public void PlayerEnterInTeleport() => GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Concrete, zone.name);
}

using GamePlayEvents;

/// <summary>A body without a mark on it. On the answer "Finish" it is gone.</summary>
public sealed class IntactDeadBody : QuestObject, IAnswerCallback
{
    public const string finish = "Finish";

    public required SpriteView mainSprite;
    public Collider? obstacleCollider;
    public SceneObject? reflectionFloor;
    public RoomItem? roomItem;

    /// <summary>Runs when the hero uses it.</summary>
    public GamePlayEvent? gameEvent;

    /// <summary>Its flag is set when the body goes.</summary>
    public QuestStatusHelper? qStatus;

    /// <summary>It has been dealt with.</summary>
    public bool isOpen;

    public override bool isActivate => isOpen;

    public override void Use(UnitPlayer player)
    {
        if (!isOpen) gameEvent?.Run(this);
    }

    public void Call(string message)
    {
        if (message != finish) return;
        mainSprite.enabled = false;
        obstacleCollider?.enabled = false;
        isOpen = true;
        reflectionFloor?.SetActive(false);
        roomItem?.ResetQuestObject();
        qStatus?.ActivateFlag();
    }

    public bool Understands(string message) => message == finish;

    /// <summary>Takes the whole object away, for a continued zone.</summary>
    public void Activate() => Object.SetActive(false);
}

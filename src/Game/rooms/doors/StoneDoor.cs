using GamePlayEvents;

/// <summary>A door in the upper wall that asks for something before it opens. After that it is a door like any other.</summary>
public class StoneDoor : TopDoor, ISuccessfulQuestEvent
{
    /// <summary>Asks the hero, and calls back when he has paid.</summary>
    public GamePlayEvent? gameEvent;

    /// <summary>Remembers the opening in a checkpoint.</summary>
    public QuestStatusHelper? qHelper;
    public SaveZoneProgressEvent? saveEvent;

    private SpriteOutline? outline;

    public bool firstOpened { get; private set; }

    public override bool isActivate => gameEvent == null || firstOpened && base.isActivate;

    public override void Init(DoorProps p)
    {
        base.Init(p);
        outline = Object.Find("Closed")?.GetBelow<SpriteOutline>();
    }

    public override void ShowOutline(bool isShown)
    {
        if (!firstOpened) outline?.SetActive(isShown);
    }

    public override void Use(UnitPlayer player)
    {
        if (firstOpened)
        {
            OpenDoor(player);
            return;
        }
        SetRoomItemField(false);
        gameEvent?.Run(this);
    }

    public void OnSuccessfulQuestEvent()
    {
        HardOpen();
        qHelper?.ActivateFlag();
        if (state == DoorState.Open) PlayOpenSound();
        saveEvent?.Run(null);
    }

    /// <summary>Shows it on the map as a goal, or no longer.</summary>
    public void SetRoomItemField(bool val) => Get<RoomItem>()?.SetQuestObject(val);

    /// <summary>Uses it as a plain door.</summary>
    public void OpenDoor(UnitPlayer player) => base.Use(player);

    /// <summary>Opens it without sound, flag or checkpoint.</summary>
    public void HardOpen()
    {
        ShowOutline(false);
        firstOpened = true;
        Open();
    }

    /// <summary>For the templates of this door and its kinds.</summary>
    /// <param name="kind">The folder of its pictures, and the first half of its key in a checkpoint.</param>
    internal static T Plan<T>(string kind, string sound, string eventPath) where T : StoneDoor, new()
    {
        var root = DoorTemplates.Build<T>(kind, DoorLayout.Top, sound);
        root.Find("Closed")!.Add(new SpriteOutline { color = PickableObject.Gold });
        root.Add(new RoomItem { isQuestObject = true });
        var door = root.Get<T>()!;
        door.gameEvent = Resources.Load<GamePlayEvent>(eventPath);
        door.saveEvent = new();
        door.qHelper = root.Add(new QuestStatusHelper { questKey = kind + ".Opened" });
        door.qHelper.OnActivate += () =>
        {
            door.SetRoomItemField(false);
            door.HardOpen();
        };
        return door;
    }

    [Template("Doors/Stone/Top")]
    private static SceneObject ForKey() => Plan<StoneDoor>("Stone", "Doors/Stone", "Events/AskAtStoneDoor").Object;
}

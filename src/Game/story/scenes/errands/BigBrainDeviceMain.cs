using GamePlayEvents;

/// <summary>A console between two parts. One answer enables it; from then on it says whether the parts are complete, until another switches it off.</summary>
public sealed class BigBrainDeviceMain : QuestObject, IAnswerCallback, ISuccessfulQuestEvent
{
    public const string mainSuccess = "MainSuccess", disableMachine = "DesabledMachine";

    public required SpriteView spriteRenderer;

    /// <summary>The picture of the console that is switched on.</summary>
    [SpriteName] public string activated = "";

    /// <summary>Runs when the hero uses it. Once it is enabled, one of the other two takes this place.</summary>
    public GamePlayEvent? startEvent, activeWithoutPartsEvent, activeAllEvent;
    public required BigBrainDevicePart leftPart, rightPart;

    /// <summary>It is enabled.</summary>
    public bool isCanBeUsed;

    private bool isSwitchedOff;

    public override bool isActivate => isSwitchedOff;

    public override void Use(UnitPlayer player)
    {
        if (isActivate) return;
        if (isCanBeUsed && leftPart.IsComplete && rightPart.IsComplete) startEvent = activeAllEvent;
        else if (isCanBeUsed)
        {
            spriteRenderer.sprite = activated;
            startEvent = activeWithoutPartsEvent;
        }
        startEvent?.Run(this);
    }

    public void Call(string message)
    {
        if (message == mainSuccess) isCanBeUsed = true;
        if (message != disableMachine) return;
        isSwitchedOff = true;
        SetRoomItemField(false);
    }

    public bool Understands(string message) => message is mainSuccess or disableMachine;

    /// <summary>Only its parts take items.</summary>
    public void OnSuccessfulQuestEvent() { }

    /// <summary>Does nothing: only an answer switches it off.</summary>
    [Established] public void Disable() { }
}

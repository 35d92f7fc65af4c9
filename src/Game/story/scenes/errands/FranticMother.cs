using System.Collections;
using GamePlayEvents;

/// <summary>Sends the hero to look for her boy, whose key she switches. He switches hers when he is found; told so, she fades away.</summary>
public sealed class FranticMother : Component, IInteractiveItem, IAnswerCallback, ICloneSceneObject
{
    public const string finish = "Finish", activateBoy = "ActivateBoy";

    public SpriteView mainSprite = null!;
    public SpriteOutline? outline;
    public GamePlayEvent? startDialogueNoBoy, startDialogueBoyFound, startDialogue;

    /// <summary>Only his key is read, so his template serves.</summary>
    public LostBoy lostBoy = null!;
    public bool isCanBeUsed = true;
    public bool isOpen, isFindBoy;
    public string sourceKey = "";

    /// <summary>Opacity that she loses in a second of real time.</summary>
    public float speed = .5f;
    public QuestStatusHelper qHelperActivateBoy = null!, qHelper = null!;

    public Vector2 position => Object.position;
    public bool isActivate => isOpen;
    public string getSourceKey => sourceKey;

    public void ShowOutline(bool isShow)
    {
        if (isCanBeUsed) outline?.SetActive(isShow);
    }

    public void Use(UnitPlayer player)
    {
        if (isCanBeUsed && !isOpen) startDialogue?.Run(this);
    }

    public bool Understands(string message) => message is finish or activateBoy;

    public void Call(string message)
    {
        if (message == finish)
        {
            ShowOutline(false);
            outline?.enabled = false;
            StartRoutine(FadeOut());
            isOpen = true;
            qHelper.ActivateFlag();
            Get<RoomItem>()?.ResetQuestObject();
        }
        if (message == activateBoy)
        {
            qHelperActivateBoy.ActivateFlag();
            ActivatBoy();
        }
    }

    public void Activate()
    {
        isFindBoy = true;
        startDialogue = startDialogueBoyFound;
    }

    public void Deactivate() { }

    [Established] public void Disable() { }

    public void ActivatBoy() => ZoneManager.Instance?.objectsStatus.SetStatus(lostBoy.getSourceKey, true);

    public void ActivateHideMom() => Object.SetActive(false);

    /// <summary>She listens from the start: in a continued zone the boy may be found before her room is entered.</summary>
    protected override void Created()
    {
        if (ZoneManager.Instance?.objectsStatus.GetStatus(this, false) == true) ActivateHideMom();
    }

    protected override void Enabled()
    {
        if (!mainSprite.enabled) ActivateHideMom();
    }

    protected override void Started()
    {
        if (!isFindBoy) startDialogue = startDialogueNoBoy;
    }

    protected override void Destroyed() => ZoneManager.Instance?.objectsStatus.RemoveCloneObject(this);

    private IEnumerator FadeOut()
    {
        try
        {
            for (float left = 1; left > 0; left -= Clock.DeltaOn(ClockKind.Real) * speed)
            {
                mainSprite.color = new(Color.White, left);
                Get<GroundShadow>()?.opacity = left;
                yield return null;
            }
            yield return null;
        }
        finally
        {
            mainSprite.color = Color.Transparent;                   // also when the room is left
            mainSprite.enabled = false;
        }
        ActivateHideMom();
    }
}

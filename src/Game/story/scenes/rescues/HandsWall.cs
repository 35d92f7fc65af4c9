using GamePlayEvents;

/// <summary>A wall of plaster hands that talk while their key is on.</summary>
public sealed class HandsWall : Component, IInteractiveItem, ICloneSceneObject
{
    public DialogEvent? dialog;
    public SpriteOutline? outline;
    public string sourceKey = "";

    public event Action OnEnableHands = delegate { }, OnDisableHands = delegate { };

    private bool isNotActive;

    public string getSourceKey => sourceKey;
    public Vector2 position => Object.position;
    public bool isActivate => isNotActive;

    public void Activate() => SetActiveWall();

    public void Deactivate() => SetDisableWall();

    public void SetActiveWall()
    {
        OnEnableHands();
        isNotActive = false;
    }

    public void SetDisableWall()
    {
        OnDisableHands();
        ShowOutline(false);
        isNotActive = true;
    }

    public void ShowOutline(bool isShow)
    {
        if (!isNotActive) outline?.SetActive(isShow);
    }

    public void Use(UnitPlayer player) => PlayDialogue();

    public void PlayDialogue() => dialog?.Run(this);

    protected override void Started()
    {
        if (ZoneManager.Instance?.objectsStatus.GetStatus(this, isActive: true) != false) SetActiveWall(); else SetDisableWall();
    }

    protected override void Destroyed() => ZoneManager.Instance?.objectsStatus.RemoveCloneObject(this);
}

/// <summary>Raises its hook after some game time, once or again and again.</summary>
public sealed class QuestWaitAction : Component
{
    public float waitSeconds;

    /// <summary>Up to so many seconds are added to each wait.</summary>
    public float addRandomSeconds;

    /// <summary>It starts by itself, and again after each hook.</summary>
    public bool isLoop;

    public event Action OnWait = delegate { };

    private float timePlayAction;

    public bool isWait { get; private set; }

    /// <summary>Does nothing while it waits.</summary>
    public void StartWait()
    {
        if (isWait) return;
        timePlayAction = Clock.now + waitSeconds + RandomHelper.Float(0, addRandomSeconds);
        isWait = true;
    }

    /// <summary>Drops the wait that runs and begins a whole new one.</summary>
    public void Restart()
    {
        isWait = false;
        StartWait();
    }

    protected override void Enabled()
    {
        if (isLoop) StartWait();
    }

    protected override void Frame()
    {
        if (!isWait || Clock.now < timePlayAction) return;
        isWait = false;
        OnWait();
        if (isLoop) StartWait();
    }
}

/// <summary>A sign on a seal: it is drawn, glows for a while and falls apart.</summary>
public sealed class DoorPentagram : Component
{
    [SpriteName] public string[] startClip = [], idleClip = [], finsihClip = [];

    private SpriteView view = null!;
    private string[]? currentClip;
    private Action<DoorPentagram>? callBackFinsih;
    private float speedAnim, startTimePlayAnim;                     // seconds per frame; the time at which the clip began

    public bool isPlayFinish { get; private set; }

    /// <param name="speed">Frames per second, for all three clips.</param>
    public void StartAnim(float speed)
    {
        isPlayFinish = false;
        speedAnim = 1 / speed;
        PlayClip(startClip, IdleAnim);
    }

    public void IdleAnim(DoorPentagram _) => PlayClip(idleClip, IdleAnim);

    public void FinishAnim(Action<DoorPentagram> callback)
    {
        isPlayFinish = true;
        PlayClip(finsihClip, callback);
    }

    public void PlayClip(string[] clip, Action<DoorPentagram>? callback)
    {
        currentClip = clip;
        callBackFinsih = callback;
        startTimePlayAnim = Clock.now;
    }

    /// <summary>Shows nothing until it is started again.</summary>
    public void Clear()
    {
        currentClip = null;
        callBackFinsih = null;
        view.sprite = "";
    }

    protected override void Created() => view = Get<SpriteView>()!;

    protected override void Frame()
    {
        if (currentClip is not { } clip) return;
        int indexCurrentClip = (int)((Clock.now - startTimePlayAnim) / speedAnim);
        if (indexCurrentClip < clip.Length) view.sprite = clip[indexCurrentClip];
        else
        {
            currentClip = null;
            callBackFinsih?.Invoke(this);
        }
    }

    protected override void Disabled() => Clear();
}

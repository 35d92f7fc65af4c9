/// <summary>A doorway that rises out of the floor, opens, and sinks again. It is unseen until it is started, and gone afterwards.</summary>
public sealed class BossRoomTeleport : Component
{
    private const string Look = "Effects/Doorway";
    private const float LightRadius = 5;                            // units

    public SoundClips? sound;
    private SpriteView sr = null!;
    private Animator anim = null!;

    public event Action OnAnimationMiddle = delegate { };

    [Template("Objects/Jetty/Doorway")]
    private static SceneObject Build()
    {
        var doorway = new SceneObject("Doorway");
        PropPicture.Show(doorway, Look, "Player");
        doorway.Add(new LightSource { color = ShortVisual.Violet, radius = LightRadius, castsShadows = false, enabled = false });
        doorway.Add(new BossRoomTeleport { sound = "Doorman/Arrival" });
        return doorway;
    }

    public void StartAnimation()
    {
        Object.SetActive(true);
        sr.enabled = true;
        Get<LightSource>()?.enabled = true;
        anim.SetFlag("Start", true);
        if (sound != null) SoundManager.PlayAt(Object.position, sound);
    }

    public void OnAnimationMiddleEvent() => OnAnimationMiddle();

    public void OnAnimationEndEvent() => Object.SetActive(false);

    protected override void Created()
    {
        sr = Get<SpriteView>()!;
        anim = Get<Animator>()!;
        sr.enabled = false;
    }

    protected override void Enabled() => anim.Raised += OnClipEvent;

    protected override void Disabled() => anim.Raised -= OnClipEvent;

    private void OnClipEvent(string name)
    {
        if (name == nameof(OnAnimationMiddleEvent)) OnAnimationMiddleEvent();
        if (name == nameof(OnAnimationEndEvent)) OnAnimationEndEvent();
    }
}

using System.Collections;

/// <summary>The seal on a locked door: pentagrams come and go on it, and whoever touches it is hurt and thrown back.</summary>
public sealed class DoorCloseEffect : Component
{
    private const float RearmSeconds = 1;

    /// <summary>Ranges, from X to Y, of a pentagram's lifetime in seconds and of its frames per second.</summary>
    public Vector2 rangeLifeTimePentogram = new(1, 2), rangeSpeedPentogram = new(8, 12);

    /// <summary>The duration of the fade-in, and of the fade-out, in seconds.</summary>
    public float timeFade = .5f;
    public int countActivePentogram = 3;
    public List<EffectContainer> effects = [];

    // set by the template
    public SceneObject pentagramContainer = null!, anchorContainer = null!;
    public SpriteView view = null!;

    private readonly List<PentagramfEffect> hidePentograms = [], activePentograms = [];
    private readonly List<SceneObject> hideAnchors = [], activeAnchors = [];
    private Routine? hiding;
    private Action? waiting;
    private bool canAttack = true;
    private float time;

    /// <summary>Fully shown and working.</summary>
    public bool isActive { get; private set; }

    private sealed class PentagramfEffect(DoorPentagram pentagram)
    {
        public readonly DoorPentagram pentagram = pentagram;
        public float timeStop;
        public SceneObject anchor = null!;
    }

    /// <summary>Fades the seal out and calls back. While it is already fading out, the call does nothing; while it fades in, the call waits.</summary>
    public void HideEffect(Action callback)
    {
        if (!isActive && hiding == null) waiting = callback;
        if (!isActive) return;
        isActive = false;
        hiding = StartRoutine(Hide(callback));
    }

    /// <summary>A seal that is fading comes back, and its callback is dropped.</summary>
    public void StopHiding()
    {
        waiting = null;
        if (hiding is not { isDone: false }) return;
        hiding.Stop();
        hiding = null;
        Show(1);
        isActive = true;
    }

    protected override void Created()
    {
        hidePentograms.AddRange(pentagramContainer.GetAllBelow<DoorPentagram>(inactive: true).Select(p => new PentagramfEffect(p)));
        hideAnchors.AddRange(anchorContainer.children);
    }

    protected override void Enabled()
    {
        StopRoutines();
        waiting = null;
        Sound("Doors/Shut", "Doors/Seal");
        Tween.Run(this, timeFade, Show, end: Arm);
    }

    /// <summary>A fight may be over before the seal has faded in; the doors must not stay shut then.</summary>
    private void Arm()
    {
        isActive = true;
        if (waiting != null) HideEffect(waiting);
        waiting = null;
    }

    protected override void Disabled()
    {
        isActive = false;
        hiding = null;
        waiting = null;
        while (activePentograms.Count > 0) DisablePentagram(activePentograms[0].pentagram);
    }

    protected override void Frame()
    {
        if (!isActive) return;
        if (activePentograms.Count < countActivePentogram && hidePentograms.Count > 0 && hideAnchors.Count > 0) Appear();
        foreach (var shown in activePentograms)
            if (Clock.now > shown.timeStop && !shown.pentagram.isPlayFinish) shown.pentagram.FinishAnim(DisablePentagram);
        if (Clock.now > time + RearmSeconds)
        {
            canAttack = true;
            time = Clock.now;
        }
    }

    protected override void TriggerStay(Collider other)
    {
        if (!canAttack || !isActive || other.tag != Tags.Trigger || other.Object.parent?.Get<UnitPlayer>() is not { } player) return;
        if (!player.IsInvulnerable())
            foreach (var effect in effects) player.SetEffect(effect.effectFactory?.GetEffect(), Object.position);
        canAttack = false;
    }

    private void Appear()
    {
        var shown = MoveAny(hidePentograms, activePentograms);
        shown.anchor = MoveAny(hideAnchors, activeAnchors);
        shown.pentagram.StartAnim(RandomHelper.Float(rangeSpeedPentogram.X, rangeSpeedPentogram.Y));
        shown.timeStop = Clock.now + RandomHelper.Float(rangeLifeTimePentogram.X, rangeLifeTimePentogram.Y);
        shown.pentagram.Object.position = PixelHelper.SnapToPixel(shown.anchor.position);
    }

    private void DisablePentagram(DoorPentagram pentagram)
    {
        var shown = activePentograms.Find(p => p.pentagram == pentagram)!;
        Move(shown, activePentograms, hidePentograms);
        Move(shown.anchor, activeAnchors, hideAnchors);
        pentagram.Clear();
    }

    private IEnumerator Hide(Action callback)
    {
        Sound("Doors/Unseal");
        foreach (var shown in activePentograms) shown.pentagram.FinishAnim(DisablePentagram);
        yield return Tween.Steps(timeFade, share => Show(1 - share));
        while (activePentograms.Count > 0) yield return null;
        yield return null;
        callback();
    }

    private void Show(float share) => view.color = new(Color.White, share);

    /// <summary>Plays the sound only at the door behind the hero, because all doors of a room lock together.</summary>
    private void Sound(params string[] sounds)
    {
        var door = Object.GetAbove<Door>()!;
        if (door.props.room is not { hasPlayer: true } room || door != (room.enteredFrom ?? room.doors[0])) return;
        foreach (var sound in sounds) SoundManager.PlayAt(door.position, SoundClip.Takes(sound));
    }

    private static T MoveAny<T>(List<T> from, List<T> to) => Move(from[RandomHelper.Index(from.Count)], from, to);

    private static T Move<T>(T item, List<T> from, List<T> to)
    {
        from.Remove(item);
        to.Add(item);
        return item;
    }
}

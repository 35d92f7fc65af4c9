/*
 * Drops a stone on its victim in a cycle of showing, falling, rising and fading. Run makes the
 * stone appear if it isn't showing, then leaves the strike to the base trap; PlayAnimation starts
 * the routine that moves the stone and deals the damage. Leaving starts a countdown to the fade,
 * and coming back in time cancels it. isShowing and isHiding tie these routines together, so
 * whatever stops a routine midway must also set the flags it would have set.
 */
using System.Collections;

/// <summary>A stone that appears above whoever steps on the cracked floor, falls, and rises again for the next blow.</summary>
public sealed class StoneTrap : Trap
{
    private const float ShakeForce = 1, ShakeTime = .2f;            // seconds
    private const float HangsAt = 2.2f;                             // units

    /// <summary>Seconds that the stone falls, and that it rises.</summary>
    public float dropTime = .25f;

    /// <summary>Seconds from the moment when the victim has left until the stone fades.</summary>
    public float deactivateTime = 1;

    /// <summary>Seconds in which the stone appears or disappears.</summary>
    public float stoneFadeInOutTime = .3f;

    /// <summary>It rises to its first height times this.</summary>
    public float heightExcessCoef = 1.2f;
    public SoundClips sounds = new(), warningSounds = new();

    public bool isShowing { get; private set; }
    private bool isHiding;
    private SceneObject stone = null!;
    private SpriteView stoneView = null!;
    private Routine? deactTimer;
    /// <summary>
    /// startY is the stone's hanging height, 2.2 as built. height is what Lift scales: startY for
    /// the first fall, then 2.2 * 1.2 = 2.64 for the rise and later falls.
    /// </summary>
    private float startY, height;
    private UnitSFX? sfx;

    [Template("Traps/Stone")] private static SceneObject Stone() => Build("Stone");
    [Template("Traps/Sandbag")] private static SceneObject Sandbag() => Build("Sandbag").With(StageLook.NarrowSpot);

    private static SceneObject Build(string name) => TrapTemplate.Build<StoneTrap>(name, TrapTemplate.OnFloor, TrapTemplate.Tile, trap =>
    {
        trap.StrikesEvery(1.5f, BlastEffects.Hit(DamageType.Physical, 2.5f));
        trap.dropTime = .4f;
        trap.stoneFadeInOutTime = .15f;
        trap.sounds = "Traps/" + name;
        trap.warningSounds = "Traps/Grind";
        trap.animator!.Object.name = "Floor";
        trap.animHelper!.onActivate += () => Template.Get("Traps/StoneExplosion").Make(trap.Object, trap.Object.position);
        var stone = TrapTemplate.Show(trap.Object, name + "_Falling", "Effects").Object;
        stone.name = "Stone";
        stone.localPosition = new(0, HangsAt);
    });

    public override void Deactivate()
    {
        base.Deactivate();
        // Routines stop first, or a running fall could still strike. PutAway then clears the flags
        // that the stopped countdown no longer can.
        StopRoutines();
        PutAway();
    }

    public override void Run()
    {
        if (IsPlayerInvulnerable()) return;
        if (!isShowing)
        {
            // The stone may still be fading out, and the end of that fade would switch off the
            // stone that Appear is about to show.
            StopRoutines();
            isHiding = false;
            Appear();
        }
        base.Run();
    }

    protected override void Created()
    {
        // Found by name, so it must match the one given in Build.
        stone = Object.Find("Stone")!;
        stoneView = stone.Get<SpriteView>()!;
        startY = stone.localPosition.Y;
        sfx = Get<UnitSFX>();
    }

    protected override void Enabled() => PutAway();

    protected override void PlayAnimation() => StartRoutine(FallAndRise());

    protected override void TriggerEnter(Collider other)
    {
        if (CheckCollider(other))
        {
            isHiding = false;
            deactTimer?.Stop();
        }
        base.TriggerEnter(other);
    }

    protected override void TriggerExit(Collider other)
    {
        if (!CheckCollider(other)) return;
        // isHiding is true only during the wait, which keeps a second exit from starting another
        // countdown.
        if (!isHiding && isRunning)
        {
            isHiding = true;
            deactTimer = StartRoutine(CountDown());
        }
        base.TriggerExit(other);
    }

    private void Appear()
    {
        isShowing = true;
        height = startY;
        stone.SetActive(true);
        Tween.Run(this, stoneFadeInOutTime, SetOpacity);
    }

    private IEnumerator FallAndRise()
    {
        sfx?.PlaySound(warningSounds);
        // The victim has dropTime, .4 seconds as built, between the warning sound and the damage.
        yield return Tween.Steps(dropTime, fallen => Lift(1 - fallen), ClockKind.Game);
        SetDamageToUnit();
        animator?.SetTrigger("Activate");
        CameraManager.Instance?.Shake(ShakeForce, ShakeTime);
        sfx?.PlaySound(sounds);
        // Changed while the stone is on the floor, where Lift multiplies by 0, so it doesn't jump.
        height = startY * heightExcessCoef;
        yield return Tween.Steps(dropTime, Lift, ClockKind.Game);
    }

    /// <summary>The fade is a routine of its own: a victim who comes back stops only the wait.</summary>
    private IEnumerator CountDown()
    {
        yield return Wait.Seconds(deactivateTime);
        // Cleared before the fade, so that a victim who steps on during it gets a fresh Appear.
        isShowing = false;
        isHiding = false;
        Tween.Run(this, stoneFadeInOutTime, faded => SetOpacity(1 - faded), end: () => stone.SetActive(false));
    }

    private void PutAway()
    {
        stone.SetActive(false);
        isShowing = false;
        isHiding = false;
    }

    /// <summary>
    /// A share of 1 is full height and 0 the floor. The sine makes the stone start slowly and land
    /// fast: halfway through the first fall it is still at about .71 * 2.2 = 1.56.
    /// </summary>
    private void Lift(float share) => stone.localPosition = new(stone.localPosition.X, AnimHelper.EaseOutSine(share) * height);

    private void SetOpacity(float opacity) => stoneView.color = new(Color.White, opacity);
}

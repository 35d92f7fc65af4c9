/// <summary>The drain, its four arms, and the two circles in which it notices and reaches the hero.</summary>
public sealed partial class TentacleTrap
{
    private const float Notice = 2.3f, Reach = 1.4f;                // units
    private static readonly Vector2 ToArm = new(.42f, .3f), Target = new(1.2f);     // units

    [Template("Enemies/TentacleTrap")]
    private static SceneObject Build()
    {
        var root = new SceneObject(nameof(TentacleTrap)) { layer = Layers.Enemy };
        var trap = root.Add(new TentacleTrap { sourceKey = nameof(TentacleTrap), timeLiveRecovery = 6, effects = [BlastEffects.Hit(DamageType.Physical, 1)] });
        trap.Is(EnemyType.Special, EnemyRace.Beast, health: 12, speed: 0, sight: 8, hit: 0, role: EnemyRole.Trap);
        trap.Resists((DamageType.Poison, 100));
        trap.effectImmunity |= EffectImmunity.Stun;                 // its arms would lash on
        trap.sfx = root.Add<UnitSFX>(sfx => sfx.SetVoice("Slime", walk: null));
        trap.sfx.hitSounds = "Traps/Tentacle";
        trap.vfx = root.Add<FXEventSystem>(vfx => vfx.SetWounds("Violet"));
        trap.spriteRenderer = TrapTemplate.Show(root, "Drain", TrapTemplate.OnFloor);
        trap.anim = trap.spriteRenderer.Get<Animator>()!;
        trap.obstacleCollider = trap.damageReciever = TrapTemplate.Box(root, Target, new(0, ToArm.Y));
        trap.damageReciever.enabled = false;
        trap.tentacles = [Arm(root, 1, 1), Arm(root, -1, 1), Arm(root, -1, -1), Arm(root, 1, -1)];
        trap.trapTrigger = Around(root, "Notice", Notice, trap.OnPlayerTrigerEnter, trap.OnPlayerTrigerExit);
        Around(root, "Reach", Reach - TrapTemplate.FeetRadius, () => trap.SetActiveAttackMode(true), () => trap.SetActiveAttackMode(false));
        return root;
    }

    /// <summary>The pictures lash to the right.</summary>
    private static TentacleTrapTentacle Arm(SceneObject root, int right, int up)
    {
        var view = TrapTemplate.Show(root, up > 0 ? "ArmBehind" : "ArmBefore", TrapTemplate.Upright);
        view.flipX = right < 0;
        view.Object.localPosition = PixelHelper.SnapToPixel(ToArm * new Vector2(right, up));
        return view.Object.Add<TentacleTrapTentacle>();
    }

    private static Collider Around(SceneObject root, string name, float radius, Action enter, Action exit)
    {
        var circle = root.Child(name, o => o.layer = Layers.Trap);
        var feet = circle.Add<QuestTriggerHelper>();
        feet.OnEnter += enter;
        feet.OnExit += exit;
        return TrapTemplate.Circle(circle, radius);
    }
}

/// <summary>Draws a hero who is in plain sight across the floor until he is within reach.</summary>
/// <param name="chanceToCast">Percents.</param>
/// <param name="castMask">The hero, and what hides him.</param>
public sealed class AvatarSpellCast(UnitEnemy enemy, PullObject? mySpell, float chanceToCast, LayerMask castMask) : EnemyState(enemy)
{
    private const float RayLength = 100;                            // units

    private bool isCasting, isSpellEnd;

    public override IEnumerable<(string, string[])> Waits => [("Attack2Start", ["OnSpellPrepareEnd"]), ("Pull", []), ("Attack2End", ["OnSpellCastEnd"])];

    public override bool isCanTransition => !isCasting && enemy.IsPlayerSeen() && RandomHelper.Dice(chanceToCast) && IsInPlainSight;

    private bool IsInPlainSight =>
        !Physics.Ray(enemy.Center, PlayerCenter - enemy.Center, RayLength, out var hit, castMask) || hit.collider.Object.IsBelow(Player!.Object);

    public override void Start()
    {
        enemy.anim.speed = enemy.meleeParams.AtkSpeed;
        enemy.anim.SetFlag("Attack2Start", true);
        enemy.FlipToAttackDirection();
        enemy.agent?.Stop();
    }

    /// <summary>A caster who was pushed away meanwhile lets go when the hero has arrived, or he would be held for good.</summary>
    public override void Update()
    {
        if (isCasting && (enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen() || mySpell is { hasArrived: true }))
        {
            LetGo();
            enemy.anim.SetFlag("Attack2End", true);
        }
        if (isSpellEnd) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        LetGo();
        isSpellEnd = false;
        enemy.anim.SetFlag("Attack2Start", false);
        enemy.anim.SetFlag("Attack2End", false);
        enemy.anim.speed = 1;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnSpellPrepareEnd") Pull();
        if (eventName != "OnSpellCastEnd") return;
        enemy.anim.SetFlag("Attack2End", false);
        isSpellEnd = true;
    }

    private void Pull()
    {
        isCasting = true;
        enemy.anim.SetFlag("Attack2Start", false);
        enemy.anim.SetFlag("Pull", true);
        if (mySpell == null)
        {
            Log.Warning(enemy.Object.name + " забыли выставить заклинание");
            return;
        }
        mySpell.target = Player;
        mySpell.pullPoint = enemy.Object.position;
        mySpell.Execute();
    }

    private void LetGo()
    {
        isCasting = false;
        mySpell?.Disable();
        enemy.anim.SetFlag("Pull", false);
    }
}

/// <summary>The Ghoul's blows, with his hands in turn. Its slot makes a power strike of it: a lunge and several blows, while nothing hurts him.</summary>
public sealed class GhoulMelee(GhoulPC ghoul) : StandingAction(ghoul)
{
    private const string HandAnimKey = "Hand", BlowKey = "Strike";

    private MeleeWeapon meleeWeapon = null!;
    private Direction4 direction;
    private int handIdx, animCyclesCounter;

    public bool isPowerStrike { get; private set; }

    public override bool isAvailable => IsReady && Energy > ghoul.powerStrike.parameters.energyCost;

    protected override bool IsWanted => IsPowerAsked || Input.attack != Direction4.None;

    protected override float EnergyCost => AskedWeapon.parameters.energyCost;

    private bool IsPowerAsked => Input.spell == spellIndex;

    private MeleeWeapon AskedWeapon => IsPowerAsked ? ghoul.powerStrike : player.meleeWeapon!;

    public override void Start()
    {
        base.Start();
        animCyclesCounter = 0;
        isPowerStrike = IsPowerAsked;
        if (!isPowerStrike) Input.AnswerAttack();                   // a click that waits has its own blow afterwards
        meleeWeapon = AskedWeapon;
        SpendEnergy();
        if (isPowerStrike) Lunge();
        else player.lastAttackDirection = direction = Input.attack == Direction4.None ? player.faceDirection : Input.attack;
        player.faceDirection = direction;
        Swing();
        player.unitSfx.PlaySound(isPowerStrike ? ghoul.powerStrikeSound : ghoul.meleeSound);
    }

    public override void Update()
    {
        if (isPowerStrike) Input.KeepClick();
        else if (isBusy && IsPowerAsked) Input.RepeatSpell();
        base.Update();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "AttackTrigger") Strike(meleeWeapon, direction);
        if (eventName != "OnMeleeEnd") return;
        handIdx = 1 - handIdx;
        if (isPowerStrike && ++animCyclesCounter < ghoul.powStkAnimCycles) Swing();
        else End();
    }

    public override void Finish()
    {
        base.Finish();
        StopPlaying(PlayerAnimKey.Melee);
        player.invulnerability.Release(this);
    }

    private void Lunge()
    {
        var vector = Aim();
        direction = AngleHelper.Vector2Direction4(vector);
        player.invulnerability.Hold(this);
        player.body.Shove(vector * ghoul.powStkPushPlayer);
    }

    private void Swing()
    {
        player.anim.SetInteger(BlowKey, isPowerStrike ? 1 : 0);
        player.anim.SetInteger(HandAnimKey, handIdx);
        Play(PlayerAnimKey.Melee, direction, meleeWeapon.parameters.AtkSpeed);
        if (direction is Direction4.Up or Direction4.Down)          // only the side view has a clip for each hand, and a weapon stays in one
            player.mainSprite.flipX = handIdx == 1 && player.anim.HasParameter(HandAnimKey);
    }
}

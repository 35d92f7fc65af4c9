/// <summary>The Thief's attack: one blow of her blade after the other, for as long as the button is held and her energy lasts.</summary>
public sealed class ThiefMelee(Thief thief) : StandingAction(thief)
{
    protected override bool IsWanted => Input.attack != Direction4.None;

    protected override float EnergyCost => Blade.parameters.energyCost;

    private MeleeWeapon Blade => player.meleeWeapon!;

    public override void Start()
    {
        base.Start();
        Input.AnswerAttack();
        Input.RepeatSpell();                                        // one that is asked for in this very frame cuts the blow short in the next
        SpendEnergy();
        if (Input.attack != Direction4.None) player.faceDirection = Input.attack;
        player.lastAttackDirection = player.faceDirection;
        bool isLevel = player.lastAttackDirection is Direction4.Left or Direction4.Right;      // only up and down she is also drawn slantwise
        float way = isLevel ? AngleHelper.Direction2EulerZ(player.lastAttackDirection) : AngleHelper.Vector2Angle(Input.attackVector);
        player.anim.SetInteger(PlayerAnimKey.Slant, (int)MathF.Round(way / 45));
        Play(PlayerAnimKey.Melee, player.lastAttackDirection, Blade.parameters.AtkSpeed);
        player.unitSfx.PlaySound(thief.meleeSound);
        print("Start Melee");
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "AttackTrigger") Strike(Blade, player.lastAttackDirection);
        if (eventName == "OnMeleeEnd") End();
    }

    public override void Finish()
    {
        base.Finish();
        StopPlaying(PlayerAnimKey.Melee);
        print("End Melee");
    }
}

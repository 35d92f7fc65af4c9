/// <summary>A single melee strike for heroes who otherwise shoot.</summary>
public sealed class SpellMeleePlayer(UnitPlayer player) : SpellState(player, energyCost: 3)
{
    private bool isMelee;

    public override void Start()
    {
        isMelee = true;
        SpendEnergy();
        if (Input.attack != Direction4.None) player.faceDirection = Input.attack;
        player.lastAttackDirection = player.faceDirection;
        Play(PlayerAnimKey.Melee, player.lastAttackDirection, player.meleeWeapon!.parameters.AtkSpeed);
    }

    public override void Update()
    {
        if (isMelee) KeepNext(); else ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "AttackTrigger") Strike(player.meleeWeapon!, player.lastAttackDirection);
        if (eventName == "OnMeleeEnd") isMelee = false;
    }

    public override void Finish()
    {
        isMelee = false;
        StopPlaying(PlayerAnimKey.Melee);
    }
}

/// <summary>Fires the gun. Standing he raises it and waits until it is down again, walking he shoots on the way.</summary>
public sealed class ShootPlayer(UnitPlayer player, IBackwardsMove backwordMove) : PlayerState(player)
{
    private bool isShooting;
    private Sounds.PlayedSound reloadSound;

    /// <summary>An ability that was asked for while the gun was up: a short click must not be lost.</summary>
    private int? askedSpell;

    private RangedWeapon Weapon => player.rangedWeapon!;
    private bool IsEmpty => Weapon.parameters.currentAmmoCount <= 0;

    /// <summary>Also when he sets off with the gun up: he doesn't turn his back on his own shot.</summary>
    private bool IsWalkingAside => isShooting && Input.move != Direction4.None && Input.move != player.lastAttackDirection;

    private bool canCast => Input.isSpell && links.Exists(link => link is SpellState { isCanTransition: true });

    protected override bool IsWanted => Input.attack != Direction4.None;

    protected override bool CanEnter => !IsEmpty && Weapon.IsCanAttack();

    /// <summary>An empty gun clicks and is loaded; one that is loaded round by round clicks meanwhile.</summary>
    protected override void Refuse()
    {
        if (Weapon.isReloading ? Weapon.parameters.reloadType == ReloadType.Full : !IsEmpty) return;
        if (!reloadSound.isPlaying) reloadSound = player.unitSfx.PlaySound(Weapon.parameters.emptySound, Sounds.PlaybackType.Single, Sounds.AudioType.SFX);
        Weapon.StartReload();
    }

    public override void Start()
    {
        var side = Input.attack;
        bool isMoving = Input.move != Direction4.None;
        isShooting = true;
        askedSpell = null;
        player.lastAttackDirection = player.faceDirection = side;
        float speed = Weapon.parameters.AtkSpeed;
        if (!isMoving) Play(PlayerAnimKey.Fire, side, speed);
        Weapon.Shoot(player.MuzzleOf(side, isMoving), Input.attackVector, player.GetAnimShotTime() / speed, Input.aimMark);
        print("Start Shoot");
        Update();
    }

    public override void Update()
    {
        if (Input.isSpell) askedSpell = Input.spell;
        if (isShooting && !Weapon.isReloading && Input.move == Direction4.None) return;
        if (askedSpell is { } spell) Input.spell = spell;
        backwordMove.isBackwardsMove = IsWalkingAside && !canCast;
        ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnShootEnd") return;
        isShooting = false;
        if (IsEmpty) Weapon.StartReload();
    }

    public override void Finish()
    {
        isShooting = false;
        StopPlaying(PlayerAnimKey.Fire);
        print("End Shoot");
    }
}

/// <summary>The Professor stands, charges his weapon and fires one heavy shot where the player aimed at the start.</summary>
public sealed class SuperShotSpell(Professor professor) : SpellState(professor)
{
    private static readonly SoundClips chargeSound = "Professor/Charge";

    private float lastTime = float.MinValue;
    private bool isShooting;
    private Vector2 vectorAttack;

    public override bool isAvailable => CanEnter;

    protected override float EnergyCost => professor.supershotEnergyCost;

    protected override bool IsReady => !isShooting && Clock.now >= lastTime + professor.supershotWeapon.parameters.ReloadTime;

    public override void Start()
    {
        isShooting = true;
        lastTime = Clock.now;
        vectorAttack = Aim(mousePixels: 0);
        player.faceDirection = AngleHelper.Axes2Direction(vectorAttack.X, vectorAttack.Y);
        Play(PlayerAnimKey.SuperShot, player.faceDirection);
        player.unitSfx.PlaySound(chargeSound);
        SpendEnergy();
    }

    public override void Update()
    {
        if (isShooting) KeepNext(); else ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnShot") Shoot();
        if (eventName == "OnShootEnd") isShooting = false;
    }

    public override void Finish()
    {
        isShooting = false;
        StopPlaying(PlayerAnimKey.SuperShot);
    }

    private void Shoot() =>
        professor.supershotWeapon.Shoot(player.MuzzleOf(player.faceDirection, isMoving: Input.move != Direction4.None), vectorAttack, shotDelay: 0);
}

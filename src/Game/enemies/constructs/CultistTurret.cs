/// <summary>A harpoon gun that turns slowly after the hero and fires once it points at him. A shield covers its front, so he must get round it.</summary>
public sealed class CultistTurret : UnitEnemy
{
    public const int Sectors = 16;
    public const float SectorAngle = 360f / Sectors;                // degrees

    private const float timeToChangeRandomVector = 6, maxSoundDelay = .35f;     // seconds
    private const float WanderReach = 5;                            // units
    private static readonly Vector2 barrelReach = new(.68f, .36f);  // units across and up

    /// <summary>One for each sector, counted counter-clockwise from the right. A sector on the right has the shield of its mirror image.</summary>
    public CultistTurretShield[] shieldObjects = [];
    public SceneObject[] barrelEndPositions = [];
    public SoundClips? shieldHitSound;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 25;

    /// <summary>Degrees.</summary>
    public float currentAngle, targetAngle;
    private CultistTurretShield[] shields = [];
    private Vector2 randomVector;
    private float timePassed;
    private SceneObject? explosionLight;
    private Routine? delaySoundRoutine;

    public int currentSector => AngleHelper.GetAngle16Sector(currentAngle);
    public int targetSector => AngleHelper.GetAngle16Sector(targetAngle);

    [Template("Enemies/CultistTurret")]
    private static SceneObject Build() => EnemyTemplate.Build<CultistTurret>(voice: "Machine", walk: null, wounds: "Sparks", turret =>
    {
        turret.Is(EnemyType.Turret, EnemyRace.Construct, health: 20, speed: 0, sight: 8, hit: 0);
        turret.Resists((DamageType.Poison, 100), (DamageType.Mental, 100), (DamageType.Electrical, 50));
        turret.Shoots(1, flight: 7, from: 0, to: 7.5f, speed: .4f, "Red").FromGun().shootingAngle = 90;
        turret.rotationSpeed = 40;
        turret.shieldHitSound = "Blows/Metal";
        turret.Arm();
        BlastVisuals.AddLight(turret.Object, ShortVisual.Gold, radius: 5);
    }, size: new(.6f, .8f));

    /// <summary>Its pictures point to the left.</summary>
    public bool IsFlipped() => IsFlipped(currentSector);

    /// <summary>True when it sees the hero, has a clear line to him and he stands in this sector.</summary>
    public bool HasTargetIn(int sector) => IsPlayerSeen() && CanHitPlayer() && targetSector == sector;

    public override Vector2 GetShootPosition() => barrelEndPositions[currentSector].position;

    /// <summary>Turns picture and shield to the current sector.</summary>
    public void SetCurrentShield()
    {
        var current = shieldObjects[currentSector];
        foreach (var shield in shields) shield.shieldCollider.enabled = shield == current;
        current.Object.localScale = new(IsFlipped() ? -1 : 1, 1);
        FlipSprite(IsFlipped());
    }

    public void SwitchExplosionLight(bool on) => (explosionLight ??= Object.Find("ExplosionLight"))?.SetActive(on);

    /// <summary>Every hit is shown by <see cref="GetDamage"/>, not only the first of a burst.</summary>
    public override void DisplayDamage() { }

    protected override void InitStates()
    {
        var idle = new CultistTurretIdle(this);
        var fire = new CultistTurretFire(this);
        Link(idle, fire, idle);
        Link(fire, idle, fire);
        Begin(idle, death: new CultistTurretDeath(this), calm: idle);
        endGame = new CultistTurretIdle(this);
        Link(endGame, idle);
        shields = [.. shieldObjects.Distinct()];
        currentAngle = RandomHelper.Index(360);
    }

    protected override void PostInitialize()
    {
        OnUpdate += UpdateTurret;
        unitStatsManager.OnGetDamage += GetDamage;
        foreach (var shield in shields) shield.onDamageTaken += PlayShieldDamageSound;
        SwitchExplosionLight(false);
        TakeAim();
    }

    protected override void BeforeDeathActions()
    {
        base.BeforeDeathActions();
        OnUpdate -= UpdateTurret;
        delaySoundRoutine?.Stop();
        KillAllShields();
    }

    private static bool IsFlipped(int sector) => sector is < 4 or > 12;

    private static float MiddleOf(int sector) => (sector + .5f) * SectorAngle;

    /// <summary>Adds the barrel ends and the shields.</summary>
    private void Arm()
    {
        var sectors = Enumerable.Range(0, Sectors).ToArray();
        var drawn = sectors.Where(sector => !IsFlipped(sector)).ToDictionary(sector => sector, sector => CultistTurretShield.AddTo(Object, MiddleOf(sector)));
        shieldObjects = [.. sectors.Select(sector => drawn[IsFlipped(sector) ? (Sectors * 3 / 2 - 1 - sector) % Sectors : sector])];
        barrelEndPositions =
            [.. sectors.Select(sector => Object.Child("Barrel", end => end.localPosition = AngleHelper.DegreeToVector(MiddleOf(sector)) * barrelReach))];
    }

    private void UpdateTurret()
    {
        TakeAim();
        float step = rotationSpeed * Clock.delta, shorterWay = MathF.IEEERemainder(targetAngle - currentAngle, 360);
        currentAngle = MathF.Abs(shorterWay) <= step ? targetAngle : AngleHelper.FixAngle(currentAngle + MathF.CopySign(step, shorterWay));
    }

    private void TakeAim() => targetAngle = AngleHelper.FixAngle(AngleHelper.Vector2Angle(GetVector2PlayerOrRandomPoint()));

    private Vector2 GetVector2PlayerOrRandomPoint()
    {
        if (IsPlayerSeen()) return PlayerManager.instancePlayer!.Center - Center;
        timePassed += Clock.delta;
        if (timePassed >= timeToChangeRandomVector)
        {
            timePassed = 0;
            randomVector = AngleHelper.GetPos(Center, RandomHelper.Index(360), WanderReach);
        }
        return randomVector - Center;
    }

    private void GetDamage()
    {
        if (!isDead) VisualizeHit();
    }

    private void KillAllShields()
    {
        foreach (var shield in shields) shield.Kill();
    }

    private void PlayShieldDamageSound()
    {
        if (shieldHitSound != null) delaySoundRoutine = StartRoutine(Clank());
    }

    private System.Collections.IEnumerator Clank()
    {
        yield return Wait.Seconds(RandomHelper.Float(0, maxSoundDelay));
        sfx?.PlaySound(shieldHitSound);
    }
}

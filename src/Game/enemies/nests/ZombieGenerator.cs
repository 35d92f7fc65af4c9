/// <summary>A vault that lets the dead out through its door, one after another, while it sees the hero. It never attacks.</summary>
public sealed class ZombieGenerator : UnitEnemy
{
    private const float WallRadius = .5f;                           // units; round, so that walkers slide along it

    private static readonly Color dust = Colors.Parse("aa9a7c");

    public GeneratorDoorHandler doorHandler = null!;
    public Collider doorCollider = null!;

    /// <summary>Dust that trickles while the door moves, and dust that flies when the roof falls.</summary>
    public SceneObject particles = null!, explosionVfx = null!;
    public SceneObject spawnPosition = null!;
    public ZoneMonstersList monsterList = null!;
    public SoundClips? doorSound;
    public int limitAliveEnemies = 1;

    /// <summary>Seconds between two releases. They count while the door is shut, the hero is seen and the limit is not reached.</summary>
    public float monsterSpawnDelay = 7;

    [Template("Enemies/ZombieGenerator")]
    private static SceneObject Build() => EnemyTemplate.Build<ZombieGenerator>(voice: "Stone", walk: null, wounds: "Stone", vault =>
    {
        vault.Is(EnemyType.Generator, EnemyRace.Zombie, health: 30, speed: 0, sight: 7, hit: 0);
        vault.Resists((DamageType.Poison, 100), (DamageType.Mental, 100));
        vault.limitAliveEnemies = 2;
        vault.monsterList = new() { monsters = ["SlowZombie", "SlowZombie", "Skeleton"] };
        vault.spawnPosition = vault.Object.Child("Threshold", threshold => threshold.localPosition = new(0, -.45f));
        vault.doorSound = "Graves/Door";
        vault.Shines("Candle", ShortVisual.Green, radius: 1.8f);
        vault.AddDoor();
        vault.AddDust();
    }, size: new(1.2f, 1.3f));

    public override void DisplayDamage()
    {
        if (isDead) return;
        VisualizeHit();
        sfx?.PlayHitSound();
    }

    protected override void InitStates()
    {
        var brood = new Brood(this);
        var idle = new ZombieGeneratorMainState(this, brood);
        Link(idle, idle);
        Begin(idle, death: new ZombieGeneratorDeath(this), calm: idle);
        endGame = new ZombieGeneratorMainState(this, brood);
        Link(endGame, idle);
    }

    protected override void PostInitialize()
    {
        var walls = (CircleCollider)obstacleCollider;
        walls.radius = WallRadius;
        walls.offset += new Vector2(0, WallRadius / 2);
        OnDie += ShowExplosion;
        OnDie += DisableDoor;                                       // not on the stats' notice, which a scripted death does not raise
    }

    /// <summary>Dust that is left switched on would fly again when the room is entered.</summary>
    protected override void Disabled()
    {
        base.Disabled();
        explosionVfx.SetActive(false);
    }

    private void DisableDoor()
    {
        doorHandler.Object.SetActive(false);
        doorCollider.enabled = false;
        OnDie -= DisableDoor;
    }

    private void ShowExplosion()
    {
        explosionVfx.SetActive(true);
        OnDie -= ShowExplosion;
    }

    private void AddDoor()
    {
        var place = new Vector2(0, -EnemyTemplate.FootDepth);
        Object.Child("Door", door =>
        {
            door.localPosition = place;
            door.Add(new SpriteView("", "Player") { nearer = .05f });
            door.Add(new Animator { look = Sprites.GetLook("Nests/VaultDoor") });
            doorHandler = door.Add<GeneratorDoorHandler>();
        });
        doorCollider = Object.Add<BoxCollider>(box =>               // on the vault itself, or the shut door would swallow the hero's shots
        {
            box.size = new(.6f, .5f);
            box.offset = place;
        });
    }

    private void AddDust()
    {
        particles = Object.Child("Trickle", trickle => trickle.Add(new Particles
        {
            sortingLayer = "Effects",
            color = dust,
            rate = 30,
            isLooping = true,
            area = new(.5f, .1f),
            speed = new(0, .3f),
            pull = new(0, -4),
        }));
        explosionVfx = Object.Child("Collapse", collapse => Spray.Add(collapse, 14, cloud =>
        {
            cloud.sortingLayer = "Effects";
            cloud.cloud = Clouds.Dust(21);
            cloud.life = new(.6f, 1.2f);
            cloud.speed = new(2, 5);
            cloud.drag = 3;
        }));
        particles.SetActive(false);
        explosionVfx.SetActive(false);
    }
}

/// <summary>Its ruin keeps its place among those who stand.</summary>
public sealed class ZombieGeneratorDeath(UnitEnemy enemy) : CommonDeath(enemy)
{
    protected override void LayDown() => enemy.spriteReflection?.Disable();
}

/// <summary>A rat hole. It has no states: it releases a rat every few seconds until it is killed, and leaves nothing. Drawn in Vermin.cs.</summary>
public sealed class RatGenerator : UnitEnemy
{
    private const int MostAlive = 30;                               // rats; a guard for a hole that nobody finds
    private const float StirTime = .6f;                             // seconds for which it shudders before a release
    private const float Nudge = .05f;                               // units towards the middle of the room, so that a rat is pushed out on that side

    public bool activeOnStart;
    public List<Template> enemyTemplates = [];

    /// <summary>Seconds between two releases.</summary>
    public float spawnTime;

    private readonly Brood brood;
    private float currentTime;
    private bool isActive;

    public RatGenerator() => brood = new(this);

    [Template("Enemies/RatGenerator")]
    private static SceneObject Build() => EnemyTemplate.Build<RatGenerator>(voice: "Vermin", walk: null, wounds: "Bone", hole =>
    {
        hole.Is(EnemyType.Generator, EnemyRace.Beast, health: 10, speed: 0, sight: 0, hit: 0);
        hole.Resists((DamageType.Poison, 100), (DamageType.Mental, 100));
        hole.dieEvents = [];
        hole.activeOnStart = true;
        hole.enemyTemplates = [Template.Get("Enemies/Rat")];
        hole.spawnTime = 5;
        hole.Shines("Doorstep", ShortVisual.Gold, radius: 1.3f);
    }, size: new(.85f, .75f));

    public override bool isDead => !isActive;

    private Vector2 WayInwards => (Room.Of(Object)?.center ?? Center) - Center;

    /// <summary>It leaves the room's list, or the room would never count as safe to travel to.</summary>
    public override void Die()
    {
        if (!isActive) return;
        isActive = false;
        diedCompletely = true;
        Close();
        Object.Find("Doorstep")!.SetActive(false);
        sfx?.PlaySound(new SoundClips("Foes/HoleCavesIn"));
        Object.GetAbove<Room>()?.RemoveEnemy(this);
    }

    /// <summary>Every hit blinks by itself, in <see cref="GetDamage"/>.</summary>
    public override void DisplayDamage() { }

    protected override void InitStates()
    {
        isActive = activeOnStart && !diedCompletely;
        anim.SetFlag("Open", isActive);
        FlipSprite(WayInwards.X < 0);                               // rats come out facing as it does
    }

    protected override void Enabled()
    {
        effectManager.Connect();
        GlobalTime.onUpdate += RespawnCycle;
        unitStatsManager.OnGetDamage += GetDamage;
        if (!isActive && anim.enabled) Close();
    }

    protected override void Disabled()
    {
        unitStatsManager.OnGetDamage -= GetDamage;
        GlobalTime.onUpdate -= RespawnCycle;
        effectManager.Disconnect();
    }

    private void Close()
    {
        anim.SetFlag("Open", false);
        anim.SetFlag("Stir", false);
        anim.SetFlag("Close", true);
        damageReciever.enabled = false;
        obstacleCollider.enabled = false;
        agent?.enabled = false;
        shadow?.SetActive(false);
        SetDeadBodyLayer();
    }

    private void RespawnCycle()
    {
        if (!isActive) return;
        currentTime += Clock.delta;
        bool isDue = currentTime >= spawnTime - StirTime && brood.AliveCount < MostAlive;
        anim.SetFlag("Stir", isDue);
        if (currentTime < spawnTime) return;
        currentTime = 0;
        if (isDue) SpawnRat();
    }

    private void SpawnRat()
    {
        if (enemyTemplates.Count == 0) return;
        var kind = enemyTemplates[RandomHelper.Index(enemyTemplates.Count)];
        if (kind.Get<UnitEnemy>() is not IRat)
        {
            Log.Warning("Попытка заспавнить не крысу (Rat) из крысиной норы");
            return;
        }
        var rat = brood.Release(kind, AngleHelper.GetPos(Center, AngleHelper.Vector2Angle(WayInwards), Nudge));
        rat.FlipSprite(spriteRenderer.flipX);
        ((IRat)rat).InitRat();
    }

    private void GetDamage()
    {
        if (isActive) VisualizeHit();
    }
}

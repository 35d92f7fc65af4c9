using System.Collections;

/// <summary>Eyes, mouths and lumps grow on its anchors. Each share of health that it loses costs one, and they grow back while it chases.</summary>
public sealed partial class BossShoggoth
{
    private const float InitialBodySpawnDelay = .33f;               // seconds
    private static readonly RangedFloat lumpDelay = new(.75f, 1.25f);           // seconds
    private static readonly int bodyPartCount = Enum.GetValues<BossShoggothBodyPartName>().Length;

    public BodyPartPosition[] bodyPartSpawnPoints = [];
    public Template eyes = null!, mouths = null!, lump = null!;

    /// <summary>Seconds.</summary>
    public float bodyPartsSpawnTime = 6, lumpShotTime = 4;

    private float currentBodyPartSpawnTime, timeSinceLastAttack, damageAccumulatedSinceBodyPartDestroyed, lastHealthValue;
    private int singleBodyPartHealth;

    public int currentBodyParts
    {
        get
        {
            int count = 0;
            foreach (var anchor in bodyPartSpawnPoints) if (anchor.isOccupied) count++;
            return count;
        }
    }

    public void SpawnInitialBodyParts() => StartRoutine(GrowOneByOne());

    /// <summary>On the first free anchor a dead lump rises again, or a part of any kind grows.</summary>
    public void SpawnBodyPart()
    {
        if (Array.Find(bodyPartSpawnPoints, anchor => !anchor.isOccupied) is not { } free) return;
        if (free.bodyPart == null) Grow(free, (BossShoggothBodyPartName)RandomHelper.Index(bodyPartCount));
        else if (free.bodyPart.Get<NewLump>() is { } dead) dead.Respawn();
        else throw new InvalidOperationException("Can't respawn any other part but lump");
        free.isOccupied = true;
    }

    public Template GetBodyPartTemplate(BossShoggothBodyPartName kind) => kind switch
    {
        BossShoggothBodyPartName.Eyes => eyes,
        BossShoggothBodyPartName.Mouth => mouths,
        BossShoggothBodyPartName.Lump => lump,
        _ => throw new InvalidOperationException("Unknown body part"),
    };

    public void DestroyBodyPart(BodyPartPosition anchor)
    {
        anchor.isOccupied = false;
        if (anchor.bodyPartName == BossShoggothBodyPartName.Lump)
        {
            anchor.bodyPart!.Get<NewLump>()!.Kill();
            return;
        }
        var part = anchor.bodyPart!.Get<BossShoggothBodyPart>()!;
        part.OnDeath += DestroyObject;
        part.animator.SetTrigger("Death");
        anchor.bodyPart = null;
    }

    public void DestroyAllBodyParts()
    {
        foreach (var anchor in bodyPartSpawnPoints) if (anchor.isOccupied) DestroyBodyPart(anchor);
    }

    public static void DestroyObject(SceneObject objectToDestroy) => objectToDestroy.Destroy();

    public static IEnumerator StartLumpsAttackDelayed(NewLump lump)
    {
        yield return Wait.Seconds(lumpDelay.random);
        lump.Attack();
    }

    /// <summary>At most one part falls for a burst of hits, and what the burst did beyond that is forgotten.</summary>
    public override void DisplayCombinedDamage()
    {
        float health = unitStatsManager.health.Value;
        if (lastHealthValue < health) return;
        damageAccumulatedSinceBodyPartDestroyed += lastHealthValue - health;
        lastHealthValue = health;
        if (damageAccumulatedSinceBodyPartDestroyed < singleBodyPartHealth) return;
        damageAccumulatedSinceBodyPartDestroyed = 0;
        var occupied = Array.FindAll(bodyPartSpawnPoints, anchor => anchor.isOccupied);
        if (occupied.Length > 0) DestroyBodyPart(occupied[RandomHelper.Index(occupied.Length)]);
    }

    /// <param name="places">Of the anchors, from its own place, in the order in which they fill.</param>
    private void PlanBodyParts(params Vector2[] places)
    {
        eyes = Template.Get("BodyParts/Eyes");
        mouths = Template.Get("BodyParts/Mouth");
        lump = Template.Get("BodyParts/Lump");
        bodyPartSpawnPoints = [.. places.Select(place => new BodyPartPosition { point = Object.Child("Anchor", point => point.localPosition = place) })];
    }

    private void Grow(BodyPartPosition anchor, BossShoggothBodyPartName kind)
    {
        var part = GetBodyPartTemplate(kind).Make(anchor.point, anchor.point.position);
        anchor.bodyPart = part;
        anchor.bodyPartName = kind;
        part.GetBelow<SpriteOrder>()!.referenceObject = spriteRenderer.Object;
        if (part.Get<NewLump>() is not { } grown) return;
        grown.OnDie += () => anchor.isOccupied = false;             // it can also be shot off
        grown.Respawn();
        StartRoutine(StartLumpsAttackDelayed(grown));
    }

    private IEnumerator GrowOneByOne()
    {
        for (int i = 0; i < bodyPartSpawnPoints.Length && !isDead; i++)
        {
            SpawnBodyPart();
            yield return Wait.Seconds(InitialBodySpawnDelay);
        }
    }

    private void RespawnBodyPartsTimer()
    {
        if (currentState != chase || currentBodyParts == bodyPartSpawnPoints.Length) return;
        currentBodyPartSpawnTime += Clock.delta;
        if (currentBodyPartSpawnTime < bodyPartsSpawnTime) return;
        currentBodyPartSpawnTime = 0;
        SpawnBodyPart();
    }

    private void LumpsAttack()
    {
        timeSinceLastAttack += Clock.delta;
        if (timeSinceLastAttack <= lumpShotTime) return;
        timeSinceLastAttack = 0;
        foreach (var anchor in bodyPartSpawnPoints)
            if (anchor.bodyPart?.Get<NewLump>() is { } spitter) StartRoutine(StartLumpsAttackDelayed(spitter));
    }
}

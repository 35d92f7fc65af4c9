/// <summary>
/// A thing that blows up when it is told to: hurts everybody near it, pushes them away, leaves its traces
/// and is gone. It can serve again after <see cref="Initialize"/>.
/// </summary>
public partial class ExplosiveItem : Component
{
    public const float explosionEffectorTTL = .25f, explosionLightTTL = .5f;       // seconds
    private const float ShakeForce = 1, ShakeTime = .2f;            // seconds
    private const float DebrisSpread = 1;                           // units
    private const int maxRemainsCount = 5, MostHits = 128;

    /// <summary>Pieces that fly about.</summary>
    public Template[] resultItems = [];
    public Template? explosionTemplate, explosionSoot;
    public SoundClips explosionSound = new();
    public List<EffectContainer> specialEffects = [];
    public VibrationSetting vibrationSetting;
    public bool isIgnorePlayer;

    /// <summary>The hero is spared when he is immune to this damage method.</summary>
    public DamageMethod damageMethodOverride;

    public event Action OnExploded = delegate { };

    // set by the kind
    protected Damage damage = new();

    /// <summary>Units.</summary>
    protected float radius;

    /// <summary>Seconds until the exploded object is removed.</summary>
    protected float ttlAfterExplosion;
    protected SpriteView? mainSprite;
    protected GroundShadow? shadow;

    private Collider? baseCollider;
    private PushField? pushField;
    private SceneObject? light;
    private Layer baseLayer;
    private float startTime;
    private bool isExploded;

    /// <summary>Resets the object for reuse.</summary>
    public void Initialize()
    {
        EndExplosion();
        FindParts();
        Object.layer = baseLayer;
        baseCollider?.enabled = true;
        shadow?.enabled = true;
        mainSprite?.enabled = true;
        pushField!.radius = radius;
        DisableEffector();
        DisableLight();
        startTime = 0;
    }

    public void Explode()
    {
        var place = Object.position;
        CameraManager.Instance?.Shake(ShakeForce, ShakeTime);
        Object.layer = Layers.NoRaycast;
        SoundManager.PlayAt(place, explosionSound);
        ShowExplosion(place);
        if (Room.Of(Object) is { } room) LeaveTraces(place, room);
        HitUnits(place);
        pushField!.enabled = true;
        light?.SetActive(true);
        shadow?.enabled = false;
        mainSprite?.enabled = false;
        baseCollider?.enabled = false;
        if (!isExploded) GlobalTime.onUpdate += CheckDisable;
        isExploded = true;
        if (vibrationSetting.lifeTimeSc > 0) GlobalInputManager.Vibration(vibrationSetting.intensity, vibrationSetting.lifeTimeSc);
        OnExploded();
    }

    /// <summary>Hits do nothing here: its prop or its fuse decides when it explodes.</summary>
    [Established] public virtual void GetDamage(Damage hit) { }

    protected override void Created() => Initialize();

    protected override void Destroyed() => EndExplosion();

    private void FindParts()
    {
        if (pushField != null) return;
        baseLayer = Object.layer;
        baseCollider = Get<Collider>();
        shadow = Get<GroundShadow>();
        light = Object.Find("ExplosionLight");
        mainSprite ??= Object.GetBelow<SpriteView>();
        pushField = Object.GetBelow<PushField>() ?? Object.Child("Push").Add<PushField>();
    }

    private void ShowExplosion(Vector2 place)
    {
        if (explosionTemplate == null || ZoneManager.Instance is not { } zone) return;
        var shown = zone.ZoneObjectPool.GetObject(explosionTemplate);
        shown.position = place;
        BlastRing.Show(shown, radius);
        shown.Get<ISceneObjectDestroy>()?.Destroy(ttlAfterExplosion);
    }

    /// <summary>Leaves marks on the floor; those that would lie on a wall are skipped.</summary>
    private void LeaveTraces(Vector2 place, Room room)
    {
        for (int i = resultItems.Length == 0 ? 0 : RandomHelper.Int(1, maxRemainsCount); i > 0; i--)
        {
            var spot = place + new Vector2(RandomHelper.Float(-DebrisSpread, DebrisSpread), RandomHelper.Float(-DebrisSpread, DebrisSpread));
            if (room.IsPointWithinRoom(spot)) resultItems[RandomHelper.Index(resultItems.Length)].Make(room.stainsContainer, PixelHelper.SnapToPixel(spot));
        }
        room.Stain(explosionSoot, place);
    }

    private void HitUnits(Vector2 place)
    {
        foreach (var unit in Blast.UnitsWithin(place, radius, Blast.Reached, new Collider[MostHits], except: Object))
        {
            if (unit is UnitPlayer hero)
            {
                if (isIgnorePlayer || damageMethodOverride != DamageMethod.Unspecified && !hero.IsVulnerableToDamageMethod(damageMethodOverride)) continue;
                Blow.Deliver(unit, [Blast.ForHero(damage, hero, place, radius)], place, specialEffects, place);
            }
            else Blow.Deliver(unit, [damage], unit.Object.position, specialEffects, place);
        }
    }

    /// <summary>Removes the object after its delay, even when its room has been left.</summary>
    private void CheckDisable()
    {
        startTime += Clock.delta;
        if (startTime > explosionEffectorTTL) DisableEffector();
        if (startTime > explosionLightTTL) DisableLight();
        if (startTime <= ttlAfterExplosion) return;
        EndExplosion();
        Object.SetActive(false);
    }

    private void DisableEffector() => pushField!.enabled = false;

    private void DisableLight() => light?.SetActive(false);

    private void EndExplosion()
    {
        GlobalTime.onUpdate -= CheckDisable;
        isExploded = false;
    }
}

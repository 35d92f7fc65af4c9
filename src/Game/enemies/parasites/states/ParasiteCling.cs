/// <summary>Hangs on the hero and bites at a fixed rate. Acid, fire, lightning, a teleport and his resurrection make it let go.</summary>
public class ParasiteCling(Parasite parasite) : EnemyState(parasite)
{
    private const EffectVisualType Repellents = EffectVisualType.Acid | EffectVisualType.Fire | EffectVisualType.Electrical | EffectVisualType.Teleport;

    private UnitPlayer hero = null!;
    private float lastDamageTime;
    private bool soundPlayedOnce;

    public override IEnumerable<(string, string[])> Waits => [("Cling", [])];

    public override bool isCanTransition => parasite.clingsToPlayer;

    public override void Start()
    {
        enemy.anim.speed = 1;
        enemy.anim.SetFlag("Cling", true);
        hero = Player!;
        hero.OnRollBegin += Hide;
        hero.OnDie += Hide;
        hero.OnRollEnd += Show;
        hero.OnResurrect += OnResurrect;
        hero.effectsManager.OnAddSpecialEffect += OnEffect;
        hero.effectsManager.OnSimpleEffect += OnEffect;
        Gnaw();
    }

    public override void Update()
    {
        if (hero.isKillsParasites) enemy.Die();
        else if (!hero.isDead && Clock.now >= lastDamageTime + 1 / parasite.parasiteAttackParams.AtkSpeed) Gnaw();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Cling", false);
        hero.OnRollBegin -= Hide;
        hero.OnDie -= Hide;
        hero.OnRollEnd -= Show;
        hero.OnResurrect -= OnResurrect;
        hero.effectsManager.OnAddSpecialEffect -= OnEffect;
        hero.effectsManager.OnSimpleEffect -= OnEffect;
    }

    private void Gnaw()
    {
        enemy.meleeWeapon.AttackUnit(hero, parasite.parasiteAttackParams);
        lastDamageTime = Clock.now;
        if (!soundPlayedOnce) PlayAttackSound();
        soundPlayedOnce = true;
    }

    private void Hide() => enemy.spriteRenderer.enabled = false;

    private void Show() => enemy.spriteRenderer.enabled = true;

    private void OnResurrect(Action _) => parasite.Kill();

    private void OnEffect(ISpecialEffect effect)
    {
        if ((effect.GetEffectVisualType() & Repellents) != 0) parasite.Kill();
    }
}

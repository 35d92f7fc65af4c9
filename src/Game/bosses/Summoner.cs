/// <summary>A boss with a gun who calls helpers in: all his spells go off together, in a beam on the hero's side of him.</summary>
public abstract class Summoner : UnitEnemy
{
    /// <summary>Percents.</summary>
    public int rangedChance, castChance;

    /// <summary>Units.</summary>
    public float minCastRange = 2.5f;

    /// <summary>Seconds between the starts of two casts; game time.</summary>
    public float minTimeBetweenSpells, lastCastTime = float.NegativeInfinity;
    public List<NewSpell> spells = [];
    public SceneObject[] castPositions = [];
    public Template enemyTeleport = null!;

    protected bool AreSpellsReady => spells.TrueForAll(spell => spell.isCanCast);

    public override List<NewSpell> GetSpells() => spells;

    /// <summary>The chance is rolled on every call.</summary>
    public abstract bool CanCast();

    /// <param name="limit">How many of the kind may live at once.</param>
    /// <param name="every">Least seconds between two casts.</param>
    protected void Summons(string kind, int limit, int chance, float every)
    {
        spells = [Object.Add(SummonObject.Of("Enemies/" + kind, limit))];
        castChance = chance;
        minTimeBetweenSpells = every;
        castPositions = this.Anchors("Cast", across: .9f, up: 0);
        enemyTeleport = Template.Get("Effects/EnemyTeleport");
    }
}

/// <summary>Stands still and casts all spells of a <see cref="Summoner"/>.</summary>
public abstract class SummoningCast(Summoner caster) : FlagState(caster, "Cast", "CastTrigger", "OnCastEnd")
{
    public override bool isCanTransition => caster.CanCast();

    protected override bool GivesUp => !enemy.IsPlayerSeen();

    public override void Start()
    {
        enemy.agent?.Stop();
        caster.lastCastTime = Clock.now;
        base.Start();
    }

    protected override void Act()
    {
        var castPoint = enemy.Aim(caster.castPositions).Barrel;
        foreach (var spell in enemy.GetSpells())
        {
            spell.Execute(castPoint);
            ZoneManager.Instance?.ZoneObjectPool.GetObject(caster.enemyTeleport).position = castPoint;
        }
    }
}

/// <summary>Casts one spell of a list, each with a clip of its own, when every one of them is ready.</summary>
/// <param name="chanceToCast">Percents.</param>
public sealed class RandomCastState(UnitEnemy enemy, float chanceToCast, SceneObject? glow, List<BlackPharaoh.CastProperty> spells)
    : FlagState(enemy, flag: "", "CastTrigger", "OnCastEnd")
{
    /// <summary>Null when no spell was ready at the start: the first clip plays and nothing is cast.</summary>
    private BlackPharaoh.CastProperty? randomSpell;

    public override IEnumerable<(string, string[])> Waits => spells.Select(cast => (cast.animActivateKey, new[] { "CastTrigger", "OnCastEnd" }));

    public override bool isCanTransition => spells.Count > 0 && spells.TrueForAll(IsReady) && enemy.IsPlayerSeen() && RandomHelper.Dice(chanceToCast);

    protected override float Speed => enemy.anim.speed;
    protected override bool GivesUp => !enemy.IsPlayerSeen();

    public override void Start()
    {
        enemy.agent?.Stop();
        var picked = spells[RandomHelper.Index(spells.Count)];
        randomSpell = IsReady(picked) ? picked : spells.Find(IsReady);
        base.Start();
        glow?.SetActive(true);
    }

    public override void Finish()
    {
        base.Finish();
        glow?.SetActive(false);
    }

    protected override void Play(bool isOn)
    {
        if (isOn) enemy.anim.SetFlag((randomSpell ?? spells[0]).animActivateKey, true);
        else foreach (var cast in spells) enemy.anim.SetFlag(cast.animActivateKey, false);
    }

    protected override void Act()
    {
        if (randomSpell is not { castPositions: var anchors } cast) return;
        var castPosition = anchors.Length < 2 ? anchors[0].position : enemy.Aim(anchors).Barrel;
        cast.spell.Execute(castPosition);
        if (cast is { useTeleport: true, enemyTeleport: { } beam }) ZoneManager.Instance?.ZoneObjectPool.GetObject(beam).position = castPosition;
    }

    private static bool IsReady(BlackPharaoh.CastProperty cast) => cast.spell.isCanCast;
}

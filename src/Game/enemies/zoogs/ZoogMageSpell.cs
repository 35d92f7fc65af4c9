/// <summary>Gives every buff to every pure zoog of the room, the caster included, and then heals those who are wounded.</summary>
public sealed class ZoogMageSpell : NewSpell
{
    public EffectContainer heal = new();
    public List<EffectContainer> buffs = [];

    public override void Execute(Vector2 castPostion)
    {
        Get<UnitSFX>()?.PlayOnce("Spells/Cast");
        var zoogs = Room.Of(Object)?.enemyList.FindAll(enemy => enemy.monsterRace == EnemyRace.Zoog) ?? [];
        foreach (var zoog in zoogs)
            foreach (var buff in buffs) zoog.SetEffect(buff.effectFactory?.GetEffect(), castPostion);
        foreach (var zoog in zoogs)
            if (zoog.unitStatsManager.health.Value < zoog.unitStatsManager.healthLimit.Value) zoog.SetEffect(heal.effectFactory?.GetEffect(), castPostion);
    }
}

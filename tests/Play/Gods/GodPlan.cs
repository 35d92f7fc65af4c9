using static LegenderyInfoItemDatabase;

/// <summary>How a player beats one god. The <see cref="Visitor"/> follows it with keys and mouse, and <see cref="EveryGodTests"/> finds it by itself.</summary>
internal abstract class GodPlan(BossesType god)
{
    public readonly BossesType god = god;

    public static GodPlan[] All { get; } =
        [.. typeof(GodPlan).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(GodPlan))).Select(type => (GodPlan)Activator.CreateInstance(type)!)];

    /// <summary>False where only the hero's death loses the fight.</summary>
    public virtual bool HasClock => true;

    /// <summary>The hero has the gear of this chapter's end; 0 where his first weapon is enough.</summary>
    public virtual int GearChapter => 0;

    public static GodPlan Of(BossesType god) => All.Single(plan => plan.god == god);

    /// <summary>
    /// What he turns to now: a <see cref="Unit"/> that he attacks, an <see cref="IInteractiveItem"/> that he uses, or a <see cref="Vector2"/>
    /// to which he walks. With null he fights whoever is there.
    /// </summary>
    public abstract object? NextTarget();

    /// <summary>What a player attacks who loses on time. With null he stands still.</summary>
    public virtual Unit? Blunder() => null;

    /// <summary>Called once before a loss on time, where waiting for the whole clock would make the tests slow.</summary>
    public virtual void ShortenClock() { }

    /// <summary>The one nearest to the hero among those that are switched on.</summary>
    protected static T? Nearest<T>(Func<T, bool> isWanted) where T : Component =>
        World.FindAll<T>().Where(isWanted).MinBy(thing => Vector2.Distance(thing.Object.position, PlayerManager.instancePlayer!.Center));
}

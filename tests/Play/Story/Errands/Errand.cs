/// <summary>How a player does one errand. <see cref="EveryErrandTests"/> finds each subclass by itself.</summary>
/// <param name="key">Its flag, such as "d2".</param>
/// <param name="rewards">The keys of the items or the lore that it gives.</param>
internal abstract class Errand(string key, params string[] rewards)
{
    /// <summary>A stretch of play in one room. When it is over no question is open and the doors are free, so the game can be saved.</summary>
    public sealed record Step(string Room, Action<ErrandPlayer> Play, bool IsMistake);

    public readonly string key = key;
    public readonly string[] rewards = rewards;

    /// <summary>The keys of the quest things that the player carries from one step to another.</summary>
    public virtual string[] Things => [];

    /// <summary>In order; the last one finishes the errand.</summary>
    public abstract Step[] Steps { get; }

    public static IEnumerable<Errand> All =>
        typeof(Errand).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Errand))).Select(type => (Errand)Activator.CreateInstance(type)!);

    protected static Step In(string room, Action<ErrandPlayer> play) => new(room, play, IsMistake: false);

    /// <summary>A wrong answer, a wrong thing or a refusal. Only the player who errs makes this step.</summary>
    protected static Step WrongIn(string room, Action<ErrandPlayer> play) => new(room, play, IsMistake: true);
}

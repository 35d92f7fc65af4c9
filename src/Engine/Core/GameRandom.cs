namespace Engine;

/// <summary>
/// The current stream. What must come out the same from a seed runs inside a scope of its own stream, closed before the next wait;
/// everything cosmetic draws from the common one.
/// </summary>
public static class GameRandom
{
    [SurvivesReset] private static RandomStream commonStream = new(Environment.TickCount);
    private static readonly Stack<RandomStream> scopes = new();

    public static RandomStream Current => scopes.TryPeek(out var stream) ? stream : commonStream;

    /// <summary>The stream for code that must never draw from a seeded stream, even when it runs inside the scope of one.</summary>
    public static RandomStream common => commonStream;

    public static RandomScope Scope(RandomStream stream)
    {
        scopes.Push(stream);
        return new(scopes.Count);
    }

    /// <summary>Seeds the common stream, which makes it the same in every run.</summary>
    public static void Seed(int seed) => commonStream = new(seed);

    /// <summary>Resets the streams to a fixed seed, so that tests are repeatable.</summary>
    [Reset]
    private static void Reset()
    {
        scopes.Clear();
        Seed(0);
    }

    public readonly struct RandomScope(int depth) : IDisposable
    {
        public void Dispose()
        {
            while (scopes.Count >= depth && depth > 0) scopes.Pop();
        }
    }
}

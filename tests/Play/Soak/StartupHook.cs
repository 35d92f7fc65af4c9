/// <summary>Runs instead of the tests where DOTNET_STARTUP_HOOKS names this assembly. <see cref="KillTests"/> starts its victims this way.</summary>
internal static class StartupHook
{
    public const string Seed = "TEST_VICTIM";

    public static void Initialize()
    {
        KillTests.BeVictim(int.Parse(Environment.GetEnvironmentVariable(Seed)!));
        Environment.Exit(0);
    }
}

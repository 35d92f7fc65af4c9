/// <summary>The zones and rooms of the content folder, for tests that plan with them.</summary>
public abstract class ZoneContent
{
    [OneTimeSetUp]
    public void Begin()
    {
        World.Reset();
        Marked.Include(typeof(Game).Assembly);
    }

    protected static IEnumerable<ZoneConfig> Zones => ContentNames.ZonesWithAnEnd.Select(Zone);

    protected static ZoneConfig Zone(string name) =>
        Resources.Load<ZoneConfig>("Zones/" + name) ?? throw new InvalidOperationException($"{name} can't be read");
}

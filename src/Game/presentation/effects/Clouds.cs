/// <summary>The clouds of the game: what they are made of gives their colours.</summary>
internal static class Clouds
{
    public static Cloud Dust(int widest) => Of("75655c", "aa9a7c", "d8cda4", widest);
    public static Cloud Stone(int widest) => Of("686a7d", "9498a0", "c9cbc4", widest);
    public static Cloud Vapour(int widest) => Of("45445c", "686a7d", "9498a0", widest);
    public static Cloud Frost(int widest) => Of("41588c", "6f94bd", "b4dcec", widest);
    public static Cloud Fumes(int widest) => Of("41603b", "6f8a4a", "a8b561", widest);

    private static Cloud Of(string shade, string body, string light, int widest) =>
        new(Colors.Parse(shade), Colors.Parse(body), Colors.Parse(light), widest, narrowest: Math.Max(Cloud.Narrowest, widest / 3));
}

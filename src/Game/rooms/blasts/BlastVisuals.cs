/// <summary>What is seen of blasts: the burst itself, and the soot it leaves.</summary>
internal static class BlastVisuals
{
    private const int SootPictures = 4;

    [Template("Blasts/Fire")] private static SceneObject Fire() => Burst("Explosion");
    [Template("Blasts/Small")] private static SceneObject Small() => Burst("ExplosionSmall");
    [Template("Blasts/Acid")] private static SceneObject Acid() => Burst("ExplosionAcid");
    [Template("Blasts/Cold")] private static SceneObject Cold() => Burst("ExplosionCold");
    [Template("Blasts/Spark")] private static SceneObject Spark() => Burst("ExplosionSpark");
    [Template("Blasts/Violet")] private static SceneObject Violet() => Burst("ExplosionViolet");
    [Template("Blasts/Sea")] private static SceneObject Sea() => Burst("ExplosionSea");

    [Template("Blasts/Soot")]
    private static SceneObject Soot()
    {
        var made = new SceneObject("Soot");
        made.Add(new SpriteView($"Stains/FloorSoot{GameRandom.Common.Int(1, SootPictures + 1)}", "FloorStains"));
        return made;
    }

    /// <summary>The light of a blast, for as long as it burns.</summary>
    /// <param name="radius">Units.</param>
    public static void AddLight(SceneObject explosive, Color color, float radius) => explosive.Child("ExplosionLight", o =>
    {
        Visual.Shine(o, color, radius, 2);
        o.SetActive(false);
    });

    private static SceneObject Burst(string look) => Visual.Build(look, o => o.Add<AnimationEventHelper>());
}

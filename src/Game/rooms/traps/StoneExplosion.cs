/// <summary>The dust and the splinters of a fallen stone. It removes itself.</summary>
public sealed class StoneExplosion : Component
{
    /// <summary>Seconds.</summary>
    public float timeToLive = .33f;

    [Template("Traps/StoneExplosion")]
    private static SceneObject Build()
    {
        var made = new SceneObject("StoneExplosion");
        // Longer than the longest life below, .6 for the dust, so that no particle is cut off by
        // the removal.
        made.Add(new StoneExplosion { timeToLive = .7f });
        Spray.Add(made, 12, dust =>
        {
            dust.cloud = Clouds.Stone(13);
            dust.life = new(.35f, .6f);
            dust.speed = new(2, 7);
            dust.slant = .6f;
            dust.drag = 7;
        });
        Spray.Add(made, 12, splinters =>
        {
            splinters.sprite = "Particles/Shard";
            splinters.sortingLayer = "Effects";
            splinters.life = new(.3f, .5f);
            splinters.speed = new(3, 5);
            splinters.direction = new(25, 155);
            splinters.pull = new(0, -16);
        });
        return made;
    }

    /// <summary>
    /// The countdown takes timeToLive as it stands at the start, so a later change to the field has
    /// no effect. Whoever makes the object needn't keep hold of it or remove it.
    /// </summary>
    protected override void Started() => Object.Destroy(timeToLive);
}

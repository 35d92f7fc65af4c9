public sealed partial class GrenadeProp
{
    private const float StoneRadius = .9f;                          // units
    private const float FoeRadius = 1.4f, FoeFuse = .8f;            // units; seconds

    /// <summary>A grenade that a foe throws. Its fuse leaves the hero time to get away.</summary>
    internal static SceneObject OfFoe(string key, Damage damage) => Build(key, damage, FoeRadius, FoeFuse);

    /// <summary>A stone that a foe throws. It breaks where it lands, without fire, soot or a flash.</summary>
    internal static SceneObject OfStone(float damage, string key = "Stone")
    {
        var made = Build(key, new() { value = damage }, StoneRadius, fuse: 0);
        var stone = made.Get<GrenadeProp>()!;
        stone.explosionTemplate = Template.Get("Blasts/Rubble");
        stone.explosionSoot = null;
        stone.explosionSound = "Foes/StoneLands";
        stone.vibrationSetting = default;
        made.Find("ExplosionLight")!.Get<LightSource>()!.enabled = false;
        return made;
    }
}

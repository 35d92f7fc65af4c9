public sealed partial class GrenadeProp
{
    private const float StoneRadius = .9f;                          // units

    /// <summary>A stone that a foe throws. It breaks where it lands, without fire, soot or a flash.</summary>
    internal static SceneObject OfStone(float damage)
    {
        var made = Build("Stone", new() { value = damage }, StoneRadius, fuse: 0);
        var stone = made.Get<GrenadeProp>()!;
        stone.explosionTemplate = Template.Get("Blasts/Rubble");
        stone.explosionSoot = null;
        stone.explosionSound = "Foes/StoneLands";
        stone.vibrationSetting = default;
        made.Find("ExplosionLight")!.Get<LightSource>()!.enabled = false;
        return made;
    }
}

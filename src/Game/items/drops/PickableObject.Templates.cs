/// <summary>How everything looks that lies about to be taken.</summary>
public partial class PickableObject
{
    private const float Radius = .3f;                               // units
    private const int Sizes = 5;

    private static readonly Color Gold = Colors.Parse("fbe98a"), Paper = Colors.Parse("d8cda4"), Plain = Colors.Parse("b9c7d9");

    [Template("Data/TemplateItems/Money")]
    private static SceneObject BuildMoney() => BuildPile<Money>("Money", Gold);

    [Template("Data/TemplateItems/Intelligence")]
    private static SceneObject BuildIntelligence() => BuildPile<Intelligence>("Evidence", Paper);

    [Template("Data/TemplateItems/DroppableItem")]
    private static SceneObject BuildItem() => Build<PickableObject>("Item", Plain, item => item.invtoryItem = item.Object.Add<InventoryItem>());

    [Template("Particles/Gain")]
    private static SceneObject BuildParticles()
    {
        var made = new SceneObject("Gain");
        made.Add<Particles>(p => (p.sortingLayer, p.isLit, p.burst, p.life, p.speed, p.direction, p.area, p.pull) =
            ("Effects", false, 9, new(.3f, .7f), new(.6f, 1.6f), new(50, 130), new(.25f, .1f), new(0, -1.5f)));
        return made;
    }

    private static SceneObject BuildPile<T>(string name, Color color) where T : PickablePile, new() =>
        Build<T>(name, color, pile => pile.sprites = [.. Enumerable.Range(1, Sizes).Select(size => $"Icons/{name}_{size}")]);

    /// <param name="name">Also that of its sound among "Gains".</param>
    private static SceneObject Build<T>(string name, Color color, Action<T> set) where T : PickableObject, new()
    {
        var made = new SceneObject(name) { tag = "Pickup", layer = "Pickup" };
        made.Add<SpriteView>(v => v.sortingLayer = "Player");
        made.Add<GroundShadow>(s => (s.radius, s.blocksLight) = (Radius, false));
        made.Add<CircleCollider>(c => (c.radius, c.isTrigger) = (Radius, true));
        made.Add<SpriteOutline>(o => o.color = color);
        set(made.Add<T>(p => (p.pickUpParticles, p.particlesColor, p.pickUpSounds) = (Template.Get("Particles/Gain"), color, "Gains/" + name)));
        return made;
    }
}

/// <summary>How everything looks that lies about to be taken.</summary>
public partial class PickableObject
{
    private const float Radius = .3f, ShineRadius = .9f;            // units
    private const int Sizes = 5;

    internal static readonly Color Gold = Colors.Parse("fbe98a");
    private static readonly Color Paper = Colors.Parse("f7f1d6"), Plain = Colors.Parse("b4dcec");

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
        AddGlints(made, p => (p.burst, p.life, p.speed, p.direction, p.drag) = (9, new(.35f, .7f), new(1, 3), new(30, 150), 3));
        return made;
    }

    /// <summary>Little stars, seen also in the dark and behind furniture.</summary>
    internal static Particles AddGlints(SceneObject to, Action<Particles> set) => to.Add<Particles>(glints =>
    {
        (glints.sprite, glints.sortingLayer, glints.isLit, glints.area) = ("Effects/Glint", "Effects", false, new(.22f, .1f));
        set(glints);
    });

    private static SceneObject BuildPile<T>(string name, Color color) where T : PickablePile, new() => Build<T>(name, color, pile =>
    {
        pile.sprites = [.. Enumerable.Range(1, Sizes).Select(size => $"Icons/{name}_{size}")];
        pile.Get<SpriteView>()!.nearer = Radius;                    // it is small: things beside it must not cover it
    });

    /// <param name="name">Also that of its sound among "Gains".</param>
    private static SceneObject Build<T>(string name, Color color, Action<T> set) where T : PickableObject, new()
    {
        var made = new SceneObject(name) { tag = Tags.Pickup, layer = Layers.Pickup };
        made.Add<SpriteView>(v => v.sortingLayer = "Player");
        made.Add<GroundShadow>(s => (s.radius, s.blocksLight) = (Radius, false));
        made.Add<CircleCollider>(c => (c.radius, c.isTrigger) = (Radius, true));
        made.Add<SpriteOutline>(o => o.color = Gold);
        ShortVisual.Shine(made, color, ShineRadius, intensity: .35f);
        AddGlints(made, p => (p.color, p.isLooping, p.duration, p.rate, p.life, p.speed, p.direction) = (color, true, 60, 1.3f, new(.35f, .6f), new(.5f, 1), 90));
        set(made.Add<T>(p => (p.pickUpParticles, p.particlesColor, p.pickUpSounds) = (Template.Get("Particles/Gain"), color, "Gains/" + name)));
        return made;
    }
}

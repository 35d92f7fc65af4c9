/// <summary>The templates of all pickups.</summary>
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
        AddGlints(made, p =>
        {
            p.burst = 9;
            p.life = new(.35f, .7f);
            p.speed = new(1, 3);
            p.direction = new(30, 150);
            p.drag = 3;
        });
        return made;
    }

    /// <summary>Adds glints that are visible in the dark and behind furniture.</summary>
    internal static Particles AddGlints(SceneObject to, Action<Particles> set) => to.Add<Particles>(glints =>
    {
        glints.sprite = "Effects/Glint";
        glints.sortingLayer = "Effects";
        glints.isLit = false;
        glints.area = new(.22f, .1f);
        set(glints);
    });

    private static SceneObject BuildPile<T>(string name, Color color) where T : PickablePile, new() =>
        Build<T>(name, color, pile => pile.sprites = [.. Enumerable.Range(1, Sizes).Select(size => $"Icons/{name}_{size}")]);

    /// <param name="name">The object's name, which also names its sound in "Gains".</param>
    private static SceneObject Build<T>(string name, Color color, Action<T> set) where T : PickableObject, new()
    {
        var made = new SceneObject(name) { tag = Tags.Pickup, layer = Layers.Pickup };
        made.Add<SpriteView>(v => v.sortingLayer = "Player");
        var order = made.Add(new SpriteOrder { isStatic = false, isCallUpdateOrder = true });
        made.Add<GroundShadow>(s =>
        {
            s.radius = Radius;
            s.blocksLight = false;
        });
        made.Add<CircleCollider>(c =>
        {
            c.radius = Radius;
            c.isTrigger = true;
        });
        made.Add<SpriteOutline>(o => o.color = Gold);
        ShortVisual.Shine(made, color, ShineRadius, intensity: .35f);
        AddGlints(made, p =>
        {
            p.color = color;
            p.isLooping = true;
            p.duration = 60;
            p.rate = 1.3f;
            p.life = new(.35f, .6f);
            p.speed = new(.5f, 1);
            p.direction = 90;
        });
        set(made.Add<T>(p =>
        {
            p.spriteOrder = order;
            p.addOrderView = 1;                                     // before its neighbours, but not before the hero
            p.pickUpParticles = Template.Get("Particles/Gain");
            p.particlesColor = color;
            p.pickUpSounds = "Gains/" + name;
        }));
        return made;
    }
}

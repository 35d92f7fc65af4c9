/// <summary>
/// The plain shots that many share: the heroes' are "HeroShots", those of their foes "Shots". A shot of one kind or family is a template in that
/// kind's file, built with <see cref="OfFoe"/> or <see cref="OfHero"/>. Pictures look to the right; a turned shot shows them turned.
/// </summary>
public partial class Bullet
{
    internal const float HeroRadius = .15f, FoeRadius = .12f;        // units that touch
    private const float LightRadius = 1.06f, LightIntensity = .6f;

    [Template("HeroShots/Gold")] private static SceneObject HeroGold() => OfHero("ShotGold", ShortVisual.Gold, "Gold");
    [Template("HeroShots/Pellet")] private static SceneObject HeroPellet() => OfHero("ShotPellet", ShortVisual.Gold, "Gold");
    [Template("HeroShots/Blue")] private static SceneObject HeroBlue() => OfHero("ShotBlue", ShortVisual.Blue, "Blue");
    [Template("HeroShots/Fire")] private static SceneObject HeroFire() => OfHero("ShotFire", ShortVisual.Gold, "Gold");
    [Template("HeroShots/Ice")] private static SceneObject HeroIce() => OfHero("ShotIce", ShortVisual.Blue, "Blue");
    [Template("HeroShots/Bone")] private static SceneObject HeroBone() => OfHero("ShotBone", ShortVisual.Gold, "Dust");
    [Template("HeroShots/Wave")] private static SceneObject HeroWave() => OfHero("ShotWave", ShortVisual.Blue, "Blue");
    [Template("HeroShots/StreakGold")] private static SceneObject StreakGold() => OfHero("StreakGold", ShortVisual.Gold, "Dust");
    [Template("HeroShots/StreakPale")] private static SceneObject StreakPale() => OfHero("StreakPale", ShortVisual.Blue, "Dust");

    [Template("Shots/Red")] private static SceneObject Red() => OfFoe("HostileRed", ShortVisual.Red, "Red");
    [Template("Shots/Blue")] private static SceneObject Blue() => OfFoe("HostileBlue", ShortVisual.Violet, "Blue");
    [Template("Shots/Violet")] private static SceneObject Violet() => OfFoe("HostileViolet", ShortVisual.Violet, "Violet");
    [Template("Shots/VioletBig")] private static SceneObject VioletBig() => OfFoe("HostileVioletBig", ShortVisual.Violet, "Violet");
    [Template("Shots/Sea")] private static SceneObject Sea() => OfFoe("HostileSea", ShortVisual.Sea, "Sea");
    [Template("Shots/SeaBig")] private static SceneObject SeaBig() => OfFoe("HostileSeaBig", ShortVisual.Sea, "Sea");
    [Template("Shots/Green")] private static SceneObject Green() => OfFoe("HostileGreen", ShortVisual.Green, "Green");
    [Template("Shots/Pellet")] private static SceneObject Pellet() => OfFoe("HostilePellet", ShortVisual.Red, "Dust");
    [Template("Shots/Fire")] private static SceneObject Fire() => OfFoe("HostileFire", ShortVisual.Red, "Red");
    [Template("Shots/Acid")] private static SceneObject Acid() => OfFoe("HostileAcid", ShortVisual.Green, "Green");
    [Template("Shots/Ice")] private static SceneObject Ice() => OfFoe("HostileIce", ShortVisual.Blue, "Blue");

    internal static SceneObject OfHero(string look, Color light, string impact) => Build<Bullet>(look, light, impact, HeroRadius, b => b.ServeHero());

    internal static SceneObject OfFoe(string look, Color light, string impact) => Build<Bullet>(look, light, impact, FoeRadius, b => b.ServeFoe());

    /// <param name="look">One of "Effects".</param>
    /// <param name="impact">One of "Impacts".</param>
    internal static SceneObject Build<T>(string look, Color light, string impact, float radius, Action<T> set) where T : Bullet, new() =>
        ShortVisual.InAir(look, made =>
    {
        ShortVisual.Shine(made, light, LightRadius, LightIntensity);
        made.Add<CircleCollider>(c =>
        {
            c.radius = radius;
            c.isTrigger = true;
        });
        made.Add<T>(bullet =>
        {
            bullet.impactAnimation = Template.Get("Impacts/" + impact);
            set(bullet);
            made.layer = bullet.all.Contains(Layers.Enemy) ? Layers.Shot : Layers.FoeShot;
        });
    });

    internal void ServeHero()
    {
        wall = LayerMask.Of(Layers.Wall);
        item = LayerMask.Of(Layers.Item);
        enemy = LayerMask.Of(Layers.Enemy);
        all = LayerMask.Of(Layers.Wall, Layers.Border, Layers.Item, Layers.Enemy);
        ignoreInObject = LayerMask.Of(Layers.Wall, Layers.Item, Layers.Player);
    }

    /// <summary>Sets the masks of an enemy's shot, which doesn't hit other enemies.</summary>
    internal void ServeFoe()
    {
        wall = LayerMask.Of(Layers.Wall);
        item = LayerMask.Of(Layers.Item);
        enemy = LayerMask.Of(Layers.Player);
        all = LayerMask.Of(Layers.Wall, Layers.Border, Layers.Item, Layers.Player);
        ignoreInObject = LayerMask.Of(Layers.Wall, Layers.Item);
    }
}

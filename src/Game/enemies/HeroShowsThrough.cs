/// <summary>Draws the hero, outlined, over an enemy that is big enough to hide him, for as long as he stands behind it.</summary>
public sealed class HeroShowsThrough : Component
{
    private const int AboveItsParts = 20;                           // steps of the sorting order
    private const byte SeenThrough = 128;                           // a fainter foe hides nobody, and the outline would give it away
    private static readonly Color Pale = Colors.Parse("f0e6c8");

    private UnitEnemy enemy = null!;
    private SpriteView ghost = null!;

    protected override void Started()
    {
        enemy = Get<UnitEnemy>()!;
        ghost = Object.Child("OutlinedHero").Add(new SpriteView("", "Player") { enabled = false, isLit = false, outline = Pale });
    }

    protected override void LateFrame()
    {
        var cover = enemy.spriteRenderer;
        ghost.enabled = false;
        if (!cover.enabled || enemy.isDead || PlayerManager.instancePlayer is not { exists: true, mainSprite: { enabled: true } hero } player) return;
        if (cover.color.A < SeenThrough || player.Feet.Y < enemy.Feet.Y || !cover.bounds.Contains(hero.bounds.center)) return;
        ghost.enabled = true;
        ghost.sprite = hero.sprite;
        ghost.flipX = hero.flipX;
        ghost.color = hero.color;
        ghost.order = cover.order + AboveItsParts;
        ghost.Object.position = hero.Object.position;
    }
}

/// <summary>A stone whose red sign burns for as long as the first enemy of its room lives.</summary>
public sealed class BossRoomStone : Component
{
    private const string Sign = "RedSign";
    private const float LightRadius = 2.4f;                         // units
    private static readonly Color Red = Colors.Parse("ff4a3c");

    private UnitEnemy? boss;

    [Template("Props/BossStone")]
    private static SceneObject Build()
    {
        var stone = Template.Get("Props/Boss/Stone").Plan();
        stone.Child(Sign, sign =>
        {
            var picture = PropPicture.Show(sign, "Props/Boss/Sign", "Player");
            picture.isLit = false;
            picture.Join(stone.GetBelow<SpriteView>()!);
            sign.Add(new LightSource { color = Red, radius = LightRadius, flicker = .15f, castsShadows = false });
        });
        stone.Add<BossRoomStone>();
        return stone;
    }

    public void OnBossDies() => Object.Find(Sign)?.SetActive(false);

    /// <summary>In a continued zone a beaten boss is switched off.</summary>
    protected override void Started()
    {
        boss = Room.Of(Object)?.enemiesContainer.GetBelow<UnitEnemy>(inactive: true);
        boss?.OnDie += OnBossDies;
        if (boss is { isDead: true } or { Object.isActive: false }) OnBossDies();
    }

    protected override void Destroyed() => boss?.OnDie -= OnBossDies;
}

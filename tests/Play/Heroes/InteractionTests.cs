/// <summary>What the hero uses when several things are in reach.</summary>
public sealed class InteractionTests : HeroTest
{
    // Things by name and distance, and which of them the key uses.
    [TestCase("chest .6, coin .1", "chest")]
    [TestCase("potion .1, coin .6", "coin")]
    [TestCase("potion .5, potion2 .2", "potion2")]
    [TestCase("bone .1, potion .5", "potion")]
    [TestCase("bone .5", "bone")]
    [TestCase("spent .1, potion .5", "potion")]
    [TestCase("chest 2", "")]
    public void One_key_uses_one_thing(string things, string used)
    {
        var log = new List<string>();
        foreach (var thing in things.Split(", "))
        {
            var parts = thing.Split(' ');
            float distance = float.Parse(parts[1], System.Globalization.CultureInfo.InvariantCulture);
            var made = SceneObject.Make(parts[0], at: Hero.Feet + new Vector2(distance, 0));
            bool isPickup = parts[0] is not "chest";
            made.tag = isPickup ? Tags.Pickup : Tags.Interactive;
            made.Add<CircleCollider>(c =>
            {
                c.radius = .1f;
                c.isTrigger = true;
            });
            if (isPickup) made.Add(new Lying(log)); else made.Add(new Standing(log));
        }
        game.Run(.1f);
        Assert.That(PlayerTriggerInteractiveObjects.isCanUseItem, Is.EqualTo(used != ""));
        Hands.Press(Key.E);
        game.Run(.1f);
        Assert.That(string.Join(' ', log), Is.EqualTo(used));
        if (used == "") return;
        (PlayerTriggerInteractiveObjects.currentSelectItem as Component)!.Object.Destroy();
        Hands.Press(Key.E);
        game.Run(.1f);
        Assert.That(log.Count(name => name == used), Is.EqualTo(1), "what is gone can't be used");
        Hero.HardDie();
        Hands.Press(Key.E);
        int before = log.Count;
        game.Run(.1f);
        Assert.That((log.Count, game.Faults.Count), Is.EqualTo((before, 0)));
    }

    private class Standing(List<string> log) : Component, IInteractiveItem
    {
        public Vector2 position => Object.position;
        public bool isActivate => Object.name == "spent";
        public void ShowOutline(bool isShown) { }
        public void Use(UnitPlayer player) => log.Add(Object.name);
    }

    private sealed class Lying(List<string> log) : Standing(log), IPickup
    {
        public ItemData? data => Object.name switch
        {
            "coin" => null,
            "bone" => DataBaseManager.GetItem("BoneArm"),
            _ => DataBaseManager.GetItem("Bandage"),
        };
    }
}

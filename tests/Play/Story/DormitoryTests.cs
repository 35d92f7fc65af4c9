using Localization;

/// <summary>The night nurse's errand, played with the use key.</summary>
public sealed class DormitoryTests : GameTest
{
    private protected override TestGame StartGame() => TestGame.InRoom("Dormitory");

    private StagedScene Scene => game.Room.Object.GetBelow<StagedScene>()!;

    [Test]
    public void Three_beds_tucked_in_breathe_with_the_rest_and_the_desk_gives_the_notes()
    {
        List<string> said = [];
        GameUIMessages.OnDisplayUnitText += (text, _, anchor) =>
            said.Add(new Rectangle(0, 0, 1920, 1080).Contains(CameraView.main!.ToScreen(anchor.position)) ? text : "out of sight");
        var desk = Scene.Find("Props/Dormitory/Desk").Get<QuestCloseObject>()!;
        var (restless, calm) = (Scene.FindAll("Props/Dormitory/RestlessBed"), Scene.FindAll("Props/Dormitory/Bed"));
        Assert.That((restless.Length, calm.Length), Is.EqualTo((3, 12)));
        game.RunUntil(() => said.Count == 2, within: 13);
        foreach (var bed in restless)
        {
            Assert.That(desk.isOpen, Is.False);
            game.Hero.Object.position += bed.position + new Vector2(0, bed.position.Y > game.Room.center.Y ? -1.25f : 1.25f) - game.Hero.Feet;
            game.Run(.7f);
            game.Press(Key.E);
        }
        var remarks = World.FindAll<UIUnitMessage>().ConvertAll(remark => remark.area);
        Assert.That(remarks, Has.Count.AtLeast(3), "each is seen for its whole time");
        var picture = new Rectangle(Point.Zero, Ui.pixels);
        Assert.That(remarks.TrueForAll(area => picture.Contains(area) && remarks.Count(area.Intersects) == 1), "and none covers another");
        game.RunUntil(() => desk.isOpen, within: 5);
        string[] lines = ["ThreeLeft", "TuckThemIn", "TwoLeft", "OneLeft", "NoneLeft"];
        Assert.That(said, Is.EqualTo(Scene.Remarks(lines).Select(id => LocalizationManager.GetText(id))));
        Assert.That(restless.Concat(calm).Select(bed => bed.Get<SpriteView>()!.sprite.Split(' ')[^1]).Distinct().Count(), Is.EqualTo(1), "one frame for all");
        Assert.That(GameAchievemntsController.data.GetIntValue("NightNotesItem"), Is.EqualTo(1));
    }

    [Test]
    public void The_tortoise_roams_unharmed_and_shuts_no_door()
    {
        var tortoise = Scene.Find("Figures/WanderingUnit").Get<WanderingUnit>()!;
        tortoise.SetDamage(new() { value = 100 }, tortoise.Center);
        tortoise.Die();
        float walked = 0;
        for (int second = 0; second < 60; second++)
        {
            var before = tortoise.Feet;
            game.Run(1);
            walked += Vector2.Distance(before, tortoise.Feet);
            Assert.That(game.Room.IsPointWithinRoom(tortoise.Feet));
        }
        Assert.That(walked, Is.GreaterThan(15));
        Assert.That((tortoise.isDead, game.Room.isComplete), Is.EqualTo((false, true)));
    }
}

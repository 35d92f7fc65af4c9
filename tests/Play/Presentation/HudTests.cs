/// <summary>The instruments show what the hero has, in the steps and sizes that players read.</summary>
public sealed class HudTests : StageWorld
{
    [Test]
    public void TheEyeFollowsTheMind()
    {
        Scenes.Load("HudTest");
        Play(3);
        Assert.That(World.Find<UIMindView>()!.level, Is.EqualTo(3));
        Assert.That(World.Find<UIMindView>()!.Get<Image>()!.sprite, Is.EqualTo("Ui/Mind_3"));
    }
}

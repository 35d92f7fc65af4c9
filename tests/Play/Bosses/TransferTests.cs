/// <summary>How the glass lung becomes the bed.</summary>
public sealed class TransferTests : ArenaTest
{
    [Test]
    public void The_bed_gets_up_facing_the_other_way_and_the_doors_stay_shut_in_between([Values(-3, 3)] float beside)
    {
        game.Hero.invulnerability.Hold(this);
        var lung = (ZombieBossOctopus)game.Spawn(nameof(ZombieBossOctopus), lane + new Vector2(beside, 0));
        lung.Die();
        game.RunUntil(() =>
        {
            game.Room.CheckComplete();
            Assert.That(game.Room.isLiveMonsters || game.Room.isBlockedDoorInRoom);
            return lung.diedCompletely;
        }, within: 3);
        var bed = game.Room.enemyList.OfType<ZombieBossSpider>().Single();
        bool facesLeft = beside > 0;
        Assert.That((lung.spriteRenderer.flipX, bed.spriteRenderer.flipX), Is.EqualTo((facesLeft, !facesLeft)));
        Assert.That(bed.Center.X > lung.Center.X, Is.EqualTo(facesLeft));
        Assert.That(game.Room.pickableItemsContainer.children, Is.Empty, "the loot comes with the second form");

        bed.hitAnimationChance = 100;
        bed.SetDamage(new() { value = 1 }, bed.Center);
        game.Run(.3f);
        Assert.That((lung.exists, bed.currentState is ZombieBossSpiderRespawn, bed.spriteRenderer.enabled), Is.EqualTo((false, true, true)));
        game.RunUntil(() => bed.currentState is not ZombieBossSpiderRespawn, within: 2);
    }

    /// <summary>As Noden's conch lets him.</summary>
    [Test]
    public void If_the_hero_leaves_in_between_the_bed_gets_up_when_he_is_back()
    {
        game.Hero.invulnerability.Hold(this);
        game.Spawn(nameof(ZombieBossOctopus), lane).Die();
        game.Step();
        game.Room.enemiesContainer.SetActive(false);
        game.Run(1);
        Assert.That(ZoneSaveHelper.GetRoomSaveDataOfRoom(game.Room).isLiveMonsters, "a save knows that the fight goes on");
        game.Room.enemiesContainer.SetActive(true);
        game.Run(3);
        Assert.That(game.Room.enemyList.FindAll(foe => foe.exists).ConvertAll(foe => foe.GetType()), Is.EqualTo(new[] { typeof(ZombieBossSpider) }));
    }
}

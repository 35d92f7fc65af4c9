/// <summary>How heroes die, and come back.</summary>
public sealed class DeathTests
{
    [TestCase(DeathReasons.Wounds, "Die", 0)]
    [TestCase(DeathReasons.Acid, "DieAcid", 0)]
    [TestCase(DeathReasons.Fire, "DieFire", 0)]
    [TestCase(DeathReasons.Poison, "DiePoison", 0)]
    [TestCase(DeathReasons.Mental, "DieMental", 0)]
    [TestCase(DeathReasons.Electrical, "DieElectrical", 0)]
    [TestCase(DeathReasons.Ice, "DieIce", 0)]
    [TestCase(DeathReasons.Parasite, "Die", 3.5f)]
    public void EachReasonHasItsDeathAndOnlyParasitesAreSeenFirst(DeathReasons reason, string clip, float screenAfter)
    {
        var game = new HeroWorld();
        int screens = 0;
        game.hero.OnDie += () => screens++;
        game.hero.HardDieWithReason(reason);
        game.hero.HardDie();
        game.Step();
        Assert.That((game.hero.isDead, game.hero.anim.Clip, screens), Is.EqualTo((true, clip, screenAfter == 0 ? 1 : 0)));
        game.Run(4);
        Assert.That((screens, game.hero.body.isFixed), Is.EqualTo((1, true)));
        Hands.Hold(Key.D);
        var place = game.hero.Center;
        game.Run(.2f);
        Assert.That(game.hero.Center, Is.EqualTo(place));
        Assert.That(game.faults, Is.Empty);
    }

    // The hit, and what is left of health and mind when he stands again.
    [TestCase(DamageType.Physical, 10, 60)]
    [TestCase(DamageType.Mental, 10, 90)]
    public void AThingGivesHisLifeBack(DamageType type, float health, float mind)
    {
        var game = new HeroWorld();
        game.room.Build(RoomNames.Get("Crypt/Descent"), 1);
        game.Wear("Ankh");
        game.hero.OnResurrect += start => start();
        game.hero.playerStatsManager!.AddStatValue(UnitStat.Mind, -40);
        game.hero.DebugDie(type);
        game.Run(.05f);
        Assert.That((game.hero.isDead, game.hero.inventory!.equipmentSlots.Exists(slot => slot.item != null)), Is.EqualTo((true, false)));
        game.RunUntil(() => !game.hero.isDead, within: 2);
        Assert.That((game.Health, game.Mind, game.hero.body.isFixed, game.hero.mainSprite.enabled), Is.EqualTo((health, mind, false, true)));
        Hands.Hold(Key.D);
        game.Run(.3f);
        Assert.That(game.State, Is.EqualTo("MovePlayer"));
        game.hero.DebugDie(DamageType.Physical);
        game.Run(2);
        Assert.That((game.hero.isDead, game.faults.Count), Is.EqualTo((true, 0)), "the second time he stays dead");
    }

    [Test]
    public void MindIsLostToHorrorsAloneAndGodsAreHitByNothingElse()
    {
        var game = new HeroWorld();
        UnitPlayer.debugInvulnerability = true;
        foreach (var type in new[] { DamageType.Fire, DamageType.Mental }) game.hero.SetDamage(new() { type = type, value = 4 }, default);
        game.Run(.1f);
        Assert.That((game.Health, game.Mind), Is.EqualTo((10f, 96f)));
    }

    [Test]
    public void AHeavyHitMayBreakSomething()
    {
        var game = new HeroWorld();
        var traumas = new HashSet<GlobalEffectName>();
        for (int i = 0; i < 60; i++)
        {
            bool isHeavy = i % 2 == 0;                              // a quarter of his health is what it takes
            game.hero.SetDamage(new() { value = isHeavy ? 2.5f : 2.4f }, default);
            game.Run(.04f);
            var found = game.hero.effectsManager.GetGlobalEffects();
            Assert.That(isHeavy || found.Count == 0, Is.True);
            traumas.UnionWith(found.Select(effect => effect.name));
            game.hero.effectsManager.HardRemoveAllEffects(exceptGlobal: false);
            game.hero.playerStatsManager!.PushHealthToLimit();
        }
        Assert.That(traumas, Is.Not.Empty);
    }
}

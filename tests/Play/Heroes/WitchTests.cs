/// <summary>What the player's keys make of the Witch.</summary>
public sealed class WitchTests() : HeroTest(HeroType.Witch)
{
    private static int Tiles => World.FindAll<WitchTeleportTrackTile>().Count(tile => tile.Object.isActive);

    [SetUp]
    public void StopRegeneration() => Hero.playerStatsManager!.SetStatValue(UnitStat.EnergyRegeneration, 0);

    // What is left of her energy, what the foe within reach loses at once, and whether it freezes.
    [TestCase(Key.C, 1, 3, false), TestCase(Key.F, 10, 1, true)]
    public void A_spell_strikes_all_around_her_but_not_her(Key key, float energy, float loss, bool freezes)
    {
        var (near, far) = (game.Foe(8.5f, 6), game.Foe(13, 6));
        game.Press(key);
        game.Run(.1f);
        Assert.That((Energy, 100 - near.Health, far.Health, Hero.Health), Is.EqualTo((energy, loss + (freezes ? 0 : 1), 100f, 9f)));
        Assert.That((State, Hero.anim.clip, Hero.isKillsParasites), Is.EqualTo(("IdlePlayer", "CastSide", false)));
        game.Run(.9f);
        Assert.That((near.isFrozen, far.isFrozen, Hero.isFrozen), Is.EqualTo((freezes, false, false)));
        Assert.That(Hero.Object.GetBelow<WitchSpellEffect>(), Is.Null);
    }

    [Test]
    public void Fire_and_ice_share_one_pause_and_exactly_enough_energy_will_do()
    {
        Wear("BoneArm");
        SetEnergy(11);
        game.Press(Key.F);
        Hands.Hold(Key.C);
        game.Run(.4f);
        Assert.That((Energy, Hero.spell3.isAvailable), Is.EqualTo((5f, false)));
        game.Run(.2f);
        Assert.That((Energy, Hero.inventory!.specialSlot.item), Is.EqualTo((0f, (object?)null)), "the last bone is as cheap as the others");
    }

    [TestCase(false), TestCase(true)]
    public void A_bone_flies_where_she_aims_and_ice_throws_none(bool byController)
    {
        Wear("BoneArm");
        var foe = game.Foe(6, 6);
        game.Press(Key.F);
        game.Run(.6f);
        Assert.That(Hero.inventory!.specialSlot.item, Is.Not.Null);
        Use(byController, Key.C, PadControl.LeftTrigger, new(-1, 0));
        game.Run(1);
        Assert.That((foe.Health, Energy, Hero.faceDirection, Hero.Health), Is.EqualTo((94f, 5f, Direction4.Left, 9f)));
    }

    [TestCase(false), TestCase(true)]
    public void She_glides_unseen_and_unhurt_through_a_cupboard_and_burns_who_stands_in_the_way(bool byController)
    {
        game.Block(Layers.Item, 7.5f, 5.5f, height: 2);
        var foe = game.Foe(9, 6);
        Use(byController, Key.Space, PadControl.RightTrigger, new(-1, 0));
        game.Run(.3f);
        Hero.SetDamage(new() { value = 1 }, default);
        Assert.That((Hero.mainSprite.enabled, Tiles > 4), Is.EqualTo((false, true)));
        game.RunUntil(() => State == "IdlePlayer", within: .4f);
        Assert.That(Hero.Center.X, Is.EqualTo(6).Within(.05f));
        Assert.That((Hero.mainSprite.enabled, Tiles, Energy, Hero.Health), Is.EqualTo((true, 0, 6f, 9f)));
        Assert.That(100 - foe.Health, Is.InRange(.75f, 3 * .75f), "each tile under it once");
    }

    [Test]
    public void Against_a_wall_she_stays_and_lays_no_track()
    {
        game.Block(Layers.Wall, 10.75f, 6, height: 4);
        Use(false, Key.Space, default, new(1, 0));
        Assert.That(game.ComesTo(() => Tiles > 0 || State == "IdlePlayer", within: .3f), Is.False);
        game.RunUntil(() => State == "IdlePlayer", within: .3f);
        Assert.That(Hero.Center, Is.EqualTo(new Vector2(10, 6)));
    }

    [TestCase(.03f), TestCase(.2f)]
    public void A_glide_that_is_cut_short_leaves_her_in_sight_and_outside_the_furniture(float after)
    {
        game.Block(Layers.Item, 12, 5.5f, width: 2, height: 2);
        Use(false, Key.Space, default, new(1, 0));
        game.Run(after);
        Hero.SetIdleState();
        Assert.That(Hero.Center.X, Is.Not.InRange(11, 13));
        Assert.That(game.ComesTo(() => !Hero.mainSprite.enabled || Tiles > 0 || Hero.IsInvulnerable(), within: 1), Is.False);
    }

    [Test]
    public void Only_an_empty_weapon_loads_and_a_slow_one_is_seen_to_until_it_is_full()
    {
        Wear("Moon_Mirror");
        var mirror = Hero.rangedWeapon!;
        game.Press(Key.UpArrow);
        game.Run(1.3f);
        game.Press(Key.R);
        Assert.That(mirror.isReloading, Is.False);
        Hands.Hold(Key.UpArrow);
        game.RunUntil(() => mirror.isReloading, within: 3);
        Hands.Release(Key.UpArrow);
        game.RunUntil(() => Hero.anim.clip == "IsReloadUp", within: .2f);
        game.RunUntil(() => Hero.anim.clip != "IsReloadUp", within: 3);
        Assert.That((mirror.parameters.currentAmmoCount, Hero.anim.clip), Is.EqualTo((3, "IdleUp")));
    }

    private void Use(bool byController, Key key, PadControl trigger, Vector2 way)
    {
        if (byController)
        {
            Hands.Hold(trigger);
            game.Step();
            Hands.RightStick(way.X, way.Y);
            game.Run(.1f);
            Hands.RightStick(0, 0);
            Hands.Release(trigger);
        }
        else
        {
            PointAt(Hero.Center + way * 3);
            Hands.Press(key);
        }
        game.Step();
        game.Step();
    }
}

/// <summary>Damage areas, lightning poles, what blasts leave, and the harmless things.</summary>
public sealed class HazardTests : TrapTest
{
    [TestCase("Traps/ColdDraught", 4), TestCase("Objects/Pools/Acid", 4), TestCase("Traps/HotPipe", 3)]
    public void It_bites_once_a_second_and_an_area_forgets_who_left(string path, int bites)
    {
        Lay<Component>(path);
        StandAt(Spot, 2.2f);
        StandAt(Away, .1f);
        StandAt(Spot, .1f);
        Assert.That(Harm, Is.EqualTo(bites * .5f));
    }

    [Test]
    public void A_hot_pipe_spares_foes_and_does_not_count_an_invulnerable_hero()
    {
        Lay<DamagingItem>("Traps/HotPipe");
        var foe = Foe(Spot + new Vector2(.5f, 0), isAwake: true);
        game.Hero.invulnerability.Hold(this);
        StandAt(Spot - new Vector2(.3f, 0), .3f);
        game.Hero.invulnerability.Release(this);
        game.Run(.1f);
        Assert.That((Harm, IsHurt(foe)), Is.EqualTo((.5f, false)));
    }

    [Test]
    public void A_pole_warns_strikes_once_in_each_cycle_and_begins_anew_with_the_room()
    {
        var pole = Lay<ElectroTrap>("Props/LightningPole");
        StandAt(Spot + Vector2.UnitX, 0);
        game.RunUntil(() => pole.damageArea.isActive, within: 2);
        game.Run(.4f);
        Assert.That(Harm, Is.Zero);
        game.RunUntil(() => !pole.damageArea.isActive, within: 1.2f);
        Assert.That(Harm, Is.EqualTo(1));
        game.RunUntil(() => pole.damageArea.isActive, within: 2);
        LeaveAndReturn();
        Assert.That(pole.damageArea.isActive, Is.False);
    }

    [Test]
    public void A_broken_pole_bursts()
    {
        var pole = Lay<RoomProperty>("Props/LightningPole");
        var foe = Foe(Spot + Vector2.UnitX, isAwake: false);
        pole.SetDamage(new() { value = 6 }, Spot);
        game.Run(.1f);
        Assert.That(IsHurt(foe));
    }

    [Test]
    public void An_acid_barrel_leaves_some_of_its_puddles_and_they_bite()
    {
        var barrel = Lay<AcidBarrel>("Props/AcidBarrel");
        barrel.itemProperty.Die();
        game.Run(2);
        Assert.That(barrel.acids.Select(acid => acid.isActiveInScene).ToArray(), Is.Ordered.Descending.And.Contains(true).And.Contains(false));
        StandAt(barrel.acids[0].position, .1f);
        Assert.That(Harm, Is.Positive);
    }

    [TestCase(0f), TestCase(2f)]
    public void Burning_ground_goes_out_even_while_it_still_grows(float seconds)
    {
        for (int use = 0; use < 2; use++)
        {
            var fire = game.Zone.ZoneObjectPool.GetObject<FireAreaVFX>(Template.Get("Blasts/Burning"));
            fire.Object.position = Spot;
            fire.Destroy(seconds);
            game.Run(seconds * .9f);
            var scales = fire.sprites.Where(flame => flame.enabled).Select(flame => flame.Object.localScale.X);
            if (seconds > 0) Assert.That(scales, Is.Not.Empty.And.All.EqualTo(1));
            game.RunUntil(() => !fire.Object.isActive, within: 1);
        }
    }

    [Test]
    public void A_cold_brazier_lights_for_the_hero_and_stays_lit()
    {
        var fire = Lay<RoomItem>("Props/ColdBrazier").Object.Find("Fire")!;
        Foe(Spot + new Vector2(2, 0), isAwake: true);
        game.Run(.1f);
        Assert.That(fire.isActive, Is.False);
        StandAt(Spot - new Vector2(5, 0), .1f);
        StandAt(Away, .1f);
        Assert.That(fire.isActive);
    }

    [Test]
    public void Maggots_hide_from_a_near_hero_until_he_is_well_away()
    {
        var maggots = Lay<Maggots>("Objects/Maggots");
        foreach (var (distance, clip) in new[] { (2, "Idle"), (1, "Enter"), (2, "Enter"), (4, "Leave") })
        {
            StandAt(Spot + new Vector2(distance, 0), .1f);
            Assert.That(maggots.animator.clip, Is.EqualTo(clip));
        }
    }
}

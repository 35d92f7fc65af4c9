public sealed class AltarTests : LootTest
{
    private UnitStatsManager Stats => game.Hero.playerStatsManager!;

    private Altar UseAltar(string name)
    {
        var altar = Put<Altar>("Altars/" + name, Middle);
        StandAt(Middle - new Vector2(0, .7f));
        game.Run(.2f);
        game.Press(Key.E);
        return altar;
    }

    [TestCase("Dagon", GlobalEffectName.DagonCurse, UnitStat.HealthLimit, 3, "Tide_Ring")]
    [TestCase("Cthulhu", GlobalEffectName.CthulhuCurse, UnitStat.RangedAtkDamage, .4f, "Dream_Stone")]
    [TestCase("Nyarlathotep", GlobalEffectName.NyarlathotepCurse, UnitStat.MovementSpeed, .6f, "Sand_Mask")]
    [TestCase("ShubNiggurath", GlobalEffectName.ShubNiggurathCurse, UnitStat.EnergyLimit, -4, "Kids_Horn")]
    [TestCase("Azathoth", GlobalEffectName.AzathothCurse, UnitStat.Sight, -.5f, "Flute_Splinter")]
    [TestCase("OldOnes", GlobalEffectName.OldOnesBlessing, UnitStat.FrostResist, 12, null)]
    [TestCase("OtherGods", GlobalEffectName.AnotherGodsBlessing, UnitStat.EnergyRegeneration, .5f, null)]
    public void A_lasting_gift_comes_after_half_a_second_and_its_item_can_be_taken_once(
        string name, GlobalEffectName effect, UnitStat stat, float change, string? item)
    {
        float before = Stats.GetStatTotalValue(stat, unclamped: false);
        var altar = UseAltar(name);
        game.Run(.35f);
        Assert.That(game.Hero.effectsManager.IsGlobalEffect(effect), Is.False);
        Assert.That(altar.Object.GetBelow<PickableObject>(), Is.Null);
        game.Run(1);
        Assert.That(game.Hero.effectsManager.IsGlobalEffect(effect));
        Assert.That(Stats.GetStatTotalValue(stat, unclamped: false) - before, Is.EqualTo(change).Within(.001f));
        Assert.That(altar.lightBeam.localScale.X, Is.InRange(6, 6.17f));
        game.Press(Key.E);
        Assert.That(Carried.allItems.Select(slot => slot.item?.data.Id).OfType<string>(), Is.EqualTo(item == null ? [] : new[] { item }));

        altar.Object.SetActive(false);
        altar.Object.SetActive(true);
        game.Run(2);
        Assert.That(altar.Object.GetBelow<PickableObject>(), Is.Null);
        Assert.That(altar.altarAnimator.clip, Is.EqualTo("Start"));
    }

    [TestCase("Blood", UnitStat.Health, 10, UnitStat.Mind, 35)]
    [TestCase("Silence", UnitStat.Mind, 90, UnitStat.Energy, 4)]
    public void A_trade_is_made_once_even_when_the_room_is_left_at_once(string name, UnitStat gained, float upTo, UnitStat paid, float downTo)
    {
        Stats.SetStatValue(UnitStat.Health, 2);
        Stats.SetStatValue(UnitStat.Mind, 50);
        var altar = UseAltar(name);
        Reenter();
        game.Run(.6f);
        Assert.That(Stats.GetStatTotalValue(paid, unclamped: false), Is.EqualTo(downTo).Within(.5f));
        Reenter();
        game.Run(1);
        Assert.That(Stats.GetStatTotalValue(gained, unclamped: false), Is.EqualTo(upTo).Within(.5f));

        void Reenter()
        {
            altar.Object.SetActive(false);
            altar.Object.SetActive(true);
        }
    }
}

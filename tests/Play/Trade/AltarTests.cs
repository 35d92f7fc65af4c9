public sealed class AltarTests : LootTest
{
    private UnitStatsManager Stats => game.Hero.playerStatsManager!;

    private float Total(UnitStat stat) => Stats.GetStatTotalValue(stat, unclamped: false);

    private Altar UseAltar(string name)
    {
        var altar = Put<Altar>("Altars/" + name, Middle);
        StandAt(Middle - new Vector2(0, .7f));
        game.Run(.2f);
        game.Press(Key.E);
        return altar;
    }

    [TestCase("Dagon"), TestCase("Cthulhu"), TestCase("Nyarlathotep"), TestCase("ShubNiggurath"), TestCase("Azathoth")]
    [TestCase("OldOnes"), TestCase("OtherGods")]
    public void A_lasting_gift_comes_after_half_a_second_and_its_item_can_be_taken_once(string name)
    {
        var altar = UseAltar(name);
        var gift = altar.globalEffect!;
        EffectFactory[] members = [.. gift.effects.Select(member => member?.effectFactory).OfType<EffectFactory>()];
        var before = members.Select(member => Total(member.stat)).ToArray();
        game.Run(.35f);
        Assert.That(game.Hero.effectsManager.IsGlobalEffect(gift.name), Is.False);
        Assert.That(altar.Object.GetBelow<PickableObject>(), Is.Null);
        game.Run(1);
        Assert.That(game.Hero.effectsManager.IsGlobalEffect(gift.name));
        Assert.That(members.Zip(before, (member, old) => Total(member.stat) - old), Is.EqualTo(members.Select(member => member.value)).Within(.001f));
        Assert.That(altar.lightBeam.localScale.X, Is.InRange(6, 6.17f));
        game.Press(Key.E);
        Assert.That(Carried.allItems.Select(slot => slot.item?.data.Id).OfType<string>(),
            Is.EqualTo(altar.itemSlot?.itemList!.items.Select(entry => entry.item!.Id) ?? []));

        altar.Object.SetActive(false);
        altar.Object.SetActive(true);
        game.Run(2);
        Assert.That(altar.Object.GetBelow<PickableObject>(), Is.Null);
        Assert.That(altar.altarAnimator.clip, Is.EqualTo("Start"));
    }

    [TestCase("Dagon", "Take the gift and the curse"), TestCase("OldOnes", "Take the blessing")]
    [TestCase("Blood", "Trade mind for health"), TestCase("Silence", "Trade energy for mind")]
    public void It_says_what_it_offers_until_one_is_chosen(string name, string offer)
    {
        var (altar, other) = (Put<Altar>("Altars/" + name, Middle), Put<Altar>("Altars/" + name, Middle));
        StandAt(Middle - new Vector2(0, .7f));
        game.Run(.2f);
        Assert.That(IsOffered(), Is.True);
        altar.Use(game.Hero);
        other.Disable();
        game.Run(.2f);
        Assert.That(IsOffered(), Is.False);

        bool IsOffered() => new SeenInterface().Texts.Contains(offer);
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

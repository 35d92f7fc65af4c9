public sealed class LootTests : FreshStart
{
    private static PickableItemListPosition[] Weighted(params int[] weights) =>
        Array.ConvertAll(weights, weight => new PickableItemListPosition { item = new SellableItemData(), probability = weight });

    private static int[] WeightsOf(ListPoint[] items) => Array.ConvertAll(items, item => item.probability);

    [TestCase(30, 20), TestCase(0, 100), TestCase(60, 60, 60), TestCase(100)]
    public void Each_entry_comes_as_often_as_it_weighs(params int[] weights)
    {
        const int Rolls = 20000;
        var items = Weighted(weights);
        var found = new int[items.Length];
        int nothing = 0;
        using (GameRandom.Scope(new(5)))
            for (int i = 0; i < Rolls; i++)
                if (PercentHelper.GetRandomItem(items) is { } item) found[Array.FindIndex(items, entry => entry.item == item)]++;
                else nothing++;
        int left = 100;
        for (int i = 0; i < items.Length; i++)
        {
            int expected = Math.Min(left, weights[i]);
            Assert.That(found[i] * 100f / Rolls, Is.EqualTo(expected).Within(expected == 0 ? 0 : 1.5f));
            left -= expected;
        }
        Assert.That(nothing * 100f / Rolls, Is.EqualTo(left).Within(left == 0 ? 0 : 1.5f));
    }

    [TestCase(new[] { 50 }, new[] { 100 }), TestCase(new[] { 30, 30 }, new[] { 50, 50 }), TestCase(new[] { 80, 40 }, new[] { 67, 33 })]
    [TestCase(new[] { 33, 33, 33 }, new[] { 34, 33, 33 }), TestCase(new int[0], new int[0]), TestCase(new[] { 0, 0 }, new[] { 50, 50 })]
    public void Weights_are_scaled_to_a_hundred(int[] weights, int[] expected)
    {
        var items = Weighted(weights);
        PercentHelper.AdjustItems(items);
        Assert.That(WeightsOf(items), Is.EqualTo(expected));
    }

    [TestCase(new[] { 70, 30, 20 }, new[] { 70, 10, 20 })]
    [TestCase(new[] { 100, 30, 20 }, new[] { 100, 0, 0 })]
    [TestCase(new[] { 20, 30, 20 }, new[] { 20, 60, 20 })]
    public void The_others_make_up_for_an_edited_weight(int[] weights, int[] expected)
    {
        var group = new PickableItemGroup { items = Weighted(weights) };
        group.UpdateSavedValues();
        group.savedPercents[0]--;
        group.AdjustGroup();
        Assert.That(WeightsOf(group.items), Is.EqualTo(expected));
        Assert.That(group.savedPercents, Is.EqualTo(expected));
    }

    [TestCase(3, 2, 1, 0), TestCase(10, 6, 3, 1), TestCase(0, 0, 0, 0), TestCase(150, 150, 0, 0)]
    public void Chests_are_divided_among_their_kinds(int chests, int common, int rare, int epic)
    {
        ZoneChestData[] kinds =
        [
            new() { type = ChestType.EpicChest, probability = 10 },
            new() { type = ChestType.CommonChest, probability = 60 }, new() { type = ChestType.RareChest, probability = 30 },
        ];
        PercentHelper.GetChestDataOfPrecents([.. kinds], chests);
        Assert.That((kinds[1].amount, kinds[2].amount, kinds[0].amount), Is.EqualTo((common, rare, epic)));
    }
}

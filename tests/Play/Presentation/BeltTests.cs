/// <summary>The bars of the HUD show the belt and the special slot, for the device in use.</summary>
public sealed class BeltTests : StageTests
{
    private static UIEquipPanel Panel => World.Find<UIBattleScreen>()!.equipPanel!;
    private static IEnumerable<string> Keys => Panel.equip.slots.Select(slot => slot.keyNameView.text);
    private static IEnumerable<string> Counts => Panel.equip.slots.Select(slot => slot.count.text);

    private static void Give(params string[] keys) => Array.ForEach(keys, key => ItemActionManager.TryAddItem(new(DataBaseManager.GetItem(key)!)));

    private void Tap(Vector2 at)
    {
        Devices.isTouch = true;
        Hands.MoveTo(at);
        Hands.Hold(PointerButton.Left);
        game.Run(.1f);
        Hands.Release(PointerButton.Left);
        game.Run(.1f);
    }

    private static void AssertNamesKeepApart()
    {
        const int Gap = 2;                                          // pixels
        Assert.That(new SeenInterface().TextFaults(), Is.Empty);
        foreach (var line in Panel.equip.slots.Select(slot => slot.keyNameView.inkArea).GroupBy(name => name.Y))
            foreach (var (left, right) in line.Zip(line.Skip(1))) Assert.That(right.Left - left.Right, Is.AtLeast(Gap), string.Join(' ', Keys));
    }

    [Test]
    public void The_bar_follows_what_is_found_used_and_moved()
    {
        Give("Chocolate", "Chocolate", "Coffee", "TNT");
        Assert.That(Counts, Is.EqualTo(new[] { "2", "1", "", "", "1" }));
        game.Press(Key.Digit1);
        game.Press(Key.Digit2);
        Assert.That(Counts, Is.EqualTo(new[] { "1", "", "", "", "1" }));
        var carried = game.Hero.inventory!;
        carried.ResolveItemDrop(new(Panel.equip.slots[0].indexSlot, carried), new(Panel.equip.slots[3].indexSlot, carried));
        Assert.That(Panel.equip.slots.Select(slot => slot.icoItem.enabled ? slot.icoItem.sprite : ""),
            Is.EqualTo(new[] { "", "", "", "Icons/Chocolate", "Icons/TNT" }));
        Assert.That(Panel.equip.slots[4].icoItem.spriteData!.sheet.page, Is.EqualTo("Interface"), "not the smaller icon of the floor");
        Assert.That(Panel.equip.slots.Select(slot => slot.canvasGroup.opacity), Is.EqualTo(new[] { .5f, .5f, .5f, 1, 1 }));
    }

    [Test]
    public void Each_number_key_uses_what_hangs_in_its_place([Range(0, 3)] int place)
    {
        Give("Chocolate", "Chocolate");
        var carried = game.Hero.inventory!;
        carried.ResolveItemDrop(new(Panel.equip.slots[0].indexSlot, carried), new(Panel.equip.slots[place].indexSlot, carried));
        game.Press(Key.Digit1 + place);
        Assert.That(Panel.equip.slots[place].count.text, Is.EqualTo("1"));
    }

    [Test]
    public void The_keys_are_named_for_the_device_in_use_and_long_names_keep_apart()
    {
        Assert.That(Keys, Is.EqualTo(new[] { "1", "2", "3", "4", "C" }));
        Hands.Press(PadControl.LeftStickButton);
        game.Run(.1f);
        Assert.That(Keys, Does.Contain("D-Right").And.Contain("LT"));
        Assert.That(Panel.equip.Object.isActive);
        AssertNamesKeepApart();
    }

    [TestCase(Key.Pad4, Key.Pad0), TestCase(Key.PageUp, Key.PageDown)]
    public void The_names_of_chosen_keys_keep_apart(Key last, Key special)
    {
        var keys = GlobalInputManager.getPlayerActionKey!;
        keys.Rebind(keys.belt4, last);
        keys.Rebind(keys.spell1, special);
        game.Screens.ShowUIElement(GameplayUIManager.Battle);
        game.Run(.1f);
        Assert.That(Keys, Does.Contain(ControlNames.Of(special)));
        AssertNamesKeepApart();
    }

    [Test]
    public void A_finger_gets_rings_that_use_the_belt_and_the_other_bar_catches_up_afterwards()
    {
        Give("Chocolate", "Coffee", "Coffee");
        Tap(new(900, 300));
        Assert.That((Panel.equip.Object.isActive, Panel.mobile.Object.isActive), Is.EqualTo((false, true)));
        foreach (var ring in Panel.mobile.slots[..2]) Tap(SeenInterface.PlaceOf(ring.Get<UiRect>()!));
        Assert.That(Panel.mobile.slots.Select(ring => ring.Object.isActive), Is.EqualTo(new[] { false, true, false, false }));
        Assert.That(Selection.Current, Is.Null);
        Hands.Press(PadControl.LeftStickButton);
        game.Run(.1f);
        Assert.That(Counts, Is.EqualTo(new[] { "", "1", "", "", "" }));
    }

    [TestCase("""{"use":{},"bag1":{"position":{"x":50,"y":50}}}""", 960, 540)]
    [TestCase("""{"bag1":null}""", 758.4f, 81)]
    [TestCase("{", 758.4f, 81)]
    public void Rings_stand_where_the_stored_layout_says_unless_it_is_damaged(string stored, float x, float y)
    {
        Preferences.SetText(TouchBattleScreenSettingItem.saveKey, stored);
        Panel.mobile.settingSlotPosition.LoadSetting();
        Tap(new(900, 300));
        Assert.That(Vector2.Distance(Panel.mobile.slots[0].Get<UiRect>()!.anchoredPosition, new(x, y)), Is.LessThan(.1f));
    }
}

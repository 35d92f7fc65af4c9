/// <summary>Plays the item windows as a player does, alone in the arena.</summary>
public abstract class ItemWindowTest : LootTest
{
    // the hero's slots
    protected const int Weapon = 0, Head = 3, Amulet = 6, Belt = 7, KeySlot = 11, Bag = 12;

    public enum Device { Mouse, Keys, Controller }

    protected static readonly Vector2 OutsideTheFrame = new(4, 4);

    protected static T Side<T>() where T : Component => World.Find<T>()!;

    protected static Vector2 PlaceOf(UIInventoryItemSlot slot) => SeenInterface.PlaceOf(slot.rect);

    /// <summary>The captions of the buttons below the open info panel.</summary>
    protected static string Buttons =>
        string.Join(", ", World.Find<ItemInfoPanel>()!.Object.GetAllBelow<Button>().Select(button => Widgets.LabelOf(button).text));

    protected static List<string> Seen => [.. new SeenInterface().Texts];

    protected string Shown => game.Screens.currentActiveelement;

    protected string OnTheFloor => string.Join(", ", Lying.Select(NameOf).Order());

    /// <summary>"12 Bandage x2, 13 Crowbar".</summary>
    protected static string Contents(Inventory inventory) => string.Join(", ", inventory.allItems.Index().Where(slot => slot.Item.isOccupied)
        .Select(slot => $"{slot.Index} {slot.Item.item!.data.Id}{(slot.Item.item.count > 1 ? " x" + slot.Item.item.count : "")}"));

    protected static void Lay(Inventory inventory, int slot, string key, int count = 1) =>
        Assert.That(inventory.TryPutItemToSlot(new(Item(key), count), slot), $"{key} doesn't fit slot {slot}");

    protected static void FillBag(Inventory inventory)
    {
        foreach (var slot in inventory.bagItems.FindAll(slot => slot.isFree)) Lay(inventory, inventory.GetIndexOf(slot), "GoatBell");
    }

    protected void Settle()
    {
        game.Run(.4f);                                              // two clicks apart make no double click
        game.Look();
    }

    protected void Click(Vector2 place)
    {
        Hands.MoveTo(place);
        Hands.Press(PointerButton.Left);
        game.Run(3 * TestGame.Frame);
    }

    protected void DoubleClick(UIInventoryItemSlot slot)
    {
        Settle();
        Click(PlaceOf(slot));
        Click(PlaceOf(slot));
    }

    protected void Grab(UIInventoryItemSlot slot, Vector2 to)
    {
        Hands.MoveTo(PlaceOf(slot));
        Hands.Hold(PointerButton.Left);
        game.Step();
        Hands.MoveTo(to);
        game.Step();
    }

    protected void LetGo()
    {
        Hands.Release(PointerButton.Left);
        game.Run(2 * TestGame.Frame);
    }

    protected void Drag(UIInventoryItemSlot slot, Vector2 to)
    {
        Grab(slot, to);
        LetGo();
    }

    protected void Push(Device device, Key key, PadControl control)
    {
        if (device == Device.Controller) Hands.Press(control);
        else Hands.Press(key);
        game.Run(3 * TestGame.Frame);
    }

    /// <summary>Clicks the slot, or walks to it by direction keys.</summary>
    protected void Select(Device device, UIInventoryItemSlot slot)
    {
        if (device == Device.Mouse) Click(PlaceOf(slot));
        for (int steps = 0; steps < 20 && !slot.isSelected; steps++)
        {
            var way = slot.rect.position - Selection.Current!.rect!.position;
            if (MathF.Abs(way.X) > MathF.Abs(way.Y))
                Push(device, way.X > 0 ? Key.RightArrow : Key.LeftArrow, way.X > 0 ? PadControl.DPadRight : PadControl.DPadLeft);
            else Push(device, way.Y > 0 ? Key.UpArrow : Key.DownArrow, way.Y > 0 ? PadControl.DPadUp : PadControl.DPadDown);
        }
        Assert.That(slot.isHighlighted, $"{device} doesn't reach slot {slot.id}");
    }

    /// <summary>Clicks the button or hint with this caption, or presses the key that it shows.</summary>
    protected void Choose(Device device, string caption)
    {
        var button = new SeenInterface().Controls.Find(control => control is Button && Widgets.LabelOf(control).text == caption);
        var label = button?.rect ?? new SeenInterface().Saying(caption);
        if (device == Device.Mouse)
        {
            Click(SeenInterface.PlaceOf(label));
            return;
        }
        switch (button?.Get<ActionKeyCap>()!.action ?? label.Object.GetAbove<UIDescriptionInputKey>()!.descriptionKey!.key)
        {
            case ActionDescriptionInputType.Use: Push(device, Key.E, PadControl.Action1); break;
            case ActionDescriptionInputType.Back: Push(device, Key.Escape, PadControl.Action2); break;
            case ActionDescriptionInputType.Space: Push(device, Key.Space, PadControl.Action3); break;
            default: Push(device, Key.Return, PadControl.Action4); break;
        }
    }

    protected void AssertBackInPlay()
    {
        Settle();
        Assert.That((Shown, game.IsPlayable, Clock.scale), Is.EqualTo((GameplayUIManager.Battle, true, 1f)));
        Assert.That(World.FindAll<UIDescriptionInputKey>(), Is.Empty, "hints are left over");
    }

    /// <summary>Every window shows exactly what its inventory holds, each item in its slot.</summary>
    protected static void AssertViewsMatch(string when = "")
    {
        foreach (var side in World.FindAll<LocalInventoryUIManager>().Where(side => side.paranetCanvas.enabled || side is not UIQuestInventoryWindow))
            foreach (var view in side.allItemSlots)
            {
                bool isSame = view.item?.data == view.slot.item?.data && view.item?.count == view.slot.item?.count;
                if (!isSame || (view.item != null && view.item.Object.parent != view.Object)) Assert.Fail($"{when}: slot {view.id} of {side} is shown wrong");
            }
    }
}

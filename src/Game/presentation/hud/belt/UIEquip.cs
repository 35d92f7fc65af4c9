/// <summary>The belt and the special slot for keys and controller, to the left of the weapon.</summary>
public sealed class UIEquip : QuickSlotBar<UIEquipSlot>
{
    private const int Top = -34;                                    // pixels from the lower right corner
    private const int SpecialNameWidth = 20;                        // pixels between the rounds and the name of the last belt slot
    private static readonly int[] Lefts = [-206, -176, -146, -116, -82];

    private static readonly InputActionType[] Actions =
        [InputActionType.Belt1, InputActionType.Belt2, InputActionType.Belt3, InputActionType.Belt4, InputActionType.Ability1];

    /// <summary>The slots and the names of their keys, in pixels from the picture's upper left corner.</summary>
    public Rectangle area
    {
        get
        {
            var slots = Get<UiRect>()!.area;
            return slots with { Y = slots.Y - Theme.LineHeight, Height = slots.Height + Theme.LineHeight };
        }
    }

    public static UIEquip Make(SceneObject parent)
    {
        var bar = parent.Element("Equip", rect => rect.Put(Lefts[0], Top, -Lefts[0], -Top, Spot.LowerRight)).Add<UIEquip>();
        int width = Lefts[^1] + Theme.SlotSize - Lefts[0];
        bar.Object.Add<SeeThrough>(glass => glass.shape = new(0, -Theme.LineHeight, width, Theme.SlotSize + Theme.LineHeight));
        bar.slots = [.. Lefts.Select((left, number) => UIEquipSlot.Make(bar.Object, left, Top, () => bar.ClickSlot(number)))];
        return bar;
    }

    /// <summary>
    /// Writes the names of the keys. When one is wider than its slot, every second name of the belt goes a line higher. The rounds of a large
    /// magazine reach to the middle of the special slot, so its name ends there or, if it is wide, has a line of its own.
    /// </summary>
    public void ChangeDevice(InputDeviceType device)
    {
        foreach (var (slot, action) in slots.Zip(Actions)) slot.SetKeyName(InputActionKeyName.GetKeyName(device, action));
        bool isCrowded = slots[..BeltSlots].Any(slot => Fonts.WidthOf(slot.keyNameView.text) > Theme.SlotSize);
        for (int number = 0; number < BeltSlots; number++) slots[number].PutKeyName(line: isCrowded ? 1 + number % 2 : 1);
        var special = slots[BeltSlots];
        if (Fonts.WidthOf(special.keyNameView.text) <= SpecialNameWidth) special.PutKeyName(line: 1, endsInMiddle: true);
        else special.PutKeyName(line: isCrowded ? 3 : 2);
    }

    protected override void Follow(Inventory carried)
    {
        base.Follow(carried);
        GlobalInputManager.OnChangeInputDevice += ChangeDevice;
        ChangeDevice(GlobalInputManager.currentInputDeviceType);
    }

    protected override void Leave(Inventory carried)
    {
        base.Leave(carried);
        GlobalInputManager.OnChangeInputDevice -= ChangeDevice;
    }
}

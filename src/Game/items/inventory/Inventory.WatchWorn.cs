/// <summary>Raises the equipment events for changes made from outside: a move on another inventory, a purchase into a slot, an item given away.</summary>
public sealed partial class Inventory
{
    /// <summary>
    /// When the result is disposed, whatever has changed of what is worn is told, and nothing
    /// else: a needless notice would break off a reload.
    /// </summary>
    public WornWatch WatchWorn() => new(this);

    public readonly struct WornWatch(Inventory inventory) : IDisposable
    {
        private readonly ItemData?[] before = Worn(inventory);

        public void Dispose()
        {
            var now = Worn(inventory);
            if (inventory.weaponSlots.Count > 0)
            {
                int weapon = inventory.equipmentSlots.IndexOf(inventory.weaponSlots[First]);
                if (now[weapon] != before[weapon]) inventory.RefreshCurrentWeapon();
            }
            if (!now.SequenceEqual(before)) inventory.onEquipChange();
        }

        private static ItemData?[] Worn(Inventory inventory) => [.. inventory.equipmentSlots.Select(slot => slot.item?.data)];
    }
}

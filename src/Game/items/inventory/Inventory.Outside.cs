/// <summary>For whoever gives to or takes from slots of the hero that the hero himself doesn't touch: prices, errands, other inventories.</summary>
public sealed partial class Inventory
{
    /// <summary>Afterwards tells of another weapon in use and of a change of what is worn, and only then: both interrupt the hero.</summary>
    public void ChangeFromOutside(Action change)
    {
        var (held, worn) = (currentWeapon, equipmentSlots.ConvertAll(slot => slot.item));
        change();
        if (currentWeapon != held) RefreshCurrentWeapon();
        if (!equipmentSlots.ConvertAll(slot => slot.item).SequenceEqual(worn)) onEquipChange();
    }
}

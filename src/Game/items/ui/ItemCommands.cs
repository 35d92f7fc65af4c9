// The commands that an info panel's buttons give to the window that owns the panel. All act on the selected slot.

public interface IDropSelectItem
{
    void DropSelectItem();
}

public interface IEquipSelectItem
{
    void EquipSelectItem();
}

public interface ITakeOffSelectItem
{
    void TakeOffSelectItem();
}

public interface IUseSelectItem
{
    void UseSelectItem();
}

public interface ISellSelectItem
{
    void SellSelectItem();
}

/// <summary>Describes an item on either side of the quest window; its one button moves the item to the other side.</summary>
public sealed class UIQuestItemInfo(int moveText) : ItemInfoPanel
{
    protected override void Build() => AddButton(ActionDescriptionInputType.Space, moveText, DropItem);
}

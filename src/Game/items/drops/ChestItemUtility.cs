/// <summary>Creates the pickups for money, evidence and items.</summary>
public static class ChestItemUtility
{
    public static Template money => Template.Get("Data/TemplateItems/Money");
    public static Template intelligence => Template.Get("Data/TemplateItems/Intelligence");
    public static Template droppableItem => Template.Get("Data/TemplateItems/DroppableItem");

    public static SceneObject MakeMoney(int amount, SceneObject? parent, Vector2 at) => MakePile(money, amount, parent, at);

    public static SceneObject MakeIntelligence(int amount, SceneObject? parent, Vector2 at) => MakePile(intelligence, amount, parent, at);

    public static SceneObject MakeItem(ItemData item, SceneObject? parent, Vector2 at) => MakeItem(droppableItem, item, parent, at);

    public static SceneObject MakeItem(Template template, ItemData item, SceneObject? parent, Vector2 at)
    {
        var made = template.Make<InventoryItem>(parent, at);
        made.itemId = item.Id;
        made.Initialize();
        return made.Object;
    }

    private static SceneObject MakePile(Template template, int amount, SceneObject? parent, Vector2 at)
    {
        var pile = template.Make<PickablePile>(parent, at);
        pile.amount = amount;
        pile.Initialize();
        return pile.Object;
    }
}

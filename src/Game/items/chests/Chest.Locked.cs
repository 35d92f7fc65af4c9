/// <summary>The chest with a padlock, which takes a skeleton key.</summary>
public partial class Chest
{
    [Template("Props/Chest_Locked")]
    private static SceneObject Locked()
    {
        var chest = new ChestLock
        {
            lockEvent = Resources.Load<GamePlayEvents.GamePlayEvent>("Events/AskForKey"),
            openedEvents = [Resources.Load<GamePlayEvents.GamePlayEvent>("Events/LockOpened")],
        };
        var made = Treasure("Rare", ChestType.RareChest, "Iron", Warm, [new(100, ChestType.EpicChest), new(100, ChestType.RareChest)], chest, "Locked");
        made.Child("Padlock", padlock =>
        {
            chest.padlockSpriteView = PropPicture.Show(padlock, "Props/Padlock", "Player");
            chest.padlockSpriteView.darkest = SpriteView.ForActors;
            chest.padlockSpriteView.Join(made.Get<SpriteView>()!);
        });
        return made;
    }
}

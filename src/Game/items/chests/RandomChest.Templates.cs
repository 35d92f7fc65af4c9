public sealed partial class RandomChest
{
    [Template("Props/RandomChest")]
    private static SceneObject Build()
    {
        var made = PropTemplates.Stand("Chest_Common", PropTemplates.Low, PropTemplates.ChestShadow);
        made.Add<RandomChest>(chest =>
        {
            chest.common = [Template.Get("Props/Chest_Common")];
            chest.rare = [Template.Get("Props/Chest_Rare")];
            chest.epic = [Template.Get("Props/Chest_Epic")];
        });
        return made;
    }
}

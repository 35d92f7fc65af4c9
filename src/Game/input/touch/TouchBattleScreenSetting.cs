/// <summary>Where the player has put the controls of a touch screen.</summary>
public sealed class TouchBattleScreenSetting
{
    /// <summary>The names of the <see cref="Entries"/> in the stored text.</summary>
    public static readonly string[] Names = ["use", "spell1", "spell2", "spell3", "bag1", "bag2", "bag3", "bag4", "stickMove", "stickShoot"];

    public ButtonBattleScreenSetting use = new(), spell1 = new(), spell2 = new(), spell3 = new();
    public ButtonBattleScreenSetting bag1 = new(), bag2 = new(), bag3 = new(), bag4 = new();
    public ButtonBattleScreenSetting stickMove = new(), stickShoot = new();

    public ButtonBattleScreenSetting[] Entries() => [use, spell1, spell2, spell3, bag1, bag2, bag3, bag4, stickMove, stickShoot];
}

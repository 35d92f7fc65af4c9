/// <summary>Where the player has put the controls of a touch screen.</summary>
public sealed class TouchBattleScreenSetting
{
    public ButtonBattleScreenSetting use = new(), spell1 = new(), spell2 = new(), spell3 = new();
    public ButtonBattleScreenSetting bag1 = new(), bag2 = new(), bag3 = new(), bag4 = new();
    public ButtonBattleScreenSetting stickMove = new(), stickShoot = new();
}

using StorePlatfroms;

/// <summary>The secret of Platform Six: finding it ends the game with the credits.</summary>
public sealed class MarrowickSecret : Component
{
    public void Activate()
    {
        StorePlatformManager.UnlockAchievement(nameof(AchivementsId.FIND_MARROWICK_SECRET));
        GlobalTime.SetActivePause(false);
        GameplayUIManager.Inst!.ShowCreditsScreen();
    }
}

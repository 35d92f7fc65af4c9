using System.Collections;

/// <summary>The stationmaster on the platform, once the last train is in. He sells a ticket to any chapter that was reached.</summary>
public sealed class SaveRoomMarrowick : StationPart
{
    public required QuestDialogObject dialog;

    /// <summary>The list of chapters is up.</summary>
    public bool isActive;

    /// <summary>A chapter was chosen.</summary>
    public bool isPlay;

    public override void StartEnterHeroInRoom()
    {
        if (!Station.IsLastTrainIn) Object.SetActive(false);
    }

    public void ShowChangeLevelScreen()
    {
        dialog.isOpen = true;
        if (isActive || isPlay) return;
        isActive = true;
        if (World.Find<UISelectChapterStory>() is not { } screen)
        {
            Log.Error("not find SelectChapter screen");
            return;
        }
        screen.OnClose = () => StartRoutine(ReturnToPlay());
        screen.OnPlay = StartLevel;
        StartRoutine(Open(screen, ZonesManager.databaseManager!.GetDatabaseOfHero(PlayerManager.instancePlayer!.heroType)!));
    }

    public void StartLevel(int level)
    {
        if (isPlay) return;
        isPlay = true;
        GamePlayStateManager.Inst!.ChangeCurrentChapter(level);
    }

    /// <summary>No other window can open during the fade. The list may also go with a death, after which the hero comes back.</summary>
    private IEnumerator Open(UISelectChapterStory screen, ZonesDatabase zones)
    {
        using (GamePlayStateManager.Inst!.inputOff.Hold(this))
        {
            yield return UIFade.ToBlack();
            GameplayUIManager.Inst!.ShowUIElement(UISelectChapterStory.Element);
            screen.FillData(null, zones);
            GamePlayStateManager.Inst.DisableInput();
            UIFade.Back();
        }
        yield return Wait.Until(static () => GameplayUIManager.Inst!.currentActiveelement != UISelectChapterStory.Element);
        isActive = false;
        dialog.isOpen = false;
    }

    private static IEnumerator ReturnToPlay()
    {
        yield return null;
        GameplayUIManager.Inst!.ShowUIElement(GameplayUIManager.Battle);
        GamePlayStateManager.Inst!.EnableInput();
    }
}

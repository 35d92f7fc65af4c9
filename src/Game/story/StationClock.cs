using Localization;

/// <summary>After a story's last chapter the Station's tunnel stays shut. Then the clock can be turned back to any chapter that was reached.</summary>
public sealed class StationClock : Component, IInteractiveItem
{
    [TextId] private const int LastTrainText = 4000;

    /// <summary>The story has no chapter left that the tunnel could lead to.</summary>
    public static bool IsLastTrainGone => StoryController.currentStory?.caseData.zoneList.isPreCompleted == true;

    public Vector2 position => Object.position;
    public bool isActivate => !IsLastTrainGone;

    public void ShowOutline(bool isShown) => Get<SpriteOutline>()?.SetActive(isShown);

    public void Use(UnitPlayer player)
    {
        if (isActivate || World.Find<UISelectChapterStory>() is not { } chapters) return;
        var (screens, state) = (GameplayUIManager.Inst!, GamePlayStateManager.Inst!);
        chapters.OnPlay = state.ChangeCurrentChapter;
        chapters.OnClose = () => screens.ShowUIElement(GameplayUIManager.Battle);
        screens.ShowUIElement(UISelectChapterStory.Element);
        chapters.FillData(null, ZonesManager.database!);
        state.DisableInput();
    }

    protected override void Enabled() => GamePlayStateManager.OnGamePlayIsInitialize += Announce;

    protected override void Disabled() => GamePlayStateManager.OnGamePlayIsInitialize -= Announce;

    private static void Announce()
    {
        if (IsLastTrainGone) GameUIMessages.DisplayText(LocalizationManager.GetText(LastTrainText), Color.White);
    }

    [Template("Props/StationClock")]
    private static SceneObject Build()
    {
        var made = PropTemplates.Stand("StationClock", PropTemplates.Tall, PropTemplates.SmallShadow);
        made.Add<SpriteOutline>(outline => outline.color = PickableObject.Gold);
        made.Add<StationClock>();
        return made;
    }
}

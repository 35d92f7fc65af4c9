using static LegenderyInfoItemDatabase;

namespace GamePlayEvents;

/// <summary>Opens the storage wherever the hero is.</summary>
public sealed class OpenStorageEvent : GamePlayEvent
{
    public override void Run(object? sender) => EventWindow.Show(UIStorage.Screen);
}

/// <summary>Opens the timetable, which lists what is known of the gods.</summary>
public sealed class ShowInfoBoardEvent : GamePlayEvent
{
    public const string Screen = "InfoBoard";

    public override void Run(object? sender) => EventWindow.Show(Screen);
}

/// <summary>Opens the ticket press, which unlocks items.</summary>
public sealed class ShowUnlockItemBoard : GamePlayEvent
{
    public const string Screen = "ItemUnlockBoard";

    public override void Run(object? sender) => EventWindow.Show(Screen);
}

/// <summary>Opens a page of the help, unless the player has switched the tutorial off.</summary>
public sealed class TutorialEvent : GamePlayEvent
{
    public int indexTutorialState;

    public override void Run(object? sender) => TutorialController.ShowTutorial(indexTutorialState);
}

/// <summary>The fight against a god is lost.</summary>
public sealed class ShowLoseScreenEvent : GamePlayEvent
{
    public BossesType bossType;

    public override void Run(object? sender) => GameplayUIManager.Inst?.ShowLoseScreen(bossType);
}

/// <summary>The fight against a god is won.</summary>
public sealed class ShowWinerScreenEvent : GamePlayEvent
{
    public BossesType bossType;

    public override void Run(object? sender) => GameplayUIManager.Inst?.ShowWinScreen(bossType);
}

using System.Collections;

namespace GamePlayEvents;

/// <summary>Opens the windows that events ask for. While the hero is dead they wait for his resurrection, or they would hide the death screen.</summary>
public static class EventWindow
{
    private static bool IsHeroDead =>
        PlayerManager.instancePlayer is { isDead: true } || GamePlayStateManager.Inst is { getPlayerState: GamePlayStateManager.PlayerState.Die };

    /// <summary>Shows a screen in place of the HUD, as soon as the hero lives.</summary>
    /// <param name="prepare">Sets what the window reads, just before it is shown.</param>
    public static void Show(string screen, Action? prepare = null) => WhenHeroLives(() =>
    {
        prepare?.Invoke();
        GameplayUIManager.Inst?.ShowUIElement(screen);
    });

    /// <summary>At once if he does. The end of the scene drops what still waits.</summary>
    public static void WhenHeroLives(Action open)
    {
        if (IsHeroDead) GamePlayStateManager.Inst?.StartRoutine(OpenAfterResurrection(open));
        else open();
    }

    /// <summary>Waits for the HUD too, so that several waiting windows open one after the other.</summary>
    private static IEnumerator OpenAfterResurrection(Action open)
    {
        yield return Wait.Until(() => !IsHeroDead && GameplayUIView.Inst?.screen.isShow != false);
        open();
    }
}

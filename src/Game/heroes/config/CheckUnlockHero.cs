/// <summary>Adapts a scene to whether a hero is already unlocked.</summary>
public sealed class CheckUnlockHero : Component
{
    public HeroType heroType;
    public Action? OnUnlock, OnLock;

    protected override void Created()
    {
        if (UserProfileController.profile?.globalHeroProgress.GetHeroesProgress(heroType) is { } hero) (hero.isUnlock ? OnUnlock : OnLock)?.Invoke();
    }
}

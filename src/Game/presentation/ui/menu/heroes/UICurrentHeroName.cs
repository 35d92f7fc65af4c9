/// <summary>Names the trade of the hero whose story is played.</summary>
public sealed class UICurrentHeroName : Component
{
    public required TextView heroNameView;

    public void ChangeCurrentHero(HeroProperty? heroProperty)
    {
        GameInitializer.OnGameInitializationSuccessful -= Started;
        if (GameInitializer.isInitialized) heroNameView.Says(heroProperty?.specialization ?? 0);
        else GameInitializer.OnGameInitializationSuccessful += Started;
    }

    protected override void Started() => ChangeCurrentHero(HeroPropertyManager.GetCurrenStorytHero());

    protected override void Destroyed() => GameInitializer.OnGameInitializationSuccessful -= Started;
}

/// <summary>Each test begins with a hero, the Detective unless it names another, alone in the middle of a bare floor.</summary>
public abstract class HeroTest(HeroType who = HeroType.Detective) : GameTest
{
    private protected UnitPlayer Hero => game.Hero;
    private protected string State => Hero.currentState!.GetType().Name;
    private protected float Energy => Hero.playerStatsManager!.energy.Value;
    private protected float Mind => Hero.playerStatsManager!.mind.Value;
    private protected static PlayerActionKey Keys => GlobalInputManager.getPlayerActionKey!;
    private protected static InterfaceActionsKeys Menu => GlobalInputManager.getInterfaceActions!;

    private protected override TestGame StartGame() => BareFloor.Begin(hero: new(10, 6), who);

    /// <summary>Plays a frame and returns the hero's input in it.</summary>
    private protected UnitStateInput Step()
    {
        game.Step();
        return Hero.input;
    }

    /// <summary>Adds items, which are equipped while there is room.</summary>
    private protected void Wear(string item) => Assert.That(Hero.inventory!.TryAddItem(new(DataBaseManager.GetItem(item)!)), Is.True);

    private protected void SetEnergy(float value) => Hero.playerStatsManager!.AddStatValue(UnitStat.Energy, value - Energy);

    private protected static void PointAt(Vector2 place) => Hands.MoveTo(CameraView.main!.ToScreen(place));
}

/// <summary>What the hero can use. He finds it by a trigger on the same object.</summary>
public interface IInteractiveItem
{
    /// <summary>For the choice of the nearest.</summary>
    Vector2 position { get; }

    /// <summary>It is spent, or can't be used now.</summary>
    bool isActivate { get; }

    void ShowOutline(bool isShown);
    void Use(UnitPlayer player);
}

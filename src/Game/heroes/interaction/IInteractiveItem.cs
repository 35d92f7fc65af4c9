/// <summary>What the hero can use. He finds it by a trigger on the same object.</summary>
public interface IInteractiveItem
{
    /// <summary>The position by which the nearest object is chosen.</summary>
    Vector2 position { get; }

    /// <summary>True when the object is spent or can't be used now.</summary>
    bool isActivate { get; }

    void ShowOutline(bool isShown);
    void Use(UnitPlayer player);
}

using Localization;

/// <summary>Money or evidence on the floor; a larger amount shows a larger sprite.</summary>
public abstract class PickablePile : PickableObject
{
    public int amount;

    /// <summary>From the smallest pile to the largest.</summary>
    [SpriteName] public string[] sprites = [];

    /// <summary>The largest amount that each sprite shows; the last sprite has no limit.</summary>
    protected abstract int[] Limits { get; }

    protected abstract int UnitTextId { get; }

    protected override string TextOfGain => $"{amount} {LocalizationManager.GetText(UnitTextId)}";

    /// <summary>Chooses the sprite for the amount, which must be set first.</summary>
    public void Initialize()
    {
        int size = Limits.Count(limit => amount > limit);
        if (size < sprites.Length) Get<SpriteView>()?.sprite = sprites[size];
    }

    /// <summary>Picks the pile up, which always succeeds.</summary>
    public override void Use(UnitPlayer player)
    {
        if (picked) return;
        Give();
        OnPickedUp(destroyPicked: true);
    }

    protected abstract void Give();
}

public sealed class Money : PickablePile
{
    protected override int[] Limits { get; } = [50, 250, 500, 1000];
    protected override int UnitTextId => LocalizationInterface.moneyPickup;

    protected override void Give() => ItemActionManager.AddMoney(amount);
}

/// <summary>Evidence.</summary>
public sealed class Intelligence : PickablePile
{
    protected override int[] Limits { get; } = [50, 150, 450, 800];
    protected override int UnitTextId => LocalizationInterface.infoPickup;

    protected override void Give() => ItemActionManager.AddInvestigate(amount);
}

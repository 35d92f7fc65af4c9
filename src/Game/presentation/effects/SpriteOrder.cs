/// <summary>Wants to know that its object is drawn at another depth.</summary>
public interface IOnUpdateSpriteOrder
{
    void OnUpdateSpriteOrder();
}

/// <summary>Sorts a picture by its height in the world: what stands lower is drawn over what stands higher.</summary>
public sealed class SpriteOrder : Component
{
    private const int StepsPerUnit = 10, Base = -500;

    /// <summary>Sorts once each time it is switched on.</summary>
    public bool isStatic = true;

    /// <summary>Its height counts instead of the own one.</summary>
    public SceneObject? referenceObject;
    public int sortingOrderTweak;
    public bool isCallUpdateOrder;

    private View? rdr;
    private bool stopped, isSettled;

    public static int OrderAt(float height, int tweak) => tweak - (int)(height * StepsPerUnit) + Base;

    public void UpdateOrder()
    {
        rdr = Get<View>();
        Sort();
    }

    /// <summary>Sorts once more and leaves it there.</summary>
    public void Stop() => stopped = true;

    protected override void Enabled()
    {
        isSettled = false;
        UpdateOrder();
    }

    /// <summary>What was moved right after it was switched on is sorted where it stands then.</summary>
    protected override void Frame()
    {
        if (isSettled) return;
        isSettled = isStatic || stopped;
        Sort();
    }

    private void Sort()
    {
        if (rdr == null) return;
        int order = OrderAt((referenceObject ?? Object).position.Y, sortingOrderTweak);
        if (rdr.order == order) return;
        rdr.order = order;
        if (isCallUpdateOrder) foreach (var listener in Object.GetAll<IOnUpdateSpriteOrder>()) listener.OnUpdateSpriteOrder();
    }
}

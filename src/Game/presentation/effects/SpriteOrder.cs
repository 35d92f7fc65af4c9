/// <summary>Is notified when its object's sorting depth changes.</summary>
public interface IOnUpdateSpriteOrder
{
    void OnUpdateSpriteOrder();
}

/// <summary>
/// Steers where a view is sorted among all others. The draw list sorts every view by its height in the world; this component lets it count as
/// standing at another object's height, some steps nearer, or where it stood once. It owns the view's <see cref="View.nearer"/>.
/// </summary>
public sealed class SpriteOrder : Component
{
    private const int StepsPerUnit = 10, Base = -500;

    /// <summary>Sorts once each time it is switched on.</summary>
    public bool isStatic = true;

    /// <summary>When set, this object's y is used instead of the own one.</summary>
    public SceneObject? referenceObject;

    /// <summary>Tenths of a unit by which the view comes nearer.</summary>
    public int sortingOrderTweak;
    public bool isCallUpdateOrder;

    private View? rdr;
    private bool stopped, isSettled;

    /// <summary>The height in the world at which the view is sorted, tweak included.</summary>
    private float sortedHeight;

    /// <summary>The depth in whole steps; a greater one is drawn in front. Listeners are told when it changes.</summary>
    public int order { get; private set; }

    private float Height => (referenceObject ?? Object).position.Y;

    public void UpdateOrder()
    {
        rdr = Get<View>();
        Sort();
    }

    /// <summary>Sets the tweak so that the view counts as standing at a height in the world, or up to one step nearer.</summary>
    public void SortAt(float height) => Tweak((int)MathF.Ceiling((Height - height) * StepsPerUnit));

    /// <summary>Sets the tweak and sorts at once.</summary>
    public void Tweak(int steps)
    {
        sortingOrderTweak = steps;
        Sort();
    }

    /// <summary>Sorts once more, then stops updating.</summary>
    public void Stop() => stopped = true;

    protected override void Enabled()
    {
        isSettled = false;
        UpdateOrder();
    }

    /// <summary>Sorts late, so that an object moved right after its activation is sorted at its new place.</summary>
    protected override void LateFrame()
    {
        if (isSettled) KeepHeight(); else Sort();
        isSettled = isStatic || stopped;
    }

    private void Sort()
    {
        if (rdr == null) return;
        sortedHeight = Height - (float)sortingOrderTweak / StepsPerUnit;
        KeepHeight();
        int before = order;
        order = sortingOrderTweak - (int)(Height * StepsPerUnit) + Base;
        if (order == before || !isCallUpdateOrder) return;
        foreach (var listener in Object.GetAll<IOnUpdateSpriteOrder>()) listener.OnUpdateSpriteOrder();
    }

    private void KeepHeight() => rdr?.nearer = Object.position.Y - sortedHeight;
}

/// <summary>A trigger around the hero that selects one of the usable objects inside it in each physics step.</summary>
public sealed class TriggerInteractiveObject : Component
{
    private const float Farthest = 100;                             // units

    private static readonly string[] boneTrashItem = ["BoneArm", "BoneFoot", "BoneHand", "BoneHipbone", "BoneLeg", "BoneRibCage", "BoneSkull", "BoneSpine"];

    /// <summary>It reacts to colliders with one of these tags.</summary>
    public Tag[] tagsTrigger = [];

    public IInteractiveItem? actionItem;

    /// <summary>Raised with false before the selection is lost or replaced, and with true when there is a new one.</summary>
    public event Action<bool> OnSelectObjectStatus = delegate { };

    private readonly List<IInteractiveItem> actionItems = new(20);

    protected override void TriggerStay(Collider other)
    {
        if (Array.IndexOf(tagsTrigger, other.tag) >= 0 && other.Object.Get<IInteractiveItem>() is { isActivate: false } item && !actionItems.Contains(item))
            actionItems.Add(item);
    }

    /// <summary>Chooses among what the last step has reported.</summary>
    protected override void FixedFrame()
    {
        if (actionItem != null && !actionItems.Contains(actionItem)) Drop();
        if (actionItems.Exists(IsTrash) && !actionItems.TrueForAll(IsTrash)) actionItems.RemoveAll(IsTrash);
        if (actionItems.RemoveAll(IsGone) > 0) return;
        var pick = Nearest(isPickup: false) ?? Nearest(isPickup: true);
        actionItems.Clear();
        if (pick == actionItem) return;
        if (actionItem != null) Drop();
        actionItem = pick;
        OnSelectObjectStatus(true);
    }

    private void Drop()
    {
        OnSelectObjectStatus(false);
        actionItem = null;
    }

    /// <summary>Returns the nearest object, but money and evidence win over nearer items.</summary>
    private IInteractiveItem? Nearest(bool isPickup)
    {
        IInteractiveItem? best = null;
        float least = Farthest;
        foreach (var item in actionItems)
        {
            if (item is IPickup != isPickup) continue;
            if (item is IPickup { data: null }) return item;
            float distance = Vector2.Distance(Object.position, item.position);
            if (distance < least)
            {
                least = distance;
                best = item;
            }
        }
        return best;
    }

    private static readonly Predicate<IInteractiveItem> IsGone = static item => item is Component { exists: false };

    /// <summary>Bones and trinkets are picked up only when nothing else is there.</summary>
    private static readonly Predicate<IInteractiveItem> IsTrash = static item =>
        item is IPickup { data: SellableItemData } || item is IPickup { data: SpecialItemData special } && Array.IndexOf(boneTrashItem, special.Id) >= 0;
}

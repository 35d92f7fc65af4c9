using Localization;

/// <summary>A thing on the floor that the hero can take.</summary>
public partial class PickableObject : DroppableObject, IPickup
{
    private const float ParticleLifeTime = 5;                       // seconds
    private const float Raised = 5;                                 // units further to the front that it lies while it is chosen

    public Template? pickUpParticles;
    public Color particlesColor = Color.White;
    public SoundClips pickUpSounds = new();

    /// <summary>What it stands for; none for money and evidence.</summary>
    public InventoryItem? invtoryItem;

    protected bool picked;

    public Vector2 position => Object.position;
    public bool isActivate => picked;
    ItemData? IPickup.data => GetItemData();

    public ItemData? GetItemData() => invtoryItem?.item?.data;

    public void SetCanPickAgain() => picked = false;

    public void ShowOutline(bool isShow)
    {
        if (picked) return;
        Get<SpriteOutline>()?.SetActive(isShow);
        Get<SpriteView>()?.nearer = isShow ? Raised : 0;
    }

    /// <summary>Says so when there is no room for it, and stays.</summary>
    public virtual void Use(UnitPlayer player)
    {
        if (picked) return;
        if (ItemActionManager.TryAddItem(invtoryItem?.item)) OnPickedUp(destroyPicked: true);
        else GameUIMessages.DisplayBubbleText(LocalizationManager.GetText(LocalizationInterface.inventoryFull), Object.position);
    }

    public void OnPickedUp(bool destroyPicked)
    {
        if (picked) return;
        picked = true;
        GameUIMessages.DisplayBubbleText(TextOfGain, Object.position);
        SoundManager.PlayAt(Object.position, pickUpSounds);
        if (pickUpParticles?.Make(at: Object.position) is { } particles)
        {
            particles.Get<Particles>()?.color = particlesColor;
            particles.Destroy(ParticleLifeTime);
        }
        if (!destroyPicked) return;
        MiniMap.Instance?.RemoveObject(Object);
        Object.Destroy();
    }

    protected virtual string TextOfGain => GetItemData() is { } data ? LocalizationManager.GetText(data.nameId) : "";
}

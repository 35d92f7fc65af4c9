using System.Collections;

/// <summary>Lays its effects on the hero, once, and may offer him an item. The room disables its other altars then.</summary>
public sealed partial class Altar : Component, IInteractiveItem, IMapMarked
{
    private const float AltarUseDelay = .5f;                        // seconds
    private const float BeamStep = .17f, BeamWidth = 6;             // of the beam's scale: in a sixtieth of a second, and at most
    private const string Start = "Start";
    private static readonly Color Extinguished = Colors.Parse("6a6a80");

    public ChestItemSlot? itemSlot;
    public EffectContainer?[] effects = [];
    public GlobalEffectsContainer? globalEffect;
    public bool isShowOutline = true;
    public SoundClips activationSound = new();

    // set by the template
    public AltarSignHelper altarSign = null!;
    public Animator altarAnimator = null!, altarSignAnimator = null!;
    public SceneObject lightBeam = null!, particles = null!, glow = null!, hint = null!;

    /// <summary>Set when its effects are laid.</summary>
    public QuestStatusHelper given = null!;

    private SpriteOutline? outline;
    private Template droppedItemTemplate = null!;
    private SceneObject? choosenItem;
    private bool activated, disabled;

    public event Action<Altar> OnActivation = delegate { };

    [Established] public bool Activated { get => activated; set => activated = value; }

    public Vector2 position => Object.position;
    public bool isActivate => activated;

    /// <summary>What it has given, until that is taken. In a continued zone it lies there like any other thing.</summary>
    public SceneObject? gift => given.isActivate && choosenItem is { exists: true } ? choosenItem : null;

    public MiniMap.MapObjType mapMarker => activated || disabled ? MiniMap.MapObjType.None : MiniMap.MapObjType.Altar;

    public void ShowOutline(bool isShow)
    {
        if (!disabled && isShowOutline) outline?.SetActive(isShow);
    }

    public void Use(UnitPlayer player)
    {
        if (disabled) return;
        activated = true;
        Activate();
        OnActivation(this);
        MiniMap.Instance?.RemoveObject(Object);
    }

    /// <summary>It goes dark, so that the player sees why it no longer answers.</summary>
    public void Disable()
    {
        disabled = true;
        hint.SetActive(false);
        Get<LightSource>()?.enabled = false;
        Get<SpriteView>()?.color = Extinguished;
        MiniMap.Instance?.RemoveObject(Object);
    }

    public void Activate()
    {
        SelectItem();
        StartRoutine(LayEffects());
        SoundManager.PlayAt(position, activationSound);
        Light();
        StartRoutine(GrowBeam());
    }

    /// <summary>The item stays hidden until the sign is complete.</summary>
    public void SelectItem()
    {
        if (itemSlot?.itemList is not { } list || !RandomHelper.Dice(itemSlot.probability)) return;
        if (PercentHelper.GetRandomItem(list.items) is not { } item) return;
        choosenItem = ChestItemUtility.MakeItem(droppedItemTemplate, item, Object, altarSignAnimator.Object.position);
        choosenItem.SetActive(false);
    }

    /// <summary>The sign's clip plays again at each return to the room, when the item may have been taken.</summary>
    public void ActivateItem()
    {
        if (choosenItem is { exists: true }) choosenItem.SetActive(true);
    }

    public void SetAltarAnimation() => altarAnimator.SetFlag(Start, true);

    public void StartItemAnimation() => altarSignAnimator.SetFlag(Start, true);

    protected override void Created()
    {
        outline = Get<SpriteOutline>();
        droppedItemTemplate = ChestItemUtility.droppableItem;
        altarSign.SignCallback += ActivateItem;
        given.OnActivate += ShowUsed;
    }

    /// <summary>Leaving the room stops the routines, so they are resumed here.</summary>
    protected override void Enabled()
    {
        if (!activated) return;
        SetAltarAnimation();
        StartRoutine(GrowBeam());
        if (!given.isActivate) StartRoutine(LayEffects());
    }

    /// <summary>For a continued zone.</summary>
    private void ShowUsed()
    {
        activated = true;
        StartItemAnimation();
        Light();
        OnActivation(this);
    }

    private void Light()
    {
        hint.SetActive(false);
        lightBeam.SetActive(true);
        particles.SetActive(true);
        glow.SetActive(true);
    }

    private IEnumerator LayEffects()
    {
        StartItemAnimation();
        yield return Wait.Seconds(AltarUseDelay);
        SetAltarAnimation();
        given.ActivateFlag();
        if (PlayerManager.instancePlayer?.effectsManager is not { } hero) yield break;
        foreach (var slot in effects)
            if (slot?.effectFactory?.GetEffect() is { } effect) hero.SetEffect(effect);
        if (globalEffect != null) hero.SetEffect(globalEffect.GetCopy());
    }

    private IEnumerator GrowBeam()
    {
        while (lightBeam.localScale.X <= BeamWidth)
        {
            lightBeam.localScale += new Vector2(BeamStep * Clock.sixtieths, 0);
            yield return null;
        }
    }
}

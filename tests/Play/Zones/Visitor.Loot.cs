using System.Collections;

/// <summary>What a fair player does with things: he opens chests, picks up what lies about, wears the dearest weapon, and heals in time.</summary>
internal sealed partial class Visitor
{
    private const float LongestErrand = 8, BetweenDoses = 2;        // seconds
    private const int AboutToHatch = 60;                            // seconds
    private const float Low = .45f;                                 // share of health or mind at which he heals, whatever it wastes
    private const float AtHand = 1.2f;                              // units
    private const string Vermifuge = "Vermifuge";

    private readonly Dictionary<IInteractiveItem, float> spentOn = [];
    private readonly HashSet<Door> locked = [];
    private IInteractiveItem? desired;
    private IEnumerator? rummaging;
    private float nextDose;

    /// <summary>He opens the chests on his way, but takes only money, evidence, crystals, better weapons and what he seeks, so his bag never fills.</summary>
    public bool travelsLight;

    /// <summary>The keys of items.</summary>
    public string[] seeks = [];

    /// <summary>He sees all rooms that aren't secret before the final one, as a fair player does.</summary>
    public bool explores;

    /// <summary>How likely he is to think of his kits in a fight, in percent, each time he could take one.</summary>
    public int presenceOfMind = 100;

    private static Inventory Carried => Hero.inventory!;

    private bool Loots => isFair || travelsLight;

    /// <summary>
    /// The nearest thing to open or take; he keeps to one until another is clearly nearer, or two at the same distance would hold him between them.
    /// He gives up what he can't reach or carry, and leaves locks and the goals of scenes alone.
    /// </summary>
    private IInteractiveItem? NextLoot()
    {
        var chests = World.FindAll<Chest>().Where(chest => chest is not ChestLock && chest.Get<RoomItem>() is not { isQuestObject: true });
        var loot = chests.Concat<IInteractiveItem>(World.FindAll<PickableObject>().Where(thing => isFair || IsWorthCarrying(thing.GetItemData())))
            .Where(thing => !thing.isActivate && spentOn.GetValueOrDefault(thing) < LongestErrand)
            .MinBy(thing => Vector2.Distance(thing.position, Hero.Feet) - (thing == desired ? GoalMoved : 0));
        desired = loot;
        if (loot != null) spentOn[loot] = spentOn.GetValueOrDefault(loot) + Clock.delta;
        return loot;
    }

    private bool IsWorthCarrying(ItemData? item) =>
        item?.Id is null or Vermifuge || seeks.Contains(item.Id) || IsBetterWeapon(item) || item.Id.StartsWith("Crystal_", StringComparison.Ordinal);

    /// <summary>A whip never hits a swarm, which stays close to him.</summary>
    private static bool IsForAllDistances(WeaponData weapon) => weapon.meleeParams.Middle - weapon.meleeParams.hitRadius <= 1;

    /// <summary>To each damage but the physical some foe is immune.</summary>
    private static bool IsForAllFoes(WeaponData weapon) =>
        weapon is not ({ meleeParams.allDamage: [{ type: not DamageType.Physical }] }
            or { weaponParams.allDamage: [{ type: not DamageType.Physical }] });

    private bool IsBetterWeapon(ItemData? item) => item is WeaponData weapon && IsForAllDistances(weapon) && (isFair || IsForAllFoes(weapon))
        && weapon.moneySellValue > (Carried.currentWeapon?.data.moneySellValue ?? 0)
        && Inventory.isEqualItemAndSlotHeroType(weapon.heroTypeMask, Carried.invSettings.availableHero);

    /// <summary>
    /// Of a heap he takes whatever comes to hand. The use key prefers a closed door to what lies before it, so he opens that first.
    /// To a chest he goes from whichever side is free, because his map leads him straight at it, even behind other furniture.
    /// </summary>
    private void Take(IInteractiveItem loot)
    {
        var selected = PlayerTriggerInteractiveObjects.currentSelectItem;
        bool isAtLoot = Vector2.Distance(loot.position, Hero.Feet) < AtHand;
        if (selected is PickableObject && !IsBagFull || selected is Door { IsSecret: false } && isAtLoot) Use(selected);
        else if (loot is Chest && selected != loot)
            WalkTo(Sides.Select(side => loot.position + AngleHelper.Direction2Vector(side)).LastOrDefault(IsFree, loot.position));
        else Use(loot);
    }

    private void GiveUpLock()
    {
        if (leavingBy != null) locked.Add(leavingBy);
        Hands.Press(Key.Escape);
    }

    private static bool IsBagFull => !Carried.bagItems.Exists(slot => slot.isFree);

    private void TendGear()
    {
        if (Clock.frameCount % PressFrames != 0) return;
        if (Clock.now >= nextDose && (Remedy(UnitStat.Health, UnitStat.HealthLimit) ?? Remedy(UnitStat.Mind, UnitStat.MindLimit) ?? Cure) is { } remedy)
        {
            nextDose = Clock.now + BetweenDoses;
            if (Room.isLiveMonsters && presenceOfMind < 100 && !RandomHelper.Dice(presenceOfMind)) return;
            int onBelt = Carried.equipmentSlots.FindAll(slot => slot.slotType == InventorySlotType.Belt).IndexOf(remedy);
            if (onBelt >= 0) Hands.Press(Key.Digit1 + onBelt);
            else rummaging = Rummage(remedy);
        }
        else if (Room.isLiveMonsters) return;
        else if (BetterWeapon() is not { } weapon)
        {
            if (FightOfGod == null) Hands.Press(Key.R);             // there he may be shooting at what is no enemy
        }
        else if (weapon.slotType == InventorySlotType.Weapon) Hands.Press(Key.Q);
        else rummaging = Rummage(weapon);
    }

    private ItemSlot? BetterWeapon() => Carried.allItems.Where(slot => IsBetterWeapon(slot.item?.data)).MaxBy(slot => slot.item!.data.moneySellValue);

    /// <summary>The weakest thing that restores the stat, once nothing of it would be wasted or the stat is low.</summary>
    private static ItemSlot? Remedy(UnitStat stat, UnitStat limit)
    {
        float has = Hero.playerStatsManager!.GetStatTotalValue(stat, unclamped: false), most = Hero.playerStatsManager.GetStatTotalValue(limit, false);
        return Carried.allItems.Where(slot => Gain(slot) > 0 && (Gain(slot) <= most - has || has < most * Low)).MinBy(Gain);

        float Gain(ItemSlot slot) => (slot.item?.data as UsableItemData)?.EffectsOf(EffectActivationType.OnUse).Select(effect => effect.effectFactory)
            .Sum(effect => effect?.effectType == SpecialEffectType.ModifyStat && effect.stat == stat ? effect.value * Math.Max(1, effect.duration) : 0) ?? 0;
    }

    /// <summary>He finds few and may catch eggs again, so he waits until those in him are about to hatch.</summary>
    private static ItemSlot? Cure => Hero.effectsManager.GetRemainingParasiteTime() is >= 0 and < AboutToHatch
        ? Carried.allItems.Find(slot => slot.item?.data.Id == Vermifuge)
        : null;

    /// <summary>Opens the inventory, clicks on a slot, presses a key and closes it again; he waits a moment after each.</summary>
    private static IEnumerator Rummage(ItemSlot slot)
    {
        Hands.Press(Key.I);
        yield return null;
        if (GameplayUIManager.Inst?.currentActiveelement != UIInventoryPlayer.Screen) yield break;
        var bag = World.Find<UIInventoryPlayer>()!;
        while (Ui.isChanging) yield return null;
        Hands.MoveTo(SeenInterface.PlaceOf(bag.allItemSlots[Carried.GetIndexOf(slot)].rect));
        Hands.Press(PointerButton.Left);
        yield return null;
        Hands.Press(Key.E);
        yield return null;
        if (GameplayUIManager.Inst?.currentActiveelement == UIInventoryPlayer.Screen) Hands.Press(Key.I);
        yield return null;
    }
}

public enum PassiveEffectType
{
    None = 0, ModifyStat = 1, TrapsImmune = 2, ShopDiscount = 3, BleedingImmune = 4, StunImmune = 5, FreezeImmune = 6, BrokenLegImmune = 7, BrokenArmImmune = 8,
    InnerBleedingImmune = 9,
}

/// <summary>An effect that a worn item has for as long as it is worn. The code that queries it decides what it does.</summary>
public interface IPassiveEffect
{
    [Established] PassiveEffectType GetPassiveEffectType();
    [Established] void ExecuteEffect(Unit target);
}

public abstract class PassiveEffect(PassiveEffectType type) : IPassiveEffect
{
    public PassiveEffectType GetPassiveEffectType() => type;
    public virtual void ExecuteEffect(Unit target) { }
}

public sealed class PassiveModifyStat() : PassiveEffect(PassiveEffectType.ModifyStat)
{
    public UnitStat stat;
    public float value;
}

/// <summary>Whole percents, for buying (overcharge) and selling (discount), in money and in evidence.</summary>
public sealed class ShopDiscount() : PassiveEffect(PassiveEffectType.ShopDiscount)
{
    public int moneyDiscountAmount, moneyOverchargeAmount, intelligenceDiscountAmount, intelligenceOverchargeAmount;
}

public sealed class TrapsImmune() : PassiveEffect(PassiveEffectType.TrapsImmune);
public sealed class BleedingImmune() : PassiveEffect(PassiveEffectType.BleedingImmune);
public sealed class StunImmune() : PassiveEffect(PassiveEffectType.StunImmune);
public sealed class FreezeImmune() : PassiveEffect(PassiveEffectType.FreezeImmune);
public sealed class BrokenLegImmune() : PassiveEffect(PassiveEffectType.BrokenLegImmune);
public sealed class BrokenArmImmune() : PassiveEffect(PassiveEffectType.BrokenArmImmune);
public sealed class InnerBleedingImmune() : PassiveEffect(PassiveEffectType.InnerBleedingImmune);

/// <summary>The settings of one passive slot.</summary>
public sealed class PassiveEffectFactory
{
    public PassiveEffectType effectType;
    public ShopDiscount? shopDiscount;
    [Established] public TrapsImmune? trapsImmune;
    public PassiveModifyStat? modifyStat;
    [Established] public BleedingImmune? bleedingImmune;

    /// <summary>Returns a new effect on every call, or null.</summary>
    public IPassiveEffect? GetEffect() => effectType switch
    {
        PassiveEffectType.ModifyStat => modifyStat is { } m ? new PassiveModifyStat { stat = m.stat, value = m.value } : null,
        PassiveEffectType.ShopDiscount => shopDiscount is { } d
            ? new ShopDiscount
            {
                moneyDiscountAmount = d.moneyDiscountAmount, moneyOverchargeAmount = d.moneyOverchargeAmount,
                intelligenceDiscountAmount = d.intelligenceDiscountAmount, intelligenceOverchargeAmount = d.intelligenceOverchargeAmount,
            }
            : null,
        PassiveEffectType.TrapsImmune => new TrapsImmune(),
        PassiveEffectType.BleedingImmune => new BleedingImmune(),
        PassiveEffectType.StunImmune => new StunImmune(),
        PassiveEffectType.FreezeImmune => new FreezeImmune(),
        PassiveEffectType.BrokenLegImmune => new BrokenLegImmune(),
        PassiveEffectType.BrokenArmImmune => new BrokenArmImmune(),
        PassiveEffectType.InnerBleedingImmune => new InnerBleedingImmune(),
        _ => null,
    };
}

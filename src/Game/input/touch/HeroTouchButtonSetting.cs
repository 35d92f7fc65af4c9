using static TouchSpellButtonType;

/// <summary>The three spell buttons of a hero, in the order of his <see cref="IPlayerSpells"/>.</summary>
public sealed record HeroTouchButtonSetting(HeroType hero, params TouchSpellButtonSetting[] setting)
{
    /// <summary>The controls that are bound to the spell slots 0, 1 and 2.</summary>
    public const PadControl Slot0 = PadControl.LeftTrigger, Slot1 = PadControl.RightTrigger, Slot2 = PadControl.LeftBumper;

    private const StickTarget Aim = StickTarget.RightStick;

    private static readonly TouchSpellButtonSetting Roll = new("Ui/Touch_Roll", StickPlus, Slot1);

    public static readonly HeroTouchButtonSetting[] All =
    [
        new(HeroType.Detective, new("Ui/Touch_Cane", Base, Slot2), Roll, new("Ui/Touch_Throw", Stick, Slot0, Aim)),
        new(HeroType.Professor, new("Ui/Touch_Shield", WaitUp, Slot2), new("Ui/Touch_Bolt", StickPlus, Slot1, Aim), new("Ui/Touch_Mine", WaitUp, Slot0)),
        new(HeroType.Thief, new("Ui/Touch_Smoke", WaitUp, Slot2), Roll, new("Ui/Touch_Knife", Stick, Slot0, Aim)),
        new(HeroType.Witch, new("Ui/Touch_Glide", StickPlus, Slot1, Aim), new("Ui/Touch_Ice", WaitUp, Slot2), new("Ui/Touch_Fire", StickPlus, Slot0, Aim)),
        new(HeroType.Ghoul, Roll, new("Ui/Touch_Lunge", StickPlus, Slot0, Aim), new("Ui/Touch_Roar", WaitUp, Slot2)),
    ];
}

public enum TouchSpellButtonType
{
    /// <summary>Pressed while it is touched.</summary>
    Base = 0,

    /// <summary>Fires once when the finger is lifted.</summary>
    WaitUp = 1,

    /// <summary>Fires when the finger is lifted, and aims with the drag.</summary>
    Stick = 2,

    /// <summary>The same, but a short drag counts as a tap and doesn't aim.</summary>
    StickPlus = 3,
}

/// <summary>One spell button of one hero.</summary>
public sealed record TouchSpellButtonSetting(string sprite, TouchSpellButtonType type, PadControl targetButton,
    StickTarget targetStick = StickTarget.LeftStick);

/// <summary>What the three buttons for abilities are on a touch screen, for one hero.</summary>
public sealed class HeroTouchButtonSetting
{
    public HeroType hero;
    public TouchSpellButtonSetting[] setting = [new(), new(), new()];
}

/// <summary>How a touch button fires: held while touched, or on release without aim, aimed by the drag, or aimed by a long drag only.</summary>
public enum TouchSpellButtonType { Base = 0, WaitUp = 1, Stick = 2, StickPlus = 3 }

public enum TouchStickTarget { None = 0, LeftStick = 1, RightStick = 2 }

/// <summary>One such button, and the parts of a controller that it stands for.</summary>
public sealed class TouchSpellButtonSetting
{
    [SpriteName] public string sprite = "";
    public TouchSpellButtonType type;
    public PadControl targetButton;
    public TouchStickTarget targetStick = TouchStickTarget.LeftStick;
}

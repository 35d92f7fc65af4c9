/// <summary>A key, button or stick that triggers an action.</summary>
public abstract record Binding
{
    public abstract bool IsDown { get; }

    /// <summary>True when it was down in the previous frame.</summary>
    public abstract bool WasDown { get; }

    /// <summary>From 0 to 1; only sticks and triggers give values in between.</summary>
    public virtual float Strength => IsDown ? 1 : 0;

    public static implicit operator Binding(Key key) => new KeyBinding(key);
    public static implicit operator Binding(PadControl control) => new ControlBinding(control);
    public static implicit operator Binding(MouseControl control) => new MouseBinding(control);
}

/// <summary>Keys held together, and others that must not be held. Almost always it is one key. A key is one byte, the first in the lowest.</summary>
public sealed record KeyBinding(int IncludeCount, ulong Include, int ExcludeCount, ulong Exclude) : Binding
{
    public const int MostKeys = 8;

    public KeyBinding(Key key) : this(1, (ulong)key, 0, 0) { }

    public override bool IsDown => Holds(Devices.IsDown);
    public override bool WasDown => Holds(Devices.WasDown);

    public IEnumerable<Key> Keys => Enumerable.Range(0, IncludeCount).Select(i => KeyAt(Include, i));

    public static Key KeyAt(ulong keys, int index) => (Key)(byte)(keys >> 8 * index);

    public KeyBinding Moved(Func<Key, Key> moved) =>
        this with { Include = Keys.Select((key, i) => (ulong)moved(key) << 8 * i).Aggregate(0UL, static (all, key) => all | key) };

    private bool Holds(Func<Key, bool> isHeld)
    {
        for (int i = 0; i < IncludeCount; i++) if (!isHeld(KeyAt(Include, i))) return false;
        for (int i = 0; i < ExcludeCount; i++) if (isHeld(KeyAt(Exclude, i))) return false;
        return IncludeCount > 0;
    }
}

/// <summary>A control of the controller in use.</summary>
public sealed record ControlBinding(PadControl Control) : Binding
{
    public override bool IsDown => Devices.IsDown(Control);
    public override bool WasDown => Devices.WasDown(Control);
    public override float Strength => Devices.Strength(Control);
}

/// <summary>A control of an unknown controller; it is kept for the settings file but is never down.</summary>
public sealed record UnknownControlBinding(PadControl Control, int Range) : Binding
{
    public const int LastRange = 9;

    public override bool IsDown => false;
    public override bool WasDown => false;
}

/// <summary>The controls of a mouse. The numbers are stored in settings files.</summary>
public enum MouseControl
{
    None, LeftButton, RightButton, MiddleButton, NegativeX, PositiveX, NegativeY, PositiveY, PositiveScrollWheel, NegativeScrollWheel,
    Button4, Button5, Button6, Button7, Button8, Button9,
}

public sealed record MouseBinding(MouseControl Control) : Binding
{
    public override bool IsDown => IsHeld(Devices.IsDown, Devices.wheel);
    public override bool WasDown => IsHeld(Devices.WasDown, Devices.lastWheel);

    private bool IsHeld(Func<PointerButton, bool> isHeld, float wheel) => Control switch
    {
        MouseControl.LeftButton => isHeld(PointerButton.Left),
        MouseControl.RightButton => isHeld(PointerButton.Right),
        MouseControl.MiddleButton => isHeld(PointerButton.Middle),
        MouseControl.Button4 => isHeld(PointerButton.Fourth),
        MouseControl.Button5 => isHeld(PointerButton.Fifth),
        MouseControl.PositiveScrollWheel => wheel > 0,
        MouseControl.NegativeScrollWheel => wheel < 0,
        _ => false,
    };
}

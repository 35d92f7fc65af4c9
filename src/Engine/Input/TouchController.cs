namespace Engine;

/// <summary>The sticks that a control on the screen tilts.</summary>
[Flags]
public enum StickTarget { None = 0, LeftStick = 1, RightStick = 2, Both = 3 }

/// <summary>The virtual controller behind the controls on a touch screen. It starts each frame at rest; controls submit before anybody reads it.</summary>
public sealed class TouchController
{
    private PadSnapshot now = new(), before = new();

    public float Strength(PadControl control) => now[control];
    public bool IsDown(PadControl control) => now[control] >= Controller.PressedAt;
    public bool WasDown(PadControl control) => before[control] >= Controller.PressedAt;

    /// <summary>Several buttons may share a control; one that is pressed is enough.</summary>
    public void SubmitButton(PadControl control, bool isPressed)
    {
        if (isPressed) now[control] = 1;
    }

    /// <summary>Tilts a stick: not at all below the lower dead zone, fully from the upper one on. The last call of a frame counts.</summary>
    public void SubmitStick(StickTarget target, Vector2 tilt, float lowerDeadZone, float upperDeadZone)
    {
        float length = tilt.Length();
        if (length <= lowerDeadZone) return;
        tilt *= MathF.Min(1, (length - lowerDeadZone) / (upperDeadZone - lowerDeadZone)) / length;
        if ((target & StickTarget.LeftStick) != 0) now.leftStick = tilt;
        if ((target & StickTarget.RightStick) != 0) now.rightStick = tilt;
    }

    internal void Turn()
    {
        (before, now) = (now, before);
        now.Clear();
    }
}

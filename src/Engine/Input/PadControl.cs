namespace Engine;

/// <summary>
/// Everything on a controller that can be pushed, each with a strength from 0 to 1; a stick has four of them.
/// Action1 to Action4 are the lower, right, left and upper button. The numbers are kept in settings files: they never change.
/// </summary>
public enum PadControl
{
    None = 0,
    LeftStickUp = 1, LeftStickDown, LeftStickLeft, LeftStickRight, LeftStickButton,
    RightStickUp, RightStickDown, RightStickLeft, RightStickRight, RightStickButton,
    DPadUp, DPadDown, DPadLeft, DPadRight, LeftTrigger, RightTrigger, LeftBumper, RightBumper,
    Action1, Action2, Action3, Action4, Action5, Action6, Action7, Action8, Action9, Action10, Action11, Action12,
    Back = 100, Start, Select, System, Options, Pause, Menu, Share, Home, View, Power, Capture, Plus, Minus,
}

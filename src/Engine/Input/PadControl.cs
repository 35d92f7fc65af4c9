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

    // on special devices
    PedalLeft = 150, PedalRight, PedalMiddle, GearUp, GearDown,
    Pitch = 200, Roll, Yaw, ThrottleUp, ThrottleDown, ThrottleLeft, ThrottleRight, POVUp, POVDown, POVLeft, POVRight,
    TiltX = 250, TiltY, TiltZ, ScrollWheel, TouchPadTap, TouchPadButton, TouchPadXAxis, TouchPadYAxis, LeftSL, LeftSR, RightSL, RightSR,
    Command = 300, LeftStickX, LeftStickY, RightStickX, RightStickY, DPadX, DPadY,
    Analog0 = 400, Analog1, Analog2, Analog3, Analog4, Analog5, Analog6, Analog7, Analog8, Analog9,
    Analog10, Analog11, Analog12, Analog13, Analog14, Analog15, Analog16, Analog17, Analog18, Analog19,
    Button0 = 500, Button1, Button2, Button3, Button4, Button5, Button6, Button7, Button8, Button9,
    Button10, Button11, Button12, Button13, Button14, Button15, Button16, Button17, Button18, Button19,
}

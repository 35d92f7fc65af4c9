namespace Sounds;

/// <summary>What a control of the interface sounds like.</summary>
public enum UISoundClipType { None = 0, Click = 1, Open = 2, Check = 3 }

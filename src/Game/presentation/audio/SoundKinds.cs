namespace Sounds;

/// <summary>What a unit says.</summary>
public enum SoundClipType { None = 0, Steps = 1, Die = 2, Hit = 3, Idle = 4, Chase = 5, Attack = 6, Special = 7 }

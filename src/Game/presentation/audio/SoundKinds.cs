namespace Sounds;

/// <summary>The kinds of sounds in a unit's voice.</summary>
public enum SoundClipType { None = 0, Steps = 1, Die = 2, Hit = 3, Idle = 4, Chase = 5, Attack = 6, Special = 7 }

public enum PlaybackType { None = 0, Single = 1, Loop = 2, Special = 3 }

/// <summary>The volume setting that a sound follows.</summary>
public enum AudioType { None = AudioGroup.None, Music = AudioGroup.Music, SFX = AudioGroup.SFX, Environment = AudioGroup.Environment, UI = AudioGroup.UI }

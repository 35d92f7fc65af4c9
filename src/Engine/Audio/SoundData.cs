namespace Engine;

/// <summary>The forge's index of all sounds. Lengths come from here, so the game can time a sound without opening its file.</summary>
public sealed class SoundData
{
    /// <summary>The sample rate of every file.</summary>
    public int rate;

    /// <summary>By path, "Weapons/Revolver". Its takes are the files PATH_1, PATH_2 and so on, with the ending of <see cref="EffectFile"/>.</summary>
    public Dictionary<string, EffectSoundData> effects = [];

    /// <summary>
    /// By path: "Music/Hub", and the backgrounds of zones, "Ambience/Quay". The file is PATH.ogg, or PATH_1.ogg and so on when there are several layers.
    /// </summary>
    public Dictionary<string, SongData> songs = [];
}

/// <summary>A short sound. All its takes last equally long.</summary>
public sealed class EffectSoundData
{
    public int takes;
    public float seconds;

    /// <summary>True when the sound is cut to loop seamlessly.</summary>
    public bool loop;

    /// <summary>True for a loop of even noise, which may begin anywhere.</summary>
    public bool steady;
}

/// <summary>A song, in layers that start together and become audible one after another.</summary>
public sealed class SongData
{
    /// <summary>The length of one loop, or of the whole song if it doesn't loop.</summary>
    public float seconds;
    public bool loop;

    /// <summary>In frames: play from 0 to start + length, then on from start. Both 0 when the song doesn't loop.</summary>
    public int loopStart, loopLength;

    /// <summary>For each layer, after how many seconds of playing it comes in. One that is in stays in.</summary>
    public List<float> layers = [];

    /// <summary>In seconds. Each time it is played, the song begins at the next of them.</summary>
    public List<float> starts = [0];
}

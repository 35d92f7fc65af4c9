/// <summary>Plays sounds and songs of the gallery.</summary>
internal sealed class GallerySound : Component
{
    private readonly AudioSource source = new();

    /// <summary>The clip to play; setting it stops the previous one.</summary>
    public SoundClip? clip
    {
        set
        {
            source.Stop();
            source.clip = value;
            source.loop = value?.loops == true;
        }
    }

    /// <summary>Plays a clip from its beginning, or from some seconds on.</summary>
    public void Play(SoundClip next, float from = 0)
    {
        clip = next;
        source.time = from;
        source.Play();
    }

    public void PlayOrPause()
    {
        if (source.isPlaying) source.Pause(); else source.Play();
    }

    public void Skip(float seconds)
    {
        if (source.clip != null) source.time = Math.Clamp(source.time + seconds, 0, source.clip.length);
    }

    public override string ToString() => source.clip is not { } clip ? "" :
        $"{clip.path}\n{source.time:0.0} of {clip.length:0.00} s, {(clip.loops ? "goes round" : "ends")}"
        + (clip.song == null ? "" : $"\n{clip.song.layers.Count} layers");

    protected override void Created() => Object.Add(source);
}

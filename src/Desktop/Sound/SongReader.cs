using Engine;
using NVorbis;

namespace Desktop;

/// <summary>Decodes all layers of a song into one stream of 16-bit stereo, and loops it without a gap.</summary>
public sealed class SongReader : IDisposable
{
    public const int BytesPerFrame = 4;
    private readonly SoundClip clip;
    private readonly VorbisReader[] layers;
    private float[] decoded = [], mixed = [];
    private long place, played;                                     // frames: in the file, and since the song began

    public SongReader(SoundClip clip, float from = 0)
    {
        this.clip = clip;
        layers = [.. FilesOf(clip).Select(file => new VorbisReader(file))];
        place = (long)(from * SoundClip.rate);
        played = Math.Max(0, place - (long)(clip.start * SoundClip.rate));
        if (clip.song!.loop && place >= LoopEnd) place = clip.song.loopStart + (place - clip.song.loopStart) % clip.song.loopLength;
        if (place > 0) Seek(place);
    }

    private long LoopEnd => clip.song!.loopStart + clip.song.loopLength;

    /// <summary>Fills the buffer; returns fewer bytes only at the end of a song that doesn't loop.</summary>
    public int Read(byte[] buffer, bool loop)
    {
        int frames = buffer.Length / BytesPerFrame, done = 0;
        if (mixed.Length < frames * 2)
        {
            mixed = new float[frames * 2];
            decoded = new float[frames * 2];
        }
        Array.Clear(mixed);
        loop &= clip.song!.loopLength > 0;
        while (done < frames)
        {
            int wanted = loop ? (int)Math.Min(frames - done, LoopEnd - place) : frames - done;
            int read = wanted > 0 ? Mix(done * 2, wanted) : 0;
            done = done + read;
            place = place + read;
            played = played + read;
            if (read == wanted && place != LoopEnd) continue;
            if (!loop) break;
            Seek(place = clip.song.loopStart);
        }
        for (int i = 0; i < done * 2; i++)
            BitConverter.TryWriteBytes(buffer.AsSpan(i * 2), (short)MathF.Round(Math.Clamp(mixed[i], -1, 1) * short.MaxValue));
        return done * BytesPerFrame;
    }

    public void Dispose()
    {
        foreach (var layer in layers) layer.Dispose();
    }

    /// <summary>Mixes in the next frames of each layer at that layer's current volume.</summary>
    private int Mix(int at, int frames)
    {
        int longest = 0;
        for (int i = 0; i < layers.Length; i++)
        {
            int read = Fill(layers[i], frames * 2);
            float strength = clip.LayerStrength(i, played / (double)SoundClip.rate);
            float step = (clip.LayerStrength(i, (played + frames) / (double)SoundClip.rate) - strength) / (frames * 2);
            for (int s = 0; s < read; s++) mixed[at + s] += decoded[s] * (strength + step * s);
            longest = Math.Max(longest, read / 2);
        }
        return longest;
    }

    private int Fill(VorbisReader layer, int samples)
    {
        int filled = 0;
        while (filled < samples && layer.ReadSamples(decoded, filled, samples - filled) is > 0 and var more) filled += more;
        return filled;
    }

    private void Seek(long frame)
    {
        foreach (var layer in layers) layer.SeekTo(frame);
    }

    private static IEnumerable<string> FilesOf(SoundClip clip)
    {
        var file = Path.Combine(Resources.madeFolder, "Audio", clip.path);
        return clip.song!.layers.Count == 1 ? [file + ".ogg"] : clip.song.layers.Select((_, i) => $"{file}_{i + 1}.ogg");
    }
}

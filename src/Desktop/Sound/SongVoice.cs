using Engine;
using Microsoft.Xna.Framework.Audio;

namespace Desktop;

/// <summary>Streams a song on a background thread, buffered far enough ahead to outlast a slow frame.</summary>
internal sealed class SongVoice : CardVoice
{
    private const int BuffersPerSecond = 8, BuffersAhead = 12;
    private readonly byte[] buffer = new byte[SoundClip.rate / BuffersPerSecond * SongReader.BytesPerFrame];
    private DynamicSoundEffectInstance? output;
    private readonly Task<SongReader> opening;
    private Task<int> decoding;
    private bool isRead;

    public SongVoice(SoundClip clip, VoiceSettings settings, float from) : base(settings)
    {
        opening = Task.Run(() => new SongReader(clip, from));
        decoding = opening.ContinueWith(opened => opened.Result.Read(buffer, settings.loop));
    }

    public override bool IsOver => isRead && output!.PendingBufferCount == 0;

    public override void Continue()
    {
        if (output == null) Begin(output = new(SoundClip.rate, AudioChannels.Stereo));
        if (isRead || !decoding.IsCompleted || output.PendingBufferCount >= BuffersAhead) return;
        int read = decoding.Result;
        if (read > 0) output.SubmitBuffer(buffer, 0, read);
        isRead = read < buffer.Length;
        bool loop = Settings.loop;
        if (!isRead) decoding = Task.Run(() => opening.Result.Read(buffer, loop));
    }

    public override void End()
    {
        base.End();
        decoding.ContinueWith(_ => opening.Result.Dispose(), TaskContinuationOptions.NotOnFaulted);
    }
}

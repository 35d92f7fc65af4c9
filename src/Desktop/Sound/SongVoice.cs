using Engine;
using Microsoft.Xna.Framework.Audio;

namespace Desktop;

/// <summary>A song that is decoded while it plays, far enough ahead to outlast a frame that takes long.</summary>
internal sealed class SongVoice : CardVoice
{
    private const int BuffersPerSecond = 8, BuffersAhead = 12;
    private const int BuffersAtOnce = 2;                            // a song that begins must not hold up its frame
    private readonly SongReader reader;
    private readonly DynamicSoundEffectInstance output;
    private readonly byte[] buffer;
    private bool isRead;

    public SongVoice(SoundClip clip, VoiceSettings settings, float from)
    {
        reader = new(clip, from);
        buffer = new byte[reader.Rate / BuffersPerSecond * SongReader.BytesPerFrame];
        Begin(output = new(reader.Rate, AudioChannels.Stereo), settings);
    }

    public override bool IsOver => isRead && output.PendingBufferCount == 0;

    public override void Continue()
    {
        for (int i = 0; i < BuffersAtOnce && !isRead && output.PendingBufferCount < BuffersAhead; i++)
        {
            int read = reader.Read(buffer, Settings.Loop);
            isRead = read < buffer.Length;
            if (read > 0) output.SubmitBuffer(buffer, 0, read);
        }
    }

    public override void End()
    {
        base.End();
        reader.Dispose();
    }
}

using NVorbis;
using OggVorbisEncoder;

namespace Forge.Sound;

/// <summary>Songs as files: Ogg Vorbis.</summary>
internal static class OggFile
{
    /// <summary>
    /// A looping song gets its beginning once more at the end, because the codec needs neighbours to be exact:
    /// play to LoopStart + length, then go on from LoopStart.
    /// </summary>
    public const int LoopStart = Signal.Rate;
    private const int Lost = Signal.Rate / 4;                       // the codec may swallow so many frames at the end

    private const float Quality = .5f;                              // on a scale to 1; below this, quiet loops click
    private const int Portion = 4096;                               // frames handed to the codec at a time

    public static void Write(string file, bool loop, float[][] channels)
    {
        var comments = new Comments();
        if (loop)
        {
            comments.AddTag("LOOPSTART", $"{LoopStart}");
            comments.AddTag("LOOPLENGTH", $"{channels[0].Length}");
        }
        channels = [.. channels.Select(c => (float[])[.. c, .. loop ? c[..(LoopStart + Lost)] : new float[Lost]])];

        using var to = File.Create(file);
        var stream = new OggStream(1);
        var info = VorbisInfo.InitVariableBitRate(channels.Length, Signal.Rate, Quality);
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(comments));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        Flush(stream, to, all: true);

        var state = ProcessingState.Create(info);
        for (int at = 0; !stream.Finished; at += Portion)
        {
            int size = Math.Clamp(channels[0].Length - at, 0, Portion);
            if (size > 0) state.WriteData(channels, size, at);
            if (size < Portion) state.WriteEndOfStream();
            while (!stream.Finished && state.PacketOut(out var packet))
            {
                stream.PacketIn(packet);
                Flush(stream, to, all: false);
            }
        }
        Flush(stream, to, all: true);
    }

    private static void Flush(OggStream stream, Stream to, bool all)
    {
        while (stream.PageOut(out var page, all))
        {
            to.Write(page.Header);
            to.Write(page.Body);
        }
    }

    public static float[][] Read(string file)
    {
        using var reader = new VorbisReader(file);
        var mixed = new float[reader.TotalSamples * reader.Channels];
        int count = 0;
        for (int read; count < mixed.Length && (read = reader.ReadSamples(mixed, count, mixed.Length - count)) > 0;) count += read;
        var channels = new float[reader.Channels][];
        for (int c = 0; c < channels.Length; c++)
        {
            channels[c] = new float[count / channels.Length];
            for (int i = 0; i < channels[c].Length; i++) channels[c][i] = mixed[i * channels.Length + c];
        }
        return channels;
    }
}

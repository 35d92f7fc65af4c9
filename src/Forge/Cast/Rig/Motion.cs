using System.Collections;

namespace Forge;

/// <summary>A joint of the pose, to be set.</summary>
public delegate ref float Joint(Pose pose);

/// <summary>
/// What a body does, as a table: frame lengths, then for each joint its values frame by frame or a curve over the time 0 to 1.
/// Poses are not interpolated, because crisp key frames read better in pixel art.
/// </summary>
public sealed class Motion(string name, params int[] milliseconds) : IEnumerable<Joint>
{
    private readonly List<(Joint Joint, Func<int, float, float> Value)> tracks = [];
    private bool mirrored;

    public readonly string Name = name;
    public readonly int[] Milliseconds = milliseconds;

    /// <summary>The frame on which the blow lands, the shot leaves, the spell begins; some do so more than once.</summary>
    public int[] Keys { get; private set; } = [2];

    public int Key => Keys[0];

    /// <summary>The same motion with some joints or lengths of its own.</summary>
    public Motion(Motion like, string? name = null, params int[] milliseconds)
        : this(name ?? like.Name, milliseconds.Length > 0 ? milliseconds : like.Milliseconds)
    {
        tracks.AddRange(like.tracks);
        Keys = like.Keys;
    }

    /// <summary>Returns the motion with left and right swapped.</summary>
    public Motion Mirrored(string name) => new(this, name) { mirrored = !mirrored };

    /// <summary>The same frames, slowed or hastened so that the key frame and the end come when they do in another motion.</summary>
    public Motion Paced(Motion like) => new(this, Name, [.. Spread(Milliseconds[..Key], like.Milliseconds[..like.Key].Sum()),
        .. Spread(Milliseconds[Key..], like.Milliseconds[like.Key..].Sum())]);

    /// <summary>The same frames, stretched to a length in milliseconds: a boss dies slowly.</summary>
    public Motion Lasting(int total) => new(this, Name, Spread(Milliseconds, total));

    public Motion KeyAt(params int[] frames)
    {
        Keys = frames;
        return this;
    }

    public void Add(Joint joint, params float[] values) => tracks.Add((joint, (frame, _) => values[Math.Min(frame, values.Length - 1)]));

    public void Add(Joint joint, Func<float, float> curve) => tracks.Add((joint, (_, time) => curve(time)));

    /// <summary>Gives both joints of a pair the same values.</summary>
    public void Add(Joint left, Joint right, params float[] values)
    {
        Add(left, values);
        Add(right, values);
    }

    public Pose At(int frame)
    {
        var pose = new Pose { Motion = Name, Frame = frame, Time = (float)frame / Milliseconds.Length };
        foreach (var (joint, value) in tracks) joint(pose) = value(frame, pose.Time);
        return mirrored ? pose.Mirrored() : pose;
    }

    public IEnumerator<Joint> GetEnumerator() => tracks.Select(t => t.Joint).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static int[] Spread(int[] lengths, int total)
    {
        int[] spread = [.. lengths.Select(length => length * total / lengths.Sum())];
        spread[^1] += total - spread.Sum();
        return spread;
    }
}

namespace Engine;

/// <summary>All views, sorted back to front. Sorting starts from the previous frame's order, which changes little.</summary>
public static class DrawList
{
    private const int FirstCapacity = 256;
    private const int MovesPerEntry = 8;                            // beyond that, sorting anew is faster

    /// <summary>A view with its sort key, packed into two numbers.</summary>
    public struct Entry : IComparable<Entry>
    {
        public View view { get; internal init; }
        private ulong major, minor;

        internal void Read()
        {
            major = (ulong)(uint)view.sortingLayer.index << 32 | (uint)view.order ^ 0x80000000;
            minor = (ulong)Descending(view.Object.position.Y - view.nearer) << 32 | (uint)view.number;
        }

        public readonly int CompareTo(Entry other) => major != other.major ? major.CompareTo(other.major) : minor.CompareTo(other.minor);

        internal readonly bool IsBefore(in Entry other) => major < other.major || major == other.major && minor < other.minor;

        /// <summary>A number that falls as the height grows.</summary>
        private static uint Descending(float height)
        {
            uint bits = BitConverter.SingleToUInt32Bits(height + 0f);
            return (bits & 0x80000000) != 0 ? bits : ~bits & 0x7fffffff;
        }
    }

    private static Entry[] entries = new Entry[FirstCapacity];
    private static int count;

    /// <summary>Sorts and returns all enabled views.</summary>
    public static ReadOnlySpan<Entry> Sorted()
    {
        DropHidden();
        for (int i = 0; i < count; i++) entries[i].Read();
        Sort(entries.AsSpan(0, count));
        return entries.AsSpan(0, count);
    }

    internal static void Add(View view)
    {
        if (view.isListed) return;
        if (count == entries.Length)
        {
            DropHidden();                                           // without a window nobody else does
            if (count > entries.Length / 2) Array.Resize(ref entries, entries.Length * 2);
        }
        view.isListed = true;
        entries[count++] = new() { view = view };
    }

    private static void DropHidden()
    {
        int kept = 0;
        for (int i = 0; i < count; i++)
        {
            if (!entries[i].view.isRunning)
            {
                entries[i].view.isListed = false;
                continue;
            }
            if (kept != i) entries[kept] = entries[i];
            kept++;
        }
        Array.Clear(entries, kept, count - kept);
        count = kept;
    }

    private static void Sort(Span<Entry> span)
    {
        int moves = span.Length * MovesPerEntry;
        for (int i = 1; i < span.Length; i++)
        {
            if (!span[i].IsBefore(span[i - 1])) continue;
            var moved = span[i];
            int to = i;
            for (; to > 0 && moved.IsBefore(span[to - 1]); to--) span[to] = span[to - 1];
            span[to] = moved;
            moves -= i - to;
            if (moves >= 0) continue;
            span.Sort();
            return;
        }
    }

    [Reset]
    private static void Reset()
    {
        entries = new Entry[FirstCapacity];
        count = 0;
    }
}

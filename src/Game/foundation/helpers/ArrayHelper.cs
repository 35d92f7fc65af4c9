/// <summary>Shuffles and small operations on arrays and lists. A shuffle draws once for each entry but the first.</summary>
public static class ArrayHelper
{
    public static void ShuffleArray<T>(T[] arr) => arr.Shuffle();

    public static void ShuffleList<T>(IList<T> list) => list.Shuffle();

    public static int[] GetRandomizedIndexes(int to)
    {
        int[] indexes = [.. Enumerable.Range(0, to)];
        ShuffleArray(indexes);
        return indexes;
    }

    /// <summary>Returns a shuffled order that doesn't begin with the previous last index.</summary>
    public static int[] GetRandomizedIndexes(int to, int oldLastValue)
    {
        var indexes = GetRandomizedIndexes(to);
        while (to > 1 && indexes[0] == oldLastValue) ShuffleArray(indexes);
        return indexes;
    }

    [Established] public static bool Contains(int[]? arr, int value) => arr != null && Array.IndexOf(arr, value) >= 0;

    [Established]
    public static bool Contains(int[]? arr, int value, int maxIndex) =>
        arr != null && maxIndex >= 0 && Array.IndexOf(arr, value, 0, Math.Min(maxIndex + 1, arr.Length)) >= 0;

    [Established] public static T[] Add<T>(T[]? array, T item) => [.. array ?? [], item];

    [Established]
    public static void EnlargeList<T>(List<T?> list, int count)
    {
        while (list.Count < count) list.Add(default);
    }

    [Established] public static string IntArrToStr(int[] array) => $"[{string.Join(", ", array)}]";
}

public static class ListExtension
{
    public static void Shuffle<T>(this IList<T> list)
    {
        for (int i = list.Count - 1; i > 0; i--)
        {
            int j = RandomHelper.Index(i + 1);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }
}

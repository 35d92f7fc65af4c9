/// <summary>
/// A list of listeners. One that throws is called once more; if it throws again it is logged and removed. The others still run.
/// A raise walks the list as it was when it started: subscribing and unsubscribing take effect from the next one on.
/// </summary>
public sealed class ListenerList
{
    private readonly List<Action> listeners = [];

    /// <summary>The copies that running raises walk, an inner raise's behind the outer one's.</summary>
    private readonly List<Action> walked = [];

    public int Count => listeners.Count;

    public void Add(Action? listener)
    {
        if (listener != null) listeners.Add(listener);
    }

    /// <summary>Removes the last of equal listeners.</summary>
    public void Remove(Action? listener)
    {
        int index = listener == null ? -1 : listeners.LastIndexOf(listener);
        if (index >= 0) listeners.RemoveAt(index);
    }

    public void ProtectedInvokeAction()
    {
        int first = walked.Count;
        int count = listeners.Count;
        walked.AddRange(listeners);
        for (int i = first; i < first + count; i++)
        {
            try { walked[i](); }
            catch (Exception) { FindExpetionMethod(walked[i]); }
        }
        walked.RemoveRange(first, count);
    }

    public void Clear() => listeners.Clear();

    private void FindExpetionMethod(Action suspect)
    {
        try { suspect(); }
        catch (Exception fault)
        {
            Log.Exception(fault);
            Remove(suspect);
        }
    }
}

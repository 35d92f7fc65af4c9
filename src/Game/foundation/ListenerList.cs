/// <summary>
/// Listeners called one after the other. One that fails is called once more and, failing again, dropped and logged; the others don't notice.
/// Who subscribes during a raise is called from the next one on.
/// </summary>
public sealed class ListenerList
{
    private readonly List<Action?> listeners = [];
    private bool isRaising, hasGaps;

    public int Count => listeners.Count(l => l != null);

    public void Add(Action? listener)
    {
        if (listener != null) listeners.Add(listener);
    }

    /// <summary>Removes the last of equal listeners.</summary>
    public void Remove(Action? listener)
    {
        int index = listener == null ? -1 : listeners.LastIndexOf(listener);
        if (index < 0) return;
        if (isRaising)
        {
            listeners[index] = null;
            hasGaps = true;
        }
        else listeners.RemoveAt(index);
    }

    public void ProtectedInvokeAction()
    {
        bool isOuter = !isRaising;
        isRaising = true;
        for (int i = 0, count = listeners.Count; i < count; i++)
        {
            if (listeners[i] is not { } listener) continue;
            try { listener(); }
            catch (Exception) { FindExpetionMethod(listener, i); }
        }
        if (!isOuter) return;
        isRaising = false;
        if (hasGaps) listeners.RemoveAll(static l => l == null);
        hasGaps = false;
    }

    public void Clear() => listeners.Clear();

    private void FindExpetionMethod(Action suspect, int place)
    {
        try { suspect(); }
        catch (Exception fault)
        {
            Log.Exception(fault);
            listeners[place] = null;
            hasGaps = true;
        }
    }
}

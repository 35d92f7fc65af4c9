/// <summary>Calls the listeners that an event had when it was raised, one by one. What one throws is logged, and the others are called all the same.</summary>
public static class SafeInvoke
{
    public static void Raise(Action? listeners)
    {
        if (listeners == null) return;
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try { listener(); }
            catch (Exception fault) { Log.Exception(fault); }
    }

    public static void Raise<T>(Action<T>? listeners, T value)
    {
        if (listeners == null) return;
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try { listener(value); }
            catch (Exception fault) { Log.Exception(fault); }
    }
}

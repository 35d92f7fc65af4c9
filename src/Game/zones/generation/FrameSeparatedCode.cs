using System.Collections;

namespace ZoneGeneration;

/// <summary>Runs one step per frame, the first at once. A step that fails ends the sequence.</summary>
public sealed class FrameSeparatedCode
{
    private readonly IReadOnlyList<Action> functions;
    private readonly Action<Exception> onFault;

    public FrameSeparatedCode(Component owner, IReadOnlyList<Action> functions, Action<Exception> onFault)
    {
        this.functions = functions;
        this.onFault = onFault;
        owner.StartRoutine(Run());
    }

    private IEnumerator Run()
    {
        foreach (var function in functions)
        {
            try { function(); }
            catch (Exception fault)
            {
                onFault(fault);
                yield break;
            }
            yield return null;
        }
    }
}

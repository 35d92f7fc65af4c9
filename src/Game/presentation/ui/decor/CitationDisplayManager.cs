/// <summary>Holds the line for a citation, which begins empty.</summary>
public sealed class CitationDisplayManager : Component
{
    public required TextView citation;

    /// <summary>A hook for scenes; it does nothing.</summary>
    [Established] public void AnimateCitationText() { }

    protected override void Created() => citation.text = "";
}

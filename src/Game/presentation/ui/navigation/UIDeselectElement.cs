/// <summary>Lets a hook clear the selection of the whole interface.</summary>
public sealed class UIDeselectElement : Component
{
    public void DeselctCurrentElement() => Selection.Select(null);
}

/// <summary>The blood and soot of a fight. A nest or a thrower would add to them for ever, so the oldest give way.</summary>
public partial class Room
{
    public const int MostStains = 150;

    private readonly Queue<SceneObject> stains = [];

    public SceneObject? Stain(Template? stain, Vector2 at)
    {
        if (stain == null) return null;
        if (stains.Count == MostStains) stains.Dequeue().Destroy();
        var made = stain.Make(stainsContainer, PixelHelper.SnapToPixel(at));
        stains.Enqueue(made);
        return made;
    }
}

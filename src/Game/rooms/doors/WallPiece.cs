/// <summary>
/// Fills a door area of the upper wall that got no door: a blocked gap, through which the ground is seen to go on.
/// All pieces of one class show the floor of the room in which the first one started, until any of them is destroyed.
/// </summary>
public abstract class WallPiece : Component
{
    private static readonly Dictionary<Type, FloorProperty?> floorSpriteMaterial = [];

    /// <summary>Gives a child the floor that its class shows.</summary>
    public void SetSpriteMaterial(SceneObject? child) =>
        child?.Get<SpriteView>()?.sprite = floorSpriteMaterial.GetValueOrDefault(GetType())?.sprite ?? "";

    protected abstract string[] Floors { get; }

    /// <summary>For templates. The picture has a hole, behind which the floor children lie side by side.</summary>
    /// <param name="each">Pixels of one child.</param>
    internal SceneObject Plan(string picture, Point each)
    {
        var piece = DecorTemplates.OnWall(picture);
        piece.Get<RoomItem>()!.obscuresWall = true;
        foreach (var (number, name) in Floors.Index())
        {
            var ground = new SpriteView("", "Walls") { mask = new(number * each.X, 0, each.X, each.Y), darkest = 0 };
            piece.Child(name, floor => floor.localPosition = new Vector2(-each.X * Floors.Length / 2, each.Y) / PixelGrid.PixelsPerUnit).Add(ground);
        }
        return piece.Add(this).Object;
    }

    protected override void Started()
    {
        floorSpriteMaterial.TryAdd(GetType(), Object.GetAbove<Room>()?.floorSpriteMaterial);
        foreach (string name in Floors) SetSpriteMaterial(Object.Find(name));
    }

    protected override void Destroyed() => floorSpriteMaterial.Remove(GetType());

    [Reset]
    private static void Reset() => floorSpriteMaterial.Clear();
}

/// <summary>A fallen stretch of the churchyard wall.</summary>
public sealed class GraveyardWall : WallPiece
{
    protected override string[] Floors => ["Floor1", "Floor2"];
}

/// <summary>An alley between two sheds, boarded up.</summary>
public sealed class InnsmuthWall : WallPiece
{
    protected override string[] Floors => ["Floor"];
}

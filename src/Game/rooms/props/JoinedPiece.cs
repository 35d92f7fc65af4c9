/// <summary>Furniture that joins equal neighbours into one piece with one top, one pattern and no gap for a shot.</summary>
public sealed class JoinedPiece : Component
{
    private static readonly (char Letter, Vector2 Way)[] Joints = [('L', -Vector2.UnitX), ('R', Vector2.UnitX), ('U', Vector2.UnitY), ('D', -Vector2.UnitY)];

    /// <summary>The picture of one that stands alone; none where pictures overlap by themselves.</summary>
    public string? sprite;

    /// <param name="hasLike">Returns whether an equal piece stands at a given offset.</param>
    public void Join(Func<Vector2, bool> hasLike)
    {
        var joints = Array.FindAll(Joints, joint => hasLike(joint.Way));
        if (joints.Length == 0) return;
        if (Get<BoxCollider>() is { } box) Widen(box, joints.Select(joint => joint.Way / 2));
        if (sprite == null) return;
        var joined = $"{sprite}/{string.Concat(joints.Select(joint => joint.Letter))}";
        Get<SpriteView>()?.sprite = joined;
        Get<FloorPicture>()?.sprite = joined;
    }

    private static void Widen(BoxCollider box, IEnumerable<Vector2> toPoints)
    {
        var ground = toPoints.Aggregate(new Bounds(-box.size / 2, box.size / 2), (sum, point) => sum.With(new(point, point)));
        box.offset = ground.center;
        box.size = ground.size;
    }
}

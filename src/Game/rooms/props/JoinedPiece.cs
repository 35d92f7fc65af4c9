/// <summary>Furniture that joins equal neighbours into one piece with one top, one pattern and no gap for a shot.</summary>
public sealed class JoinedPiece : Component
{
    private static readonly (char Letter, Vector2 Way)[] Joints = [('L', -Vector2.UnitX), ('R', Vector2.UnitX), ('U', Vector2.UnitY), ('D', -Vector2.UnitY)];

    private static readonly string[] Corners = ["LU", "RU", "LD", "RD"];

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
        var turned = joined + string.Concat(Corners.Where(IsOpen).Select(corner => "-" + corner));
        if (Sprites.Find(turned) != null) joined = turned;          // only carpets have pictures for these corners
        Get<SpriteView>()?.sprite = joined;
        Get<FloorPicture>()?.sprite = joined;

        bool IsOpen(string corner)
        {
            var sides = Array.FindAll(joints, joint => corner.Contains(joint.Letter));
            return sides.Length == 2 && !hasLike(sides[0].Way + sides[1].Way);
        }
    }

    private static void Widen(BoxCollider box, IEnumerable<Vector2> toPoints)
    {
        var ground = toPoints.Aggregate(new Bounds(-box.size / 2, box.size / 2), (sum, point) => sum.With(new(point, point)));
        box.offset = ground.center;
        box.size = ground.size;
    }
}

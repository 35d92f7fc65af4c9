/// <summary>
/// Looks for the place where a remark is seen to be its speaker's: over his head or below his feet, leaning away from the heads of others.
/// All places are pixels of the picture, y upwards.
/// </summary>
/// <param name="feet">The height of the speaker's feet.</param>
/// <param name="body">The speaker's picture, whose arms or weapon may reach far to one side.</param>
/// <param name="last">Where the remark stood, moved along with the speaker; null for a new one.</param>
/// <param name="texts">What it must not cover.</param>
/// <param name="heads">All who may seem to say it. The speaker's own may be among them.</param>
internal readonly record struct RemarkSearch(Point head, int feet, Rectangle body, Point size, Rectangle? last, List<Rectangle> texts, List<Rectangle> heads)
{
    private const int LeastOverhead = 9;                            // pixels of it on either side of the speaker's middle
    private const int MostSunk = 14;                                // pixels that it may sink towards its speaker's hat to stay in the picture
    private const int Nearby = 12;                                  // pixels within which a head seems to say it
    private static readonly Point Same = new(8, 16);                // pixels between two heads that can't be told apart
    private const float GlideSpeed = 240;                           // pixels a second
    private const int MostGlide = 5;                                // pixels each way in a long frame, or it would seem to leap

    /// <summary>What a pixel costs: away from the speaker, beside his middle, from its last place, and each one that another's head has there.</summary>
    private const float PerRise = 2.5f, PerLean = .1f, PerStep = 1, PerShared = .2f;
    private const float BelowFeet = 10, NoRoom = 1000;

    /// <summary>Glides to a better place, but changes sides only where there is no room left, so that it can be read.</summary>
    public Rectangle Find(ref bool isBelow)
    {
        var (place, cost) = Best(isBelow);
        if (last == null || cost >= NoRoom)
        {
            var other = Best(!isBelow);
            if (other.Cost + BelowFeet < cost)
            {
                isBelow = !isBelow;
                return other.Place;
            }
        }
        if (last is not { } near) return place;
        int reach = Math.Clamp((int)(GlideSpeed * Clock.frameDelta), 1, MostGlide);
        near.Offset(Math.Clamp(place.X - near.X, -reach, reach), Math.Clamp(place.Y - near.Y, -reach, reach));
        return HasRoom(near) ? near : place;
    }

    private (Rectangle Place, float Cost) Best(bool isBelow)
    {
        (Rectangle Place, float Cost) best = (default, float.PositiveInfinity);
        int margin = UIUnitMessage.Margin, rightmost = Math.Max(margin, Ui.pixels.X - margin - size.X);
        int start = isBelow ? feet - size.Y : head.Y, mostLean = Math.Max(0, size.X / 2 - LeastOverhead);
        for (int lean = -mostLean; lean <= mostLean; lean++)
        {
            int left = Math.Clamp(head.X - size.X / 2 + lean, margin, rightmost);
            int highest = UIUnitMessage.Ceiling(left, size.X) - size.Y;
            int wanted = isBelow ? start : start - Math.Clamp(start - highest, 0, MostSunk);
            int inside = isBelow ? Math.Min(wanted, highest) : Math.Max(wanted, margin);
            var place = new Rectangle(new(left, inside), size);
            place.Y = UIUnitMessage.Cleared(place, texts, isUpwards: !isBelow);
            float cost = CostOf(place) + Math.Abs(place.Y - wanted) * PerRise;
            if (cost < best.Cost) best = (place, cost);
        }
        return best;
    }

    private float CostOf(Rectangle place)
    {
        float cost = Math.Abs(place.Center.X - head.X) * PerLean;
        if (!HasRoom(place)) cost += NoRoom;
        if (last is { } before) cost += (Math.Abs(before.X - place.X) + Math.Abs(before.Y - place.Y)) * PerStep;
        place.Inflate(Nearby, Nearby);
        foreach (var other in heads)
        {
            if (body.Contains(other)) continue;
            if (Math.Abs(other.Center.X - head.X) < Same.X && Math.Abs(other.Bottom - head.Y) < Same.Y) continue;
            var shared = Rectangle.Intersect(place, other);
            cost += shared.Width * shared.Height * PerShared;
        }
        return cost;
    }

    private bool HasRoom(Rectangle place)
    {
        if (place.Y < UIUnitMessage.Margin || place.Bottom > UIUnitMessage.Ceiling(place.X, size.X)) return false;
        foreach (var text in texts) if (text.Intersects(place)) return false;
        return true;
    }
}

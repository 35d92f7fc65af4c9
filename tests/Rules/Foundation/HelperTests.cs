public sealed class HelperTests
{
    [TestCase(30, Direction4.Right), TestCase(30.01f, Direction4.Up), TestCase(147, Direction4.Up), TestCase(205, Direction4.Left)]
    [TestCase(320, Direction4.Down), TestCase(320.5f, Direction4.Right), TestCase(-10, Direction4.Right), TestCase(400, Direction4.Right)]
    public void Sectors_are_uneven(float angle, Direction4 expected) => Assert.That(AngleHelper.Angle2Direction(angle), Is.EqualTo(expected));

    [Test]
    public void Angle_tables_and_the_zero_vector()
    {
        Assert.That(AngleHelper.GetAngles32Sector(Direction4.Right), Is.EqualTo(new[] { 0, 11.25f, 22.5f, 33.75f, 45, 315, 326.25f, 337.5f, 348.75f }));
        Assert.That(AngleHelper.GetAngles32Sector(Direction4.Left), Has.Length.EqualTo(9));
        Assert.That((AngleHelper.GetAngle16Sector(22.5f), AngleHelper.GetAngle16Sector(359.9f)), Is.EqualTo((1, 15)));
        Assert.That((AngleHelper.Axes2Direction(0, 0), AngleHelper.Vector2Direction4(default)), Is.EqualTo((Direction4.None, Direction4.Right)));
    }

    [Test]
    public void Points_snap_to_pixels_with_halves_to_even() =>
        Assert.That(PixelHelper.SnapToPixel(new(0.046875f, -0.046875f)), Is.EqualTo(new Vector2(0.0625f, -0.0625f)));

    [Test]
    public void Polygons_hold_their_lower_edges_and_segments_meet_at_ends()
    {
        Vector2[] square = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];
        Assert.That((LineHelper.PolyContainsPoint(square, new(.5f, .5f)),
            LineHelper.PolyContainsPoint(square, new(0, .5f)), LineHelper.PolyContainsPoint(square, new(1, .5f))),
            Is.EqualTo((true, true, false)));
        Assert.That(LineHelper.IsIntersecting(new(0, 0), new(1, 0), new(1, 0), new(1, 1)), Is.True);
        Assert.That(LineHelper.IsIntersecting(new(0, 0), new(2, 0), new(1, 0), new(3, 0)), Is.False);
        Assert.That(LineHelper.GetLineIntersectionWithPoly(square, new(.5f, .5f), new(.5f, 3), out var at), Is.True);
        Assert.That(at, Is.EqualTo(new Vector2(.5f, 1)));
    }

    [Test]
    public void Equal_seeds_give_equal_draws_and_a_shuffle_draws_once_for_each_entry_but_the_first()
    {
        var (a, b) = (new RandomStream(7), new RandomStream(7));
        int[] shuffled = [1, 2, 3, 4, 5];
        using (GameRandom.Scope(a)) shuffled.Shuffle();
        for (int i = 5; i > 1; i--) b.Int(0, i);
        Assert.That(a.Bits(), Is.EqualTo(b.Bits()));
        Assert.That(shuffled, Is.EquivalentTo(new[] { 1, 2, 3, 4, 5 }));
    }

    [Test]
    public void Easing_curves_begin_at_0_end_at_1_and_are_steady_in_the_middle()
    {
        foreach (var curve in typeof(AnimHelper).GetMethods().Where(m => m.Name.StartsWith("Ease", StringComparison.Ordinal)))
        {
            float At(float r) => (float)curve.Invoke(null, [r])!;
            Assert.That((At(0), At(1)),
                Is.EqualTo((0f, 1f)).Using<(float, float)>((x, y) => MathF.Abs(x.Item1 - y.Item1) < .002f && MathF.Abs(x.Item2 - y.Item2) < .002f), curve.Name);
            if (curve.Name.Contains("InOut")) Assert.That(At(.4999f), Is.EqualTo(At(.5001f)).Within(.02f), curve.Name);
        }
    }
}

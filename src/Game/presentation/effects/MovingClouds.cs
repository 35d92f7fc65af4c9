/// <summary>Scrolls its child "Clouds" to the left without end: a copy follows it, and whichever has passed goes behind the other.</summary>
public sealed class MovingClouds : Component
{
    private const string Child = "Clouds";
    private const float HalfBank = 16;                              // units: half the width of the sprite

    /// <summary>Units a second.</summary>
    public float moveSpeed = .5f;

    /// <summary>A cloud has passed when its place is a whole width left of this.</summary>
    public float disappearGap = 5;

    private SceneObject[] clouds = [];
    private float cloudWidth, yPos;

    protected override void Started()
    {
        if (Object.Find(Child)?.Get<SpriteView>() is not { } first) return;
        cloudWidth = first.bounds.size.X;
        yPos = first.Object.localPosition.Y;
        var second = SceneObject.Make(Child, Object);
        second.Add(new SpriteView(first.sprite, first.sortingLayer) { order = first.order, color = first.color, isLit = first.isLit });
        clouds = [first.Object, second];
        Place(first.Object.localPosition.X);
    }

    protected override void Frame()
    {
        if (clouds.Length == 0) return;
        float x = clouds[0].localPosition.X - moveSpeed * Clock.delta;
        if (x < disappearGap - cloudWidth)
        {
            Array.Reverse(clouds);
            x += cloudWidth;
        }
        Place(x);
    }

    /// <summary>Low clouds that drift through a hilltop room, nearer to the eye than the ground. They cover 32 x 20 tiles around their letter.</summary>
    [Template("Objects/Clouds")]
    private static SceneObject Plan()
    {
        var sky = new SceneObject(nameof(MovingClouds));
        sky.Child(Child, bank => bank.localPosition = new(-HalfBank, 0)).Add(new SpriteView("Weather/Clouds", "Effects") { order = -1, isLit = false });
        sky.Add(new MovingClouds { disappearGap = -HalfBank });
        sky.Add(new ParallaxEffect { offsetFactor = new(.15f) });
        return sky;
    }

    private void Place(float x)
    {
        clouds[0].localPosition = new(x, yPos);
        clouds[1].localPosition = new(x + cloudWidth, yPos);
    }
}

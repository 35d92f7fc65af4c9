using System.Collections;

/// <summary>The sky around the bandstand. It runs down when its god has gone.</summary>
public sealed class AzhathotGalaxyHelper : Component
{
    private const string Folder = "Arenas/Azathoth/";
    private const int Stars = 36;
    private const float InnerGroove = 5, OuterGroove = 12, Flatness = 1.9f, Tilt = .16f;      // units; width by height; radians
    private const float StarSpeed = .5f;                            // units a second
    private const float GoldenAngle = 2.4f;

    private static readonly Vector2 Throat = new(0, 3.9f), SkySize = new(48, 32);             // units from the stage's edge; units

    public Particles particle = null!;
    public Animator[] animators = [];

    /// <summary>Seconds of the slow-down.</summary>
    public float timeStoped = 2;

    private float travelled;

    /// <summary>All of the sky is drawn only outside the platform's mask.</summary>
    public static AzhathotGalaxyHelper Around(GodStage stage)
    {
        stage.Object.Add(new SpriteMask { sprite = Folder + "Platform" });
        stage.backdrop.masked = MaskUse.Outside;
        stage.backdrop.material = GodStage.AsPainted;
        var sky = SceneObject.Make("Sky", stage.Object);
        sky.localPosition = Throat;
        Place(sky, new SpriteView(Folder + "Void", GodStage.Layer) { fill = SpriteFill.Tiled, size = SkySize, material = GodStage.AsPainted }, order: -1);
        return sky.Add(new AzhathotGalaxyHelper
        {
            particle = Place(sky, new Particles
            {
                sprite = "Effects/Ember", color = Colors.Parse("b4dcec"), isLooping = true, rate = 14,
                area = SkySize / 2, life = new(2, 4), speed = new(.1f, .5f),
            }, order: 1),
            animators = [.. Enumerable.Range(0, Stars).Select(Star)],
        });

        Animator Star(int number) =>
            Place(SceneObject.Make("Star", sky), new SpriteView(), order: 2).Object.Add(new Animator { look = Sprites.GetLook($"{Folder}Star{number % 3}") });
    }

    public void AzhatotOut()
    {
        particle.isLooping = false;
        StartRoutine(StopedAnimators());
    }

    /// <summary>The stars go round in their grooves as fast as their clips play.</summary>
    protected override void Frame()
    {
        travelled += StarSpeed * animators[0].speed * Clock.delta;
        for (int i = 0; i < animators.Length; i++)
        {
            float radius = float.Lerp(InnerGroove, OuterGroove, (float)i / animators.Length), angle = i * GoldenAngle + travelled / radius;
            animators[i].Object.localPosition = Vector2.Rotate(new Vector2(MathF.Cos(angle), MathF.Sin(angle) / Flatness) * radius, Tilt);
        }
    }

    private IEnumerator StopedAnimators() => Tween.Steps(timeStoped, share =>
    {
        foreach (var animator in animators) animator.speed = 1 - share;
    });

    private static T Place<T>(SceneObject on, T view, int order) where T : View
    {
        view.sortingLayer = GodStage.Layer;
        view.order = order;
        view.isLit = false;
        view.masked = MaskUse.Outside;
        return on.Add(view);
    }
}

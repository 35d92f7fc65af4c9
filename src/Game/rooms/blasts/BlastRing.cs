/// <summary>A ring that runs over the floor to the edge of what a blast harms. It is only seen when the blast names its radius.</summary>
internal sealed class BlastRing : Component
{
    private Animator animator = null!;
    private SpriteView view = null!;

    /// <summary>Shows the ring around a blast that has one.</summary>
    /// <param name="radius">Units.</param>
    public static void Show(SceneObject blast, float radius) => blast.GetBelow<BlastRing>()?.animator.look = SizedLook.Nearest("BlastRing", radius);

    protected override void Created()
    {
        view = Object.Add<SpriteView>(v =>
        {
            v.sortingLayer = "EnemyBodies";
            v.isLit = false;
        });
        animator = Object.Add<Animator>();
    }

    protected override void Disabled()
    {
        animator.look = null;
        view.sprite = "";
    }
}

/// <summary>An arm that shoots out to a place and draws back. It only shows a blow that has been dealt.</summary>
public sealed class Lash : Component
{
    private const float DrawnLength = 2;                            // units

    private Animator anim = null!;

    public static void AddTo(SceneObject owner) => owner.Child("Lash", arm =>
    {
        arm.Add(new SpriteView("", "Effects"));
        arm.Add(new Lash { anim = arm.Add<Animator>(anim => anim.look = Sprites.GetLook("Limbs/Lash")) });
        arm.SetActive(false);
    });

    public void Reach(Vector2 place)
    {
        var way = place - Object.position;
        Object.rotation = AngleHelper.Vector2EulerZ(way);
        Object.localScale = new(way.Length() / DrawnLength, 1);
        Object.SetActive(true);
    }

    protected override void Frame()
    {
        if (anim.isOver) Object.SetActive(false);
    }
}

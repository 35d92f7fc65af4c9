/// <summary>Eyes or a mouth on the Caretaker. They do no harm; they show how much of it is left.</summary>
public sealed class BossShoggothBodyPart : Component
{
    public Animator animator = null!;

    /// <summary>Raised with its object when its death clip has ended.</summary>
    public event Action<SceneObject> OnDeath = delegate { };

    [Template("BodyParts/Eyes")]
    private static SceneObject Eyes() => Build("Eyes");

    [Template("BodyParts/Mouth")]
    private static SceneObject Mouth() => Build("Mouth");

    [Template("BodyParts/Lump")]
    private static SceneObject Lump()
    {
        var lump = NewLump.Perched();
        lump.anim.look = Sprites.GetLook("Enemies/CaretakerLump");
        lump.vfx!.SetWounds("Violet");
        return lump.Object;
    }

    public void SetAnimationEvent(string eventName)
    {
        if (eventName == "OnSpawnEnd") animator.SetTrigger("Idle");
        if (eventName == "OnDeathEnd") OnDeath(Object);
    }

    protected override void Enabled()
    {
        animator.Raised += SetAnimationEvent;
        animator.Sounded += Sound;
    }

    protected override void Disabled()
    {
        animator.Raised -= SetAnimationEvent;
        animator.Sounded -= Sound;
    }

    private static SceneObject Build(string name)
    {
        var part = new SceneObject(name);
        part.Add(new SpriteView("", "Player"));
        part.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = 1 });
        part.Add(new BossShoggothBodyPart { animator = part.Add(new Animator { look = Sprites.GetLook("BodyParts/" + name) }) });
        return part;
    }

    private void Sound(string path) => Object.GetAbove<UnitSFX>()?.PlayOnce(path);
}

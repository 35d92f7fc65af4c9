using System.Collections;

public delegate void DoorSpellVanishCallback();

/// <summary>
/// What lives in a locked door: tentacles that wake one after the other, and a mouth or some
/// eyes. Its place is the lower left of the box in which these appear.
/// </summary>
public sealed class DoorSpell : Component
{
    /// <summary>The tentacles' highest opacity.</summary>
    public const float alpha = .5f;
    public const float maxAnimationDelay = 2, fadeInTime = .5f, fadeOutTime = .5f;     // seconds
    private const float elementMinBottomShift = .5f, Height = 2;    // units

    /// <summary>The width in units of a side door's seal, which is seen aslant.</summary>
    public const float SideWidth = 1;

    private static readonly string[] elementTemplateNames = ["Mouth", "Eyes"];

    private Door door = null!;
    private DoorTentacle[] tentacles = [];
    private DoorSpellElement? doorSpellElement;

    [Established]
    public void RemoveSpell(DoorSpellVanishCallback callback)
    {
        foreach (var tentacle in tentacles) tentacle.Vanish();
        if (doorSpellElement is { exists: true }) doorSpellElement.PlayDieAnimation();
        if (isRunning) Tween.Run(this, fadeOutTime, _ => { }, end: callback.Invoke);
    }

    protected override void Created()
    {
        door = Object.GetAbove<Door>()!;
        tentacles = [.. Object.GetAllBelow<DoorTentacle>(inactive: true)];
    }

    protected override void Enabled()
    {
        if (!door.IsWithPlayer) return;
        StartRoutine(WakeTentacles());
        bool isAslant = !door.props.orientation.IsHorizontal();
        string element = "Doors/" + elementTemplateNames[RandomHelper.Index(elementTemplateNames.Length)];
        doorSpellElement = Template.Get(element).Make<DoorSpellElement>(Object);
        doorSpellElement.Get<Animator>()!.look = Sprites.GetLook($"{element}/{(isAslant ? "Side" : door.props.orientation)}");
        var view = doorSpellElement.Get<SpriteView>()!;
        view.Join(tentacles[0].spriteRenderer);
        view.order++;                                               // before the pentagrams
        var half = view.bounds.size / 2;
        float width = isAslant ? SideWidth : door.props.width;
        doorSpellElement.Object.localPosition = new(RandomHelper.Float(half.X, width - half.X),
            RandomHelper.Float(half.Y + elementMinBottomShift, Height - half.Y));
    }

    private IEnumerator WakeTentacles()
    {
        yield return Wait.EndOfFrame;
        tentacles.Shuffle();
        foreach (var tentacle in tentacles)
            if (tentacle == tentacles[0]) tentacle.StartAnimation();
            else tentacle.StartAnimationDelayed(RandomHelper.Float(0, maxAnimationDelay));
    }
}

/// <summary>The mouth or the eyes of a spell. Each showing of the spell makes its own.</summary>
public sealed class DoorSpellElement : Component
{
    private const string animTriggerDie = "Die";

    public void PlayDieAnimation() => Get<Animator>()?.SetTrigger(animTriggerDie);

    [Established] public void Disappear() => PlayDieAnimation();

    protected override void Disabled() => Object.Destroy();

    [Template("Doors/Mouth")] private static SceneObject Mouth() => Build("Doors/Mouth");
    [Template("Doors/Eyes")] private static SceneObject Eyes() => Build("Doors/Eyes");

    private static SceneObject Build(string look)
    {
        var element = new SceneObject(look);
        PropPicture.Show(element, look + "/Top", "Walls");
        element.Add<DoorSpellElement>();
        return element;
    }
}

/// <summary>Lights the child "Fire" of its parent when the hero first comes by. It never goes out.</summary>
public sealed class FireTrigger : Component
{
    /// <summary>Units. The strip reaches across a hall, so that a pair of braziers lights as the hero passes between them.</summary>
    private static readonly Vector2 Strip = new(14, 3);

    public bool isLit { get; private set; }
    private SceneObject? fire;

    [Template("Props/ColdBrazier")]
    private static SceneObject Brazier()
    {
        var brazier = PropTemplates.Stand("ColdBrazier", PropTemplates.Low, PropTemplates.SmallShadow);
        brazier.Child("Fire", fire =>
        {
            PropPicture.Show(fire, "Props/Brazier", TrapTemplate.Upright).Join(brazier.Get<SpriteView>()!);
            fire.With(Lights.Brazier).Crackling();
            fire.SetActive(false);
        });
        brazier.Child("Trigger", trigger =>
        {
            trigger.layer = Layers.NoRaycast;
            TrapTemplate.Box(trigger, Strip);
            trigger.Add<FireTrigger>();
        });
        return brazier;
    }

    protected override void TriggerEnter(Collider other)
    {
        if (isLit || other.tag != Tags.Player) return;
        fire = Object.parent!.Find("Fire");
        isLit = true;
        fire?.SetActive(true);
        SoundManager.PlayAt(Object.position, SoundClip.Takes("Traps/Fire"));
    }
}

/// <summary>What an effect shows on a unit: plays once, or begins and goes on until the effect is over. Then it serves another.</summary>
public sealed class EffectAnim : Component
{
    private Animator anim = null!;
    private SpriteView spriteRenderer = null!;
    private SpriteView? parentSprite;

    /// <summary>Changes with each time it is played.</summary>
    public int use { get; private set; }

    protected override void Created() => (anim, spriteRenderer) = (Get<Animator>()!, Get<SpriteView>()!);

    public void SetPosition(Unit unit)
    {
        parentSprite = unit.Object.GetBelow<SpriteView>();
        Object.position = unit.EffectsPosition;
        Object.SetParent(unit.Object);
    }

    public void SetReverse(bool reverse) => anim.SetFlag("Reverse", reverse);

    /// <param name="look">One of "Effects": it holds the first clip and the one that goes on.</param>
    public void SetClip(string look, bool isLooping)
    {
        use++;
        anim.SetFlag("IsCanLoop", isLooping);
        anim.look = Sprites.FindLook("Effects/" + look);
    }

    /// <summary>Ends it, unless it serves somebody else by now.</summary>
    public void RemoveAnim(int use)
    {
        if (use == this.use) Return();
    }

    protected override void LateFrame()
    {
        if (parentSprite is { Exists: true }) spriteRenderer.Join(parentSprite);
        if (anim.IsOver) Return();
    }

    private void Return()
    {
        use++;
        ZoneManager.Instance?.ZoneObjectPool.ReturnObject(Object);
    }

    [Template("Effects/Overlay")]
    private static SceneObject Build()
    {
        var made = new SceneObject("EffectOverlay");
        made.Add<SpriteView>(v => (v.sortingLayer, v.isLit) = ("Player", false));
        made.Add<Animator>();
        made.Add<EffectAnim>();
        return made;
    }
}

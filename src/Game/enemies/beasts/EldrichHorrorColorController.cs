using System.Collections;
using GamePlayEvents;

/// <summary>Keeps a foe transparent. Each time its key is switched on it fades in, stays for a while and fades out; its corpse is always seen.</summary>
public sealed class EldrichHorrorColorController : Component, ICloneSceneObject
{
    private const float FadeInHaste = 10;

    /// <summary>The alpha of an ordinary shadow.</summary>
    private const float ShadowAlpha = .65f;

    public SpriteView spriterenderer = null!;
    public UnitEnemy unit = null!;
    public string sourceKey = "";

    /// <summary>Seconds; alpha a second.</summary>
    public float timeViewed = 7, speedHide = .5f;
    public float alphaLevel;

    private GroundShadow shadow = null!;
    private Routine? showing;

    public string getSourceKey => sourceKey;

    public void Activate()
    {
        showing?.Stop();
        if (isRunning) showing = StartRoutine(StartHide());
    }

    public void Deactivate() { }

    protected override void Created()
    {
        shadow = unit.shadow!.Get<GroundShadow>()!;
        shadow.blocksLight = false;
        Show();
    }

    protected override void Started() => ZoneManager.Instance?.objectsStatus.GetStatus(this, false);

    protected override void Destroyed() => ZoneManager.Instance?.objectsStatus.RemoveCloneObject(this);

    /// <summary>Late, because the blink of a hit sets the whole colour.</summary>
    protected override void LateFrame() => Show();

    private void Show()
    {
        if (unit.isDead) alphaLevel = 1;
        spriterenderer.color = new(spriterenderer.color, alphaLevel);
        shadow.opacity = MathF.Min(alphaLevel, ShadowAlpha) / ShadowAlpha;
    }

    private IEnumerator StartHide()
    {
        while (alphaLevel < 1)
        {
            alphaLevel = MathF.Min(1, alphaLevel + speedHide * FadeInHaste * Clock.delta);
            yield return null;
        }
        yield return Wait.Seconds(timeViewed);
        while (alphaLevel > 0 && !unit.isDead)
        {
            alphaLevel = MathF.Max(0, alphaLevel - speedHide * Clock.delta);
            yield return null;
        }
    }
}

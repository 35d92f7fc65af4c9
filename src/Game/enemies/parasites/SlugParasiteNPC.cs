using System.Collections;

/// <summary>Leaves a hero whom parasites have killed, runs straight on, and is gone behind the wall.</summary>
public sealed class SlugParasiteNPC : Unit
{
    private const float RunAwayTime = 3;                            // seconds
    private const float RunAwayDistance = 20;                       // units

    private Animator anim = null!;
    private UnitSFX sfx = null!;
    private SpriteView mainSprite = null!;

    [Template("Effects/SlugParasiteNPC")]
    private static SceneObject Build()
    {
        var root = new SceneObject(nameof(SlugParasiteNPC));
        root.Add(new SpriteView("", "Player"));
        root.Add<Animator>(anim => anim.look = Sprites.GetLook("Enemies/SlugParasite"));
        root.Add<UnitSFX>(sfx => sfx.SetVoice("Insect", walk: null));
        root.Add<SlugParasiteNPC>();
        return root;
    }

    protected override void Created()
    {
        type = UnitType.NPC;
        anim = Get<Animator>()!;
        sfx = Get<UnitSFX>()!;
        mainSprite = Get<SpriteView>()!;
    }

    protected override void Started()
    {
        anim.SetFlag("Move", true);
        float angle = RandomHelper.Float(0, 360);
        mainSprite.flipX = AngleHelper.Angle2Direction(angle) == Direction4.Left;
        StartRoutine(RunAway(AngleHelper.GetPos(Object.position, angle, RunAwayDistance)));
    }

    private IEnumerator RunAway(Vector2 end)
    {
        var sound = sfx.PlaySound(Sounds.SoundClipType.Chase);
        var start = Object.position;
        float reach = PlayerManager.Inst!.parasiteSpeed * RunAwayTime / RunAwayDistance;
        yield return Tween.Steps(RunAwayTime, passed =>
        {
            Object.position = Vector2.Lerp(start, end, MathF.Min(1, passed * reach));
            mainSprite.enabled &= ZoneManager.Instance?.actualRoom?.IsPointWithinRoom(Object.position) != false;
        });
        sfx.StopLoopingSound(sound);
        Object.Destroy();
    }
}

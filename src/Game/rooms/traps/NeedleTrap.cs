/// <summary>A plate that clicks underfoot and shows its needles' tips; a moment later they shoot up.</summary>
public sealed class NeedleTrap : Trap
{
    public SoundClips sounds = new();
    private UnitSFX? sfx;

    [Template("Traps/Needles")]
    private static SceneObject Build() => TrapTemplate.Build<NeedleTrap>("Needles", TrapTemplate.OnFloor, TrapTemplate.Tile, needles =>
    {
        needles.StrikesEvery(1.5f, BlastEffects.Hit(DamageType.Physical, 1.5f));
        needles.sounds = "Traps/Latch";
    });

    protected override void Created() => sfx = Get<UnitSFX>();

    protected override void PlayAnimation()
    {
        sfx?.PlaySound(sounds);
        base.PlayAnimation();
    }
}

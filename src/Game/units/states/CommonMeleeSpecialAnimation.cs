/// <summary>Plays the rage animation, which does no damage.</summary>
public class CommonMeleeSpecialAnimation(UnitEnemy enemy) : FlagState(enemy, "Rage", null, "OnRageEnd")
{
    public override bool isCanTransition => Roll(enemy.specialAnimationChance);

    public override void Start()
    {
        enemy.agent?.Stop();
        base.Start();
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Special);
    }
}

/// <summary>The death of a body without a front: it doesn't turn to the hero, and each kind names its trigger and the end of its clip.</summary>
public abstract class MassDeath(UnitEnemy mass, string trigger, string end) : CommonDeath(mass)
{
    public override IEnumerable<(string, string[])> Waits => [(trigger, [end])];

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != end) return;
        enemy.lastAnimationFramePlayed = true;
        OnDeathEnd();
    }

    /// <summary>It may have been hidden.</summary>
    protected override void Fall()
    {
        enemy.spriteRenderer.enabled = true;
        enemy.anim.SetTrigger(trigger);
    }
}

/// <summary>Melts, and is out of the way at once.</summary>
public sealed class SlimeDeath(UnitEnemy slime) : MassDeath(slime, "Die", "OnDieEnd")
{
    public override void Start()
    {
        base.Start();
        enemy.SetSolid(false);
        enemy.agent!.enabled = false;
    }
}

/// <summary>Melts, and stands in the way until it has.</summary>
public sealed class ShoggothDeath(UnitEnemy shoggoth) : MassDeath(shoggoth, "Die", "OnDeathEnd");

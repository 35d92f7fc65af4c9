using Sounds;

/// <summary>Stands until the hero comes close.</summary>
public class CommonIdleStandStill(UnitEnemy enemy) : EnemyState(enemy)
{
    protected const string IdleAnimEnd = "OnIdleEnd";

    protected bool isIdling;

    public override IEnumerable<(string, string[])> Waits => [("Idle", [IdleAnimEnd])];

    public override bool isCanTransition => true;

    public override void Start()
    {
        isIdling = true;
        enemy.anim.SetFlag("Idle", true);
        Speak(SoundClipType.Idle);
    }

    public override void Update()
    {
        if (!isIdling || enemy.IsPlayerInMeleeRange()) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Idle", false);
        enemy.anim.speed = 1;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != IdleAnimEnd) return;
        isIdling = false;
        Update();
    }
}

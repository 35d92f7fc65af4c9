/// <summary>A crystal whose shield falls when all its guards have woken. One without guards waits for <see cref="DisabledShield"/>.</summary>
public sealed class CthulhuCrystal : BossTarget
{
    public CultistNpc[] cultistNpc = [];

    public event Action OnDisableShield = delegate { };
    public event Action OnDieCrystal = delegate { };

    private int amountCultistActivated;

    public void OnCultistActivated()
    {
        amountCultistActivated++;
        CheckDisableShield();
    }

    public void CheckDisableShield()
    {
        // With three guards the first two calls do nothing and the third lets the shield fall.
        // Without guards 0 >= 0 holds, so the shield falls at the first call.
        if (amountCultistActivated >= cultistNpc.Length) DisabledShield();
    }

    public void DisabledShield()
    {
        paritcle.isLooping = false;
        OnDisableShield();
    }

    public override void Die()
    {
        if (isDie) return;
        ShowBroken();
        OnDieCrystal();
        destroyVFX.SetActive(true);
        base.Die();
    }

    protected override void Started()
    {
        // Only the guards in the array at this moment are listened to, so it must be filled before
        // the crystal starts.
        foreach (var guard in cultistNpc) guard.OnSpawnEnemy += OnCultistActivated;
    }
}

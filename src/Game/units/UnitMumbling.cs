/// <summary>Mutters now and then until it dies.</summary>
public sealed class UnitMumbling : Component
{
    public SoundClips mumblingSounds = new();

    /// <summary>Seconds between two sounds.</summary>
    public MinMaxHelperF delayTime = new(4, 9);

    private float currentMumbleTime, nextMumbleTime;
    private Sounds.PlayedSound currentMumble;
    private UnitEnemy? enemy;
    private bool isDead;

    public void StopSounds() => currentMumble.Stop();

    protected override void Enabled()
    {
        Rest();
        enemy = Get<UnitEnemy>();
        if (enemy != null) enemy.OnDie += OnDie;
    }

    protected override void Disabled()
    {
        if (enemy != null) enemy.OnDie -= OnDie;
        StopSounds();
    }

    protected override void Frame()
    {
        currentMumbleTime += Clock.delta;
        if (isDead || currentMumbleTime < nextMumbleTime || mumblingSounds.Count == 0) return;
        Rest();
        if (SoundManager.Instance is { } sounds) currentMumble = new(sounds.GetAudioSource().SetClip(mumblingSounds).SetPosition(Object.position).Play());
    }

    private void Rest()
    {
        currentMumbleTime = 0;
        nextMumbleTime = delayTime.Draw();
    }

    private void OnDie()
    {
        isDead = true;
        StopSounds();
    }
}

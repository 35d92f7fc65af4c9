/// <summary>
/// Hides the hero from his foes, or protects him, for the length of a scene. It holds both in its own name, so it never ends what a spell or another
/// scene still gives. Leaving its room ends its holds.
/// </summary>
public sealed class QuestPlayerInvisibility : Component
{
    /// <summary>Which of the two it changes.</summary>
    public bool setInvisibility, setInvulnerability;

    /// <summary>What <see cref="SetValues"/> changes them to.</summary>
    public bool isInvisible = true, isInvulnerable = true;

    private UnitPlayer? player;

    public void RememberStartValues() => player = PlayerManager.instancePlayer;

    public void SetValues()
    {
        RememberStartValues();
        if (player == null || !Object.isActiveInScene) return;
        if (setInvisibility) Set(player.invisibility, isInvisible);
        if (setInvulnerability) Set(player.invulnerability, isInvulnerable);
    }

    public void ReturnOldValues()
    {
        player?.invisibility.Release(this);
        player?.invulnerability.Release(this);
    }

    protected override void Disabled() => ReturnOldValues();

    private void Set(Holds state, bool isOn)
    {
        if (isOn) state.Hold(this); else state.Release(this);
    }
}

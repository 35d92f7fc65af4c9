/// <summary>Lets a hook raise and lower a flag of an animator.</summary>
public sealed class AnimationBoolKeySetter : Component
{
    public Animator? animator;

    public void SetTrueKey(string key) => animator?.SetFlag(key, true);

    public void SetFalseKey(string key) => animator?.SetFlag(key, false);
}

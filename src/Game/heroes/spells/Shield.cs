/// <summary>A shield around a hero: up, down, or on its way from one to the other.</summary>
public sealed class Shield : ClipListener
{
    private const string startAnimKey = "OnActivate", disableAnimKey = "OnDisable";

    private bool isTransitionAnim;

    public bool isActive { get; private set; }
    public bool isCanUseShield => !isTransitionAnim;

    public void ShieldUse()
    {
        isActive = !isActive;
        isTransitionAnim = true;
        anim.SetTrigger(isActive ? startAnimKey : disableAnimKey);
    }

    public void OnTransitionAnimEnd() => isTransitionAnim = false;

    protected override void Enabled() => isActive = isTransitionAnim = false;

    protected override void OnClipEvent(string name)
    {
        if (name == nameof(OnTransitionAnimEnd)) OnTransitionAnimEnd();
    }
}

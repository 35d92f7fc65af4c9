/// <summary>An animator parameter that is set while its owner is in a state.</summary>
public sealed class AnimatedState(
    Animator anim, string stateTrigger, AnimatedState.TriggerType triggerType = AnimatedState.TriggerType.Bool, int intTrigger = 1, int intOffValue = 0)
{
    public enum TriggerType { Bool = 0, Int = 1 }

    public void Start() => Set(true, intTrigger);

    public void Finish() => Set(false, intOffValue);

    private void Set(bool isUp, int number)
    {
        if (triggerType == TriggerType.Bool) anim.SetFlag(stateTrigger, isUp);
        else anim.SetInteger(stateTrigger, number);
    }
}

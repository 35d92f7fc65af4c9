using System.Collections;
using GamePlayEvents;

/// <summary>Now and then he compares his spades. After the answer "End" he stays until the hero has left the room.</summary>
public sealed class Archeaologist : Component, IAnswerCallback
{
    private const string End = "End";
    private const float LongerWait = 5;                             // seconds at most

    public Animator animator = null!;

    /// <summary>The shortest pause between two special clips, in seconds.</summary>
    public float waitSpecial = 4;
    public DialogEvent dialogue = null!;
    public QuestStatusHelper qHelper = null!;
    public bool isDisable;

    public void PlayDialogue() => dialogue.Run(this);

    public bool Understands(string message) => message == End;

    public void Call(string message)
    {
        if (message == End) Activate();
    }

    public void Activate()
    {
        qHelper.ActivateFlag();
        isDisable = true;
        Get<RoomItem>()?.ResetQuestObject();
    }

    /// <summary>His routine has ended with the last visit.</summary>
    protected override void Enabled()
    {
        if (isDisable) Object.SetActive(false);
        else StartRoutine(Idle());
    }

    private IEnumerator Idle()
    {
        while (true)
        {
            yield return Wait.Seconds(RandomHelper.Float(waitSpecial, waitSpecial + LongerWait));
            animator.SetTrigger("Special");
        }
    }
}

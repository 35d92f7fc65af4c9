using System.Collections;

/// <summary>A figure that fades in once and out once. The map shows it in between.</summary>
public sealed class Spirit : Component
{
    /// <summary>Seconds.</summary>
    public float fadeInTime = 1, fadeOutTime = 3;
    public bool appeared, disappeared;

    private RoomItem? roomItem;

    public void Appear()
    {
        if (appeared) return;
        appeared = true;
        roomItem = Get<RoomItem>();
        roomItem?.SetQuestObject(true);
        Object.SetActive(true);
        StartRoutine(FadeIn());
    }

    /// <summary>Does nothing before it has appeared.</summary>
    public void Disappear()
    {
        if (!appeared || disappeared) return;
        disappeared = true;
        roomItem?.SetQuestObject(false);
        StopRoutines();
        Get<Animator>()?.enabled = false;                           // its clip would bring him back for a moment
        StartRoutine(FadeOut());
    }

    /// <summary>A fade that was cut short by leaving the room is over when the hero is back.</summary>
    protected override void Enabled()
    {
        if (disappeared) Object.SetActive(false);
        else Show(1);
    }

    private IEnumerator FadeIn()
    {
        for (float t = Clock.delta; t < fadeInTime; t += Clock.delta)
        {
            Show(t / fadeInTime);
            yield return null;
        }
        Show(1);
    }

    private IEnumerator FadeOut()
    {
        for (float t = Clock.delta; t < fadeOutTime; t += Clock.delta)
        {
            Show(1 - t / fadeOutTime);
            yield return null;
        }
        Object.SetActive(false);
    }

    private void Show(float alpha) => Get<SpriteView>()!.color = new(Color.White, alpha);
}

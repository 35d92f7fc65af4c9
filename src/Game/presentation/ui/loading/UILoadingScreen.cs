using System.Collections;

/// <summary>The map of the story so far and the zone to come. It moves on real time, since game time stands still below it.</summary>
public sealed partial class UILoadingScreen : Component
{
    private const float SilenceLead = .1f;                          // seconds by which the sound is gone before the scene is

    /// <summary>Seconds.</summary>
    public float fadeTime = .5f;

    // The screen does one thing at a time: it reveals itself, waits for a key, or covers itself.
    private Routine? step;
    private bool isWanted;

    public bool isWaitingForKey { get; private set; }

    /// <summary>Shows the pins up to the current chapter, as far as there are any, each with the snapshot of its zone.</summary>
    public void SetConfig(ZonesList currentMission)
    {
        conections.DeleteAllConnections();
        var zones = ZonesManager.database?.zonesResources ?? [];
        foreach (var (picture, zone) in snapshots.Zip(zones)) picture.sprite = zone.snapshot;
        int reached = Math.Min(currentMission.currentChapter, Math.Min(pins.Count, zones.Count) - 1);
        foreach (var (chapter, pin) in pins.Index())
        {
            pin.SetActivePin(chapter <= reached, evidenceConteiner);
            pin.connectionIco.enabled = reached > 0;
            pin.ShowAsCurrent(chapter == reached);
            if (chapter > 0 && chapter <= reached) conections.ShowConnection(pins[chapter - 1], pin);
        }
        zoneInfo.SetInfo(currentMission.currentZone);
        chapterTextView.text = ChapterLine.Of(currentMission.currentChapter, isBeforeNext: currentMission is { isSaveZone: true, isPreCompleted: false });
    }

    public void Activeted(Action fadeCallback)
    {
        isWanted = true;
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        Sounds.TypeMixerContainer.Instance?.FadeOutVolume(fadeTime - SilenceLead);
        statusPanel.ShowLoaingText();
        Begin(Tween.Steps(fadeTime, share => SetCover(1 - share), ClockKind.Frame, fadeCallback));
    }

    public void WaitCloseScreen(Action callback)
    {
        SetCover(0);
        statusPanel.ShowLoadingCompleteText();
        Begin(WaitForKey(callback));
    }

    public void Disabled(Action fadeCallback)
    {
        statusPanel.DisableAllEffect();
        Begin(Cover(fadeCallback));
    }

    /// <summary>Steps that end at once may have begun the next ones by their callback; those stay the current ones.</summary>
    private void Begin(IEnumerator steps)
    {
        step?.Stop();
        isWaitingForKey = false;
        var started = StartRoutine(steps);
        if (!started.isDone) step = started;
    }

    private IEnumerator WaitForKey(Action callback)
    {
        isWaitingForKey = true;
        while (!Devices.isAnythingPressed) yield return null;
        isWaitingForKey = false;
        callback();
    }

    /// <summary>The scene's own fade takes the black over. The callback may show the screen anew.</summary>
    private IEnumerator Cover(Action callback)
    {
        yield return Tween.Steps(fadeTime, SetCover, ClockKind.Frame);
        GC.Collect();                                               // unseen here; else it would come in the first fight
        isWanted = false;
        UIFade.Instance.ChangeColor(Color.Black);
        UIFade.Back();
        SafeInvoke.Raise(callback);
        Object.SetActive(isWanted);
    }

    private void SetCover(float opacity) => fade.color = new(Color.Black, opacity);
}

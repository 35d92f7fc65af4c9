using System.Collections;
using Localization;

/// <summary>The Station's voice: a chime, then lines that stand low in the picture wherever the camera goes.</summary>
public sealed class Loudspeaker : Component, IUnseenSpeaker
{
    private static readonly Vector2 BelowMiddle = new(0, -2.7f);    // units

    /// <param name="lines">Text ids.</param>
    public void Announce(params int[] lines)
    {
        if (lines.Length == 0) return;
        StopRoutines();
        SoundManager.PlayAt(CameraManager.Instance!.root.position, SoundClip.Get("Station/Chime"));
        StartRoutine(Speak(lines));
    }

    protected override void LateFrame()
    {
        if (CameraManager.Instance is { } camera) Object.position = camera.root.position + BelowMiddle;
    }

    private IEnumerator Speak(int[] lines)
    {
        foreach (int line in lines)
        {
            GameUIMessages.DisplayUnitText(LocalizationManager.GetText(line), Theme.Lit, Object);
            yield return Wait.Seconds(UIUnitMessageController.LinePause);
        }
    }
}

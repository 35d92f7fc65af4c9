using System.Collections;

/// <summary>The ceiling lamp above the arches. One of its five panes shines for each god who is beaten.</summary>
public sealed class SaveRoomStar : Component
{
    /// <param name="key">The flag of the god's arch.</param>
    public sealed record StarElement(string key, SpriteView sprirenderer)
    {
        public bool isActivated;

        public bool isCanActivated => !isActivated && GameAchievemntsController.data.GetIntValue(key) == SaveRoomLegendaryPortal.stateFinished;
    }

    public StarElement[] elements = [];

    /// <summary>Seconds of real time in which a pane fades in.</summary>
    public float timeShow = 1;

    public void UpdateStarState() => StartRoutine(ShowStarElement());

    public IEnumerator ShowStarElement()
    {
        var due = Array.FindAll(elements, element => element.isCanActivated);
        foreach (var element in due) element.sprirenderer.enabled = true;
        yield return Tween.Steps(timeShow, share =>
        {
            foreach (var element in due) element.sprirenderer.color = new(Color.White, share);
        }, ClockKind.Frame);
        foreach (var element in due) element.isActivated = true;
    }
}

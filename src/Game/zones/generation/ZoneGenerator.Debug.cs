using System.Collections;

namespace ZoneGeneration;

/// <summary>Lets a designer watch the search for the main path, attempt by attempt. The plan comes out the same as when it is made at once.</summary>
public sealed partial class ZoneGenerator
{
    public bool debugMode;

    /// <summary>Seconds between two attempts.</summary>
    public float debugPause = .1f;

    /// <summary>Centres an authoring tool's view on the last room of the path.</summary>
    public bool debugFocus;
    public float debugCamSize = 90;

    private SceneObject? planPicture;

    /// <summary>Plans a zone and leaves the plan's picture in the scene instead of rooms.</summary>
    public void ShowPlanning(ZoneConfig zone) => Plan(new(zone, null, OnFinish: () => { }, OnFail: () => { }) { IsPlanOnly = true }, attempt: 1);

    private IEnumerator PlanMainPathRoomsDebug(ZonePlanner planner, Action onFinish, Action<Exception> onFault)
    {
        while (true)
        {
            try
            {
                using (GameRandom.Scope(random))
                    if (!planner.TryAdvanceMainPath()) break;
            }
            catch (Exception fault)
            {
                onFault(fault);
                yield break;
            }
            ShowPlan(planner.state);
            if (debugFocus) SceneViewHelper.FocusOnPos(planner.state.lastMainPathRoom!.pos.ToVector2(), debugCamSize);
            if (!SceneViewHelper.IsPaused) yield return Wait.Seconds(debugPause);
            yield return null;
        }
        onFinish();
    }

    /// <param name="plan">Null removes the picture.</param>
    private void ShowPlan(ZoneGenerationState? plan)
    {
        planPicture?.Destroy();
        planPicture = plan == null ? null : SceneObject.Make("Plan").Add(PlanPicture.Of(plan)).Object;
    }
}

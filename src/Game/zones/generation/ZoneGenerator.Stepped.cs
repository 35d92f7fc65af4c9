using System.Collections;

namespace ZoneGeneration;

/// <summary>The search for the main path over many frames. In debug mode a designer can watch it, attempt by attempt.</summary>
public sealed partial class ZoneGenerator
{
    private const int MostAttempts = 1200, AttemptsAFrame = 10;     // two seconds at 60 frames a second

    public bool debugMode;

    /// <summary>Seconds between two attempts.</summary>
    public float debugPause = .1f;

    /// <summary>Centres an authoring tool's view on the last room of the path.</summary>
    public bool debugFocus;
    public float debugCamSize = 90;

    private SceneObject? planPicture;

    /// <summary>Plans a zone and leaves the plan's picture in the scene instead of rooms.</summary>
    public void ShowPlanning(ZoneConfig zone) => Plan(new(zone, null, OnFinish: () => { }, OnFail: () => { }) { IsPlanOnly = true }, attempt: 1);

    /// <summary>The plan comes out the same as when it is made at once. Outside debug mode a search that takes too long fails.</summary>
    private IEnumerator PlanMainPathInFrames(ZonePlanner planner, Action onFinish, Action<Exception> onFault)
    {
        for (int attempt = 1; ; attempt++)
        {
            try
            {
                using (GameRandom.Scope(random))
                    if (!planner.TryAdvanceMainPath()) break;
                if (!debugMode && attempt == MostAttempts) throw new ZonePlanException($"No main path found in {MostAttempts} attempts");
            }
            catch (Exception fault)
            {
                onFault(fault);
                yield break;
            }
            if (!debugMode)
            {
                if (attempt % AttemptsAFrame == 0) yield return null;
                continue;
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

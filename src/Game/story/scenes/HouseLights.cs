using System.Collections;

/// <summary>Holds the hero and puts out the lamps of a room, row by row from the back, while the camera rests on its object.</summary>
public sealed class HouseLights : Component
{
    private const float CameraSpeed = 3;
    private const float Cue = 1.4f, BetweenRows = .5f;              // seconds

    /// <summary>The pieces whose lights go out together.</summary>
    public required SceneObject[][] rows;

    /// <summary>Raised at the start, for each row, after the last row, and when a slow fade that began then is over.</summary>
    public event Action OnCue = delegate { }, OnSwitch = delegate { }, OnDark = delegate { }, OnEnd = delegate { };

    private readonly Cutscene cutscene = new();

    public void PutOut() => StartRoutine(Play());

    /// <summary>A scene that is broken off can be begun again.</summary>
    protected override void Disabled()
    {
        cutscene.End();
        foreach (var row in rows) Switch(row, isOn: true);
    }

    private static void Switch(SceneObject[] row, bool isOn)
    {
        foreach (var lamp in row)
            if (lamp.exists) lamp.GetBelow<LightSource>(inactive: true)!.enabled = isOn;
    }

    private IEnumerator Play()
    {
        cutscene.Begin();
        cutscene.SpareHero();
        cutscene.Follow(Object, CameraSpeed);
        OnCue();
        yield return Wait.Seconds(Cue);
        foreach (var row in rows)
        {
            Switch(row, isOn: false);
            OnSwitch();
            yield return Wait.Seconds(BetweenRows);
        }
        OnDark();
        yield return Wait.Seconds(BlackPharaohHelper.FadeTime);
        OnEnd();
    }
}

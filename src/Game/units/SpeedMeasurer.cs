/// <summary>Detects that a moving unit is stuck.</summary>
public sealed class SpeedMeasurer
{
    private const float average = 0.25f, pauseFor = 1;              // seconds of one measurement, and of the delay after a new goal
    private const float speedTreshold = 0.1f;

    private Vector2? prevPos;
    private float sqWay, time, pauseTime;
    private bool paused;

    /// <summary>Call once per frame. Returns true at the end of a measurement in which the unit hardly moved.</summary>
    public bool IsStopped(Vector2 position)
    {
        if (Clock.delta == 0) return false;
        if (prevPos is not { } before)
        {
            prevPos = position;
            return false;
        }
        if (paused)
        {
            pauseTime += Clock.delta;
            paused = pauseTime < pauseFor;
            return false;
        }
        sqWay += Vector2.DistanceSquared(before, position) / Clock.sixtieths;       // or the same way in more steps would count less
        prevPos = position;
        time += Clock.delta;
        if (time < average) return false;
        bool stopped = MathF.Sqrt(sqWay) * 4 < speedTreshold;
        sqWay = 0;
        time = 0;
        return stopped;
    }

    public bool IsMoving(Vector2 position)
    {
        bool moving = prevPos != position;
        prevPos = position;
        return moving;
    }

    public void Reset()
    {
        sqWay = 0;
        time = 0;
        prevPos = null;
    }

    public void Pause()
    {
        pauseTime = 0;
        sqWay = 0;
        time = 0;
        paused = true;
    }
}

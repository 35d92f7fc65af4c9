/// <summary>Steps from one value towards another, never past it.</summary>
public static class StepTowards
{
    public static float Value(float from, float to, float step) => MathF.Abs(to - from) <= step ? to : from + MathF.CopySign(step, to - from);

    public static Vector2 Place(Vector2 from, Vector2 to, float step)
    {
        var way = to - from;
        float distance = way.Length();
        return distance <= step || distance == 0 ? to : from + way * (step / distance);
    }
}

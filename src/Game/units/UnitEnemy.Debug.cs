/// <summary>What an enemy draws for a designer who tries a single room.</summary>
public abstract partial class UnitEnemy
{
    /// <summary>Draws each new movement goal and the enemy's ranges.</summary>
    public bool drawDebug;

    /// <summary>Draws a line to the goal, and rings for sight (white), far and near shooting range (yellow, orange) and melee range (red).</summary>
    public void ShowGoal(Vector2 goal, GoalKind kind)
    {
        if (!drawDebug || !ZoneManager.isRoomTestScene) return;
        DebugLines.Line(Center, goal, kind switch { GoalKind.Attack => Color.Green, GoalKind.Escape => Color.Cyan, _ => Color.Blue });
        ShowRange(unitStatsManager.SightModified, Color.White);
        ShowRange(rangedParameters.AtkRange, Color.Yellow);
        ShowRange(rangedParameters.minShootRange, ColorHelper.Orange);
        ShowRange(meleeParams.AtkRange, Color.Red);
    }

    private void ShowRange(float radius, Color color) => DebugLines.Circle(Center, radius, ColorHelper.HalfAlpha(color));
}

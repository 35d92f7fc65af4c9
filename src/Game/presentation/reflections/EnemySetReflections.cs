/// <summary>A tool for makers: links the enemies directly below its object to their reflections, and logs those that have none.</summary>
public sealed class EnemySetReflections : Component
{
    public void Place()
    {
        int enemies = 0, failures = 0;
        foreach (var child in Object.children)
        {
            if (child.Get<UnitEnemy>() is not { } enemy)
            {
                Log.Info(child.name + " is not UnitEnemy");
                continue;
            }
            enemies++;
            if (child.GetBelow<SpriteReflection>() is { } reflection) enemy.spriteReflection = reflection;
            else
            {
                failures++;
                Log.Info("cannot find sprite reflection in " + child.name);
            }
        }
        Log.Info($"Finished. Failed {failures} of {enemies}");
    }
}

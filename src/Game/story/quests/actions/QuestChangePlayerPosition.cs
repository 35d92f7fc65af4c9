/// <summary>Puts the hero on one of its points, without a fade.</summary>
public sealed class QuestChangePlayerPosition : Component
{
    public SceneObject[] points = [];

    public void SetPosition(int indexPoint)
    {
        if (indexPoint < points.Length) PlayerManager.instancePlayer?.Object.position = points[indexPoint].position;
    }
}

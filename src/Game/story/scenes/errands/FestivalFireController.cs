using GamePlayEvents;

/// <summary>A cultist by his fire. He lives while his key is on, as it is at first.</summary>
public sealed class FestivalFireController : Component, ICloneSceneObject
{
    public required SceneObject aliveCultist, deadCultist, fire1, fire2;
    public required string sourceKey;

    public string getSourceKey => sourceKey;

    public void Activate() => SetActiveLiveCultist(true);

    public void Deactivate() => SetActiveLiveCultist(false);

    public void SetActiveLiveCultist(bool isAlive)
    {
        aliveCultist.SetActive(isAlive);
        fire1.SetActive(isAlive);
        deadCultist.SetActive(!isAlive);
        fire2.SetActive(!isAlive);
    }

    protected override void Enabled() => SetActiveLiveCultist(ZoneManager.Instance?.objectsStatus.GetStatus(this, true) ?? true);

    protected override void Destroyed() => ZoneManager.Instance?.objectsStatus.RemoveCloneObject(this);
}

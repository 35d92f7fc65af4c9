using GamePlayEvents;

/// <summary>The platform edge that nobody sweeps. Each time its key is switched on it takes the hero who stands there, if all its gods are beaten.</summary>
public sealed class SaveRoomSecretPortal : SaveRoomPortal, ICloneSceneObject
{
    public required ZoneConfigResourceSimple zoneOut;
    public required string sourceKey;

    /// <summary>The flags of the arches that count.</summary>
    public string[] keysPortal = [];

    /// <summary>What these have not yet brought stays away when the hero leaves.</summary>
    public SpawnEnemiesEvent?[] enamiesSpawner = [];
    public bool playerIsEnterCollider;

    public string getSourceKey => sourceKey;

    /// <summary>Only wins that have reached the profile count.</summary>
    public bool isCanTeleporting => UserProfileController.profile?.globalHeroProgress?.gameAchievements is { } stored
        && keysPortal.All(key => stored.GetIntValue(key) > SaveRoomLegendaryPortal.stateOpenPortal);

    protected override string ZoneName => zoneOut.name;

    private static ZoneObjectsStatus Keys => ZoneManager.Instance!.objectsStatus;

    public void Init()
    {
        Keys.GetStatus(this, isActive: true);
        Keys.SetStatus(sourceKey, false);
    }

    public void SetPlayerStay(bool isActive) => playerIsEnterCollider = isActive;

    public void Activate()
    {
        if (exists && playerIsEnterCollider && isCanTeleporting) Teleporting();
        Keys.SetStatus(sourceKey, false);
    }

    public void Deactivate() { }

    public void PlayerTeleport()
    {
        Log.Info("Teleporting");
        GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Concrete, zoneOut.name);
    }

    protected override void Boarded()
    {
        foreach (var spawner in enamiesSpawner) spawner?.HardStopSpawn();
    }

    protected override void Depart() => PlayerTeleport();

    protected override void Enabled()
    {
        if (GamePlayStateManager.Inst is { isInitialize: true }) Init();
        else GamePlayStateManager.OnGamePlayIsInitialize += Init;
    }

    protected override void Disabled() => GamePlayStateManager.OnGamePlayIsInitialize -= Init;
}

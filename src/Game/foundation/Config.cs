/// <summary>Numbers that many parts of the game share.</summary>
public static class Config
{
    // Seconds
    public const float textBubbleTTL = 1.5f, textBubbleGrowTime = .5f, textBubbleFadeOutTime = .5f;
    public const float enemyHitParticlesTime = 3, bulletImpactParticlesTTL = .5f, lockableObjsColorChangeTime = .25f;

    /// <summary>Seconds for which a shooter keeps looking where he shot.</summary>
    public const float facesShotDirectionFor = 2;

    public const int pixelsPerUnit = 32;

    // Tiles
    public const int upperWallHeight = 2, defaultSurroundingTilesWidth = 3, defaultGapBetweenRooms = 3;
    public const float cameraGap = 2;
    public const int playerTurnCycleCount = 12;

    /// <summary>Preference that keeps the order of the zone's songs.</summary>
    public const string ScheduledMusicKey = "ScheduledMusic";

    public static DebugProps debug = new() { header = true };
    public static bool isEnebleNormalMap;

    [Reset]
    private static void Reset()
    {
        debug = new() { header = true };
        isEnebleNormalMap = false;
    }
}

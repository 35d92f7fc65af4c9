/// <summary>Numbers that many parts of the game share.</summary>
public static class Config
{
    // Seconds
    public const float textBubbleTTL = 1.5f, textBubbleGrowTime = .5f, textBubbleFadeOutTime = .5f;
    public const float enemyHitParticlesTime = 3, lockableObjsColorChangeTime = .25f;
    [Established] public const float bulletImpactParticlesTTL = .5f;

    /// <summary>Seconds for which a shooter keeps looking where he shot.</summary>
    public const float facesShotDirectionFor = 2;

    public const int pixelsPerUnit = 32;

    // Tiles
    public const int upperWallHeight = 2, defaultGapBetweenRooms = 3;
    [Established] public const int defaultSurroundingTilesWidth = 3;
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

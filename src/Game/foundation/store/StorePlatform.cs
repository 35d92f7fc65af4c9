namespace StorePlatfroms;

/// <summary>The store from which the game was bought, as far as achievements go.</summary>
public abstract class StorePlatform
{
    public abstract StorePlatformType type { get; }
    public abstract void Init();
    public virtual void UnlockAchievement(string achievementId) { }
    public virtual void ResetAchievement() { }

    /// <summary>The store has a list of its own that the game can open.</summary>
    public virtual bool hasAchievementView => false;

    /// <summary>Opens the store's own list.</summary>
    public virtual void ShowAchievement() { }

    /// <summary>Once a frame.</summary>
    public virtual void Update() { }
    public abstract void Dispose();
}

/// <summary>Used when there is no store; it logs what would be reported.</summary>
public sealed class StorePlatformEditor : StorePlatform
{
    public override StorePlatformType type => StorePlatformType.Editor;
    public override void Init() => Log.Info("Store platform " + type + ": initialization successful");
    public override void UnlockAchievement(string achievementId) => Log.Info("<color=white> Unlock </color>" + achievementId);
    public override void Dispose() => Log.Info("Dispose editor store platform");
}

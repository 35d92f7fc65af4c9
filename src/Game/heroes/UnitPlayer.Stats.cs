/// <summary>Computes the hero's stats and drives the effects that show them.</summary>
public abstract partial class UnitPlayer
{
    private const float LeastSavedMind = 50, MostSavedMind = 99999;
    private const int NotMad = -1;

    /// <summary>From mild to raving, one loop for each degree of madness.</summary>
    public SoundClip?[] madnessSounds = [SoundClip.Get("Hero/Madness1"), SoundClip.Get("Hero/Madness2"), SoundClip.Get("Hero/Madness3")];

    /// <summary>The percentage of maximum mind below which the madness sounds play.</summary>
    public int madnessSoundsTreshold = 20;

    private int currentMadnessLevel = NotMad;
    private Sounds.PlayedSound loopingMadnessSound;

    /// <summary>The hero's own numbers and resists, changed as the story's difficulty says.</summary>
    private (BasePlayerStats, List<DamageResist>) StatsOfStory()
    {
        List<DamageResist> resists = [.. Enum.GetValues<DamageType>().Select(type => new DamageResist { type = type })];
        if (StoryController.currentStory is not { } story || baseStats.database is not { } difficulties) return (baseStats, resists);
        var difficulty = difficulties.GetStatOfType(story.gameDifficultyType);
        foreach (var resist in resists) resist.value += difficulty.baseDamageResists.Where(r => r.type == resist.type).Sum(r => r.value);
        var stats = baseStats.Clone();
        stats.healthLimit += difficulty.hpBonus;
        stats.energyLimit += difficulty.energyBonus;
        stats.damageBonus += difficulty.damageBonus;
        return (stats, resists);
    }

    private void WireStats()
    {
        var stats = playerStatsManager!;
        rangedWeapon?.parameters.Initialize(stats);
        meleeWeapon?.parameters.Initialize(stats);
        if (rangedWeapon != null)
        {
            rangedWeapon.OnReloadStart += () => anim.SetFlag(PlayerAnimKey.IsReload, true);
            rangedWeapon.OnReloadEnd += EndReload;
        }
        stats.OnDie += Die;
        OnDie += StopMadnessSound;
        stats.OnGetDamage += ShowHit;
        stats.sight.OnChange += ShowSight;
        stats.mind.OnChange += CheckMadnessSoundEffect;
        vfx.Initialize(mainSprite);
        effectsManager.unit = this;
        effectsManager.unitStatsManager = stats;
        effectsManager.vfxSystem = vfx;
        effectsManager.inventory = inventory;
        EffectSpawner.Instance?.Initialize();
        effectsManager.Initialize();
    }

    /// <summary>Ends the reload clip. A strike or roll begun in this frame isn't shown yet and must keep its trigger.</summary>
    private void EndReload()
    {
        anim.SetFlag(PlayerAnimKey.IsReload, false);
        if (currentState is IdlePlayer or WalkingState && StateMachineIdentifier.IsIn(anim, PlayerAnimKey.IdleMachine)) anim.SetTrigger(PlayerAnimKey.Idle);
    }

    /// <summary>Restores the curses, blessings and traumas of the last zone; the smoke effect is dropped.</summary>
    private void TakeSavedEffects()
    {
        if (StoryController.currentStory?.caseData.zoneList.globalState.currentGlobalEffects is not { } saved) return;
        try
        {
            foreach (var effect in saved) if (effect.name != GlobalEffectName.Smoke) effectsManager.SetEffect(effect.GetCopy());
        }
        catch (Exception fault)
        {
            Log.Error("ERROR : fail add global effect of save data");
            Log.Info(fault.Message);
        }
    }

    /// <summary>
    /// Restores the saved mind, the only stat that a new zone doesn't refill. At least half of it is left, or each start would end in the same death.
    /// </summary>
    public void RestoreSaveMind()
    {
        if (StoryController.currentStory?.heroData is not { } saved || playerStatsManager is not { } stats) return;
        stats.SetStatValue(UnitStat.Mind, Math.Clamp(saved.mind, LeastSavedMind, MostSavedMind));
        stats.mind.Refresh();
    }

    // ---- madness

    private void CheckMadnessSoundEffect(float mind)
    {
        if (CameraManager.Instance is not { IsInit: true } camera) return;
        float threshold = playerStatsManager!.mindLimit.Value * madnessSoundsTreshold / 100;
        if (mind <= 0 || mind > threshold)
        {
            StopMadnessSound();
            camera.StopAbberationsEffect();
            return;
        }
        int levels = Math.Max(1, madnessSounds.Length);             // without sounds the camera still shows one level
        int level = Math.Clamp(levels - 1 - (int)(mind / (threshold / levels)), 0, levels - 1);
        if (level == currentMadnessLevel) return;
        unitSfx.StopLoopingSound(loopingMadnessSound);
        if (madnessSounds.Length > 0) loopingMadnessSound = unitSfx.PlaySound(madnessSounds[level], Sounds.PlaybackType.Loop, Sounds.AudioType.SFX);
        currentMadnessLevel = level;
        camera.PlayAbberationsEffect(level);
    }

    private void StopMadnessSound()
    {
        unitSfx.StopLoopingSound(loopingMadnessSound);
        currentMadnessLevel = NotMad;
    }
}

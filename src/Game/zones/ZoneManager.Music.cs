using System.Collections;

/// <summary>
/// The zone's song, and the battle music that lies over it. That comes and goes with a delay,
/// so that short fights and short rests change nothing.
/// </summary>
public sealed partial class ZoneManager
{
    private Routine? startBattleMusicRoutine, stopBattleMusicRoutine;

    public bool isBattleMusicPlaying { get; private set; }

    private bool isBattleMusicStarting => startBattleMusicRoutine is { isDone: false };
    private bool isBattleMusicStopping => stopBattleMusicRoutine is { isDone: false };

    public void StartBattleMusic()
    {
        if (isBattleMusicStopping) stopBattleMusicRoutine!.Stop();
        else if (!isBattleMusicPlaying && !isBattleMusicStarting && SoundManager.Instance is { } sounds)
            startBattleMusicRoutine = StartRoutine(StartBattleMusicTimer(sounds));
    }

    public void StopBattleMusic()
    {
        if (isBattleMusicStarting) startBattleMusicRoutine!.Stop();
        else if (isBattleMusicPlaying && !isBattleMusicStopping && SoundManager.Instance is { } sounds)
            stopBattleMusicRoutine = StartRoutine(StopBattleMusicTimer(sounds));
    }

    /// <summary>For a scene whose choice of song has changed during play.</summary>
    public void ChangeSong() => SoundManager.Instance?.ChangeMusic(ChooseSong(), loop: true);

    private void PlayMusic(SoundManager sounds)
    {
        sounds.StartMusic(ChooseSong());
        sounds.PlayAmbience(zoneConfig!.ambience);
    }

    private SoundClip? ChooseSong() =>
        World.Find<RoomSongs>()?.getMusicClip ?? (zoneConfig!.RandSong is { } song ? SoundClip.Get(song) : null);

    private IEnumerator StartBattleMusicTimer(SoundManager sounds)
    {
        var room = actualRoom;
        yield return Wait.Seconds(sounds.battleMusicDelay);
        if (actualRoom != room) yield break;
        sounds.OverrideMusic(sounds.GetSpecialMusic(SpecialMusicType.Battle));
        isBattleMusicPlaying = true;
    }

    private IEnumerator StopBattleMusicTimer(SoundManager sounds)
    {
        yield return Wait.Seconds(sounds.battleMusicDelay);
        sounds.OverrideMusicReset();
        isBattleMusicPlaying = false;
    }
}

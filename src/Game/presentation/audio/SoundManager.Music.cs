using System.Collections;

public enum SpecialMusicType { Battle = 0, CharacterDeath = 1, DefeatFromOldOne = 2, VictoryOverOldOne = 3 }

/// <summary>Plays the scene's song, or an override that pauses it. Every change is a fade, which also runs during a pause.</summary>
public sealed partial class SoundManager
{
    // set by the template
    public AudioSource musicSource = null!, musicOverrideSource = null!;
    public SoundClips battleMusic = new("Music/Battle", "Music/BattleCharleston", "Music/BattleHymn", "Music/BattleTarantella");
    public SoundClips musicCharacterDeath = "Music/Death";
    public SoundClips musicDefeatFromOldOne = "Music/Defeat";
    public SoundClips musicVictoryOverOldOne = "Music/Victory";

    public float musicVolume = .5f;

    /// <summary>The duration of the fade-out, and of the fade-in, in seconds.</summary>
    public float musicFadeOutTime = .7f;

    /// <summary>Seconds of game time before battle music starts or stops.</summary>
    public float battleMusicDelay = 1;

    /// <summary>The least number of designed enemies for which a room gets battle music.</summary>
    public int minMonstersConfig = 5;

    private Routine? fade;

    public SoundClip? GetSpecialMusic(SpecialMusicType type)
    {
        SoundClips? songs = type switch
        {
            SpecialMusicType.Battle => battleMusic,
            SpecialMusicType.CharacterDeath => musicCharacterDeath,
            SpecialMusicType.DefeatFromOldOne => musicDefeatFromOldOne,
            SpecialMusicType.VictoryOverOldOne => musicVictoryOverOldOne,
            _ => null,
        };
        if (songs == null) Log.Error("Unknown special music type");
        return songs is { Count: > 0 } ? songs[GameRandom.common.Int(0, songs.Count)] : null;
    }

    /// <summary>The scene's own song. It begins at once, unless another has to fade out first.</summary>
    public void StartMusic(SoundClip? clip)
    {
        if (musicOverrideSource.isPlaying)
        {
            ChangeMusic(clip, loop: true);
            return;
        }
        fade?.Stop();
        SetMusic(musicSource, clip, loop: true);
        musicSource.volume = musicVolume;
        musicSource.Play();
    }

    public void ChangeMusic(SoundClip? clip, bool loop) =>
        Fade(musicOverrideSource.isPlaying ? musicOverrideSource : musicSource, isPaused: false, musicSource, () => SetMusic(musicSource, clip, loop));

    /// <summary>Plays another song, once if it is written to end, and pauses the scene's own.</summary>
    public void OverrideMusic(SoundClip? clip)
    {
        bool isOverridden = musicOverrideSource.isPlaying;
        Fade(isOverridden ? musicOverrideSource : musicSource, isPaused: !isOverridden,
            musicOverrideSource, () => SetMusic(musicOverrideSource, clip, loop: clip?.loops == true));
    }

    /// <summary>The scene's song goes on from where it was.</summary>
    public void OverrideMusicReset() => Fade(musicOverrideSource, isPaused: false, musicSource);

    [Established] public void MuteMusic() => musicSource.mute = musicOverrideSource.mute = true;

    public void UnmuteMusic() => musicSource.mute = musicOverrideSource.mute = false;

    /// <summary>Starts a fade from the current volume, replacing any running one.</summary>
    private void Fade(AudioSource from, bool isPaused, AudioSource to, Action? put = null)
    {
        fade?.Stop();
        fade = StartRoutine(Steps());

        IEnumerator Steps()
        {
            if (from.isPlaying)
            {
                float loud = from.volume;
                yield return Tween.Steps(musicFadeOutTime, r => from.volume = loud * (1 - r), ClockKind.Real);
                if (isPaused) from.Pause(); else from.Stop();
                from.volume = musicVolume;
            }
            put?.Invoke();
            to.volume = 0;
            if (!to.isPlaying) to.Play();
            yield return Tween.Steps(musicFadeOutTime, r => to.volume = musicVolume * r, ClockKind.Frame);
        }
    }

    private static void SetMusic(AudioSource player, SoundClip? clip, bool loop)
    {
        player.Stop();
        player.clip = clip;
        player.loop = loop;
    }
}

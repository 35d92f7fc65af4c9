using System.Collections;

public enum SpecialMusicType { Battle = 0, CharacterDeath = 1, DefeatFromOldOne = 2, VictoryOverOldOne = 3 }

/// <summary>The song of the scene, and another that may play over it while it waits. Every change is a fade, also in pause.</summary>
public sealed partial class SoundManager
{
    // set by the template
    public AudioSource musicSource = null!, musicOverrideSource = null!;
    public SoundClips battleMusic = "Music/Battle";
    public SoundClips musicCharacterDeath = "Music/Death";
    public SoundClips musicDefeatFromOldOne = "Music/Defeat";
    public SoundClips musicVictoryOverOldOne = "Music/Victory";

    public float musicVolume = .5f;

    /// <summary>Seconds out, and as many in.</summary>
    public float musicFadeOutTime = .7f;

    /// <summary>Seconds of game time before a fight gets its music, and loses it.</summary>
    public float battleMusicDelay = 1;

    /// <summary>Enemies that a room must be made for to get battle music.</summary>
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
        return songs is { Count: > 0 } ? songs[GameRandom.Common.Int(0, songs.Count)] : null;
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

    /// <summary>Plays over the scene's song, which waits.</summary>
    public void OverrideMusic(SoundClip? clip)
    {
        bool isOverridden = musicOverrideSource.isPlaying;
        Fade(isOverridden ? musicOverrideSource : musicSource, isPaused: !isOverridden,
            musicOverrideSource, () => SetMusic(musicOverrideSource, clip, loop: true));
    }

    /// <summary>The scene's song goes on from where it was.</summary>
    public void OverrideMusicReset() => Fade(musicOverrideSource, isPaused: false, musicSource);

    public void MuteMusic() => musicSource.mute = musicOverrideSource.mute = true;

    public void UnmuteMusic() => musicSource.mute = musicOverrideSource.mute = false;

    /// <summary>One change at a time: a new one takes over from wherever the last one was.</summary>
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

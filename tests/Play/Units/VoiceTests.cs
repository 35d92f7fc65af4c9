using Sounds;

namespace Play;

/// <summary>Sources are used again, music gives way and comes back, and colours return after a hit.</summary>
public class VoiceTests : UnitTest
{
    [Test]
    public void ASoundThatHasEndedCantStopTheNextOneOfItsSource()
    {
        var voice = arena.Hero.Object.Add<UnitSFX>(s => s.SetVoice("Cultist", "Feet"));
        var first = voice.PlaySound(SoundClipType.Hit);
        arena.Run(5);
        var second = voice.PlaySound(SoundClipType.Chase);
        first.Stop();
        Assert.That((first.isPlaying, second.isPlaying), Is.EqualTo((false, true)));
        GlobalTime.SetActivePause(true);
        arena.Run(.1f);
        var heard = (SilentDevice)AudioMixer.Device;
        Assert.That(heard.Started.Last().Settings.Gain, Is.Zero, "loops are mute in pause");
        GlobalTime.SetActivePause(false);
        arena.Hero.Object.SetActive(false);
        Assert.That(second.isPlaying, Is.False);
    }

    [Test]
    public void StepsSoundLikeWhatIsUnderfoot()
    {
        var feet = arena.Hero.Object.Child("Feet", o => o.Add<CircleCollider>(c => (c.radius, c.isTrigger) = (.1f, true))).Add<FloorSurfaceDetector>();
        var voice = arena.Hero.Object.Add<UnitSFX>(s => s.surfaceDetector = feet);
        foreach (var (type, layer, x) in new[] { (FloorType.Carpet, "LargeFloorObjs", 10f), (FloorType.Water, "SmallFloorObjs", 11f) })
        {
            var cover = SceneObject.Make("Cover", at: new(x, 10));
            cover.layer = "SoundSurface";
            cover.Add<BoxCollider>(c => (c.size, c.isTrigger) = (new(2, 2), true));
            cover.Add<SpriteView>(v => v.sortingLayer = layer);
            cover.Add<FloorObjectSoundHelper>(h => h.floorType = type);
        }
        Assert.That(new[] { 5f, 9.2f, 10.5f, 11.8f, 15 }.Select(StepAt), Is.EqualTo(new[] { "Stone", "Carpet", "Water", "Water", "Stone" }));

        string StepAt(float x)
        {
            arena.Hero.Object.position = new(x, 10);
            arena.Run(.5f);
            voice.PlaySound(SoundClipType.Steps);
            return ((SilentDevice)AudioMixer.Device).Started.Last().Clip.name.Split('/')[1];
        }
    }

    [Test]
    public void ThereIsAlwaysAnotherSource()
    {
        var sounds = SoundManager.Instance!;
        var loops = Enumerable.Range(0, 70).Select(_ => sounds.GetAudioSource().SetClip(SoundClip.Find("World/Rain")).SetLoop(true).Play()).ToList();
        Assert.That(loops.Distinct().Count(), Is.EqualTo(70));
        Assert.That(loops.Select(l => l.clipPriority), Is.EqualTo(Enumerable.Range(loops[0].clipPriority, 70)));
        loops[3].Stop();
        Assert.That(sounds.GetAudioSource(), Is.SameAs(loops[3]));
    }

    [Test]
    public void BattleMusicPlaysOverTheSongAndGivesItBack()
    {
        var sounds = SoundManager.Instance!;
        sounds.StartMusic(SoundClip.Find("Music/Crypt"));
        arena.Run(3);
        sounds.OverrideMusic(sounds.GetSpecialMusic(SpecialMusicType.Battle));
        GlobalTime.SetActivePause(true);                            // fades go on behind a window
        arena.Run(2);
        Assert.That((sounds.musicSource.isPlaying, sounds.musicOverrideSource.isPlaying, sounds.musicOverrideSource.volume), Is.EqualTo((false, true, .5f)));
        float waited = sounds.musicSource.time;
        sounds.OverrideMusicReset();
        arena.Run(2);
        Assert.That((sounds.musicSource.isPlaying, sounds.musicOverrideSource.isPlaying, sounds.musicSource.volume), Is.EqualTo((true, false, .5f)));
        Assert.That(sounds.musicSource.time, Is.GreaterThan(waited).And.LessThan(waited + 2));
    }

    [Test]
    public void AHitBlinksAndTheTintOfAnEffectComesBack()
    {
        var foe = arena.Foe(8, 8, f => f.vfx = f.Object.Add<FXEventSystem>(v => v.SetWounds("Blood")));
        var view = foe.spriteRenderer;
        foe.SetEffect(new Damage { type = DamageType.Fire, value = 1, duration = 5, isPeriodic = false }, default);
        arena.Run(1);
        Assert.That(view.color, Is.EqualTo(ColorHelper.Orange));
        foe.VisualizeHit();
        arena.Run(.25f);
        Assert.That(view.color.R, Is.GreaterThan(ColorHelper.Orange.R));
        arena.Run(.5f);
        Assert.That(view.color, Is.EqualTo(ColorHelper.Orange));
        foe.SetEffect(new Invisibility(2), default);
        Assert.That(view.color, Is.EqualTo(ColorHelper.HalfAlpha(ColorHelper.Orange)));
        arena.Run(5);
        Assert.That(view.color, Is.EqualTo(Color.White));
        Assert.That(World.FindAll<HitSplash>(), Is.Empty);
    }
}

using Options;
using Sounds;

/// <summary>The settings reach the mixer, and scenes come and go without a jump in loudness.</summary>
public sealed class MixerTests
{
    private const float Usual = 1.137f, Silent = -123.155f, Close = .01f;     // decibels of the master

    private static TypeMixerContainer Mixer => TypeMixerContainer.Instance!;

    [TestCase(1, 0), TestCase(.75f, -5.754f), TestCase(.5f, -13.863f), TestCase(.1f, -46.052f), TestCase(0, -138.155f)]
    public void Each_setting_moves_its_own_level_at_once(float setting, float decibels)
    {
        using var game = TestGame.InRoom();
        game.Run(Mixer.startFadeInTime + .1f);
        Action<SoundSettingData>[] sliders = [s => s.volume = setting, s => s.music = setting, s => s.sfx = setting, s => s.environment = setting];
        for (int moved = 0; moved < sliders.Length; moved++)
        {
            SoundSettingController.ResetToDefulSetting();
            sliders[moved](SoundSettingController.currentSetting!);
            SoundSettingController.AppendCurrentSetting();
            float[] expected = [Usual, 0, 0, 0, 0];
            expected[moved] = moved == 0 ? decibels + 15 : decibels;
            float[] levels =
            [
                AudioMixer.master,
                .. new[] { AudioGroup.Music, AudioGroup.SFX, AudioGroup.Environment, AudioGroup.UI }.Select(AudioMixer.GetLevel),
            ];
            Assert.That(levels, Is.EqualTo(expected).Within(Close));
        }
    }

    [Test]
    public void A_zone_is_silent_until_it_is_built_and_then_fades_in_also_in_pause()
    {
        using var game = new TestGame(new() { zone = "Marsh_Detective_2", seed = 1 });
        game.Step();
        game.RunUntil(() =>
        {
            if (game.Zone.playStatistic != null) return true;
            Assert.That(AudioMixer.master, Is.EqualTo(Silent).Within(Close));
            return false;
        }, within: 10);
        GlobalTime.SetActivePause(true);
        game.Run(Mixer.startFadeInTime / 2);
        Assert.That(AudioMixer.master, Is.EqualTo(-12.726f).Within(.3f));
        game.Run(Mixer.startFadeInTime / 2 + .1f);
        Assert.That(AudioMixer.master, Is.EqualTo(Usual).Within(Close));
    }

    [TestCase(false, 2.2f, TestName = "A zone is at full strength before its first fight")]
    [TestCase(true, .4f, TestName = "The program's start is at full strength for the logos' tune")]
    public void Sound_is_there_when_it_is_needed(bool isStart, float seconds)
    {
        using var game = isStart ? new TestGame(new(), withIntro: true) : TestGame.InZone("Ward_Detective_3", 1);
        game.Run(seconds);
        Assert.That(AudioMixer.master, Is.EqualTo(Usual).Within(Close));
    }

    [Test]
    public void A_setting_changed_while_the_menu_fades_in_is_where_the_fade_ends()
    {
        using var game = new TestGame(new());
        game.Run(Mixer.startFadeInTime / 2);
        SoundSettingController.ResetToDefulSetting();               // another record
        SoundSettingController.currentSetting!.volume = 1;
        game.Run(Mixer.startFadeInTime);
        Assert.That(AudioMixer.master, Is.EqualTo(15).Within(Close));
    }

    [Test]
    public void A_fade_out_takes_over_from_the_fade_in_and_the_next_scene_is_heard_again()
    {
        using var game = TestGame.InRoom();
        game.Run(Mixer.startFadeInTime / 2);
        var levels = new List<float> { AudioMixer.master };
        Mixer.FadeOutVolume(.5f);
        game.ComesTo(() =>
        {
            levels.Add(AudioMixer.master);
            return false;
        }, within: Mixer.startFadeInTime);
        Assert.That(levels, Is.Ordered.Descending);
        Assert.That(levels[^1], Is.EqualTo(Silent).Within(Close));

        SceneLoader.LoadMainMenu();
        game.Run(Mixer.startFadeInTime + .2f);
        Assert.That(AudioMixer.master, Is.EqualTo(Usual).Within(Close));
    }
}

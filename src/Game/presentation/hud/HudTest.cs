using System.Collections;
using Localization;

/// <summary>
/// The HUD over a lit room, for the eye. Keys: 1 and 2 health, 3 and 4 energy, 5 and 6 mind, 7 and 8 the boss, 9 his end, 0 the language,
/// M a message, N a notice; the hero plays as ever.
/// </summary>
internal static class HudTest
{
    private static readonly Vector2 HeroPlace = new(8.5f, 4);

    [Scene("HudTest")]
    private static void Build()
    {
        RoomTest.BuildRoom();
        TestFigure.Make(HeroPlace);
        CameraManager.Make(HeroPlace).Init();
        var screens = GameplayInterface.Build();
        screens.Initialize();
        GamePlayStateManager.Inst!.Initialize();
        screens.Object.Add<Values>();
    }

    /// <summary>Begins with something to see, then does what the keys say.</summary>
    private sealed class Values : Component
    {
        private const float BossLimit = 100;
        private float boss = 68;

        private static UnitPlayer Hero => PlayerManager.instancePlayer!;

        protected override void Started() => StartRoutine(Begin());

        protected override void Frame()
        {
            Change(Key.Digit1, Key.Digit2, UnitStat.Health, 1);
            Change(Key.Digit3, Key.Digit4, UnitStat.Energy, 1);
            if (Devices.WasPressed(Key.Digit5)) ChangeMind(-17);
            if (Devices.WasPressed(Key.Digit6)) ChangeMind(17);
            if (Devices.WasPressed(Key.Digit7)) UIBossHealth.Inst!.UpdateBossHP(boss -= 10);
            if (Devices.WasPressed(Key.Digit8)) ShowBoss();
            if (Devices.WasPressed(Key.Digit9)) UIBossHealth.Inst!.BoossDie();
            if (Devices.WasPressed(Key.Digit0)) LocalizationManager.ChangeLanguage(LocalizationManager.currentLanguage == GameLanguage.English ? GameLanguage.Russian : GameLanguage.English);
            if (Devices.WasPressed(Key.M)) Message();
            if (Devices.WasPressed(Key.N)) Notices();
        }

        private static void Change(Key less, Key more, UnitStat stat, float step)
        {
            if (Devices.WasPressed(less)) Hero.playerStatsManager!.AddStatValue(stat, -step);
            if (Devices.WasPressed(more)) Hero.playerStatsManager!.AddStatValue(stat, step);
        }

        private static void ChangeMind(float by)
        {
            var stats = Hero.playerStatsManager!;
            stats.SetStatValue(UnitStat.Mind, Math.Clamp(stats.mind.Value + by, 0, stats.mindLimit.Value));
            stats.mind.Refresh();
        }

        private IEnumerator Begin()
        {
            Hero.playerStatsManager!.AddStatValue(UnitStat.Health, -3);
            Hero.playerStatsManager.AddStatValue(UnitStat.Energy, -2);
            ChangeMind(-50);
            ShowBoss();
            Message();
            yield return Wait.Seconds(.5f);
            Notices();
        }

        private void ShowBoss()
        {
            boss = 68;
            UIBossHealth.Inst!.ShowHealth(new() { name = LocalizationInterface.storageSlotName, color = Liquid.sea, limitHp = BossLimit });
            UIBossHealth.Inst.UpdateBossHP(boss);
        }

        private static void Message() => GameUIMessages.DisplayText(LocalizationManager.GetText(LocalizationInterface.GetNotEnoughEnergy(HeroType.Detective)), Theme.Gain);

        private static void Notices()
        {
            var head = Hero.HeadPosition + new Vector2(0, .3f);
            GameUIMessages.DisplayVFXText(LocalizationManager.GetText(LocalizationInterface.fullHealth), Theme.Good, head);
            GameUIMessages.DisplayVFXText("-1", Theme.Harm, head);
        }
    }
}

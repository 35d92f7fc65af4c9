using Localization;

/// <summary>The HUD shows what acts on the hero, and for how long.</summary>
public sealed class EffectsPanelTests : StageTests
{
    private static UIEffectsPanel Panel => World.Find<UIBattleScreen>()!.effectsPanel!;

    private static IEnumerable<string> Shown =>
        Panel.effectItems.Where(item => item.Object.isActive).Select(item => item.filledIco.sprite["Effects/".Length..]);

    private static Damage Lasting(DamageType type) => new() { type = type, duration = 5, isPeriodic = true };

    private static GlobalEffectsContainer Global(GlobalEffectName name) => new([], name, 0, isCanBeCancelled: true, isPassive: true);

    private T Begin<T>(T effect) where T : ISpecialEffect
    {
        Assert.That(game.Hero.effectsManager.SetEffect(effect));
        return effect;
    }

    [Test]
    public void An_icon_drains_in_game_time_starts_anew_with_a_second_effect_and_goes_with_it()
    {
        Begin(Lasting(DamageType.Poison));
        game.Run(2);
        game.State.SetPause(true);
        game.Run(1);
        Assert.That(Panel.effectItems.Single().filledIco.fill, Is.EqualTo(.5f).Within(.02f));
        game.State.SetPause(false);
        Begin(Lasting(DamageType.Poison));
        game.Run(3);
        Assert.That(Panel.effectItems.Single().filledIco.fill, Is.EqualTo(.25f).Within(.02f));
        game.Run(1.2f);
        Assert.That(Shown, Is.Empty);
    }

    [Test]
    public void A_freed_place_is_taken_again_and_a_replaced_effect_ends_unnoticed()
    {
        Begin(Global(GlobalEffectName.DagonCurse));
        var fire = Begin(Lasting(DamageType.Fire));
        var older = Begin(new ModifyStat(UnitStat.Sight, 1, 9, isPeriodic: false, isInstant: false));
        Begin(new ModifyStat(UnitStat.MovementSpeed, 1, 9, isPeriodic: false, isInstant: false));
        Begin(new ModifyStat(UnitStat.Mind, 1, 9, isPeriodic: true, isInstant: true));
        fire.Stop();
        older.Stop();
        Begin(Global(GlobalEffectName.BrokenLeg));
        Assert.That(Shown, Is.EqualTo(new[] { "DagonCurse", "BrokenLeg", "Improvement" }));
    }

    [Test]
    public void A_short_effect_holds_a_hidden_icon_that_a_longer_one_takes_over()
    {
        Panel.EffectAdd(new Stun(1, 50));
        Assert.That(Shown, Is.Empty);
        Begin(new Stun(3, 50));
        Assert.That((Shown.Single(), Panel.effectItems.Count), Is.EqualTo(("Stun", 1)));
    }

    [Test]
    public void The_inventory_switches_the_panel_off_until_play_goes_on()
    {
        game.Press(Key.I);
        Assert.That(Panel.canvas.enabled, Is.False);
        game.Run(.3f);
        game.Press(Key.Escape);
        game.AwaitPlay();
        Assert.That(Panel.canvas.enabled);
    }

    [Test]
    public void All_27_effects_have_a_sprite_and_a_name_of_their_own()
    {
        var (kinds, globals) = (Panel.effectIcons.ByVisualType(), Panel.effectIcons.ByGlobalName());
        var names = kinds.Keys.Select(kind => VFXTextHelper.GetVFXColorTextContainer(kind))
            .Concat(globals.Keys.Select(name => VFXTextHelper.GetVFXColorTextContainer(name)));
        Assert.That(kinds.Values.Union(globals.Values).Count(sprite => Sprites.Find(sprite) != null), Is.EqualTo(27));
        Assert.That(names.Where(name => name.IdText != 0).Select(name => LocalizationManager.GetText(name.IdText)).Distinct().Count(), Is.EqualTo(27));
    }
}

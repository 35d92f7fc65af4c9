using Localization;
using static InputActionType;

/// <summary>One line of help: the keys it is about or a picture, and its text.</summary>
public sealed record HelpLine(int Text, params InputActionType[] Keys)
{
    public string? Picture { get; init; }

    /// <summary>The text for a touch screen, where it differs.</summary>
    public int? TouchText { get; init; }

    /// <summary>Takes the place of the text where that has numbers.</summary>
    public Func<string>? Compose { get; init; }
}

public sealed record HelpPage(int Title, params HelpLine[] Lines);

/// <summary>What the help says. Only the page on fighting differs from hero to hero.</summary>
public static class HelpPages
{
    [TextId] private const int Moving = 9020, Fighting = 9021, Things = 9022, TheMind = 9023;
    [TextId] private const int Walk = 9030, UseThings = 9031, ShowMap = 9032, Pause = 9033, ShowHelp = 9034, SealedDoors = 9035;
    [TextId] private const int Bag = 9040, Belt = 9041, OtherWeapon = 9042, Money = 9043, Luggage = 9044, Errands = 9045, Curses = 9046;
    [TextId] private const int Calm = 9050, Shaken = 9051, Lost = 9052, LostGhoul = 9053;
    [TextId] private const int Shoot = 9060, ReloadEarly = 9061, Roll = 9062, Cane = 9063, Throw = 9064, Energy = 9065;
    [TextId] private const int Mine = 9066, SuperShot = 9067, Shield = 9068, Stab = 9069, Knife = 9070, Smoke = 9071;
    [TextId] private const int Fire = 9072, Glide = 9073, Ice = 9074, Claw = 9075, Roar = 9076, Tumble = 9077, Lunge = 9078, EmptyReloads = 9079;
    [TextId] private const int DragToWalk = 9080, DragToShoot = 9081, DragToStab = 9082, DragToClaw = 9083, TapRings = 9084, TapBelt = 9085;

    private static readonly InputActionType[] Aim = [LeftShoot, UpShoot, DownShoot, RightShoot];
    private static readonly HelpLine Shots = new(Shoot, Aim) { TouchText = DragToShoot };

    /// <summary>How each hero attacks, and his abilities.</summary>
    public static readonly Dictionary<HeroType, HelpLine[]> Fights = new()
    {
        [HeroType.Detective] = [Shots, new(ReloadEarly, Reload), new(Roll, Ability2), new(Cane, Ability3), new(Throw, Ability1)],
        [HeroType.Professor] = [Shots, new(ReloadEarly, Reload), new(SuperShot, Ability2), new(Shield, Ability3), new(Mine, Ability1)],
        [HeroType.Thief] = [new(Stab, Aim) { TouchText = DragToStab }, new(Roll, Ability2), new(Smoke, Ability3), new(Knife, Ability1)],
        [HeroType.Witch] = [Shots, new(Glide, Ability2), new(Ice, Ability3), new(Fire, Ability1)],
        [HeroType.Ghoul] = [new(Claw, Aim) { TouchText = DragToClaw }, new(Tumble, Ability2), new(Roar, Ability3), new(Lunge, Ability1)],
    };

    public static string PathOf(HeroType hero) => "UI/HelpInputScreen" + hero;

    private static HelpPage[] Of(HeroType hero) =>
    [
        new(Moving, new(Walk, UpMove, LeftMove, DownMove, RightMove) { TouchText = DragToWalk }, new(UseThings, Use), new(ShowMap, Map),
            new(Pause, Escape), new(ShowHelp, Help), new(SealedDoors)),
        new(Fighting, [.. Fights[hero], OwnWeaponOf(HeroPropertyManager.GetHeroProperty(hero)!), new(Energy) { TouchText = TapRings }]),
        new(Things, new(Bag, InputActionType.Inventory), new(Belt, Belt1, Belt2, Belt3, Belt4) { TouchText = TapBelt }, new(OtherWeapon, SwapWeapon),
            new(Money) { Picture = "Icons/Gold_Tooth" }, new(Luggage) { Picture = "Icons/Luggage_Ticket" }, new(Errands, Map), new(Curses)),
        new(TheMind, new(Calm) { Picture = "Ui/Mind_0" }, new(Shaken) { Picture = "Ui/Mind_3" },
            new(hero == HeroType.Ghoul ? LostGhoul : Lost) { Picture = "Ui/Mind_5" }),
    ];

    /// <summary>The Witch alone shoots and has no key to reload.</summary>
    private static HelpLine OwnWeaponOf(HeroProperty hero) => new(0)
    {
        Picture = hero.ownWeapon.weaponImage,
        Compose = () => hero.heroType == HeroType.Witch ? LocalizationManager.Format(EmptyReloads, hero.DescribeOwnWeapon()) : hero.DescribeOwnWeapon(),
    };

    [Template("UI/HelpInputScreenDetective")] private static SceneObject Detective() => Build(HeroType.Detective);
    [Template("UI/HelpInputScreenProfessor")] private static SceneObject Professor() => Build(HeroType.Professor);
    [Template("UI/HelpInputScreenThief")] private static SceneObject Thief() => Build(HeroType.Thief);
    [Template("UI/HelpInputScreenWitch")] private static SceneObject Witch() => Build(HeroType.Witch);
    [Template("UI/HelpInputScreenGhoul")] private static SceneObject Ghoul() => Build(HeroType.Ghoul);

    private static SceneObject Build(HeroType hero) => UITutorial.Build(hero, Of(hero));
}

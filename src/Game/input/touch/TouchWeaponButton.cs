/// <summary>A small ring beside the weapon's case, seen while it has something to do: one reloads, one takes the other weapon.</summary>
[FrameOrder(frame: Order)]
public sealed class TouchWeaponButton : TouchButtonControl
{
    private const int SwapRight = 64, ReloadRight = 92, Foot = 20;  // pixels from the lower right corner to the middle

    private Func<UnitPlayer, bool> isWanted = null!;
    private int right;

    public static void MakeBoth(SceneObject parent)
    {
        Make("Ui/Touch_Swap", PadControl.Action3, SwapRight, static hero => hero.inventory!.canSwapWeapon);
        Make("Ui/Touch_Reload", PadControl.Action2, ReloadRight, static hero =>
            hero is { heroType: HeroType.Detective or HeroType.Professor, rangedWeapon: { isReloading: false, parameters: var gun } }
            && gun.currentAmmoCount < gun.magazineSize);

        void Make(string sprite, PadControl target, int right, Func<UnitPlayer, bool> isWanted)
        {
            var button = Make<TouchWeaponButton>(parent, sprite, target, SmallSize);
            button.right = right;
            button.isWanted = isWanted;
        }
    }

    protected override void Place()
    {
        rect.anchoredPosition = new(Ui.size.X - right * Ui.UnitsPerPixel, Foot * Ui.UnitsPerPixel);
        picture.enabled = PlayerManager.instancePlayer is { exists: true } hero && isWanted(hero);
    }
}

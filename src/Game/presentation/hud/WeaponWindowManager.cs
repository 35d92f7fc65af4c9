/// <summary>Shows the weapon in the hero's hands.</summary>
public sealed class WeaponWindowManager : Component
{
    private const int Width = 42, Height = 28, Edge = 1;            // pixels

    private Image weaponImage = null!;

    /// <summary>Creates the panel; the position is its upper left corner, measured from the screen's lower right.</summary>
    public static WeaponWindowManager Make(SceneObject parent, int x, int y)
    {
        var window = Widgets.Case(parent, x, y, Width, Height, Spot.LowerRight, "Weapon");
        window.Get<Image>()!.takesPointer = false;
        return window.Add<WeaponWindowManager>(view => view.weaponImage = Widgets.Picture(window, "", Edge, Edge, Width - 2 * Edge, Height - 2 * Edge));
    }

    /// <summary>Shows the weapon; a hero with both a blade and a firearm shows the firearm.</summary>
    public void DrawWeapon()
    {
        var player = PlayerManager.instancePlayer;
        weaponImage.sprite = player?.rangedWeapon?.parameters.weaponImage ?? player?.meleeWeapon?.parameters.weaponImage ?? "";
        weaponImage.enabled = weaponImage.sprite != "";
    }
}

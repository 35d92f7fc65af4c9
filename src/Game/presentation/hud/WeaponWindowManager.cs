/// <summary>Shows the weapon in the hero's hands.</summary>
public sealed class WeaponWindowManager : Component
{
    private const int Width = 42, Height = 28, Edge = 1;            // pixels

    private Image weaponImage = null!;

    /// <summary>By the upper left corner, counted from the lower right one of the picture.</summary>
    public static WeaponWindowManager Make(SceneObject parent, int x, int y)
    {
        var window = Widgets.Case(parent, x, y, Width, Height, Spot.LowerRight, "Weapon");
        window.Get<Image>()!.takesPointer = false;
        return window.Add<WeaponWindowManager>(view => view.weaponImage = Widgets.Picture(window, "", Edge, Edge, Width - 2 * Edge, Height - 2 * Edge));
    }

    /// <summary>A hero with both shows his firearm.</summary>
    public void DrawWeapon()
    {
        var player = PlayerManager.instancePlayer;
        weaponImage.sprite = player?.rangedWeapon?.parameters.weaponImage ?? player?.meleeWeapon?.parameters.weaponImage ?? "";
        weaponImage.enabled = weaponImage.sprite != "";
    }
}

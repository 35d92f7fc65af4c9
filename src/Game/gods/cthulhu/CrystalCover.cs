/// <summary>The shield that is seen over a covered crystal. It flares and rings when it is hit.</summary>
public sealed class CrystalCover : Unit
{
    private BossTarget crystal = null!;
    private Animator picture = null!;

    /// <summary>Covers a crystal with the look "Props/LOOK".</summary>
    public static CrystalCover Over(BossTarget crystal, string look)
    {
        var shell = crystal.Object.Child("Shield");
        PropPicture.Show(shell, "Props/" + look, "Player").Join(crystal.renderer);
        var picture = shell.Get<Animator>()!;
        picture.Sounded += sound => SoundManager.PlayAt(shell.position, SoundClip.Takes(sound));
        crystal.isCovered = true;
        return crystal.Object.Find("Cover")!.Add(new CrystalCover { crystal = crystal, picture = picture, type = UnitType.NPC });
    }

    /// <summary>Bares the crystal and lights it as the next target.</summary>
    public void Lift()
    {
        if (!crystal.isCovered) return;
        crystal.isCovered = false;
        crystal.light.isOn = true;
        picture.SetFlag("Off", true);
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        picture.SetTrigger("Hit");
        SoundManager.PlayAt(hitPoint, SoundClip.Takes("Cthulhu/Glance"));
    }
}

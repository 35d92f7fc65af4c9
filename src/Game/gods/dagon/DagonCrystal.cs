/// <summary>One of the three crystals of the Harbour Office.</summary>
public sealed class DagonCrystal : BossTarget
{
    [Template("Props/DagonCrystal")]
    private static SceneObject Build() => Fit(PropTemplates.Stand("GodCrystal", PropTemplates.Tall, PropTemplates.PostShadow),
        new DagonCrystal { hp = 110, wornSprites = ["Props/GodCrystal_Worn1", "Props/GodCrystal_Worn2"], destroySprite = "Props/GodCrystal_Broken" },
        ShortVisual.Sea);

    public override void Die()
    {
        // A crystal already dead returns here, so its broken picture and its burst aren't shown a
        // second time and the base class isn't told of the death twice.
        if (isDie) return;
        ShowBroken();
        paritcle.isLooping = false;
        destroyVFX.SetActive(true);
        base.Die();
    }
}

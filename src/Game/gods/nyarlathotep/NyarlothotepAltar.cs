/// <summary>The magic lantern that throws the god on the wall of the house. At first it stands under a glass bell.</summary>
public sealed class NyarlothotepAltar : BossTarget
{
    private const string Look = "FullHouse/Lantern";

    public event Action OnDieCrystal = delegate { };

    [Template("Props/FullHouse/Lantern")]
    private static SceneObject Build()
    {
        var lantern = new NyarlothotepAltar { destroySprite = $"Props/{Look}_Broken", hitSound = "FullHouse/Dent", breakSound = "FullHouse/LanternBreaks" };
        return Fit(PropTemplates.Stand(Look, PropTemplates.Tall, PropTemplates.RowShadow), lantern, Colors.Parse("30ffd8"));
    }

    /// <summary>The sparks of the shield die out.</summary>
    public void DisabledShield() => paritcle.isLooping = false;

    public override void Die()
    {
        if (isDie) return;
        ShowBroken();
        OnDieCrystal();
        destroyVFX.SetActive(true);
        base.Die();
    }
}

/// <summary>The magic lantern that throws the god on the wall of the house. At first it stands under a glass bell.</summary>
public sealed class NyarlothotepAltar : BossTarget
{
    private const string Look = "FullHouse/Lantern";

    private static readonly Color Shine = Colors.Parse("30ffd8");

    public event Action OnDieCrystal = delegate { };

    [Template("Props/FullHouse/Lantern")]
    private static SceneObject Build()
    {
        var lantern = new NyarlothotepAltar { destroySprite = $"Props/{Look}_Broken", hitSound = "FullHouse/Dent", breakSound = "FullHouse/LanternBreaks" };
        var prop = Fit(PropTemplates.Stand(Look, PropTemplates.Tall, PropTemplates.RowShadow), lantern, Shine);
        foreach (var box in prop.GetAllBelow<BoxCollider>(inactive: true))      // a shot that is aimed at the case must not pass over the tripod
        {
            box.size = new(.9f, 1.2f);
            box.offset = new(0, .2f);
        }
        return prop;
    }

    /// <summary>The sparks of the shield die out, and the lantern shines as the next target.</summary>
    public void DisabledShield()
    {
        paritcle.isLooping = false;
        isCovered = false;
        light.isOn = true;
        renderer.outline = Shine;
    }

    public override void Die()
    {
        if (isDie) return;
        ShowBroken();
        renderer.outline = null;
        OnDieCrystal();
        destroyVFX.SetActive(true);
        base.Die();
    }
}

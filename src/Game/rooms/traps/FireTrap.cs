/// <summary>A grate over embers. Its flame rises while somebody stands on it and dies down when he leaves.</summary>
public sealed class FireTrap : Trap
{
    private static readonly Lights Glare = Lights.Brazier with { Radius = 2.6f, Strength = .9f };
    private const int Grates = 3;                                   // pictures

    public SoundClips fireSounds = new();
    public bool isShowing { get; private set; }
    public bool isHiding { get; private set; }
    private UnitSFX? sfx;
    private LightSource? glare;

    [Template("Traps/Fire")]
    private static SceneObject Build() => TrapTemplate.Build<FireTrap>("Fire", TrapTemplate.Upright, TrapTemplate.Tile, fire =>
    {
        fire.StrikesEvery(1, BlastEffects.Hit(DamageType.Fire, .5f), BlastEffects.Lasting(DamageType.Fire, .5f, 3));
        fire.fireSounds = "Traps/Fire";
        fire.animator!.Get<SpriteView>()!.nearer = -TrapTemplate.Tile.Y / 2;       // the flames don't hide who stands in them
        fire.glare = fire.Object.With(Glare).Get<LightSource>()!;
        fire.glare.enabled = false;
    });

    /// <summary>The flame rises under an immune hero too, but hurts nobody.</summary>
    public override void Run()
    {
        if (!isShowing && !isHiding) Burn();
        base.Run();
    }

    public void Burn()
    {
        animator!.SetTrigger("Activate");
        isShowing = true;
        glare?.enabled = true;
        sfx?.PlaySound(fireSounds);
    }

    public void Extinguish()
    {
        animator!.SetTrigger("Stop");
        isHiding = true;
    }

    protected override void Started()
    {
        base.Started();
        sfx = Get<UnitSFX>();
        TrapTemplate.Show(Object, $"Grate_{GrateAt(Object.position)}", TrapTemplate.OnFloor);
        animHelper!.onDeactivate += CoolDown;
    }

    protected override void TriggerExit(Collider other)
    {
        if (!CheckCollider(other)) return;
        if (isShowing && !isHiding) Extinguish();
        base.TriggerExit(other);
    }

    protected override void PlayAnimation() { }

    /// <summary>A clip that is cut short never reports its end.</summary>
    protected override void StopAnimation()
    {
        base.StopAnimation();
        CoolDown();
    }

    /// <summary>The embers of neighbours always differ.</summary>
    private static int GrateAt(Vector2 place) => ((int)(MathF.Floor(place.X) + 2 * MathF.Floor(place.Y)) % Grates + Grates) % Grates;

    private void CoolDown()
    {
        isShowing = false;
        isHiding = false;
        glare?.enabled = false;
    }
}

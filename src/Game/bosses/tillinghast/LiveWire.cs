using System.Collections;

/// <summary>
/// Tillinghast has no blow and can't shoot from near. When the hero stays close, a ring charges on the floor around him and then discharges.
/// </summary>
public sealed class LiveWire : Component
{
    private const float Reach = 1.7f, Shock = 1.5f;                 // units; health
    private const float ChargeTime = .7f, FlashTime = .2f, Pause = 2.4f;        // seconds

    private UnitEnemy enemy = null!;
    private SceneObject ring = null!;

    private bool IsHeroInReach => !enemy.isDead && !enemy.isFrozen && enemy.IsPlayerSeen() && enemy.GetDistanceToPlayer() <= Reach;

    protected override void Created()
    {
        enemy = Get<UnitEnemy>()!;
        ring = Object.Child("Wire", wire =>
        {
            wire.localPosition = new(0, -EnemyTemplate.FootDepth);
            PropPicture.Show(wire, "Figures/Wire", "EnemyBodies").isLit = false;
            ShortVisual.Shine(wire, ShortVisual.Blue, 2 * Reach);
        });
    }

    protected override void Enabled()
    {
        ring.SetActive(false);
        StartRoutine(Guard());
    }

    private IEnumerator Guard()
    {
        var sparks = ring.Get<Animator>()!;
        while (true)
        {
            yield return Wait.Until(() => IsHeroInReach);
            ring.SetActive(true);
            sparks.SetFlag("Discharge", false);
            enemy.sfx?.PlayOnce("Bosses/WireCharges");
            yield return Wait.Seconds(ChargeTime);
            sparks.SetFlag("Discharge", true);
            enemy.sfx?.PlayOnce("Bosses/Discharge");
            if (IsHeroInReach && PlayerManager.instancePlayer is { } hero && !hero.IsInvulnerable())
                hero.SetDamage(new() { type = DamageType.Electrical, value = Shock }, hero.Center);
            yield return Wait.Seconds(FlashTime);
            ring.SetActive(false);
            yield return Wait.Seconds(Pause);
        }
    }
}

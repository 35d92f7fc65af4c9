using System.Collections;

/// <summary>The priest who keeps the books beside the third crystal, both under a shield, until Dagon calls him out.</summary>
public sealed class DagonPriest : Component
{
    private const float ShieldFalls = 2;                            // seconds

    /// <summary>What stands under the shield in place of the enemy and of the crystal that can be broken.</summary>
    public required SceneObject fakePriest, fakeCrystal;
    public required SceneObject originalCrystal, anchorSpawn;
    public required Template sourceEnemy;
    public required Animator shield;

    /// <summary>Raised when the shield begins to fall.</summary>
    public event Action OnCalled = delegate { };

    public void HideOriginalCrystal() => originalCrystal.SetActive(false);

    public void SpawnPriest(DagonController controller)
    {
        shield.SetTrigger("Hide");
        OnCalled();
        StartRoutine(ComeOut(controller));
    }

    private IEnumerator ComeOut(DagonController controller)
    {
        yield return Wait.Seconds(ShieldFalls);
        fakePriest.SetActive(false);
        fakeCrystal.SetActive(false);
        originalCrystal.SetActive(true);
        controller.PriestSpawned(GodFight.Bring(sourceEnemy, anchorSpawn.position));
    }
}

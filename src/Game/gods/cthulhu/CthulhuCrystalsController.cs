/// <summary>Counts broken crystals and opened tubes. Its hooks come again with each one beyond the number.</summary>
public sealed class CthulhuCrystalsController : Component
{
    private const int OuterCrystals = 4, Tubes = 3;

    public event Action OnDisableMiddleCrystals = delegate { };
    public event Action OnActivateShogotMachine = delegate { };

    public int amountDestroyCrystals { get; private set; }
    public int amountActivateTube { get; private set; }

    public void DestroyedCrystal()
    {
        if (++amountDestroyCrystals >= OuterCrystals) OnDisableMiddleCrystals();
    }

    public void ActivateTube()
    {
        if (++amountActivateTube >= Tubes) OnActivateShogotMachine();
    }
}

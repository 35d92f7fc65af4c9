/*
 * Leads the fight from the opening tour to the win or the loss, as a set of camera scenes. Begin
 * plays the tour, and only at its end does Dagon's clock start. Broken crystals come in through
 * DieCrystal, which gives time back and picks what follows by count. Scenes wait in Await for a
 * clip or for the priest, whose report arrives by a public method that calls Reach. Activate
 * starts the winning scene, and Dagon's clock calls PlayerStartGameOver when time is up.
 */
using System.Collections;

/// <summary>
/// A race against Dagon's clock. The first broken crystal wakes him, the second calls his priest out with the third, and that opens the way to
/// the radio, which calls the navy.
/// </summary>
public sealed class DagonController : CrystalFightController
{
    private const float Beat = 1, HalfBeat = .5f, LastLook = 4;     // seconds

    public required SceneObject dagonAcnhor, firstCrystal, secondCrystal, priestAnchor;

    private Dagon dagon = null!;
    private DagonPriest priest = null!;

    /// <summary>Raised with 0 and 1 when the opening tour has come to a crystal.</summary>
    public event Action<int> OnShowCrystal = delegate { };

    /// <summary>Raised when the camera has come to Dagon for the last time.</summary>
    public event Action OnKillDagon = delegate { };

    public int counterCrystal { get; private set; }

    public override float getProgrees => dagon.getCurrentProgress;

    public override void Activate() => StartKillDagon();

    /// <summary>The count decides, not which crystal broke.</summary>
    public override void DieCrystal()
    {
        // The switch sees the count before it is raised: the first break gives 0 and leaves 1. A
        // fourth break would match no case.
        switch (counterCrystal++)
        {
            case 0: DestroyFirstCrystal(); break;
            case 1: DestroySecondCrystal(); break;
            case 2: DestroyThirdCrystal(); break;
        }
    }

    public void StartKillDagon() => fight.Win(KillDagon(), atOnce: ClearFloor);

    public void PlayerStartGameOver() => GameOver(ClosingTime());

    // ---- called by his clips and by the priest

    public void ReturnToPlayer() => Reach();

    public void MoveToPriest() => Reach();

    public void PlayerEndGameOver() => Reach();

    public void FinshKillDagon() => Reach();

    public void PriestSpawned(UnitEnemy enemy)
    {
        // His death is listened for from the start; it stops the spawning whether or not the third
        // crystal is broken.
        enemy.OnDie += PriestDie;
        Reach();
    }

    public void PriestDie() => StopSpawnEnemy();

    protected override void Begin()
    {
        dagon = World.Find<Dagon>()!;
        priest = World.Find<DagonPriest>()!;
        fight.Play(PlayerEnterToRoom());
        // The real crystal is switched off until the priest is called; its twin under the shield
        // stands there meanwhile.
        priest.HideOriginalCrystal();
    }

    private void DestroyFirstCrystal()
    {
        GainTime();
        fight.Play(PlayDagonWakeUp());
    }

    private void DestroySecondCrystal()
    {
        GainTime();
        fight.Play(DagonTurn());
    }

    /// <summary>No scene follows, and the clock runs on.</summary>
    private void DestroyThirdCrystal()
    {
        GainTime();
        World.Find<DagonRadioController>()!.Unlock();
    }

    private void GainTime()
    {
        ClearFloor();
        dagon.DestroyCrystal();
    }

    // ---- scenes

    private IEnumerator PlayerEnterToRoom()
    {
        yield return fight.TakeHero();
        yield return Seconds(Linger);
        yield return fight.Show(dagonAcnhor, 2 * cameraSpeed);
        yield return ShowFirstCrystal();
        yield return ShowSecondCrystal();
        yield return StartBattle();
    }

    private IEnumerator ShowFirstCrystal() => ShowCrystal(0, firstCrystal);

    private IEnumerator ShowSecondCrystal() => ShowCrystal(1, secondCrystal);

    private IEnumerator StartBattle()
    {
        yield return Seconds(Linger);
        yield return GoOn(RushSpeed);
        // Init comes after GoOn, so the tour costs the player none of his time.
        dagon.Init(this);
    }

    private IEnumerator PlayDagonWakeUp()
    {
        yield return LookAtDagon();
        yield return Seconds(Beat);
        yield return Await(nameof(ReturnToPlayer), dagon.WakeUp);
        yield return Seconds(Linger);
        yield return GoOn(cameraSpeed);
    }

    private IEnumerator DagonTurn()
    {
        yield return LookAtDagon();
        yield return Seconds(Beat);
        yield return Await(nameof(MoveToPriest), dagon.Turn);
        yield return Seconds(Linger);
        yield return fight.Show(priestAnchor, cameraSpeed);
        // SpawnPriest only starts a routine of its own. The wait ends when that routine has
        // brought the enemy and calls PriestSpawned, after the shield's two seconds.
        yield return Await(nameof(PriestSpawned), () => priest.SpawnPriest(this));
        yield return Seconds(HalfBeat);
        yield return GoOn(RushSpeed);
    }

    private IEnumerator KillDagon()
    {
        // LookAtDagon takes the hero only after a beat, so he is taken here first and isn't left
        // free for that second.
        yield return fight.TakeHero();
        yield return LookAtDagon();
        OnKillDagon();
        yield return Seconds(LastLook);
        yield return Await(nameof(FinshKillDagon), dagon.Die);
        yield return EndWon();
    }

    private IEnumerator ClosingTime()
    {
        yield return fight.TakeHero();
        yield return Seconds(HalfBeat);
        yield return fight.Show(dagonAcnhor, cameraSpeed);
        yield return Await(nameof(PlayerEndGameOver), dagon.PlayGameOverPlayer);
        yield return EndLost();
    }

    private IEnumerator ShowCrystal(int number, SceneObject anchor)
    {
        yield return Seconds(Linger);
        yield return fight.Show(anchor, RushSpeed);
        OnShowCrystal(number);
    }

    private IEnumerator LookAtDagon()
    {
        yield return Seconds(Beat);
        yield return fight.TakeHero();
        yield return fight.Show(dagonAcnhor, cameraSpeed);
    }

    private IEnumerator GoOn(float speed)
    {
        yield return fight.ShowHero(speed);
        // With three crystals, and while the fight goes on, enemies come again after the tour and
        // after the first two breaks, when the count is 0, 1 and 2. If the third breaks before the
        // second's scene is over, 3 < 3 fails and no new spawning starts.
        if (fight.goesOnAfterScene && counterCrystal < crystals.Count) StartSpawnEnemy();
    }
}

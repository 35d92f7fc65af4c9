/// <summary>Lays the mine of the special slot before the hero's feet.</summary>
public sealed class MineDropSpell(UnitPlayer player) : SpecialItemState(player, PlayerAnimKey.Drop, leastEnergy: 0)
{
    private const float DropDistance = .5f;                         // units

    private Direction4 throwDirection;

    public override bool isAvailable => IsReady && Energy > EnergyCost;

    protected override Direction4 TakeAim() => throwDirection = player.faceDirection;

    protected override void Let(SceneObject thing) =>
        thing.Get<IDropMine>()?.DropMine(player.Feet, player.Feet + AngleHelper.Direction2Vector(throwDirection) * DropDistance);
}

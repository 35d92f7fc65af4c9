/// <summary>
/// How the visitor fights a god: he follows its <see cref="GodPlan"/>, and turns on foes when they crowd him. A fair player with a gun
/// doesn't let them come so near.
/// </summary>
internal sealed partial class Visitor
{
    private const float Crowding = 1.2f, Approaching = 2.2f, BreakingDistance = 2.5f;       // units

    /// <summary>In a god's arena he makes the plan's mistakes and nothing else.</summary>
    public bool blunders;

    /// <summary>In the Station he takes an open arch before the tunnel.</summary>
    public bool seeksGods;

    private SaveRoomLegendaryPortal? OpenArch => seeksGods ? Room.Object.GetAllBelow<SaveRoomLegendaryPortal>().Find(arch => arch.portalFX.isActive) : null;

    private static GodFight? FightOfGod => QuestBossMindResolver.Inst is { exists: true } pressure ? pressure.Get<GodFight>() : null;

    private void EnterArch(SaveRoomLegendaryPortal arch)
    {
        var before = arch.Object.position - Vector2.UnitY * BeforeGoal;
        if (Vector2.Distance(before, Hero.Feet) > BeforeGoal) WalkTo(before);
        else Steer(new(before.X - Hero.Feet.X, 1));
    }

    private void Follow(GodPlan plan)
    {
        var foes = Room.enemyList.Where(enemy => !enemy.isDead && enemy is not ShubNiggurath);      // nothing hurts her
        var foe = blunders ? null : foes.MinBy(enemy => Vector2.Distance(enemy.Center, Hero.Center));
        float near = isFair && Hero.rangedWeapon != null ? Approaching : Crowding;
        object? target = foe != null && Vector2.Distance(foe.Center, Hero.Center) < near ? foe : blunders ? plan.Blunder() : plan.NextTarget() ?? foe;
        switch (target)
        {
            case UnitEnemy enemy: Fight(enemy); break;
            case Unit unit: Break(unit); break;
            case IInteractiveItem item when PlayerTriggerInteractiveObjects.currentSelectItem == item: Use(item); break;
            case IInteractiveItem item: WalkTo(item.position - Vector2.UnitY * BeforeGoal); break;
            case Vector2 place: WalkTo(place); break;
        }
    }

    /// <summary>Attacks something that is no enemy, from a free place beside it.</summary>
    private void Break(Unit target)
    {
        if (Hero.currentState is StandingAction && Hero.anim is { group: PlayerAnimKey.MeleeMachine, isOver: false }) return;
        var (aim, down) = (target.Object.position, Hero.Feet - Hero.Center);
        var way = aim - Hero.Center;
        bool hasGun = Hero.rangedWeapon != null;
        float reach = hasGun ? BreakingDistance : Hero.meleeWeapon!.parameters.Middle + Hero.meleeWeapon.parameters.hitRadius;
        bool isHidden = Physics.Ray(Hero.Center, way, way.Length(), hits, StopsShots, triggers: false) > 0 && Blow.UnitOf(hits[0].collider) != target;
        bool isInLine = hasGun || MathF.Min(MathF.Abs(way.X), MathF.Abs(way.Y)) < AtDoor;
        bool isNear = way.Length() <= reach + Near && isInLine;
        if (!isHidden && (isNear || isFair && hasGun && way.Length() < FurthestKept))
        {
            Hands.MoveTo(CameraView.main!.ToScreen(aim));
            Hands.Hold(PointerButton.Left);
            if (isNear) return;
        }
        WalkTo(Sides.Select(side => aim + down + AngleHelper.Direction2Vector(side) * MathF.Min(reach - Near, 1.1f))
            .MinBy(place => Vector2.Distance(place, Hero.Feet) + (IsFree(place) ? 0 : 2 * ShootingDistance)));
    }
}

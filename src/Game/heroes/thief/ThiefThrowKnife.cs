/// <summary>Throws a knife of the special slot. Knife and energy are spent at the start; it leaves her hand a moment later.</summary>
public sealed class ThiefThrowKnife(Thief thief) : SpellState(thief)
{
    private bool isThrowing;
    private RangedWeaponParams rwp = null!;
    private Vector2 throwVector;

    protected override float EnergyCost => thief.throwCost;

    protected override bool IsReady => !isThrowing && Knife != null;

    private ItemSlot Slot => player.inventory!.specialSlot;

    private ThiefKnife? Knife => (Slot.item?.data as SpecialItemData)?.templateObject?.Get<ThiefKnife>();

    protected override void Refuse()
    {
        if (!isThrowing && Knife == null) thief.NoKnivesMsg();
        else base.Refuse();
    }

    public override void Start()
    {
        isThrowing = true;
        rwp = Knife!.rangedWeaponSettings;
        rwp.Initialize(player.playerStatsManager!);
        player.inventory!.RemoveItem(player.inventory.GetIndexOf(Slot));
        SpendEnergy();
        throwVector = Aim();
        player.faceDirection = AngleHelper.Vector2Direction4(throwVector);
        Play(PlayerAnimKey.Throw, player.faceDirection);
        player.unitSfx.PlaySound(thief.throwSound);
    }

    public override void Update()
    {
        if (isThrowing) KeepNext(); else ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnThrow") Release();
        if (eventName == "OnThrowEnd") isThrowing = false;
    }

    public override void Finish()
    {
        isThrowing = false;
        StopPlaying(PlayerAnimKey.Throw);
    }

    private void Release()
    {
        var hand = thief.GetThrowKnifePositions()[(int)player.faceDirection].position;
        float angle = (int)AngleHelper.Vector2EulerZ(throwVector) + RandomHelper.Float(-rwp.dispersionAngle, rwp.dispersionAngle);
        var damages = Blow.Build(rwp.allDamage, rwp.AtkBonus, DamageMethod.Ranged);
        damages.AddRange(player.effectsManager.GetAllOnHitEffects() ?? []);
        Bullet.Take(rwp.bulletTemplate, Bullet.IsInRoom(hand) ? hand : player.Center, angle)
            ?.Initialize(rwp.projectileSpeed, rwp.ShotRange, damages, rwp.specialEffects, divider: 1, ttlAfterCollision: 0);
    }
}

/// <summary>Fires at once, at the hero or in one of four directions; the attack states decide when.</summary>
public sealed class EnemyRangedWeapon(UnitEnemy enemy)
{
    public readonly UnitEnemy enemy = enemy;

    // of the last shot
    [Established] public Vector2 barrelEndPos { get; private set; }

    /// <summary>Degrees.</summary>
    [Established] public float directionAngle { get; private set; }
    [Established] public Direction4 shotDirection { get; private set; }

    public void PreciseShot(Vector2 barrelEndPos)
    {
        if (PlayerManager.instancePlayer is not { } player) return;
        float angle = AngleHelper.Vector2EulerZ(player.Center - barrelEndPos);
        PerformShot(barrelEndPos, angle, AngleHelper.Angle2Direction(AngleHelper.FixAngle(angle)));
    }

    public void DirectionShot(Vector2 barrelEndPos, Direction4 shotDirection) =>
        PerformShot(barrelEndPos, AngleHelper.Direction2EulerZ(shotDirection), shotDirection);

    private void PerformShot(Vector2 from, float angle, Direction4 direction)
    {
        barrelEndPos = from;
        directionAngle = angle;
        shotDirection = direction;
        var pars = enemy.rangedParameters;
        int pellets = pars.projectileAmount;
        if (pellets <= 0)
        {
            Log.Error("Projectile amount is less than 1");
            return;
        }
        var damages = Blow.Build(pars.allDamage, pars.AtkBonus, DamageMethod.Ranged, pellets, enemy.monsterRace);
        for (int i = 0; i < pellets; i++)
            Bullet.Take(pars.bulletTemplate, from, Spread.AngleOf(i, pellets, angle, pars.dispersionAngle, pars.dispersionAngle / pellets))
                ?.Initialize(pars.projectileSpeed, pars.AtkRange, damages, pars.specialEffects, pellets, pars.ttlAfterCollision);
        ShowFlash(from, angle, isBehind: direction == Direction4.Up);
        Shell.Eject(pars.shellTemplate, enemy.Center, direction);
    }

    /// <summary>A flash without a shot.</summary>
    public void ShowGunFire(Vector2 at, Direction4 direction) => ShowFlash(at, AngleHelper.Direction2EulerZ(direction), direction == Direction4.Up);

    private void ShowFlash(Vector2 at, float angle, bool isBehind)
    {
        if (enemy.rangedParameters.gunFireTemplate is not { } template || ZoneManager.Instance is not { } zone) return;
        var flash = zone.ZoneObjectPool.GetObject<CultistGunfire>(template);
        flash.Object.position = at;
        flash.Object.rotation = angle;
        flash.Init(enemy.rangedParameters.AtkSpeed, enemy.spriteRenderer, isBehind, flip: false);
    }
}

/// <summary>A hero of any kind who takes hits and effects as every hero does, and otherwise stands.</summary>
internal sealed class StandInHero : UnitPlayer
{
    public float Health => playerStatsManager!.health.Value;

    public static StandInHero Make(Vector2 at, HeroType type = HeroType.Detective)
    {
        var made = HeroTemplate.Build<StandInHero>(type, HeroTemplate.Stats(health: 100, energy: 10, regeneration: 0, speed: 4), _ => { });
        made.localPosition = at;
        World.Place(made, null);
        return made.Get<StandInHero>()!;
    }

    protected override void InitStates() =>
        (idleState, deathState, roomChange) = (new IdlePlayer(this), new DiePlayer(this), new RoomChange(this));
}

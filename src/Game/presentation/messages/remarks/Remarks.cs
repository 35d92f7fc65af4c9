using UnitMessage;

/// <summary>The ids of all that a family of foes says. A family keeps its own beside its templates.</summary>
public sealed record Remarks(int[] FirstSight, int[] Battle, int[] LostSight, int[] HeroDead, int[] OwnDeath)
{
    private const int CommonChance = 20, MiniBossChance = 50;       // percent
    private const float BattleDelay = 8;                            // seconds
    private const float AboveHead = .2f;                            // units

    /// <summary>Gives a foe these remarks while its template is built, once its role and height are set.</summary>
    public void AddTo(UnitEnemy enemy) => enemy.Object.Add<UnitMessages>(messages =>
    {
        int chance = enemy.monsterRole == EnemyRole.MiniBoss ? MiniBossChance : CommonChance;
        messages.anchorMessage = AnchorOf(enemy);
        messages.delayOfBattleMessageTime = BattleDelay;
        messages.firstSeenPlayer = Pool(FirstSight, Theme.Text);
        messages.battle = Pool(Battle, Theme.Text);
        messages.loseSightOfPlayer = Pool(LostSight, Theme.Text);
        messages.playerIsDead = Pool(HeroDead, Theme.Text);
        messages.die = Pool(OwnDeath, Theme.Quiet);

        UnitMessagePool Pool(int[] ids, Color color) => new() { randomChance = chance, messageColor = color, messagesId = ids };
    });

    /// <summary>A child of the unit, a little above its head.</summary>
    public static SceneObject AnchorOf(Unit unit) => unit.Object.Child("Remark", anchor => anchor.localPosition = new(0, unit.headHeight + AboveHead));
}

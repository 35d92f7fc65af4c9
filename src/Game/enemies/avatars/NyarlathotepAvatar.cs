/// <summary>
/// The Prompter. Draws the hero to him with his horn, follows him with the baton raised, and gives the downbeat when it suits him. Drawn in Gramophones.cs.
/// </summary>
public class NyarlathotepAvatar : AvatarKind
{
    [TextId] private const int NameText = 7013;

    public PullObject? spell;

    /// <summary>Percents.</summary>
    public float chanceToCast = 30;
    public LayerMask spellRayCastMask = LayerMask.Of(Layers.Player, Layers.Wall, Layers.Border, Layers.Item);

    [Template("Enemies/NyarlathotepAvatar")]
    private static SceneObject Build() => EnemyTemplate.Build<NyarlathotepAvatar>(voice: "God", walk: "Heavy", wounds: "Violet", prompter =>
    {
        prompter.IsAvatar(EnemyType.Melee, health: 155, speed: 3.7f);
        prompter.ShowsHealth(NameText, Liquid.bone);
        prompter.Strikes(1.5f, range: 1.4f, speed: .42f);
        prompter.spell = prompter.Object.Add(new PullObject { speed = 5 });
    }, size: new(.8f, 1.75f));

    protected override UnitState NewFirstAttack() => new AvatarKiteAttack(this);

    protected override UnitState NewSecondAttack() => new AvatarSpellCast(this, spell, chanceToCast, spellRayCastMask);

    protected override void LinkStates()
    {
        var spellCast = attack2;
        Link(idle, rage, chasePlayer, attack1);
        Link(chasePlayer, spellCast, attack1, rage, chasePlayer, idle);
        Link(attack1, rage, spellCast, attack1, chasePlayer, idle);
        Link(spellCast, attack1, chasePlayer, rage, idle);
        Link(rage, attack1, idle, chasePlayer);
        Link(hit, spellCast, chasePlayer, attack1, rage, death!);
        Link(endGame!, idle);
    }
}

namespace GamePlayEvents;

/// <summary>Floor areas that show a key hint while the hero stands on them. Each is one tile, which a room may scale.</summary>
internal static class KeyHints
{
    [TextId] private const int UseText = 9000, RollText = 9001, StrikeText = 9002, WalkText = 9003, ShootText = 9004, TalkText = 9005;
    [TextId] private const int StabText = 9090, ClawText = 9091, DischargeText = 9092, GlideText = 9093;
    [TextId] private const int ShieldText = 9094, SmokeText = 9095, FreezeText = 9096, RoarText = 9097;

    /// <summary>What the keys of shot, roll and strike do for the hero who is played.</summary>
    private static (int Shoot, int Roll, int Strike) Texts => PlayerManager.instancePlayer?.heroType switch
    {
        HeroType.Professor => (ShootText, DischargeText, ShieldText),
        HeroType.Thief => (StabText, RollText, SmokeText),
        HeroType.Witch => (ShootText, GlideText, FreezeText),
        HeroType.Ghoul => (ClawText, RollText, RoarText),
        _ => (ShootText, RollText, StrikeText),
    };

    [Template("Hints/Walk")] private static SceneObject Walk() => Build(ActionDescriptionInputType.MoveLeft, WalkText);
    [Template("Hints/Shoot")] private static SceneObject Shoot() => Build(ActionDescriptionInputType.FireLeft, Texts.Shoot);
    [Template("Hints/Use")] private static SceneObject Use() => Build(ActionDescriptionInputType.UseItem, UseText);
    [Template("Hints/Talk")] private static SceneObject Talk() => Build(ActionDescriptionInputType.UseItem, TalkText);
    [Template("Hints/Roll")] private static SceneObject Roll() => Build(ActionDescriptionInputType.Spell2, Texts.Roll);
    [Template("Hints/Strike")] private static SceneObject Strike() => Build(ActionDescriptionInputType.Spell3, Texts.Strike);

    /// <summary>In a story, opens the help on how to fight, once the player has had a look at the room.</summary>
    [Template("Hints/Tutorial")]
    private static SceneObject Tutorial() => new SceneObject("Tutorial").Add(new EnterToRoomEventTrigger
    {
        gamePlayEvents = StoryController.currentStory == null ? [] : [Resources.Load<GamePlayEvent>("Events/Tutorial")],
    }).Object;

    [Template("Hints/Doors")]
    private static SceneObject Doors()
    {
        var hints = new SceneObject("Hints at doors");
        hints.Add<DoorHints>();
        return hints;
    }

    private static SceneObject Build(ActionDescriptionInputType key, int text)
    {
        var area = Marks.Area();
        area.name = "Hint of " + key;
        area.Add(new CollisionInputKeyViewTrigger(new(key, text) { meansAllDirections = true }));
        return area;
    }
}

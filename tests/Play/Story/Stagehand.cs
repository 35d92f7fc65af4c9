using GamePlayEvents;

/// <summary>
/// Plays a staged room without knowing it: uses every thing, steps into every area, breaks what is watched, kills whoever comes, gives what is asked
/// for, and picks answers by chance. A scene that needs more than that gets its move in <see cref="Moves"/>.
/// </summary>
internal sealed class Stagehand(TestGame game)
{
    private const float LongestScene = 90, Quiet = 1.5f;            // seconds
    private const int FramesBetweenKeys = 10, Purse = 500;

    private readonly RandomStream dice = new(1);

    /// <summary>Called before each frame in which a window or a scene has the input. Returning false ends the play at once.</summary>
    public Func<bool> whileHeld = () => true;

    /// <summary>Called after each move, when the hero is the player's again.</summary>
    public Action afterMove = () => { };

    public bool isStopped { get; private set; }

    public static bool IsInZone => GamePlayStateManager.Inst is { isInitialize: true, isLeaving: false };

    public bool IsWindowOpen => GameplayUIView.Inst?.screen.isShow == false;

    /// <summary>Enters the room and makes each move once. It ends early when the zone is left.</summary>
    public void PlayRound(string name)
    {
        if (!Enter(name)) return;
        var zone = ZoneManager.Instance;
        for (int i = 0; zone == ZoneManager.Instance && Enter(name) && Moves(game.Room).ElementAtOrDefault(i) is { } move; i++)
        {
            move();
            Settle();
            if (!isStopped && IsInZone) afterMove();
            zone = zone is { Exists: true } || StagedRooms.Find(name) == null ? zone : ZoneManager.Instance;
        }
    }

    /// <summary>Answers and closes windows, and starts nothing, until the hero has been the player's for a while or the game has left the zones.</summary>
    public void Settle()
    {
        float calm = 0;
        for (float passed = 0; calm < Quiet && !isStopped; passed += TestGame.Frame)
        {
            Assert.That(passed < LongestScene, () => $"stuck in {GameplayUIManager.Inst?.currentActiveelement}\n{string.Join('\n', game.Faults)}");
            bool isFree = Scenes.Current != SceneLoader.GamePlay || game.IsPlayable && !game.Hero.isDead;
            calm = isFree ? calm + TestGame.Frame : 0;
            if (IsInZone && !isFree && !game.Hero.isDead) isStopped = !whileHeld();
            if (isStopped) return;
            if (IsInZone && Clock.FrameCount % FramesBetweenKeys == 0) React();
            game.Step();
        }
    }

    /// <summary>Lets it play again after <see cref="whileHeld"/> has stopped it.</summary>
    public void Resume()
    {
        whileHeld = () => true;
        isStopped = false;
    }

    private bool Enter(string name)
    {
        if (isStopped || !IsInZone || StagedRooms.Find(name) is not { } room) return false;
        if (room == game.Room && game.IsPlayable) return true;
        if (room != game.Room) game.Zone.JumpToRoom(room);
        Settle();
        return !isStopped && IsInZone && room == game.Room;
    }

    /// <summary>The same list whatever is done already, so that a round can go on in a continued zone.</summary>
    private IEnumerable<Action> Moves(Room room)
    {
        foreach (var part in room.Object.GetAllBelow<Component>(inactive: true))
            switch (part)
            {
                case Chest or IPickup or Door or ExitFromZone: break;
                case IInteractiveItem thing:
                    yield return IfShown(part, () => { if (!thing.isActivate) thing.Use(game.Hero); });
                    break;
                case QuestTriggerHelper or CollisionEventTrigger or PCDistanceTrigger:
                    yield return IfShown(part, () => game.Hero.Object.position = part.Object.position);
                    break;
                case QuestRoomItemStateHelper { roomItem: var prop }:
                    yield return IfShown(prop, () => prop.SetDamage(new() { value = 100 }, prop.Object.position));
                    break;
            }

        static Action IfShown(Component part, Action move) => () =>
        {
            if (part is { Exists: true, IsRunning: true }) move();
        };
    }

    private void React()
    {
        if (!IsWindowOpen) game.Room.enemyList.ToList().ForEach(foe => foe.Die());
        else if (World.Find<UIDialogWindow>() is { dialogProps: { } dialogue } window) Answer(window, dialogue);
        else if (game.Screens.currentActiveelement == QuestInventory.Screen) HandOver();
        else Hands.Press(game.Screens.currentActiveelement == UIDieScreen.Element ? Key.E : Key.Escape);
    }

    /// <summary>What the answers ask for is put into his pockets for the next time.</summary>
    private void Answer(UIDialogWindow window, DialogProperty dialogue)
    {
        if (!window.isWaitingForAnswer) return;
        var offered = window.answersPool.FindAll(item => item.Object.isActive);
        offered[dice.Int(0, offered.Count)].OnClick();
        var pockets = game.Hero.inventory!;
        foreach (var wish in dialogue.answers.Select(answer => answer.inventroyCondition).Where(wish => !UIDialogWindow.IsConditionFulfilled(wish)))
        {
            pockets.money = pockets.investigate = Purse;
            if (wish.item != null) pockets.TryAddItem(new(wish.item));
        }
    }

    private void HandOver()
    {
        var (quest, sender) = (QuestInventory.questData!, QuestInventory.questSender);
        game.Screens.ShowUIElement(GameplayUIManager.Battle);
        foreach (var success in quest.successfulEvents) success.Run(sender);
        (sender as ISuccessfulQuestEvent)?.OnSuccessfulQuestEvent();
    }
}

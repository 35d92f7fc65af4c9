using GamePlayEvents;

/// <summary>
/// Plays a staged room without knowing it: uses every thing, steps into every area, breaks what is watched, kills whoever comes, gives what is asked
/// for, and picks answers by chance. A scene that needs more than that gets its move in <see cref="Moves"/>.
/// </summary>
internal sealed class Stagehand(TestGame game)
{
    private const float LongestScene = 90, Quiet = 1.5f;            // seconds
    private const int FramesBetweenKeys = 10, MostEscapes = 6, MostEntries = 3, Purse = 5000;

    private readonly RandomStream dice = new(1);

    /// <summary>Called before each frame in which a scene, and no window, has the input of the living hero.</summary>
    public Action whileHeld = () => { };

    /// <summary>Called after the entry and after each move, once all that it started has ended.</summary>
    public Action afterMove = () => { };

    private int escapes;

    public static bool IsInZone => GamePlayStateManager.Inst is { isInitialize: true, isLeaving: false };

    private static bool IsWindowOpen => GameplayUIView.Inst?.screen.isShow == false;

    /// <summary>It is seen, and can be hit unless it is only a figure of the scene.</summary>
    public static bool IsExposed(UnitEnemy foe) =>
        foe.spriteRenderer is { isRunning: true, color.A: > 0 } && (foe.monsterRole == EnemyRole.NPC || foe.damageReciever is { isRunning: true });

    /// <summary>Enters the room and makes each move once. It comes back when a move has led out of the room, and ends when the zone is another.</summary>
    public void PlayRound(string name)
    {
        for (int i = 0; Enter(name) && Moves(game.Room).ElementAtOrDefault(i) is { } move; i++) Make(move);
    }

    /// <summary>Answers and closes windows, and starts nothing, until the hero has been the player's for a while or the game has left the zones.</summary>
    public void Settle()
    {
        float calm = 0;
        for (float passed = 0; calm < Quiet; passed += TestGame.Frame)
        {
            Assert.That(passed < LongestScene, () => $"{game.Room.roomName} is stuck in {game.Screens.currentActiveelement}\n{string.Concat(game.Faults)}");
            bool isFree = Scenes.Current != SceneLoader.GamePlay || game.IsPlayable && !game.Hero.isDead;
            calm = isFree ? calm + TestGame.Frame : 0;
            if (IsInZone && !isFree && !IsWindowOpen && !game.Hero.isDead) whileHeld();
            if (IsInZone && Clock.frameCount % FramesBetweenKeys == 0) React();
            game.Step();
        }
    }

    private void Make(Action move)
    {
        move();
        Settle();
        afterMove();
    }

    private bool Enter(string name)
    {
        for (int tries = 0; tries < MostEntries && IsInZone && StagedRooms.Find(name) is { } room; tries++)
        {
            if (room == game.Room && game.IsPlayable) return true;
            Make(() => { if (room != game.Room) game.Zone.JumpToRoom(room); });
        }
        return false;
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
            if (part is { exists: true, isRunning: true }) move();
        };
    }

    /// <summary>A window that Escape doesn't close gets the use key.</summary>
    private void React()
    {
        escapes = IsWindowOpen ? escapes + 1 : 0;
        if (!IsWindowOpen) KillFoes();
        else if (World.Find<UIDialogWindow>() is { dialogProps: { } dialogue } window) Answer(window, dialogue);
        else if (game.Screens.currentActiveelement == QuestInventory.Screen) HandOver();
        else Hands.Press(escapes % MostEscapes == 0 || game.Screens.currentActiveelement == UIDieScreen.Element ? Key.E : Key.Escape);
    }

    /// <summary>In a staged room only those that a player could kill, so that a foe whom the scene left hidden or immune is found out.</summary>
    private void KillFoes()
    {
        UnitPlayer.debugInvulnerability = true;                     // the start of a zone switches it off, and some foes take a while
        foreach (var foe in game.Room.enemyList.ToList().Where(foe => IsExposed(foe) || !StagedRooms.IsStaged(game.Room))) foe.Die();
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

/// <summary>
/// A door of a room. Each of its states shows one part of its picture.
/// Subclasses decide which tiles it covers and where an entering hero stands.
/// </summary>
public class Door : Component, IInteractiveItem
{
    private const string SecretRoomAchievement = "FIND_SECRET_ROOM_ANY_HERO";

    /// <summary>Raised when the door opens, with its previous state.</summary>
    public static event Action<DoorState>? OnDoorOpen;

    /// <summary>Limits the secret-room achievement to one report per run of the program.</summary>
    private static bool isOpenSecretDoor;

    public SoundClips openSounds = new(), secretSounds = "Doors/Secret";

    /// <summary>The folder of its sprites.</summary>
    public string look = "";

    /// <summary>The seal, which has to fade before the door gives way.</summary>
    public DoorCloseEffect? doorCloseEffect;
    public DoorProps props { get; private set; }
    public DoorState state { get; private set; }

    /// <summary>The door at the other end of the corridor.</summary>
    public Door? connectedDoor { get; private set; }

    private SceneObject? open, closed, spelled, secret;

    public virtual Vector2 position => Object.position;
    public bool IsWithPlayer => props.room is { hasPlayer: true };

    // ---- overridden by subclasses

    /// <summary>Returns the position and facing of a hero who has entered through this door.</summary>
    public virtual Vector2 GetPlayerPosition() => position;
    public virtual Direction4 GetPlayerDirection() => Direction4.Up;

    /// <summary>The tiles that lead out, in the room's own coordinates.</summary>
    public virtual RoomCoord[] GetPassageTiles() => props.orientation.IsHorizontal() ? Lanes(0, 2, 2) : Lanes(0, 1, 4);

    /// <summary>All tiles that the door covers, in the room's own coordinates.</summary>
    public virtual RoomCoord[] GetFullTileset() => props.orientation.IsHorizontal() ? Rows((0, 2), (0, 2)) : Rows((0, 3), (0, 3), (0, 3), (0, 3));

    // ---- set-up

    public virtual void Init(DoorProps p)
    {
        props = p;
        var side = p.orientation.Known();
        var shift = side is DoorOrientation.Left or DoorOrientation.Bottom ? side.At(0, -1) : default;
        Object.SetParent(p.room.doorContainer);
        Object.position = (p.globalPosition + shift).ToVector2() + new Vector2(.5f);
        if (side == DoorOrientation.Right) Object.localScale = new(-1, 1);
        open = Object.Find("Open");
        closed = Object.Find("Closed");
        spelled = Object.Find("Spelled");
        secret = Object.Find("Secret");
        Close(DoorState.Closed);
    }

    public static void ConnectDoors(Door d1, Door d2)
    {
        d1.connectedDoor = d2;
        d2.connectedDoor = d1;
    }

    /// <summary>Its room has moved within the zone.</summary>
    public void FollowRoom() => props = props with { globalPosition = props.room.tilePosition + props.localPosition };

    public void Disconnect() => connectedDoor = null;

    // ---- states

    [Established]
    public virtual bool IsClosed => state is DoorState.Closed or DoorState.MagicallyClosed or DoorState.SecretMagicallyClosed or DoorState.Decorative;
    public virtual bool IsSecret => state is DoorState.Secret or DoorState.SecretMagicallyClosed;
    public virtual bool isActivate => state is DoorState.Open or DoorState.MagicallyClosed or DoorState.SecretMagicallyClosed or DoorState.Decorative;
    public bool CanBeOpened => state is DoorState.None or DoorState.Closed or DoorState.Secret;

    public virtual void Close(DoorState closedState)
    {
        state = closedState;
        switch (closedState)
        {
            case DoorState.Closed or DoorState.Decorative:
                if (closed?.Get<SpriteView>() is { } picture) picture.sprite = look + closedState;
                closed?.Get<LightSource>()?.enabled = closedState == DoorState.Closed;
                Show(closed);
                break;
            case DoorState.MagicallyClosed: Show(spelled); break;
            default: Log.Error("Door.Close: only 'Closed', 'ClosedAndLocked', 'Decorative' and 'MagicallyClosed' states are supported"); break;
        }
    }

    public virtual void MakeDecorative() => Close(DoorState.Decorative);

    public virtual void MakeSecret()
    {
        state = DoorState.Secret;
        Show(secret);
    }

    public virtual void OpenDoor()
    {
        bool wasHidden = IsSecret;
        state = DoorState.Open;
        try
        {
            Show(open);
            if (wasHidden) props.room.Repaint();                    // the passage replaces the wall
        }
        catch (Exception fault) { Log.Error($"Cannot open door {Object.name} in {props.room.roomName}: {fault}"); }
    }

    public virtual void UnlockMagicallyClosedDoor() => Close(DoorState.Closed);

    /// <summary>Seals the door while the room is not clear.</summary>
    public virtual void SpellLock()
    {
        if (state is DoorState.Closed or DoorState.Open) Close(DoorState.MagicallyClosed);
        else if (state == DoorState.Secret) state = DoorState.SecretMagicallyClosed;
        else if (state == DoorState.MagicallyClosed) doorCloseEffect?.StopHiding();
    }

    public virtual void RemoveLockingSpell()
    {
        if (state == DoorState.SecretMagicallyClosed) state = DoorState.Secret;
        else if (state == DoorState.MagicallyClosed) AfterSeal(UnlockMagicallyClosedDoor);
    }

    public virtual void Open()
    {
        var before = state;
        bool neverOpens = props.area.neverUnlocksAfterBattle;
        if (before == DoorState.MagicallyClosed)
        {
            if (neverOpens) MakeDecorative();
            else AfterSeal(OpenDoor);
            return;
        }
        if (neverOpens) return;
        OpenDoor();
        OnDoorOpen?.Invoke(before);
        if (before == DoorState.Secret) CheckHeroOpenForAchivement();
    }

    // ---- use

    public virtual void ShowOutline(bool isShown) { }

    public virtual void Use(UnitPlayer player)
    {
        if (!CanBeOpened) return;
        var before = state;
        Open();
        if (state != DoorState.Open) return;
        PlayOpenSound();
        if (before == DoorState.Secret) PlaySecretSound();
    }

    public virtual void PlayOpenSound() => SoundManager.PlayAt(position, openSounds);

    public virtual void PlaySecretSound() => SoundManager.PlayAt(position, secretSounds);

    private void AfterSeal(Action change)
    {
        if (doorCloseEffect != null) doorCloseEffect.HideEffect(change);
        else change();
    }

    /// <summary>Tiles of the room, counted along the wall from the door's own: lane by lane, each from the floor outwards.</summary>
    protected RoomCoord[] Lanes(int first, int end, int depth) =>
        [.. from lane in Enumerable.Range(first, end - first) from step in Enumerable.Range(0, depth) select At(lane, step)];

    /// <summary>The same row by row, the one at the floor first.</summary>
    protected RoomCoord[] Rows(params (int First, int End)[] rows) =>
        [.. rows.SelectMany((row, step) => Enumerable.Range(row.First, row.End - row.First).Select(lane => At(lane, step)))];

    private RoomCoord At(int lane, int step)
    {
        var side = props.orientation.Known();
        return props.localPosition + side.At(lane, side.Sign() > 0 ? step : -1 - step);
    }

    private void Show(SceneObject? shown)
    {
        foreach (var part in new[] { open, closed, spelled, secret }) part?.SetActive(part == shown);
    }

    /// <summary>Unlocks the secret-room achievement, except for the Detective, who detects secrets anyway.</summary>
    private static void CheckHeroOpenForAchivement()
    {
        if (isOpenSecretDoor || PlayerManager.instancePlayer?.heroType == HeroType.Detective) return;
        isOpenSecretDoor = true;
        StorePlatfroms.StorePlatformManager.UnlockAchievement(SecretRoomAchievement);
    }

    [Reset]
    private static void Reset()
    {
        OnDoorOpen = null;
        isOpenSecretDoor = false;
    }
}

using System.Collections;
using static LegenderyInfoItemDatabase;

/// <summary>What the overlays after a god's fight share: they stop the game and its sounds, and fade in a message with one button.</summary>
public abstract class VerdictScreen : Component
{
    [TextId] private const int GoOnText = 1207;

    // Pixels
    protected const int PortraitSize = 58;
    private const int Width = 320, Height = 88, Edge = Theme.WindowPadding, TextLeft = Edge + PortraitSize + 8, ButtonWidth = 148, ButtonGap = 8;

    /// <summary>Seconds of real time before anything happens.</summary>
    public float timeWait = 1;

    public List<UILoseScreen.MessageOfBoss> messages = [];

    protected Canvas panel = null!;
    protected TextView messageView = null!;
    protected SceneObject backdrop = null!;
    protected MenuInput input = null!;

    private GroupOpacity layoutGroup = null!;
    private UIElasticWindow elasticWindow = null!;
    private Image portrait = null!;

    protected abstract BossesType God { get; }

    public static string PortraitOf(BossesType god) => "Portraits/" + god switch
    {
        BossesType.Shubnigurat => "ShubNiggurath",
        BossesType.Nyarlothotep => "Nyarlathotep",
        BossesType.Azatoth => "Azathoth",
        _ => god.ToString(),
    };

    protected override void Disabled() => input.Close();

    protected void Begin(CursorType cursor, SpecialMusicType music, bool loop)
    {
        GamePlayStateManager.Inst!.SetPause(true);
        GamePlayStateManager.Inst.DisableInput();
        GlobalInputManager.SetActiveCursor(cursor);
        SetCurrentMessage();
        if (SoundManager.Instance is not { } sounds) return;
        sounds.StopAndMuteAllSounds();
        sounds.ChangeMusic(sounds.GetSpecialMusic(music), loop);
    }

    protected IEnumerator ShowDieMessage(float seconds)
    {
        panel.enabled = true;
        input.Open();
        return Tween.Steps(seconds, share => layoutGroup.opacity = share, ClockKind.Frame);
    }

    /// <summary>A god without an entry gets text 0.</summary>
    protected virtual void SetCurrentMessage()
    {
        portrait.sprite = PortraitOf(God);
        messageView.Says(messages.Find(entry => entry.bossType == God)?.message ?? 0);
        elasticWindow.CaptureBaseSize();
        messageView.rect.height = Math.Max(PortraitSize * Ui.UnitsPerPixel, UIHelper.GetResizeSizeTextRect(messageView).Y);
        elasticWindow.CheckResiza();
    }

    /// <summary>Builds the overlay around this component.</summary>
    /// <param name="firstMessage">The gods' texts follow each other in the order of <see cref="BossesType"/>.</param>
    /// <param name="paperTop">Pixels below the middle of the picture.</param>
    protected SceneObject Furnish(int firstMessage, int paperTop, Action goOn)
    {
        var root = new SceneObject(GetType().Name);
        root.Add<Canvas>().rect.Span();
        root.Add(this);
        messages = [.. Enum.GetValues<BossesType>().Select(god => new UILoseScreen.MessageOfBoss(god, firstMessage + (int)god))];
        backdrop = root.Element("Backdrop", rect => rect.Span());
        HarbourView.MakeDeep(backdrop);
        panel = Widgets.Screen("Panel", root).OpensByItself();
        panel.enabled = false;
        layoutGroup = panel.Object.Add<GroupOpacity>();

        var paper = Widgets.Paper(panel.Object, 0, 0, 0, 0);
        var frame = paper.Get<UiRect>()!;
        frame.pivot = Spot.Upper;
        frame.Put(-Width / 2, paperTop, Width, Height, Spot.Middle);
        portrait = Widgets.Picture(paper, "", Edge, Edge, PortraitSize, PortraitSize);
        messageView = Widgets.Writing(paper, TextLeft, Edge, Width - TextLeft - Edge, "", align: Spot.Left);
        messageView.Get<SizeFitter>()!.enabled = false;
        messageView.rect.Put(TextLeft, Edge, Width - TextLeft - Edge, PortraitSize);
        elasticWindow = paper.Add(new UIElasticWindow { window = frame, sourseSize = messageView.rect });

        var selectionGroup = root.Add<UISelectionInputGroup>(group => group.isE = true);
        input = new(selectionGroup, MenuKey.Choose(selectionGroup));
        selectionGroup.InitSelectGroup(
            Widgets.Button(paper, -ButtonWidth / 2, ButtonGap, ButtonWidth, "", input.WhileOpen(goOn), from: Spot.Lower).Says(GoOnText));
        return root;
    }
}

/// <summary>One difficulty: a storm lamp, its name and a note. Selected, it is lit and framed.</summary>
public sealed class DifficultyCard : Component
{
    private const int Width = 152, Height = 206, Edge = 10, LampTop = 76, NameTop = 130, NoteTop = 162;     // pixels

    public Button button = null!;
    public UISelectEventHelper selection = null!;
    public Animator lamp = null!;

    private TextView nameView = null!, noteView = null!;
    private SceneObject corners = null!;

    /// <param name="middle">Pixels from the middle of the picture, as is <paramref name="top"/>.</param>
    public static DifficultyCard Make(SceneObject parent, int middle, int top, string look, int name, int note)
    {
        var own = Widgets.Deep(parent, middle - Width / 2, top, Width, Height, Spot.Middle, "Card");
        var card = own.Add<DifficultyCard>();
        card.button = own.Add<Button>();
        own.Add<UIButtonSoundHelper>();
        Widgets.Mark(own, look + "_Halo", 0, LampTop + Edge, Spot.Upper);
        card.lamp = Widgets.Mark(own, look + "_0", 0, LampTop, Spot.Upper).Object
            .Add(new Animator { look = Sprites.GetLook(look), clock = ClockKind.Frame });
        card.nameView = Widgets.Headline(own, Edge, NameTop, Width - 2 * Edge, "", Spot.Upper).Says(name).BestFit();
        card.noteView = Widgets.Text(own, Edge, NoteTop, Width - 2 * Edge, "", align: Spot.Upper).Says(note);
        card.corners = SelectionCorners.Make(own, isLarge: true).Object;
        card.selection = own.Add<UISelectEventHelper>();
        card.selection.OnSelectEvent += () => card.Light(true);
        card.selection.OnDeselectEvent += () => card.Light(false);
        return card;
    }

    private void Light(bool isLit)
    {
        nameView.style = isLit ? TextStyle.Gold : TextStyle.Bone;
        noteView.color = isLit ? Theme.Strong : Theme.Quiet;
        corners.SetActive(isLit);
        if (isLit) lamp.SetTrigger("Special");
    }
}

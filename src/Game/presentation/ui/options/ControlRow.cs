/// <summary>A row with a name and a slider or list. It is lit while that control is selected, and pointing at it selects the control.</summary>
public sealed class ControlRow : Component, IPointerNotice
{
    private Selectable control = null!;

    /// <param name="makeControl">Builds the control inside the row.</param>
    public static T Make<T>(SceneObject rows, int nameId, Func<SceneObject, T> makeControl) where T : Selectable
    {
        var ground = rows.Element<Image>("Row", image => image.sprite = "Ui/Row_Selected");
        var row = ground.Object;
        row.Add<LayoutWish>(wish => wish.height = OptionWidgets.RowHeight * Ui.UnitsPerPixel);
        var name = row.Element<TextView>("Text", view =>
        {
            view.style = TextStyle.Shadow;
            view.align = Spot.Left;
            view.rect.Span(left: OptionWidgets.Padding);
            view.takesPointer = false;
        }).Says(nameId);
        var control = makeControl(row);
        var stud = control is Slider ? Widgets.Mark(row, "Ui/Stud", 0, 0, Spot.Left) : null;    // a list's button has studs of its own

        void Light(bool isLit)
        {
            ground.color = isLit ? Color.White : Color.Transparent;
            name.color = isLit ? Theme.Lit : Theme.Text;
        }
        var selection = control.Object.Add(new SelectionButtonHandler { selectionFrame = stud });
        selection.OnShow += () => Light(true);
        selection.OnHide += () => Light(false);
        selection.OnDeselected();
        row.Add(new ControlRow { control = control });
        return control;
    }

    public void OnPointerEnter(PointerEvent pointer) => control.SelectByPointing();

    public void OnPointerExit(PointerEvent pointer) { }
}

/// <summary>The highlight of an item, which the rim of its slot shows.</summary>
public enum SlotRim { Plain, Costly, Special, Quest }

/// <summary>An item slot of 28x28: it shows the icon or a silhouette of what belongs there, the amount, and the key that uses it.</summary>
public sealed class Slot : Selectable
{
    private const int IconSize = 24, IconEdge = 2, CountRight = 2, CountTop = 15, KeyAbove = 11;

    private Image frame = null!, icon = null!;
    private TextView count = null!, key = null!;
    private SelectionCorners corners = null!;

    public static Slot Make(SceneObject parent, float x, float y, Vector2? from = null) => parent.Element<Slot>("Slot", slot =>
    {
        var own = slot.Object;
        slot.rect.Put(x, y, Theme.SlotSize, Theme.SlotSize, from);
        slot.frame = own.Add<Image>();
        slot.icon = Widgets.Picture(own, "", IconEdge, IconEdge, IconSize, IconSize);
        slot.count = own.Element<TextView>("Count", view =>
        {
            view.style = TextStyle.Outline;
            view.align = Spot.UpperRight;
            view.color = Theme.Strong;
            view.rect.Put(0, CountTop, Theme.SlotSize - CountRight, Theme.LineHeight);
        });
        slot.key = own.Element<TextView>("Key", view =>
        {
            view.style = TextStyle.Outline;
            view.align = Spot.Upper;
            view.wraps = false;
            view.color = Theme.Text;
            view.rect.Put(0, -KeyAbove, Theme.SlotSize, Theme.LineHeight);
        });
        slot.corners = SelectionCorners.Make(own);
        slot.Clear("");
        slot.StateChanged += _ => slot.corners.Object.SetActive(slot.isSelected);
        slot.corners.Object.SetActive(false);
    });

    /// <summary>The key's name above the slot; empty without one.</summary>
    public string keyName { get => key.text; set => key.text = value; }

    public void Show(string sprite, int amount = 1, SlotRim rim = SlotRim.Plain)
    {
        frame.sprite = "Ui/Slot_" + rim;
        icon.sprite = sprite;
        icon.color = Color.White;
        icon.enabled = true;
        count.text = amount > 1 ? amount.ToString() : "";
    }

    /// <summary>Empties the slot, and optionally shows the silhouette of a slot type like "Head" or "Weapon".</summary>
    public void Clear(string kind)
    {
        frame.sprite = "Ui/Slot_Plain";
        icon.sprite = kind == "" ? "" : "Kinds/" + kind;
        icon.color = Theme.Shadow;
        icon.enabled = kind != "";
        count.text = "";
    }
}

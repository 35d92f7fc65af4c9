/// <summary>Scrolls its list so that this entry is seen when keys select it.</summary>
public sealed class ShownWhenSelected : Component, ISelectNotice
{
    public ScrollView list = null!;

    public void OnSelected() => list.Show(Object.Get<UiRect>()!);

    public void OnDeselected() { }
}

/// <summary>Keeps a part of a room switched off until the room is clear.</summary>
public sealed class ShownWhenClear : Component
{
    public SceneObject part = null!;

    protected override void Enabled() => ZoneManager.Instance?.RoomComplete += Show;

    protected override void Disabled() => ZoneManager.Instance?.RoomComplete -= Show;

    private void Show() => part.SetActive(true);
}

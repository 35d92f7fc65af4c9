/// <summary>A container of the room in the editor, which must stay at the room's origin.</summary>
public sealed class EditorContainer : Component
{
    public void DisallowEditing()
    {
        if (Object.isPlain && Object.position == Vector2.Zero) return;
        Object.position = Vector2.Zero;
        Object.localRotation = 0;
        Object.localScale = Vector2.One;
    }
}

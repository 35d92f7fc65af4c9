using System.Collections;

/// <summary>Tints all pictures of an object for a while.</summary>
public sealed class SpriteHelper : Component
{
    private readonly List<SpriteView> spriteRenderers = [];
    private Color[] spriteColors = [];
    private Color setColor;
    private bool showsColor;
    private Routine? tint;

    /// <summary>Returns the object's helper, adding one if it has none.</summary>
    public static SpriteHelper? AttachTo(SceneObject? target) => target == null ? null : target.Get<SpriteHelper>() ?? target.Add<SpriteHelper>();

    /// <summary>Setting the current colour again changes nothing, not even the tint's duration.</summary>
    /// <param name="time">Seconds of game time.</param>
    public void SetColor(Color color, float time)
    {
        if (!Object.isActiveInScene || showsColor && setColor == color) return;
        tint?.Stop();
        tint = StartRoutine(TintFor(color, time));
    }

    /// <summary>Tints the sprites until <see cref="RestoreColor"/> is called.</summary>
    public void SetColor(Color color)
    {
        setColor = color;
        showsColor = true;
        foreach (var view in spriteRenderers) view.color = color;
    }

    public void RestoreColor()
    {
        if (!showsColor) return;
        showsColor = false;
        for (int i = 0; i < spriteRenderers.Count; i++) spriteRenderers[i].color = spriteColors[i];
    }

    protected override void Created()
    {
        Object.GetAllBelow(spriteRenderers);
        spriteColors = [.. spriteRenderers.Select(static view => view.color)];
    }

    /// <summary>Restores the colour, because the routine that would do so stops when the room is left.</summary>
    protected override void Disabled() => RestoreColor();

    private IEnumerator TintFor(Color color, float seconds)
    {
        SetColor(color);
        yield return Wait.Seconds(seconds);
        RestoreColor();
    }
}

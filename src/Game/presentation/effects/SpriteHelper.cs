using System.Collections;

/// <summary>Tints all pictures of an object for a while.</summary>
public sealed class SpriteHelper : Component
{
    private readonly List<SpriteView> spriteRenderers = [];
    private Color[] spriteColors = [];
    private Color setColor;
    private bool showsColor;
    private Routine? tint;

    /// <summary>The object's own one; it gets one if it has none.</summary>
    public static SpriteHelper? AttachTo(SceneObject? target) => target == null ? null : target.Get<SpriteHelper>() ?? target.Add<SpriteHelper>();

    /// <summary>The same colour again changes nothing, not even its end.</summary>
    /// <param name="time">Seconds of game time.</param>
    public void SetColor(Color color, float time)
    {
        if (!Object.isActiveInScene || showsColor && setColor == color) return;
        tint?.Stop();
        tint = StartRoutine(TintFor(color, time));
    }

    /// <summary>Until <see cref="RestoreColor"/>.</summary>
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

    /// <summary>The routine that would end the tint ends with the room's visit.</summary>
    protected override void Disabled() => RestoreColor();

    private IEnumerator TintFor(Color color, float seconds)
    {
        SetColor(color);
        yield return Wait.Seconds(seconds);
        RestoreColor();
    }
}

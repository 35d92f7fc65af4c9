using System.Collections;

public delegate void ItemDropperAnimationCallback(SceneObject landed);

/// <summary>Falls to its place in a small arc, and can't be picked up until it lands.</summary>
public class DroppableObject : Component
{
    private const float dropAnimationTime = .3f, bounceAnimationTime = .075f;       // seconds
    private const float dropParabolaHeight = .5f, bounceHeight = .2f;               // units
    private const float startDropScale = .5f;
    private const int InFront = 10;                                 // sorting steps while it flies, so that its source doesn't hide it

    private Collider[] colliders = [];
    private ItemDropperAnimationCallback? animCallback;
    private Vector2 endPos, fullScale;
    private bool isFalling;

    /// <summary>Where it lies, or will lie when it has landed.</summary>
    public Vector2 RestingPlace => isFalling ? endPos : Object.position;

    protected override void Created() => colliders = [.. Object.GetAll<Collider>()];

    /// <summary>Starts the fall; when the target is its own position, it only hops.</summary>
    public void AnimateDrop(Vector2 startPos, Vector2 endPos, ItemDropperAnimationCallback? callback)
    {
        Land();
        var start = PixelHelper.SnapToPixel(startPos);
        this.endPos = PixelHelper.SnapToPixel(endPos);
        animCallback = callback;
        fullScale = Object.localScale;
        isFalling = true;
        TurnOffColliders();
        Raise(InFront);
        if (Object.isActiveInScene) StartRoutine(start == this.endPos ? Bounce() : Fall(start));
        else Land();
    }

    public void TurnOffColliders() => SwitchColliders(false);

    public void TurnOnColliders() => SwitchColliders(true);

    /// <summary>Called when it has landed.</summary>
    protected virtual void AnimEnd() { }

    /// <summary>Ends the fall at once when the room is left, so that the item lies on the floor on return.</summary>
    protected override void Disabled()
    {
        if (Object.exists) Land();
    }

    private IEnumerator Fall(Vector2 start)
    {
        yield return Tween.Steps(dropAnimationTime, ratio =>
        {
            Object.localScale = Vector2.Lerp(fullScale * startDropScale, fullScale, ratio);
            Object.position = AnimHelper.ParabolicLerp(start, endPos, dropParabolaHeight, AnimHelper.Spring(ratio));
        });
        Land();
    }

    private IEnumerator Bounce()
    {
        yield return Tween.Steps(bounceAnimationTime, ratio => Object.position = AnimHelper.BounceLerp(endPos, bounceHeight, AnimHelper.EaseOutQuint(ratio)));
        Land();
    }

    private void Land()
    {
        if (!isFalling) return;
        isFalling = false;
        Object.localScale = fullScale;
        Object.position = endPos;
        TurnOnColliders();
        Raise(-InFront);
        animCallback?.Invoke(Object);
        AnimEnd();
    }

    private void Raise(int steps)
    {
        if (Get<SpriteOrder>() is { } order) order.Tweak(order.sortingOrderTweak + steps);
    }

    private void SwitchColliders(bool on)
    {
        foreach (var collider in colliders) collider.enabled = on;
    }
}

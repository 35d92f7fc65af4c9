/// <summary>A stick or button on the screen. It follows the one finger that began on it, and acts on the virtual controller.</summary>
public abstract class TouchControl : Component
{
    /// <summary>After the console, before all who read actions.</summary>
    public const int Order = -350;

    protected const float Percent = .01f;

    /// <summary>Percent of the picture, from its lower left corner.</summary>
    public Vector2 offset;

    /// <summary>The id of the finger that holds the control.</summary>
    protected int? currentTouch;

    private readonly List<SceneObject> under = [];

    /// <summary>Whether a thumb stays on it while the other chooses in a window.</summary>
    protected virtual bool mayRest => false;

    public UiRect rect => Get<UiRect>()!;

    /// <summary>Where the control rests, in units; all of it is inside the picture.</summary>
    public Vector2 rest => Inside(offset * Percent * Ui.size, rect.extraSize, Ui.size);

    /// <summary>Returns the nearest middle at which a thing of this size lies wholly in the room.</summary>
    public static Vector2 Inside(Vector2 middle, Vector2 size, Vector2 room) => Vector2.Clamp(middle, size / 2, room - size / 2);

    /// <summary>A picture that is placed by its middle, from the lower left corner of its parent.</summary>
    public static Image Ring(SceneObject parent, string sprite, int size) => Widgets.Picture(parent, sprite, 0, 0, size, size, Spot.LowerLeft);

    /// <summary>Returns true when the control takes a finger that has come down at this point.</summary>
    protected abstract bool TouchBegan(Vector2 point);

    protected virtual void TouchMoved(Vector2 point) { }

    protected virtual void TouchEnded() { }

    /// <summary>Runs in every frame, after the fingers.</summary>
    protected abstract void SubmitControlState(TouchController controller);

    /// <summary>The elements at a point, the topmost first.</summary>
    protected List<SceneObject> Under(Vector2 point)
    {
        UiEvents.FindAt(point, under);
        return under;
    }

    protected override void Enabled() => currentTouch = null;

    protected override void Frame()
    {
        for (int i = 0; i < Devices.fingers.Count; i++)
        {
            var finger = Devices.fingers[i];
            var point = Ui.FromWindow(finger.position);
            if (currentTouch == null && finger.phase == FingerPhase.Began && TouchBegan(point))
            {
                currentTouch = finger.id;
                Devices.GiveToControl(finger.id, mayRest);
            }
            if (currentTouch != finger.id) continue;
            TouchMoved(point);
            if (finger.phase != FingerPhase.Ended) continue;
            TouchEnded();
            currentTouch = null;
        }
        SubmitControlState(Devices.touchController);
    }
}

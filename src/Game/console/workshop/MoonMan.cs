/// <summary>A body that sinks slowly and is steered by the direction keys. It leans into its flight, and its lamp turns to the pointer.</summary>
public sealed class MoonMan : Component
{
    private const float LeftAfterASecond = .1f;                     // of the way to the angle that it leans towards
    private static readonly Vector2 Sinking = new(0, -.6f);

    public float _force = 10, _angleMultiplier, _angleClamp;
    public required SceneObject _sprite, _camera, _light;

    private float _angle;

    private Body body => Get<Body>()!;

    protected override void FixedFrame() => body.AddForce(
        new Vector2(Axis(Key.D, Key.RightArrow) - Axis(Key.A, Key.LeftArrow), Axis(Key.W, Key.UpArrow) - Axis(Key.S, Key.DownArrow)) * _force + Sinking);

    protected override void LateFrame()
    {
        float target = Math.Clamp(-_angleMultiplier * body.velocity.X, -_angleClamp, _angleClamp);
        _angle = target + MathF.IEEERemainder(_angle - target, 360) * MathF.Pow(LeftAfterASecond, Clock.delta);
        _sprite.localRotation = _angle;
        _camera.position = Object.position;
        if (CameraView.main is not { } view) return;
        var pointer = Object.ToLocal(view.ToWorld(Devices.pointer));
        _light.localRotation = float.RadiansToDegrees(MathF.Atan2(pointer.Y, pointer.X));
    }

    private static float Axis(Key letter, Key arrow) => Devices.IsDown(letter) || Devices.IsDown(arrow) ? 1 : 0;
}

/// <summary>Somebody who walks through scenes for the eye, by the arrow keys or WASD.</summary>
internal static class TestFigure
{
    private const string Look = "Heroes/Detective";
    private const float FeetRadius = .25f, FeetBelow = .5f;         // units from the middle of the body
    private static readonly Color Lantern = Colors.Parse("ffdea2");

    public static SceneObject Make(Vector2 at)
    {
        var figure = new SceneObject("Figure") { localPosition = at, tag = "Player", layer = "Player" };
        figure.Add<SpriteView>(v => (v.sortingLayer, v.reflects) = ("Player", true));
        figure.Add<Animator>(a => a.look = Sprites.FindLook(Look));
        figure.Add<GroundShadow>();
        figure.Add<LightSource>(l => (l.radius, l.color, l.intensity) = (4.06f, Lantern, .85f));
        figure.Add<Body>();
        figure.Add<CircleCollider>(c => c.radius = FeetRadius);
        figure.Add<Walker>();
        World.Place(figure, null);
        return figure;
    }

    /// <summary>A camera that keeps its target in the middle, as far as the room allows.</summary>
    public static void Follow(SceneObject target, Func<RoomBounds> bounds)
    {
        var camera = SceneObject.Make("Camera", at: target.position);
        camera.Add(new FollowingCamera(target, bounds));
        camera.Add<CameraView>();
    }

    /// <summary>Goes where the keys say.</summary>
    private sealed class Walker : Component
    {
        private const float Speed = 4;                              // units a second

        protected override void Frame()
        {
            var way = new Vector2(Axis(Key.A, Key.LeftArrow, Key.D, Key.RightArrow), Axis(Key.S, Key.DownArrow, Key.W, Key.UpArrow));
            if (way != default) way.Normalize();
            Get<Body>()!.velocity = way * Speed;
            var animator = Get<Animator>()!;
            if (way == default)
            {
                animator.SetTrigger("Idle");
                return;
            }
            animator.SetTrigger("Run");
            animator.SetInteger("FaceDirection", way.X != 0 ? 0 : way.Y > 0 ? 1 : -1);
            if (way.X != 0) Get<SpriteView>()!.flipX = way.X < 0;
        }

        private static int Axis(Key less, Key orLess, Key more, Key orMore) =>
            (Devices.IsDown(more) || Devices.IsDown(orMore) ? 1 : 0) - (Devices.IsDown(less) || Devices.IsDown(orLess) ? 1 : 0);
    }

    [FrameOrder(late: -100)]
    private sealed class FollowingCamera(SceneObject target, Func<RoomBounds> bounds) : Component
    {
        protected override void LateFrame()
        {
            var (view, room) = (Get<CameraView>()!, bounds());
            Object.position = new(Within(target.position.X, view.HalfWidth, room.left, room.right), Within(target.position.Y, view.HalfHeight, room.bottom, room.top));
        }

        private static float Within(float wanted, float half, float from, float to) => to - from <= 2 * half ? (from + to) / 2 : Math.Clamp(wanted, from + half, to - half);
    }
}

/// <summary>The hero in scenes made for the eye, with all that he needs around him.</summary>
internal static class TestFigure
{
    public static SceneObject Make(Vector2 at)
    {
        GameInitializer.InitGame();
        GameplayScene.BuildServices();
        GamePlayStateManager.Inst!.EnableInput();
        GlobalInputManager.SetActiveCursor(CursorType.Aim);
        PlayerManager.Inst!.InstallPlayer(at);
        return PlayerManager.instancePlayer!.Object;
    }

    /// <summary>A camera that keeps its target in the middle, as far as the room allows.</summary>
    public static void Follow(SceneObject target, Func<RoomBounds> bounds)
    {
        var camera = SceneObject.Make("Camera", at: target.position);
        camera.Add(new FollowingCamera(target, bounds));
        camera.Add<CameraView>();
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

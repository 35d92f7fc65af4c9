/// <summary>The stairs of the Witch's altar, which are closed once she has come down.</summary>
public sealed class WitchUnlockAltar : Component
{
    /// <summary>What the camera shows.</summary>
    public SceneObject cameraMagnet => Object.Find("CameraMagnet")!;

    public void EnableCollider() => Get<BoxCollider>()!.enabled = true;
}

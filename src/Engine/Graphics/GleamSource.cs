namespace Engine;

/// <summary>The place that glossy materials gleam towards. Their shaders get the scene's first one as the uniform "gleam".</summary>
public sealed class GleamSource : Component
{
    /// <summary>Units.</summary>
    public float reach = 5;
}

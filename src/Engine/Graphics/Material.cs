using Microsoft.Xna.Framework;

namespace Engine;

/// <summary>How a view is blended with what is already drawn.</summary>
public enum Blending
{
    Cover,

    /// <summary>Brightens what lies below.</summary>
    Add,
}

/// <summary>A shader of the content folder with its values. Views without one share the common one and are drawn together, so keep materials rare.</summary>
public sealed class Material : INamedAsset
{
    public string name { get; set; } = "";

    /// <summary>The shader file's path, without extension.</summary>
    public string shader = "Shaders/Sprite";
    public Blending blending;

    /// <summary>What the shader's uniforms hold, by name.</summary>
    public readonly Dictionary<string, Vector4> values = [];

    public void Set(string uniform, Vector4 value) => values[uniform] = value;

    public void Set(string uniform, float value) => Set(uniform, new Vector4(value, 0, 0, 0));
}

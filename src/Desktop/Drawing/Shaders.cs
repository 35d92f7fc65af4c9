using Engine;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>The effects by their paths in the content folder, each made when first used.</summary>
internal sealed class Shaders(GraphicsDevice device)
{
    private readonly Dictionary<string, Effect> effects = [];

    public Effect this[string path]
    {
        get
        {
            if (!effects.TryGetValue(path, out var known))
                effects[path] = known = GlslEffect.Make(device, Resources.Text(path + ".glsl") ?? throw new FileNotFoundException($"There is no shader {path}"));
            return known;
        }
    }
}

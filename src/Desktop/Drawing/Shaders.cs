using Engine;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>The effects of the folder "Shaders", each made when first used.</summary>
internal sealed class Shaders(GraphicsDevice device)
{
    private readonly Dictionary<string, Effect> effects = [];

    public Effect this[string name]
    {
        get
        {
            if (!effects.TryGetValue(name, out var known))
                effects[name] = known = GlslEffect.Make(device, Resources.Text($"Shaders/{name}.glsl") ?? throw new FileNotFoundException($"There is no shader {name}"));
            return known;
        }
    }
}

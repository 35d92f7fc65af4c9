using Engine;
using Microsoft.Xna.Framework;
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
            if (!effects.TryGetValue(path, out var known)) effects[path] = known = GlslEffect.Make(device, TextOf(path));
            return known;
        }
    }

    /// <summary>A build of its own, in which COUNT is this number.</summary>
    public Effect WithCount(string path, int count) => GlslEffect.Make(device, $"#define COUNT {count}\n{TextOf(path)}");

    public static void Compile(Effect effect, SpriteBatch batch, Texture2D any)
    {
        batch.Begin(effect: effect);
        batch.Draw(any, Rectangle.Empty, Color.Transparent);
        batch.End();
    }

    private static string TextOf(string path) => Resources.Text(path + ".glsl") ?? throw new FileNotFoundException($"There is no shader {path}");

    /// <summary>The device compiles a shader when it first draws with it. This draws nothing with each, so that a damaged file is named at the start.</summary>
    public void CompileAll(SpriteBatch batch, Texture2D any)
    {
        foreach (string path in Resources.Files("Shaders"))
        {
            try
            {
                Compile(this[path], batch, any);
            }
            catch (FileNotFoundException fault) { Log.Error(fault.Message); }           // its ending is misspelt, or it is no shader at all
            catch (Exception fault) when (fault is ShaderCompilerException or InvalidOperationException)
            {
                throw new ContentException(path + ".glsl", "can't be compiled", fault);
            }
        }
    }
}

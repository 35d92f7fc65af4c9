using System.Text;
using System.Text.RegularExpressions;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>
/// Makes an effect for sprite batches from a plain GLSL 1.10 text: every number needs its point, and there are no array constants.
/// The first sampler is the drawn texture; further samplers and all vec4 uniforms become parameters by name.
/// </summary>
internal static partial class GlslEffect
{
    private const byte ContainerVersion = 10, OpenGl = 0;
    private const string Header = "#define color vFrontColor\n#define uv vTexCoord0.xy\nvarying vec4 vFrontColor;\nvarying vec4 vTexCoord0;\n";

    [GeneratedRegex(@"uniform\s+(vec4|sampler2D)\s+(\w+)\s*;")]
    private static partial Regex Uniform();

    public static Effect Make(GraphicsDevice device, string source)
    {
        var uniforms = Uniform().Matches(source).Select(m => (Type: m.Groups[1].Value, Name: m.Groups[2].Value)).ToList();
        string[] values = [.. uniforms.Where(u => u.Type == "vec4").Select(u => u.Name)];
        string[] samplers = [.. uniforms.Where(u => u.Type == "sampler2D").Select(u => u.Name).Skip(1)];
        var code = Encoding.ASCII.GetBytes(Header + source);

        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write("MGFX"u8);
        writer.Write(ContainerVersion);
        writer.Write(OpenGl);
        writer.Write(Hash(code));
        WriteBuffers(writer, values);
        WriteShader(writer, code, values, samplers);
        writer.Write(values.Length + samplers.Length);
        foreach (var name in values) WriteParameter(writer, EffectParameterClass.Vector, EffectParameterType.Single, name, rows: 1, columns: 4);
        foreach (var name in samplers) WriteParameter(writer, EffectParameterClass.Object, EffectParameterType.Texture2D, name, rows: 0, columns: 0);
        WriteTechnique(writer);
        writer.Write("MGFX"u8);
        writer.Flush();
        return new Effect(device, stream.ToArray());
    }

    /// <summary>One constant buffer for each value, under the uniform's own name.</summary>
    private static void WriteBuffers(BinaryWriter writer, string[] values)
    {
        const short bytesOfVector = 16;
        writer.Write(values.Length);
        for (int i = 0; i < values.Length; i++)
        {
            writer.Write(values[i]);
            writer.Write(bytesOfVector);
            writer.Write(1);                                        // parameters inside: which, and where
            writer.Write(i);
            writer.Write((ushort)0);
        }
    }

    private static void WriteShader(BinaryWriter writer, byte[] code, string[] values, string[] samplers)
    {
        writer.Write(1);
        writer.Write(false);                                        // a pixel shader
        writer.Write(code.Length);
        writer.Write(code);
        writer.Write((byte)samplers.Length);
        for (int i = 0; i < samplers.Length; i++)
        {
            byte slot = (byte)(i + 1);
            writer.Write((byte)0);                                  // two-dimensional
            writer.Write(slot);
            writer.Write(slot);
            writer.Write(false);                                    // no state of its own
            writer.Write(samplers[i]);
            writer.Write((byte)(values.Length + i));
        }
        writer.Write((byte)values.Length);
        for (int i = 0; i < values.Length; i++) writer.Write((byte)i);
        writer.Write((byte)0);                                      // no vertex attributes: the batch brings its vertex shader
    }

    private static void WriteParameter(BinaryWriter writer, EffectParameterClass kind, EffectParameterType type, string name, byte rows, byte columns)
    {
        writer.Write((byte)kind);
        writer.Write((byte)type);
        writer.Write(name);
        writer.Write("");
        writer.Write(0);                                            // annotations
        writer.Write(rows);
        writer.Write(columns);
        writer.Write(0);                                            // elements
        writer.Write(0);                                            // members
        for (int i = 0; i < rows * columns; i++) writer.Write(0f);
    }

    private static void WriteTechnique(BinaryWriter writer)
    {
        writer.Write(1);
        writer.Write("Sprite");
        writer.Write(0);
        writer.Write(1);
        writer.Write("Pass");
        writer.Write(0);
        writer.Write(-1);                                           // the batch's vertex shader
        writer.Write(0);                                            // the only pixel shader
        for (int state = 0; state < 3; state++) writer.Write(false);
    }

    /// <summary>The key under which the device keeps compiled shaders.</summary>
    private static int Hash(byte[] code) => (int)code.Aggregate(2166136261u, (hash, b) => (hash ^ b) * 16777619u);
}

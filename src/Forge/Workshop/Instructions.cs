using System.Reflection;
using System.Reflection.Emit;

namespace Forge;

/// <summary>Reads the IL of a method.</summary>
internal static class Instructions
{
    private const byte TwoBytePrefix = 0xFE;

    private static readonly Dictionary<short, OpCode> Codes = typeof(OpCodes).GetFields().Select(f => (OpCode)f.GetValue(null)!).ToDictionary(c => c.Value);

    /// <summary>Each instruction with its operand: a member, a string literal, or the operand's bytes as hex digits.</summary>
    public static IEnumerable<(OpCode Code, object Operand)> Of(MethodBase method)
    {
        var bytes = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        var typeArguments = method.DeclaringType?.GetGenericArguments();
        var methodArguments = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (int at = 0; at < bytes.Length;)
        {
            var code = Codes[bytes[at] == TwoBytePrefix ? (short)(TwoBytePrefix << 8 | bytes[at + 1]) : bytes[at]];
            at += code.Size;
            int length = OperandLength(code.OperandType, bytes, at);
            yield return (code, code.OperandType switch
            {
                OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineType or OperandType.InlineTok =>
                    method.Module.ResolveMember(BitConverter.ToInt32(bytes, at), typeArguments, methodArguments)!,
                OperandType.InlineString => method.Module.ResolveString(BitConverter.ToInt32(bytes, at)),
                _ => Convert.ToHexString(bytes, at, length),
            });
            at += length;
        }
    }

    private static int OperandLength(OperandType type, byte[] bytes, int at) => type switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(bytes, at),
        _ => 4,
    };
}

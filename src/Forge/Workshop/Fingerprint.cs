using System.Security.Cryptography;
using System.Text;

namespace Forge;

/// <summary>A short hash of everything that a piece of art is made from.</summary>
internal static class Fingerprint
{
    private const int Digits = 24;

    public static string Of(params IEnumerable<string> parts) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\0', parts))))[..Digits];
}

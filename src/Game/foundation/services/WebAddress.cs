using System.ComponentModel;
using System.Diagnostics;

/// <summary>Opens addresses in the system's browser or mail program.</summary>
public static class WebAddress
{
    private static readonly string[] schemes = [Uri.UriSchemeHttps, Uri.UriSchemeHttp, Uri.UriSchemeMailto];

    /// <summary>Opens a page or begins a mail; anything else is refused.</summary>
    public static bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || !schemes.Contains(uri.Scheme))
        {
            Log.Error($"{address} can't be opened");
            return false;
        }
        try
        {
            using var opener = Process.Start(OperatingSystem.IsWindows()
                ? new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true }
                : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [uri.AbsoluteUri]));
            return true;
        }
        catch (Exception fault) when (fault is Win32Exception or InvalidOperationException)
        {
            Log.Exception(fault);
            return false;
        }
    }
}

using System.ComponentModel;
using System.Diagnostics;

namespace Engine;

/// <summary>Finds the font of the system that has the Chinese glyphs.</summary>
internal static class SignFile
{
    /// <summary>A Linux desktop that has to look through new fonts first can take longer. It goes on from there at the next start.</summary>
    private static readonly TimeSpan LongestSearch = TimeSpan.FromSeconds(5);

    /// <summary>The usual paths on the supported systems, best first.</summary>
    private static readonly string[] Usual =
    [
        "/usr/share/fonts/truetype/wqy/wqy-microhei.ttc", "/usr/share/fonts/wqy-microhei/wqy-microhei.ttc",
        "/usr/share/fonts/wenquanyi/wqy-microhei/wqy-microhei.ttc",
        "/usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc", "/usr/share/fonts/noto-cjk/NotoSansCJK-Regular.ttc",
        "/usr/share/fonts/google-noto-cjk/NotoSansCJK-Regular.ttc",
        "/usr/share/fonts/truetype/wqy/wqy-zenhei.ttc", "/usr/share/fonts/truetype/droid/DroidSansFallbackFull.ttf",
        "C:/Windows/Fonts/msyh.ttc", "C:/Windows/Fonts/simhei.ttf", "C:/Windows/Fonts/simsun.ttc",
        "/System/Library/Fonts/PingFang.ttc", "/System/Library/Fonts/Hiragino Sans GB.ttc",
        "/System/Library/Fonts/STHeiti Medium.ttc", "/Library/Fonts/Arial Unicode.ttf",
    ];

    /// <summary>Returns its path; empty when there is none.</summary>
    public static string Find() => Usual.FirstOrDefault(File.Exists) ?? (OperatingSystem.IsLinux() ? FindElsewhere() : "");

    /// <summary>A Linux desktop tells where the same fonts lie elsewhere, as in the player's own folder. Other fonts may be bold or can't be read.</summary>
    internal static string FindElsewhere()
    {
        try
        {
            var start = new ProcessStartInfo("fc-list", ["--format", @"%{file}\n"]) { RedirectStandardOutput = true, RedirectStandardError = true };
            using var list = Process.Start(start)!;
            list.BeginErrorReadLine();                              // what it complains of is none of the player's business
            var answer = list.StandardOutput.ReadToEndAsync();
            if (!answer.Wait(LongestSearch))
            {
                list.Kill();
                return "";
            }
            var files = answer.Result.Split('\n').ToLookup(Path.GetFileName);
            return Usual.SelectMany(usual => files[Path.GetFileName(usual)]).FirstOrDefault(File.Exists) ?? "";
        }
        catch (Win32Exception) { return ""; }                       // there is no such program
    }
}

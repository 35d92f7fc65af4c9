using System.Runtime.Versioning;

/// <summary>Chinese needs a font of the system, and on Linux only a program of the desktop knows where all fonts lie.</summary>
[Platform("Linux"), UnsupportedOSPlatform("windows")]
public sealed class SignFileTests
{
    private const string List = "find \"${0%/*}\"";

    [TestCase(List, "NotoSansCJK-Regular.ttc", TestName = "the best font that the game knows")]
    [TestCase("head -c 200000 /dev/zero >&2; " + List, "NotoSansCJK-Regular.ttc", TestName = "one that complains at length")]
    [TestCase("exec sleep 60", "", TestName = "one that never answers")]
    [TestCase(null, "", TestName = "a system without one")]
    public void The_program_of_the_desktop_is_asked(string? answer, string found)
    {
        string folder = Directory.CreateTempSubdirectory("fonts").FullName, path = Environment.GetEnvironmentVariable("PATH")!;
        string[] fonts = ["NotoSansCJK-Bold.ttc", "wqy-zenhei.ttc", "NotoSansCJK-Regular.ttc"];
        foreach (string font in fonts) File.WriteAllText(Path.Combine(folder, font), "");
        if (answer != null)
        {
            string program = Path.Combine(folder, "fc-list");
            File.WriteAllText(program, $"#!/bin/sh\n{answer}\n");
            File.SetUnixFileMode(program, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        }
        try
        {
            Environment.SetEnvironmentVariable("PATH", answer == null ? folder : $"{folder}:{path}");
            Assert.That(Path.GetFileName(SignFile.FindElsewhere()), Is.EqualTo(found));
        }
        finally
        {
            Environment.SetEnvironmentVariable("PATH", path);
            Directory.Delete(folder, recursive: true);
        }
    }
}

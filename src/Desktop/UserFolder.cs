namespace Desktop;

/// <summary>What the machine offers: a place for the user's files, and perhaps a screen.</summary>
internal static class UserFolder
{
    public static string Default => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "WhatSleepsBelow");

    public static bool HasScreen => IsSet("DISPLAY") || IsSet("WAYLAND_DISPLAY");

    private static bool IsSet(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));
}

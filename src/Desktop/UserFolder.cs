namespace Desktop;

/// <summary>Finds the folder for the user's files, and tells whether the machine has a screen.</summary>
internal static class UserFolder
{
    public static string Default => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "WhatSleepsBelow");

    public static bool HasScreen => IsSet("DISPLAY") || IsSet("WAYLAND_DISPLAY");

    private static bool IsSet(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));
}

public sealed partial class GlobalPlayerProgress
{
    /// <summary>
    /// Grants the mark and lore of every defeated god, whichever version of the game recorded the win.
    /// Azathoth, of whom no book tells, gets no mark either.
    /// </summary>
    public static GlobalPlayerProgress ResolveBossPortalsGAchivments(GlobalPlayerProgress data)
    {
        if (data.gameAchievements is not { } flags) return data;
        var missing = new List<string>();
        foreach (var item in flags.items)
            foreach (var god in GodFlags.Gods)
                if (GodFlags.BookOf(god) is { } book && item.Key == GodFlags.ArchOf(god) && item.GetIntValue >= SaveRoomLegendaryPortal.stateFinished)
                    missing.AddRange([GodFlags.DeathOf(god), book]);
        foreach (var key in missing) flags.SetStringValue(key, "1");
        return data;
    }
}

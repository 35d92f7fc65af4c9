namespace Forge;

/// <summary>The icon of every item, "Icons/KEY" with the item's own key, for windows and for the floor.</summary>
internal static class ItemIcons
{
    /// <summary>Slant and size of a weapon as an icon; short ones need less of both.</summary>
    private const float ShortSlant = .25f, ShortSize = .74f, LongSlant = .72f, LongSize = .78f;

    public static Picture Draw(string key) => All().First(icon => icon.Name == "Icons/" + key).Draw();

    /// <param name="scale">The scale of items; money and evidence have their own sizes.</param>
    public static IEnumerable<(string Name, Func<Picture> Draw)> All(float scale = 1)
    {
        foreach (var table in IconTable.All)
        {
            foreach (var (key, thing) in table.Things) yield return ("Icons/" + key, () => thing.Draw(scale: scale));
            foreach (var (key, weapon) in table.ShortWeapons) yield return ("Icons/" + key, () => weapon.Leaning(ShortSlant).Draw(scale: ShortSize * scale));
            foreach (var (key, weapon) in table.LongWeapons) yield return ("Icons/" + key, () => weapon.Leaning(LongSlant).Draw(scale: LongSize * scale));
        }
        for (int i = 0; i < 5; i++)
        {
            int size = i;
            yield return ($"Icons/Money_{size + 1}", () => Findings.Money(size));
            yield return ($"Icons/Evidence_{size + 1}", () => Findings.Evidence(size).Draw());
        }
    }
}

/// <summary>Icons in windows. The pivot is the upper left corner of their 24x24 field.</summary>
public sealed class ItemsInWindows() : Family(Page.Interface)
{
    private const int WeaponWidth = 36, WeaponHeight = 22;          // pixels of the HUD's case

    public override void Fill(Sketchbook book)
    {
        foreach (var (name, draw) in ItemIcons.All()) book.Add(name, 0, 0, () => draw().Flat());
        foreach (var (key, weapon) in IconTable.All.SelectMany(table => table.ShortWeapons.Concat(table.LongWeapons)))
            book.Add("Weapons/" + key, 0, 0, () => weapon.Draw(WeaponWidth, WeaponHeight).Flat());
    }
}

/// <summary>The same icons lying in a room. The pivot is a little above the middle of their lower edge, so that they lie on their shadow.</summary>
[InEveryZone]
public sealed class ItemsOnFloor() : Family(Page.Scene)
{
    private const int FootY = Thing.Size - 4;
    private const float Scale = .76f;                               // at full size a bottle would reach the hero's shoulder

    public override void Fill(Sketchbook book)
    {
        foreach (var (name, draw) in ItemIcons.All(Scale)) book.Add(name, Thing.Size / 2, FootY, () => Lowered(draw()));
    }

    private static Picture Lowered(Picture icon)
    {
        var (_, top, _, height) = icon.Bounds();
        return icon.Crop(0, top + height - Thing.Size, Thing.Size, Thing.Size);
    }
}

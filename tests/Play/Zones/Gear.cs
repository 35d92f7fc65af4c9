/// <summary>What a hero is likely to have found or bought in the course of his story. The prologue is chapter 0.</summary>
internal static class Gear
{
    /// <summary>The last chapter that every hero's story has.</summary>
    public const int LastFullChapter = 4;

    /// <summary>By the end of each chapter, from the first on.</summary>
    private static readonly Dictionary<HeroType, string[]> Weapons = new()
    {
        [HeroType.Detective] = ["Shotgun_Double", "Revolver_Silver", "Rifle_Lever", "Trench_Gun", "Trench_Gun"],
        [HeroType.Professor] = ["Resonator", "Resonator", "Arc_Lamp", "Coil_Rifle"],
        [HeroType.Thief] = ["Sabre", "Sabre", "Razors", "Razors"],
        [HeroType.Witch] = ["Bone_Rattle", "Bone_Rattle", "Raven_Staff", "Raven_Staff"],
        [HeroType.Ghoul] = ["Iron_Claws", "Iron_Claws", "Femur_Club", "Tomb_Lid"],
    };

    /// <summary>One more by the end of each chapter.</summary>
    private static readonly string[] Clothes = ["Running_Shoes", "Steel_Bowler", "Plate_Vest", "Leaden_Heart"];

    /// <summary>The way round over the Bald Hill begins at the end of the last chapter.</summary>
    public static int ChapterOf(string zone) =>
        zone.Split('_')[^1] is var last && int.TryParse(last, out int chapter) ? chapter : last == "prolog" ? 0 : Weapons[HeroType.Detective].Length;

    /// <summary>Gives him what he has at the end of a chapter. After the prologue that is nothing but his own weapon.</summary>
    public static void Give(UnitPlayer hero, int chapter)
    {
        if (chapter > 0) Give(hero, [Weapons[hero.heroType][chapter - 1], .. Clothes.Take(chapter)]);
    }

    public static void Give(UnitPlayer hero, params string[] keys)
    {
        foreach (string key in keys) Assert.That(hero.inventory!.TryAddItem(new(DataBaseManager.GetItem(key)!)), key);
    }
}

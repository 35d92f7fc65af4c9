/// <summary>What hangs on walls or lies flat, and is in nobody's way.</summary>
internal static class DecorTemplates
{
    private const float Water = .75f;                               // how much it mirrors

    // lamps on walls
    [Template("Decor/Torch")] private static SceneObject Torch() => Show("Props/Torch", "WallObjs").With(Lights.Torch);
    [Template("Decor/Sconce")] private static SceneObject Sconce() => Show("Props/Sconce", "WallObjs").With(Lights.Sconce);
    [Template("Decor/Hearth")] private static SceneObject Hearth() => Show("Decor/Hearth", "WallObjs").With(Lights.Hearth).Crackling();
    [Template("Decor/Window")] private static SceneObject Window() => Show("Decor/Window", "WallObjs").With(Lights.Window);
    [Template("Decor/Crystals")] private static SceneObject Crystals() => Show("Decor/Cave/Wall/Crystals", "WallObjs").With(Lights.Crystals);
    [Template("Decor/Fungus")] private static SceneObject Fungus() => Show("Decor/Cave/Wall/Fungus", "WallObjs").With(Lights.Fungus);

    // lamps on floors
    [Template("Decor/Candles")] private static SceneObject Candles() => Show("Decor/Candles", "SmallFloorObjs").With(Lights.Candles);
    [Template("Decor/Lichen")] private static SceneObject Lichen() => Show("Decor/Lichen", "SmallFloorObjs").With(Lights.Lichen);
    [Template("Decor/Skylight")] private static SceneObject Skylight() => Lie("Decor/Skylight").With(Lights.Moon);
    [Template("Decor/Shaft")] private static SceneObject Shaft() => Lie("Decor/Shaft").With(Lights.Moon);

    // trails that lead on
    [Template("Objects/BloodTrail")] private static SceneObject BloodTrail() => Lie("Objects/BloodTrail");
    [Template("Objects/WetTrail")] private static SceneObject WetTrail() => Lie("Objects/WetTrail").Underfoot(FloorType.Water);

    [Template("Objects/Rug")]
    private static SceneObject Rug()
    {
        var rug = Lie("Objects/Rug").Underfoot(FloorType.Carpet);
        rug.Add<JoinedPiece>(j => j.sprite = "Objects/Rug");
        return rug;
    }

    // what a room is laid out around
    [Template("Objects/Carpet")] private static SceneObject Carpet() => Lie("Objects/Carpet", mirror: 0).Underfoot(FloorType.Carpet);
    [Template("Objects/CarpetBlue")] private static SceneObject CarpetBlue() => Lie("Objects/CarpetBlue", mirror: 0).Underfoot(FloorType.Carpet);
    [Template("Objects/CarpetGreen")] private static SceneObject CarpetGreen() => Lie("Objects/CarpetGreen", mirror: 0).Underfoot(FloorType.Carpet);
    [Template("Objects/Mosaic")] private static SceneObject Mosaic() => Lie("Objects/Mosaic");
    [Template("Objects/Pool")] private static SceneObject Pool() => Lie("Objects/Pool", Water).Underfoot(FloorType.Water);
    [Template("Objects/RitualCircle")] private static SceneObject RitualCircle() => Show("Objects/RitualCircle", "Floor").With(Lights.Ritual);

    private static SceneObject Lie(string picture, float mirror = Decoration.AsBelow)
    {
        var thing = Flat(picture);
        thing.Add(new FloorPicture { sprite = picture, mirror = mirror });
        return thing;
    }

    private static SceneObject Show(string picture, string layer)
    {
        var thing = Flat(picture);
        Pictures.Show(thing, picture, layer);
        return thing;
    }

    private static SceneObject Flat(string name)
    {
        var thing = new SceneObject(name);
        thing.Add<RoomItem>(i => i.nothingUnderneath = true);
        return thing;
    }
}

/// <summary>
/// Furniture and trails of all styles. Each covers its own tile; long things are rows of one piece.
/// Tall things stop feet, shots and flyers' spit, low ones only feet.
/// </summary>
internal static class PropTemplates
{
    private const string Tall = "Item", Low = "LowObject";
    private const float PostShadow = .34f, RowShadow = .5f, SmallShadow = .25f, ChestShadow = .42f;        // half a body, in units
    private static readonly Vector2 Ground = new(.9f, .8f);

    // posts and rows of wall
    [Template("Props/Column")] private static SceneObject Column() => Stand("Column", Tall, PostShadow);
    [Template("Props/Pillar")] private static SceneObject Pillar() => Stand("Pillar", Tall, PostShadow);
    [Template("Props/Stalagmite")] private static SceneObject Stalagmite() => Stand("Stalagmite", Tall, PostShadow);
    [Template("Props/Bookshelf")] private static SceneObject Bookshelf() => Stand("Bookshelf", Tall, RowShadow);
    [Template("Props/BoneShelf")] private static SceneObject BoneShelf() => Stand("BoneShelf", Tall, RowShadow);
    [Template("Props/Boulder")] private static SceneObject Boulder() => Stand("Boulder", Tall, RowShadow);

    // tables, and furniture that holds things
    [Template("Props/Table")] private static SceneObject Table() => Stand("Table", Low, RowShadow);
    [Template("Props/Tomb")] private static SceneObject Tomb() => Stand("Tomb", Low, RowShadow);
    [Template("Props/Rubble")] private static SceneObject Rubble() => Stand("Rubble", Low, RowShadow);
    [Template("Props/Desk")] private static SceneObject Desk() => Stand("Desk", Low, ChestShadow);
    [Template("Props/Coffin")] private static SceneObject Coffin() => Stand("Coffin", Low, ChestShadow);
    [Template("Props/Pack")] private static SceneObject Pack() => Stand("Pack", Low, PostShadow);
    [Template("Props/RandomChest")] private static SceneObject RandomChest() => Stand("Chest_Common", Low, ChestShadow);

    // what breaks
    [Template("Props/Crate")] private static SceneObject Crate() => Stand("Crate", Tall, PostShadow);
    [Template("Props/Barrel")] private static SceneObject Barrel() => Stand("Barrel", Tall, PostShadow);
    [Template("Props/PowderBarrel")] private static SceneObject PowderBarrel() => Stand("PowderBarrel", Tall, PostShadow);
    [Template("Props/AcidBarrel")] private static SceneObject AcidBarrel() => Stand("AcidBarrel", Tall, PostShadow);

    // lights
    [Template("Props/Candelabra")] private static SceneObject Candelabra() => Stand("Candelabra", Low, SmallShadow).With(Lights.Candelabra);
    [Template("Props/Brazier")] private static SceneObject Brazier() => Stand("Brazier", Low, SmallShadow).With(Lights.Brazier);
    [Template("Props/Glowcap")] private static SceneObject Glowcap() => Stand("Glowcap", Low, SmallShadow).With(Lights.Glowcap);
    [Template("Decor/Torch")] private static SceneObject Torch() => Hang("Props/Torch").With(Lights.Torch);
    [Template("Decor/Sconce")] private static SceneObject Sconce() => Hang("Props/Sconce").With(Lights.Sconce);
    [Template("Decor/Crystals")] private static SceneObject Crystals() => Hang("Decor/Cave/Wall/Crystals").With(Lights.Crystals);
    [Template("Decor/Fungus")] private static SceneObject Fungus() => Hang("Decor/Cave/Wall/Fungus").With(Lights.Fungus);

    // trails that lead on
    [Template("Objects/Rug")] private static SceneObject Rug() => Lie("Rug");
    [Template("Objects/BloodTrail")] private static SceneObject BloodTrail() => Lie("BloodTrail");
    [Template("Objects/WetTrail")] private static SceneObject WetTrail() => Lie("WetTrail");

    private static SceneObject Stand(string name, string layer, float shadow)
    {
        var thing = new SceneObject(name) { layer = layer, tag = "RoomItem" };
        Pictures.Show(thing, "Props/" + name, "Player").reflects = shadow < RowShadow;    // a row would mirror its cut sides
        thing.Add<GroundShadow>(s => s.radius = shadow);
        thing.Add<BoxCollider>(b => b.size = Ground);
        thing.Add<RoomItem>(i => (i.isLower, i.obscuresWall) = (layer == Low, layer == Tall));
        return thing;
    }

    private static SceneObject Lie(string name)
    {
        var thing = new SceneObject(name);
        thing.Add<FloorPicture>(p => p.sprite = "Objects/" + name);
        thing.Add<RoomItem>(i => i.nothingUnderneath = true);
        return thing;
    }

    private static SceneObject Hang(string picture)
    {
        var thing = new SceneObject(picture);
        Pictures.Show(thing, picture, "WallObjs");
        return thing;
    }
}

/// <summary>
/// Furniture of all styles. Each covers its own tile; long things are rows of one piece.
/// Tall things stop feet, shots and flyers' spit, low ones only feet.
/// </summary>
internal static class PropTemplates
{
    public const string Tall = "Item", Low = "LowObject";
    public const float PostShadow = .34f, RowShadow = .5f, SmallShadow = .25f, ChestShadow = .42f;         // half a body, in units
    private const float RowLight = .9f;                             // each piece is lit by itself: in less, a row would show its joints
    private const int Clutter = 4, Heaps = 3;                       // pictures to choose from
    private static readonly Vector2 Ground = new(.9f, .8f);

    // posts and rows of wall
    [Template("Props/Column")] private static SceneObject Column() => Stand("Column", Tall, PostShadow);
    [Template("Props/Pillar")] private static SceneObject Pillar() => Stand("Pillar", Tall, PostShadow);
    [Template("Props/Stalagmite")] private static SceneObject Stalagmite() => Stand("Stalagmite", Tall, PostShadow);
    [Template("Props/Bookshelf")] private static SceneObject Bookshelf() => Row("Bookshelf", Tall, top: 1.05f);
    [Template("Props/BoneShelf")] private static SceneObject BoneShelf() => Row("BoneShelf", Tall, top: 1.05f);
    [Template("Props/Boulder")] private static SceneObject Boulder() => Heap("Boulder", Tall);

    // tables
    [Template("Props/Table")] private static SceneObject Table() => Row("Table", Low, top: .4f);
    [Template("Props/Tomb")] private static SceneObject Tomb() => Row("Tomb", Low, top: .42f);
    [Template("Props/Flowerbed")] private static SceneObject Flowerbed() => Row("Flowerbed", Low, top: .2f);
    [Template("Props/Rubble")] private static SceneObject Rubble() => Heap("Rubble", Low);

    // lights
    [Template("Props/Brazier")] private static SceneObject Brazier() => Stand("Brazier", Low, SmallShadow).With(Lights.Brazier).Crackling();
    [Template("Props/Glowcap")] private static SceneObject Glowcap() => Stand("Glowcap", Low, SmallShadow).With(Lights.Glowcap);

    [Template("Props/Candelabra")]
    private static SceneObject LitCandelabra()
    {
        var stand = Stand("Candelabra_Off", Low, SmallShadow);
        var glow = stand.Child("Glow").With(Lights.Candelabra);
        Pictures.Show(glow, "Props/Candelabra", "Player");
        glow.SetActive(false);
        stand.Add(new Candelabra { isActive = true, mainSprite = stand.Get<SpriteView>()!, animator = glow.Get<Animator>()!, glow = glow });
        return stand;
    }

    /// <param name="layer"><see cref="Tall"/> or <see cref="Low"/>.</param>
    public static SceneObject Stand(string name, string layer, float shadow)
    {
        var thing = new SceneObject(name) { layer = layer, tag = "RoomItem" };
        Pictures.Show(thing, "Props/" + name, "Player").reflects = shadow < RowShadow;    // a row would mirror its cut sides
        thing.Add<GroundShadow>(s => s.radius = shadow);
        thing.Add<BoxCollider>(b => b.size = Ground);
        thing.Add<RoomItem>(i => (i.isLower, i.obscuresWall, i.nothingUnderneath) = (layer == Low, true, true));
        return thing;
    }

    /// <summary>Joins its like, and mostly has something on it.</summary>
    /// <param name="top">Units from the middle of its tile up to where things stand.</param>
    private static SceneObject Row(string name, string layer, float top)
    {
        var thing = Stand(name, layer, RowShadow);
        thing.Get<SpriteView>()!.darkest = RowLight;
        thing.Add<JoinedPiece>(j => j.sprite = "Props/" + name);
        thing.Child("Clutter", clutter =>
        {
            clutter.localPosition = new(0, top);
            Pictures.Show(clutter, "", "Player").Join(thing.Get<SpriteView>()!);
            clutter.Add<PropRandomSprite>(r => r.sprites = [.. Pictures.Frames("Props/On" + name, Clutter), ""]);
        });
        return thing;
    }

    private static SceneObject Heap(string name, string layer)
    {
        var thing = Stand(name + " 1", layer, RowShadow);
        thing.name = name;
        thing.Add<JoinedPiece>();
        thing.Add<PropRandomSprite>(r => r.sprites = Pictures.Frames("Props/" + name, Heaps));
        return thing;
    }
}

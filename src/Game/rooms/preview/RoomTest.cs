/// <summary>A lit crypt for the eye: what the picture layer can do, in one place. The figure walks by the arrow keys or WASD.</summary>
internal static class RoomTest
{
    private const int Width = 18, Height = 9, WallHeight = 2, Surroundings = 5;      // cells
    private const string Look = "Rooms/Crypt/";

    private static readonly Color Fire = Colors.Parse("ff9142"), Ritual = Colors.Parse("42ffca"), Violet = Colors.Parse("bf59ff");
    private static readonly Vector2 Circle = new(9, 4.6f), Chest = new(1.5f, 6.5f);

    [Scene("RoomTest")]
    private static void Build()
    {
        SceneObject.Make("Picture").Add(Paint());
        SceneObject.Make("Outline").Add<ChainCollider>(c => c.points = [new(0, 0), new(Width, 0), new(Width, Height), new(0, Height)]);
        Furnish();
        var hero = TestFigure.Make(new(7.2f, 6.2f));
        TestFigure.Follow(hero, () => new(Height + WallHeight + 1, -1, -1, Width + 1));
    }

    private static RoomPicture Paint()
    {
        var room = new RoomPicture();
        var floor = new Rectangle(0, 0, Width, Height);
        room.Fill(Look + "Top", new(-Surroundings, -Surroundings, Width + 2 * Surroundings, Height + WallHeight + 2 * Surroundings));
        room.Fill(Look + "Floor1", floor);
        room.Fill(Look + "Wall1", new(0, Height, Width, WallHeight), fromTop: true);
        room.Lay("Doors/Catacombs/Top/Closed", new(9, Height));
        room.Lay("Decals/Puddle1", new(12.5f, 1.8f), mirror: .75f);
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++) Shade(room, x, y);
        Edge(room);
        return room;
    }

    /// <summary>The dark along the walls, a quarter of a cell at a time.</summary>
    private static void Shade(RoomPicture room, int x, int y)
    {
        foreach (var (upper, isFront) in new[] { ("Upper", y == Height - 1), ("Lower", y == 0) })
            foreach (var (left, isSide) in new[] { ("Left", x == 0), ("Right", x == Width - 1) })
            {
                var walls = (isFront, isSide) switch { (true, true) => "Both", (true, false) => "Front", (false, true) => "Side", _ => "" };
                if (walls != "") room.Lay($"Rooms/Shade/{upper}{left}{walls}", new(x, y + 1));
            }
    }

    private static void Edge(RoomPicture room)
    {
        int top = Height + WallHeight;
        for (int x = 0; x < Width; x++)
        {
            room.LayStrip(Look + "BorderLower", new(x, top));
            room.LayStrip(Look + "BorderUpper", new(x, 0));
        }
        for (int y = 0; y < top; y++)
        {
            room.LayStrip(Look + "BorderRight", new(0, y + 1));
            room.LayStrip(Look + "BorderLeft", new(Width, y + 1));
        }
        room.Lay(Look + "CornerConvexLowerRight", new(0, top));
        room.Lay(Look + "CornerConvexLowerLeft", new(Width, top));
        room.Lay(Look + "CornerConvexUpperRight", new(0, 0));
        room.Lay(Look + "CornerConvexUpperLeft", new(Width, 0));
        room.AddBorder(new(-1, -1, Width + 2, 1));
    }

    private static void Furnish()
    {
        foreach (float x in new[] { 2.5f, 7, 11, 15.5f })
            Stand("Torch", new(x, Height + 1.2f), 0).Add<LightSource>(l => (l.radius, l.color, l.intensity, l.flicker, l.offset) = (4.2f, Fire, 1.3f, .05f, new(0, -.4f)));
        foreach (var at in new Vector2[] { new(3.5f, 5.5f), new(14.5f, 5.5f), new(4.5f, 1.6f), new(14, 1.9f) }) Stand("Pillar", at, .34f);
        var brazier = Stand("Brazier", new(1.3f, 1.2f), .22f);
        brazier.Add<LightSource>(l => (l.radius, l.color, l.intensity, l.flicker, l.offset) = (4.2f, Fire, 1.3f, .05f, new(0, -.1f)));
        brazier.Child("Sparks", o =>
        {
            o.localPosition = new(0, .6f);
            o.Add<Particles>(p => (p.sortingLayer, p.color, p.isLit, p.rate, p.isLooping, p.direction, p.speed, p.life, p.area) =
                ("Effects", Colors.Parse("f0875a"), false, 6, true, new(60, 120), new(.5f, 1.2f), new(.4f, 1), new(.15f, .05f)));
        });
        Stand("Altar", Circle + new Vector2(0, .6f), .75f).Add<LightSource>(l => (l.radius, l.color, l.intensity, l.offset) = (3.3f, Ritual, .81f, new(0, -.6f)));
        SceneObject.Make("Sign", at: Circle).Add<SpriteView>(v => (v.sprite, v.sortingLayer, v.isLit) = ("Props/AltarSign 7", "FloorStains", false));
        var chest = Stand("Chest_Epic", Chest, .4f);
        chest.Get<SpriteView>()!.outline = Colors.Parse("fbe98a");
        Stand("Bookshelf", new(5, Height - .2f), .5f);
        Stand("Bookshelf", new(6, Height - .2f), .5f);
        Stand("Barrel", new(16.8f, 7.4f), .3f);
        Stand("Barrel", new(17.2f, 6.7f), .3f);
        Creature("Enemies/NewCultistMage", new(11.5f, 4.9f));
        Creature("Enemies/NewCultistMelee", new(12.4f, 2.1f));
        var wisp = SceneObject.Make("Wisp");
        wisp.Add(new Circling(new(12, 5.2f)));
        wisp.Add<TrailView>(t => (t.sortingLayer, t.color, t.isLit, t.seconds, t.width) = ("Effects", Colors.Parse("cf93cf"), false, .5f, .12f));
        wisp.Add<LightSource>(l => (l.radius, l.color, l.intensity, l.offset) = (1.6f, Violet, .8f, new(0, -.4f)));
    }

    /// <summary>A thing of the forge at its place, moving when it has a look.</summary>
    private static SceneObject Stand(string prop, Vector2 at, float shadow)
    {
        var thing = SceneObject.Make(prop, at: at);
        Show(thing, "Props/" + prop, SpriteView.ForProps);
        if (shadow == 0) return thing;
        thing.Add<GroundShadow>(s => s.radius = shadow);
        thing.Add<BoxCollider>(c => c.size = new(2 * shadow, .5f));
        return thing;
    }

    private static void Creature(string look, Vector2 at)
    {
        var creature = SceneObject.Make(look, at: at);
        Show(creature, look, SpriteView.ForActors);
        creature.Add<GroundShadow>();
    }

    private static void Show(SceneObject thing, string name, float darkest)
    {
        thing.Add<SpriteView>(v => (v.sprite, v.sortingLayer, v.darkest, v.reflects) = (Sprites.FindLook(name) == null ? name : "", "Player", darkest, true));
        if (Sprites.FindLook(name) is { } look) thing.Add<Animator>(a => a.look = look);
    }

    private sealed class Circling(Vector2 middle) : Component
    {
        protected override void Frame()
        {
            var (sin, cos) = MathF.SinCos(Clock.Now * 2);
            Object.position = middle + new Vector2(cos * 2, sin * 1.2f);
        }
    }
}

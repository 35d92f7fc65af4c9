/// <summary>A lit crypt for the eye: what the picture layer can do, in one place. Only the hero can act.</summary>
internal static class RoomTest
{
    private const int Width = 18, Height = 8, WallHeight = 2, Surroundings = 5;      // cells
    private const string Look = "Rooms/Crypt/", Decor = "Decor/Crypt/";

    private static readonly Color Fire = Colors.Parse("ff9142"), Ritual = Colors.Parse("42ffca"), Violet = Colors.Parse("bf59ff");
    private static readonly Vector2 Circle = new(9, 4.3f);

    [Scene("RoomTest")]
    private static void Build()
    {
        GameInitializer.InitGame();
        GameplayScene.BuildServices();
        SceneObject.Make("Picture").Add(Paint());
        SceneObject.Make("Outline").Add<ChainCollider>(c => c.points = [new(0, 0), new(Width, 0), new(Width, Height), new(0, Height)]);
        Furnish();
        Populate();
        SceneObject.Make("Camera", at: new(Width / 2f, (Height + WallHeight) / 2f)).Add<WholeRoom>().Object.Add<CameraView>();
        PlayerManager.Inst!.InstallPlayer(new(5.6f, 2.6f));
        PlayerManager.instancePlayer!.unitSfx!.SetCurrentSurface(FloorType.Stone);
        GamePlayStateManager.Inst!.EnableInput();
    }

    private static RoomPicture Paint()
    {
        var room = new RoomPicture();
        var floor = new Rectangle(0, 0, Width, Height);
        room.Fill(Look + "Top", new(-Surroundings, -Surroundings, Width + 2 * Surroundings, Height + WallHeight + 2 * Surroundings));
        room.Fill(Look + "Floor1", floor);
        room.Fill(Look + "Wall1", new(0, Height, Width, WallHeight), fromTop: true);
        room.Lay("Doors/Catacombs/Top/Closed", new(9, Height));
        Decorate(room);
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++) Shade(room, x, y);
        Edge(room);
        return room;
    }

    private static void Decorate(RoomPicture room)
    {
        const int scraps = 20;
        string[] litter = ["Crack1", "Crack2", "Pebbles1", "Bones1", "Skull"];
        var dice = new RandomStream(1);
        void Drop(string name, float y) => room.Lay($"{Decor}Small/{name}", new(dice.Float(.7f, Width - .7f), y));
        for (int i = 0; i < scraps; i++)
        {
            Drop(litter[i % litter.Length], dice.Float(.4f, Height - .4f));
            Drop($"Moss{1 + i % 3}", (i % 2 == 0 ? .3f : Height - 1) + dice.Float(0, .7f));
        }
        foreach (var (piece, y) in new[] { ("D", Height - .5f), ("U", Height - 1.5f) }) room.Lay("Objects/Rug/" + piece, new(Circle.X, y));
        foreach (float x in new[] { 6.4f, 11.6f }) room.Lay(Decor + "Wall/Banner", new(x, Height + 1.2f));
        room.Lay("Decals/Puddle1", new(12.5f, 1.8f), mirror: .75f);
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
        foreach (float x in new[] { 2.2f, 7.7f, 10.3f, 15.8f })
            Stand("Torch", new(x, Height + 1.2f), 0).Add<LightSource>(l => (l.radius, l.color, l.intensity, l.flicker, l.offset) = (4.2f, Fire, 1.3f, .05f, new(0, -.4f)));
        foreach (var at in new Vector2[] { new(2.8f, 5.2f), new(15.2f, 5.2f), new(2.8f, 1.2f), new(15.2f, 1.2f) }) Stand("Pillar", at, .34f);
        var brazier = Stand("Brazier", new(.9f, .8f), .22f);
        brazier.Add<LightSource>(l => (l.radius, l.color, l.intensity, l.flicker, l.offset) = (4.2f, Fire, 1.3f, .05f, new(0, -.1f)));
        brazier.Child("Sparks", o =>
        {
            o.localPosition = new(0, .6f);
            o.Add<Particles>(p => (p.sortingLayer, p.color, p.isLit, p.rate, p.isLooping, p.direction, p.speed, p.life, p.area) =
                ("Effects", Colors.Parse("f0875a"), false, 6, true, new(60, 120), new(.5f, 1.2f), new(.4f, 1), new(.15f, .05f)));
        });
        Stand("Altar", Circle + new Vector2(0, .6f), .75f).Add<LightSource>(l => (l.radius, l.color, l.intensity, l.offset) = (3.3f, Ritual, .81f, new(0, -.9f)));
        SceneObject.Make("Circle", at: Circle).Add<SpriteView>(v => (v.sprite, v.sortingLayer, v.isLit) = ("Objects/RitualCircle", "FloorStains", false));
        Stand("Chest_Rare", new(1.1f, 6.6f), .4f).Get<SpriteView>()!.outline = Colors.Parse("fbe98a");
        foreach (float x in new[] { 4.2f, 5.2f }) Stand("Bookshelf", new(x, Height - .2f), .5f);
        Stand("BoneShelf", new(13.6f, Height - .2f), .5f);
        Stand("Barrel", new(16.6f, 6.8f), .3f);
        Stand("Barrel", new(17.3f, 6.5f), .3f);
        Stand("Crate", new(17.3f, 5.6f), .3f);
    }

    private static void Populate()
    {
        const int orbs = 7;
        Vector2 mage = new(11.2f, 5);
        (string Kind, Vector2 At)[] all = [("NewCultistMage", mage), ("NewCultistMelee", new(6.8f, 4)), ("NewCultistGunner", new(11.8f, 2.6f)), ("MiGo", new(16.4f, 3))];
        foreach (var (kind, at) in all)
        {
            var creature = SceneObject.Make(kind, at: at);
            Show(creature, "Enemies/" + kind, SpriteView.ForActors).flipX = at.X > Circle.X;
            creature.Add<GroundShadow>();
        }
        for (int i = 0; i < orbs; i++)
        {
            var orb = SceneObject.Make("Orb");
            orb.Add(new Circling(mage + new Vector2(0, .4f), 360f * i / orbs));
            Show(orb, "Effects/ShotViolet", SpriteView.ForActors).isLit = false;
            orb.Add<TrailView>(t => (t.sortingLayer, t.color, t.isLit, t.seconds, t.width) = ("FloorStains", Violet, false, .25f, .06f));
            orb.Add<LightSource>(l => (l.radius, l.color, l.intensity, l.offset) = (1.4f, Violet, .5f, new(0, -.2f)));
        }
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

    private static SpriteView Show(SceneObject thing, string name, float darkest)
    {
        var look = Sprites.FindLook(name);
        var view = thing.Add<SpriteView>(v => (v.sprite, v.sortingLayer, v.darkest, v.reflects) = (look == null ? name : "", "Player", darkest, true));
        if (look != null) thing.Add<Animator>(a => a.look = look);
        return view;
    }

    private sealed class Circling(Vector2 middle, float angle) : Component
    {
        private const float Speed = 60;                             // degrees a second

        protected override void Frame() => Object.position = AngleHelper.GetPos(middle, angle + Clock.Now * Speed, 1.4f, 1.1f);
    }

    /// <summary>Shows the scene at the scale of the interface, at which all of the room fits.</summary>
    private sealed class WholeRoom : Component
    {
        protected override void Frame() => Get<CameraView>()!.size = Display.Current.Height / (2f * PixelGrid.PixelsPerUnit * Ui.Scale);
    }
}

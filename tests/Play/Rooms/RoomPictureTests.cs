using ZoneGeneration;

/// <summary>What the settings of a room's design do to its picture.</summary>
public sealed class RoomPictureTests
{
    private const int Width = 10;                                   // tiles

    private TestGame game = null!;

    [SetUp]
    public void Begin() => game = TestGame.InRoom();

    [TearDown]
    public void End() => game.Dispose();

    [TestCase(0, 3), TestCase(1, 1), TestCase(5, 5)]
    public void The_band_of_floor_around_a_room_is_as_wide_as_asked(int asked, int tiles)
    {
        var room = Build($"wallHeight 2 surroundWithFloor surroundingTilesWidth {asked}");
        var floor = PiecesOf(room, room.floorSpriteMaterial!.sprite).Where(piece => piece.target.Top < -5 * PixelGrid.PixelsPerUnit);
        Assert.That(floor.Min(piece => piece.target.Left), Is.EqualTo(-tiles * PixelGrid.PixelsPerUnit));
    }

    [Test]
    public void Passages_end_in_the_dark_unless_floor_surrounds_the_room([Values] bool surrounded)
    {
        var room = Build("wallHeight 2" + (surrounded ? " surroundWithFloor" : ""));
        var shades = Sprites.sheets.SelectMany(sheet => sheet.sprites.Keys).Where(name => name.StartsWith("Doors/Shade/"));
        Assert.That(shades.Any(shade => PiecesOf(room, shade).Any()), Is.EqualTo(!surrounded));
    }

    [Test]
    public void Nothing_is_painted_over_an_upper_background([Values] bool hasBackground)
    {
        var room = Build("wallHeight 2" + (hasBackground ? " hasUpperBackground" : ""));
        bool IsPainted(float x) => PictureOf(room).pieces.Any(piece => piece.target.Contains(PixelGrid.ToPixels(new(x, room.map.yMax + 1.5f))));
        Assert.That((IsPainted(Width / 2f), IsPainted(-1.5f)), Is.EqualTo((!hasBackground, true)));
    }

    [TestCase(2, 0), TestCase(3, 0), TestCase(4, 2), TestCase(5, 2), TestCase(6, 4)]
    public void A_high_wall_above_a_top_door_covers_its_own_picture_and_is_sorted_by_the_threshold(int wallHeight, int pieces)
    {
        var room = Build($"wallHeight {wallHeight}");
        room.MoveTo(new(7, 5));
        var threshold = room.doors.Single(door => door.props.orientation == DoorOrientation.Top).props.globalPosition.ToVector2();
        var lintels = room.wallsContainer.GetAllBelow<SpriteView>().FindAll(view => view.Object.name == "Lintel");
        Assert.That(lintels.Select(view => view.Object.position.Y - view.nearer), Is.EqualTo(Enumerable.Repeat(threshold.Y, pieces)).Within(.01f));
        Assert.That(lintels.Select(view => view.Object.position + new Vector2(view.mask!.Value.X, -view.mask.Value.Y) / PixelGrid.PixelsPerUnit - threshold),
            Is.EquivalentTo(from x in Enumerable.Range(0, 2) from piece in Enumerable.Range(2, pieces / 2) select new Vector2(x, piece * 2)));

        int top = PiecesOf(room, room.wallSpriteMaterial!.sprite).Min(piece => piece.target.Top);
        Assert.That(-top / PixelGrid.PixelsPerUnit - threshold.Y, Is.EqualTo(wallHeight / 2 * 2));
    }

    [TestCase(SpriteFlip.No, SpriteRotation.No, 1), TestCase(SpriteFlip.YOnly, SpriteRotation.No, 2), TestCase(SpriteFlip.Yes, SpriteRotation.By90Deg, 8)]
    public void Large_things_lie_in_every_posture_that_their_look_allows(SpriteFlip flip, SpriteRotation rotation, int postures)
    {
        var look = new SpriteProps { sprite = "Decor/Crypt/Large/Puddle2", flip = flip, rotation = rotation };
        RoomNames.GetStyle("Crypt").largeFloorObjs = [look];
        var laid = Enumerable.Range(0, 20).SelectMany(_ => PiecesOf(Build("wallHeight 2 largeFloorObjs 6"), look.sprite)).ToArray();
        Assert.That(laid.Select(piece => piece.posture).Distinct().Count(), Is.EqualTo(postures));
        Assert.That(laid.All(piece => piece.target.Width == (piece.posture.transposed ? piece.sprite.height : piece.sprite.width)));
    }

    [Test]
    public void What_lies_mirrored_on_the_floor_is_painted_mirrored([Values] bool mirrored)
    {
        var room = Build("wallHeight 2", "Objects/Camp/Bedroll" + (mirrored ? "   scale -1 1" : ""));
        Assert.That(PiecesOf(room, "Objects/Camp/Bedroll 1").Single().posture.flipX, Is.EqualTo(mirrored));
    }

    [Test]
    public void A_quarter_turn_brings_the_upper_right_pixel_to_the_upper_left()
    {
        var sprite = new SpriteData { width = 4, height = 2, pivotX = 1, pivotY = 0 };
        var turned = default(Posture).Turned();
        Assert.That((turned.Frame(sprite), turned.Source(sprite, 0, 0)), Is.EqualTo((new Rectangle(0, -3, 2, 4), new Point(3, 0))));
        Assert.That(turned.ToString(), Does.Contain("transposed = True"), "a failed test can print it");
    }

    [Test]
    public void An_enemy_that_stands_in_a_room_by_design_takes_nothing_from_the_zones_dice()
    {
        uint NextAfter(string piece)
        {
            var config = Read("wallHeight 2", piece);
            var dice = new RandomStream(1);
            using (GameRandom.Scope(dice)) SceneObject.Make("Room").Add<Room>().Build(config, 1);
            return dice.Bits();
        }

        Assert.That(Template.Below("Enemies").Select(kind => NextAfter(kind.path)), Is.All.EqualTo(NextAfter("Spawn/AnyMelee")));
    }

    private static RoomPicture PictureOf(Room room) => room.floorContainer.Get<RoomPicture>()!;

    private static IEnumerable<RoomPicture.Piece> PiecesOf(Room room, string sprite) =>
        PictureOf(room).pieces.Where(piece => piece.sprite == Sprites.Find(sprite));

    private static Room Build(string fields, string piece = "Spawn/AnyMelee") => ZoneGenerator.BuildTestRoom(Read(fields, piece));

    private static RoomConfig Read(string fields, string piece)
    {
        var config = new RoomConfig();
        new RoomReader("Rooms/Crypt/Test", null, config).Read($"""
            room Test style Crypt frame {fields}
                 11
             ..........
             ..........
             ..........
             ..........2
             ..........
             ..........
             x.........
                 33
            x {piece}
            """);
        return config;
    }
}

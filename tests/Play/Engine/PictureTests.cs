/// <summary>Tests the drawing logic that needs no window.</summary>
public class PictureTests
{
    /// <summary>
    /// A world unit is 32 pixels wide, the scale behind the pixel numbers in the tests of rooms and
    /// snapping.
    /// </summary>
    private const float Frame = 1 / 60f, Pixel = 1f / 32;

    [SetUp]
    public void Begin()
    {
        // World and the sorting layers are static, so each test starts by setting both anew. The
        // layers are given in drawing order: Floor is drawn first, Effects last.
        World.Reset();
        SortingLayer.SetAll(["Floor"], ["Player"], ["Effects"]);
    }

    /// <summary>
    /// A half goes to the even neighbour: 1.5 and 2.5 both become 2, .5 becomes 0 and -1.5 becomes
    /// -2. What is no half goes to the nearest pixel, as -2.6 to -3.
    /// </summary>
    [TestCase(0, 0)]
    [TestCase(.5f, 0)]
    [TestCase(1.5f, 2)]
    [TestCase(2.5f, 2)]
    [TestCase(-1.5f, -2)]
    [TestCase(-2.6f, -3)]
    public void Places_snap_to_pixels_and_halves_to_even_ones(float pixels, float snapped) =>
        Assert.That(PixelGrid.Snap(pixels * Pixel), Is.EqualTo(snapped * Pixel));

    [Test]
    public void Views_are_sorted_by_layer_then_order_then_foot()
    {
        View Place(string name, string layer, int order, float y) =>
            SceneObject.Make(name, at: new(0, y)).Add<SpriteView>(v =>
            {
                v.sortingLayer = layer;
                v.order = order;
            });
        // Names are single letters, so the joined string reads as the drawing order from back to
        // front.
        string Order() => string.Concat(DrawList.Sorted().ToArray().Select(e => e.view.Object.name));

        // Made out of order, so that the order of making cannot pass for sorting. Layer outranks
        // order: f comes last in spite of -100,000. Within Player the order decides next, b before
        // c and d before e, and at equal order the higher place is drawn first, c at 1 before d at
        // -1.
        Place("f", "Effects", -100_000, 9);
        Place("e", "Player", 70_000, 1);
        var walker = Place("c", "Player", 0, 1);
        Place("d", "Player", 0, -1);
        Place("b", "Player", -70_000, -5);
        Place("a", "Floor", 5, -9);
        Assert.That(Order(), Is.EqualTo("abcdef"));

        walker.Object.position = new(0, -1);                        // side by side, the older one stays behind
        Assert.That(Order(), Is.EqualTo("abcdef"));
        // Now c stands lower than d, so it is drawn after it and covers it.
        walker.Object.position = new(0, -1.5f);
        Assert.That(Order(), Is.EqualTo("abdcef"));
        walker.enabled = false;
        Assert.That(Order(), Is.EqualTo("abdef"));
        walker.enabled = true;
        // A change of layer counts at the next sorting: c with order 0 now follows f with -100,000
        // in the same layer.
        walker.sortingLayer = "Effects";
        Assert.That(Order(), Is.EqualTo("abdefc"));
    }

    /// <summary>
    /// The cases fit a scale of height / 240 rounded down but at least 1: 1080 gives 4, 100 gives
    /// 1. The size is rounded up, so 1280 / 3 = 426.7 becomes 427.
    /// </summary>
    [TestCase(1280, 720, 3, 427, 240)]
    [TestCase(1920, 1080, 4, 480, 270)]
    [TestCase(1280, 960, 4, 320, 240)]
    [TestCase(300, 100, 1, 300, 100)]
    public void The_camera_enlarges_by_whole_numbers(int width, int height, float scale, int across, int down)
    {
        var frame = CameraFrame.Of(new(width, height), Vector2.Zero, 0);
        Assert.That((frame.scale, frame.size), Is.EqualTo((scale, new Point(across, down))));
        // The rounded size may exceed the screen, as 427 * 3 = 1281 does for 1280. The surplus has
        // to hang over the left edge; a positive offset would leave a gap there.
        Assert.That(frame.offset.X, Is.InRange(-scale, 0), "covers the screen");
    }

    [TestCase(0)]
    [TestCase(3.3f)]
    public void Screen_and_world_match(float size)
    {
        Display.Current.SetSize(1280, 720, false);
        var camera = SceneObject.Make("Camera", at: new(7.3f, -2.1f)).Add<CameraView>(c => c.size = size);
        // (640, 360) is the middle of the screen. Two pixels of slack are allowed because the
        // camera's place is not on the pixel grid: 7.3 * 32 = 233.6.
        Assert.That(Vector2.Distance(camera.ToWorld(new(640, 360)), camera.Object.position), Is.LessThan(2 * Pixel));
        Assert.That(camera.ToWorld(new(0, 0)).Y, Is.EqualTo(camera.Object.position.Y + camera.halfHeight).Within(2 * Pixel), "up is up");
        // There and back again has to be far more exact than the comparison with the camera's
        // place, as rounding of the view must cancel out.
        Assert.That(Vector2.Distance(camera.ToScreen(camera.ToWorld(new(100, 650))), new(100, 650)), Is.LessThan(.01f));
    }

    [Test]
    public void Sizes_of_pictures_are_known_without_textures()
    {
        var view = SceneObject.Make("Pillar", at: new(3, 4)).Add(new SpriteView("Props/Pillar", "Player"));
        Assert.That(view.bounds.Contains(new(3, 4.5f)));
        Assert.That(view.bounds.size.Y, Is.GreaterThan(1).And.LessThan(3));
        view.sprite = "";
        Assert.That(view.data, Is.Null);
    }

    [Test]
    public void Patterns_of_a_room_follow_the_world_and_pictures_their_pivot()
    {
        var room = new RoomPicture();
        room.Fill("Rooms/Crypt/Floor1", new(2, 3, 4, 2));
        room.Fill("Rooms/Crypt/Wall1", new(2, 5, 4, 2), fromTop: true);
        // Picture rows run downwards, so world heights change their sign. The two fills cover x 2
        // to 6 and y 3 to 7, which gives left 64, top -7 * 32 = -224 and 128 pixels each way.
        Assert.That(room.bounds, Is.EqualTo(new Rectangle(64, -224, 128, 128)));
        // The floor's pattern starts at the world's origin, so neighbouring fills would join; the
        // one filled from the top starts at its own upper edge, y = 7 or -224.
        Assert.That(room.pieces.Select(p => p.origin), Is.EqualTo(new Point[] { new(0, 0), new(0, -224) }));

        var pillar = Sprites.Find("Props/Pillar")!;
        room.Lay("Props/Pillar", new(4, 4), within: new(2, 4, 4, 1));
        // Index 2 is the pillar, after the two fills. The allowed cells begin at y = 4, so the
        // picture is cut at -4 * 32 = -128, while its origin still follows from the uncut pivot.
        Assert.That(room.pieces[2].target.Bottom, Is.EqualTo(-128), "cut where the cells end");
        Assert.That(room.pieces[2].origin, Is.EqualTo(new Point(128 - pillar.pivotX, -128 - pillar.pivotY)));
    }

    [Test]
    public void Particles_stop_and_are_gone()
    {
        var sparks = SceneObject.Make("Sparks").Add<Particles>(p =>
        {
            p.sortingLayer = "Effects";
            p.burst = 5;
            p.rate = 60;
            p.duration = .5f;
            p.life = .2f;
        });
        Assert.That(sparks.motes, Has.Count.EqualTo(5), "the burst comes at once");
        // 29 steps are .48 s, just short of the duration. The burst has died by then, and at 60 a
        // second with a life of .2 s about 12 motes are alive.
        for (int i = 0; i < 29; i++) World.Step(Frame);
        Assert.That(sparks.motes, Has.Count.InRange(10, 14));
        // 49 steps are .82 s, past duration plus life, .5 + .2 = .7 s, so the last mote is gone
        // too.
        for (int i = 0; i < 20; i++) World.Step(Frame);
        Assert.That((sparks.isPlaying, sparks.motes.Count), Is.EqualTo((false, 0)));
    }

    [Test]
    public void A_trail_forgets_its_way_when_switched_on_again()
    {
        var shot = SceneObject.Make("Shot");
        var trail = shot.Add<TrailView>(t => t.seconds = .1f);
        var knots = new List<TrailView.Knot>();
        void Fly(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                shot.position += new Vector2(.2f, 0);
                World.Step(Frame);
            }
            // One list serves both flights, so the places of the first must not be counted in the
            // second.
            knots.Clear();
            trail.Read(knots);
        }

        Fly(30);
        // .1 s is six frames; the range leaves room for the knots at both ends.
        Assert.That(knots, Has.Count.InRange(6, 8), "older places are gone");
        shot.SetActive(false);
        // Moved while switched off. A knot kept from the first flight would lie near x = 6 and
        // pull the minimum far below 99.
        shot.position = new(100, 0);
        shot.SetActive(true);
        Fly(2);
        Assert.That(knots.Min(k => k.place.X), Is.GreaterThan(99));
    }
}

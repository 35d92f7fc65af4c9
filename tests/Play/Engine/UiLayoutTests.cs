/// <summary>Elements stand where anchors, groups and the window put them, as soon as somebody asks.</summary>
public sealed class UiLayoutTests
{
    private const float Frame = 1 / 60f;

    /// <summary>
    /// Elements, canvases and the window size live in shared static state, so each case begins with
    /// a reset world and no canvas of the case before.
    /// </summary>
    [SetUp]
    public void Begin() => World.Reset();

    /// <summary>
    /// The expected scale is the largest of 1, 1.5, 2, 3 that leaves at least 640 by 360 pixels,
    /// and 1 where even that does not fit. 1600 x 900 would allow 2.5 but gets 2, because 1.5 is
    /// the one broken step. Sizes that do not divide are rounded up, so that the picture covers the
    /// window: 2560 / 3 = 853.3 gives 854, and 1024 / 1.5 = 682.7 gives 683.
    /// </summary>
    [TestCase(1920, 1080, 3, 640, 360)]
    [TestCase(1280, 720, 2, 640, 360)]
    [TestCase(1600, 900, 2, 800, 450)]
    [TestCase(2560, 1080, 3, 854, 360)]
    [TestCase(1280, 960, 2, 640, 480)]
    [TestCase(853, 480, 1, 853, 480)]
    [TestCase(1024, 768, 1.5f, 683, 512)]
    [TestCase(1281, 721, 2, 641, 361)]
    [TestCase(320, 200, 1, 320, 200)]
    public void The_picture_grows_in_whole_steps_and_one_half_step(int width, int height, float scale, int across, int along)
    {
        var canvas = Screen();
        Assert.That(canvas.rect.size, Is.EqualTo(new Vector2(1920, 1080)));
        Ui.window = new(width, height);
        Assert.That((Ui.scale, Ui.pixels), Is.EqualTo((scale, new Point(across, along))));
        // The canvas is measured in units and not in pixels. No World.Step lies between the new
        // window size and this line, so the rect has to work out its size when it is read.
        Assert.That(canvas.rect.size, Is.EqualTo(new Vector2(across, along) * Ui.UnitsPerPixel), "no frame is needed");
    }

    [Test]
    public void Anchors_hold_and_stretch()
    {
        var canvas = Screen();
        // Switched off before its children are made, so the places below cannot come from a pass
        // that runs only for a canvas that shows.
        canvas.enabled = false;
        var parent = canvas.Object.Element("Parent", rect => rect.Put(100, 50, 200, 100));
        // The offset counts from the parent's lower right corner, which is at (300, 150): -30 and
        // -20 lead to (270, 130) as the upper left corner.
        var corner = parent.Element("Corner", rect => rect.Put(-30, -20, 30, 20, Spot.LowerRight)).Get<UiRect>()!;
        // The four numbers are the distances kept from the left, upper, right and lower edge. In a
        // parent of 200 by 100 this leaves 200 - 10 - 20 = 170 by 100 - 5 - 15 = 80.
        var inside = parent.Element("Inside", rect => rect.Span(10, 5, 20, 15)).Get<UiRect>()!;
        Assert.That(Area(corner), Is.EqualTo(new Rectangle(270, 130, 30, 20)), "sizes are right while the canvas is off");
        Assert.That(Area(inside), Is.EqualTo(new Rectangle(110, 55, 170, 80)));

        // Only the parent is touched. The corner has to move with the lower right edge, to 300 -
        // 30 and 200 - 20, and keeps its size, while the inner element grows to 270 by 180.
        parent.Get<UiRect>()!.Put(0, 0, 300, 200);
        Assert.That((Area(corner), Area(inside)), Is.EqualTo((new Rectangle(270, 180, 30, 20), new Rectangle(10, 5, 270, 180))));

        corner.Object.SetParent(canvas.Object);
        Assert.That(Area(corner), Is.EqualTo(new Rectangle(270, 180, 30, 20)), "hung elsewhere it keeps its place");
    }

    [Test]
    public void Places_are_there_for_objects_too()
    {
        var element = Screen().Object.Element("Element", rect => rect.Put(10, 10, 20, 20));
        World.Step(Frame);
        // The middle of the element lies 20 pixels from the left and from the top. With three
        // units to a pixel that is x = 60 and, counted from the lower edge of 1080 units, y = 1080
        // - 60 = 1020.
        Assert.That(element.position, Is.EqualTo(new Vector2(60, 1020)), "units, upwards");
        // The other direction: a place given to the rect in units has to reach the object after
        // the next step.
        element.Get<UiRect>()!.position = new(300, 300);
        World.Step(Frame);
        Assert.That(element.position, Is.EqualTo(new Vector2(300, 300)));
    }

    [Test]
    public void Groups_follow_their_children()
    {
        var column = Column(gap: 2);
        var boxes = Enumerable.Range(0, 3).Select(i => Box(column, 10 + i, 10)).ToList();
        // Three boxes of 10 and two gaps of 2 make 34, so the third begins at 2 * (10 + 2) = 24.
        // Only distances from the column's own top are compared, so it does not matter where the
        // column ends up as it grows.
        Assert.That(Area(column).Height, Is.EqualTo(34));
        Assert.That(Area(boxes[2]).Y - Area(column).Y, Is.EqualTo(24));

        boxes[0].Object.SetActive(false);
        // Its gap has to go as well: 2 * 10 + 2 = 22.
        Assert.That(Area(column).Height, Is.EqualTo(22), "hidden ones take no room");
        // The last box is now the first. The hidden one between them takes neither room nor gap,
        // so the remaining box begins at 10 + 2 = 12.
        boxes[2].Object.siblingIndex = 0;
        Assert.That(Area(boxes[1]).Y - Area(column).Y, Is.EqualTo(12), "order counts");
        boxes[2].Object.Destroy();
        Assert.That(Area(column).Height, Is.EqualTo(10), "a destroyed one is gone at once");
        // The height is set directly on the box, in units. The column has to notice a change in a
        // child that was neither added nor removed.
        boxes[1].height = 30 * Ui.UnitsPerPixel;
        Assert.That(Area(column).Height, Is.EqualTo(30));
    }

    [Test]
    public void A_row_shares_what_is_left()
    {
        var row = Screen().Object.Element<HorizontalGroup>("Row", group =>
        {
            // Gaps are in units, so this is one pixel, while Put takes pixels.
            group.gap = 3;
            group.rect.Put(0, 0, 100, 20);
        });
        var wide = Box(row.rect, 0, 10);
        // Wishing for no width of its own but for a share of the rest, this box gets what the
        // other and the gap leave: 100 - 19 - 1 = 80. The narrow one therefore begins at 81.
        wide.Object.Add<LayoutWish>(wish =>
        {
            wish.width = 0;
            wish.stretchX = 1;
        });
        var narrow = Box(row.rect, 19, 10);
        Assert.That((Area(wide).Width, Area(narrow).X), Is.EqualTo((80, 81)));
    }

    [Test]
    public void A_grid_fills_its_width()
    {
        var grid = Screen().Object.Element<GridGroup>("Grid", group =>
        {
            // In pixels the cells are 10 wide, the gaps 2 and the padding 1. Of the 40 pixels 38
            // are left for cells: three need 34, four would need 46.
            group.cellSize = new(30, 30);
            group.gap = 6;
            group.padding = new(3);
            group.rect.pivot = Spot.Upper;
            group.rect.Put(0, 0, 40, 0);
            group.Object.Add<SizeFitter>();
        });
        var cells = Enumerable.Range(0, 7).Select(_ => Box(grid.rect, 1, 1)).ToList();
        // Seven cells at three a row need three rows: 3 * 10 + 2 * 2 and a padding of 1 above and
        // below make 36. The boxes' own size of 1 by 1 does not count.
        Assert.That(Area(grid.rect).Height, Is.EqualTo(36), "three a row");
        // The fifth cell is the middle one of the second row, so both of its coordinates are 1 +
        // 10 + 2 = 13.
        Assert.That(Area(cells[4]), Is.EqualTo(new Rectangle(13, 13, 10, 10)));
    }

    [Test]
    public void A_list_scrolls_within_its_bounds_and_to_what_is_selected()
    {
        var list = Screen().Object.Element<ScrollView>("List", view =>
        {
            view.rect.Put(0, 0, 50, 40);
            view.content = view.Object.Element("Content", rect =>
            {
                rect.pivot = Spot.Upper;
                rect.Put(0, 0, 50, 100);
            }).Get<UiRect>()!;
        });
        // 1 is the upper end and 0 the lower. The content is 100 high in a view of 40, so it can
        // travel 60 pixels, and half way is -30.
        Assert.That(list.positionY, Is.EqualTo(1));
        list.positionY = .5f;
        Assert.That(Area(list.content).Y, Is.EqualTo(-30));
        // Values out of range are held at the nearest end: -3 acts as 0, the full 60 pixels.
        list.positionY = -3;
        Assert.That(Area(list.content).Y, Is.EqualTo(-60));
        var first = list.content.Object.Element("First", rect => rect.Put(0, 5, 50, 10)).Get<UiRect>()!;
        // The list stands at its lower end, with the element above the visible part. It moves only
        // until the element's top, 5 pixels down the content, meets the top of the view, hence -5
        // and not 0.
        list.Show(first);
        Assert.That(Area(list.content).Y, Is.EqualTo(-5));
    }

    [TestCase(90, 0)]
    [TestCase(60, .5f)]
    public void A_folded_element_gets_narrow(float degrees, float share)
    {
        var element = Screen().Object.Element("Element", rect => rect.Put(0, 0, 20, 20)).Get<UiRect>()!;
        // The visible width follows the cosine of the angle: 60 degrees leave one half, 90 degrees
        // nothing. Seen edge-on, the element must not even contain its own middle, so it cannot be
        // hit.
        element.fold = new(0, degrees);
        Assert.That(element.Object.scale.X, Is.EqualTo(share).Within(1e-4));
        Assert.That(element.Contains(element.position), Is.EqualTo(share > 0));
    }

    private static Canvas Screen() => SceneObject.Make("Screen").Add<Canvas>();

    /// <summary>
    /// The column is given no height. SizeFitter takes it from the children, which is what the
    /// tests read back.
    /// </summary>
    private static UiRect Column(float gap) => Screen().Object.Element<VerticalGroup>("Column", group =>
    {
        group.gap = gap * Ui.UnitsPerPixel;
        group.rect.Put(20, 30, 50, 0);
        group.Object.Add<SizeFitter>();
    }).rect;

    /// <summary>
    /// Width and height are in pixels. The place (0, 0) is only a beginning, as a group moves the
    /// box to its own spot.
    /// </summary>
    private static UiRect Box(UiRect parent, int width, int height) => parent.Object.Element("Box", rect => rect.Put(0, 0, width, height)).Get<UiRect>()!;

    /// <summary>Pixels of the picture from its upper left corner.</summary>
    private static Rectangle Area(UiRect of)
    {
        var (size, place) = (of.size, of.position);
        // A rect's position is where its pivot stands, in units and upwards, so the share of the
        // size beyond the pivot is taken off and y is turned over. 60 by 60 units with the pivot
        // in the middle at (60, 1020) give (60 - 30) / 3 = 10 and (1080 - 1020 - 30) / 3 = 10.
        var corner = new Vector2(place.X - size.X * of.pivot.X, Ui.size.Y - place.Y - size.Y * (1 - of.pivot.Y)) / Ui.UnitsPerPixel;
        return new((int)MathF.Round(corner.X), (int)MathF.Round(corner.Y),
            (int)MathF.Round(size.X / Ui.UnitsPerPixel), (int)MathF.Round(size.Y / Ui.UnitsPerPixel));
    }
}

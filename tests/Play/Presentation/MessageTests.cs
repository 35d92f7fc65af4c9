/// <summary>Short texts can be read: none covers another, and all go away.</summary>
public sealed class MessageTests : StageTests
{
    /// <summary>
    /// Counts active lines only. A line that has faded is switched off and kept, so it turns up
    /// just in a search with inactive: true.
    /// </summary>
    private static List<BubbleScreen> Lines => World.FindAll<BubbleScreen>();
    private static List<TextBubble> Bubbles => World.FindAll<TextBubble>();

    [Test]
    public void Lines_rise_below_each_other_also_in_pause_and_are_used_again()
    {
        game.State.SetPause(true);
        // Five texts but four lines, as the empty one makes none. The long text makes a line of
        // another height, so a fixed distance between lines wouldn't do.
        foreach (var text in new[] { "one", "", "two", string.Join(' ', Enumerable.Repeat("long", 20)), "four" }) GameUIMessages.DisplayText(text, Color.White);
        Assert.That(Lines.Select(line => line.Get<TextView>()!.color.A), Is.EqualTo([0, 0, 0, 0]));
        game.RunUntil(() =>
        {
            // Checked in each frame for neighbouring lines, as soon as the upper one can be seen
            // (alpha over 50 of 255). Their distance must exceed the upper line's own height, less
            // two pixels of tolerance.
            foreach (var (upper, lower) in Lines.Zip(Lines.Skip(1)).Where(pair => pair.First.Get<TextView>()!.color.A > 50))
                Assert.That(upper.y - lower.y, Is.GreaterThan(upper.height - 2 * Ui.UnitsPerPixel), lower.text);
            return Lines.Count == 0;
        }, within: 5);
        GameUIMessages.DisplayText("five", Color.White);
        // Still four objects, counting the switched-off ones: the fifth text took over a finished
        // line.
        Assert.That(World.FindAll<BubbleScreen>(inactive: true), Has.Count.EqualTo(4));
    }

    [Test]
    public void Each_line_that_is_on_its_way_makes_the_next_one_thirty_units_a_second_faster()
    {
        List<float> speeds = [];
        foreach (var text in new[] { "one", "two", "three" })
        {
            GameUIMessages.DisplayText(text, Color.White);
            game.Step();
            var (line, before) = (Lines[0], Lines[0].y);
            game.Run(.1f);
            // The way covered in a tenth of a second, times ten, is the speed in units a second.
            speeds.Add((line.y - before) * 10);
        }
        Assert.That(new[] { speeds[1] - speeds[0], speeds[2] - speeds[1] }, Is.EqualTo([30, 30]).Within(1));
    }

    [Test]
    public void Bubbles_of_one_moment_stand_in_a_column()
    {
        var place = game.Hero.Center;
        float HeightOfNext(float up)
        {
            GameUIMessages.DisplayBubbleText($"at {up}", place + new Vector2(up, up));
            var anchor = Bubbles.Single(bubble => bubble.text == $"at {up}").Get<UiRect>()!.lowerLeftAnchor;
            // The anchor is a share of the picture's height from below, while screen pixels count
            // from above, hence 1 - Y: an anchor of .75 is pixel 270. The result is the height
            // over the hero's centre in world units.
            return CameraView.main!.ToWorld(new(0, (1 - anchor.Y) * 1080)).Y - place.Y;
        }
        List<float> heights = [HeightOfNext(1), HeightOfNext(-1)];
        game.Run(1.4f);
        heights.Add(HeightOfNext(2));
        game.Run(.2f);
        heights.Add(HeightOfNext(-2));
        // The second bubble asks for -1 but is stacked .31 above the first, and the third, 1.4
        // seconds later, .31 above that. At 1.6 seconds the column is closed and the next bubble
        // stands at its own -2. The third bubble came just .2 seconds before, so a new bubble
        // doesn't prolong its column.
        Assert.That(heights, Is.EqualTo([1, 1.31f, 1.62f, -2]).Within(.01f));
    }

    [Test]
    public void A_bubble_types_itself_in_pause_but_grows_waits_and_fades_only_in_play()
    {
        game.State.SetPause(true);
        // An empty text must make no bubble, or Single below would throw.
        GameUIMessages.DisplayBubbleText("", game.Hero.Center);
        GameUIMessages.DisplayVFXText("Poisoned", Color.Red, game.Hero.Center + new Vector2(4, 0));      // over nobody
        var (label, ground) = (Bubbles.Single().Object.GetBelow<TextView>()!, Bubbles.Single().Object.GetBelow<Image>()!);
        float width = ground.rect.width;
        game.Run(.1f);
        Assert.That(label.shownLength, Is.InRange(1, 5));
        game.Run(3);
        // All eight letters have been typed during the pause, yet the ground is as wide as at the
        // start.
        Assert.That((label.shownLength >= 8, label.color, ground.rect.width), Is.EqualTo((true, Color.Red, width)));
        game.State.SetPause(false);
        game.Run(.25f);
        // Growth goes from 1 to 4/3 of the width; after .25 seconds of play half of it is done: 1
        // + 1/6 = 7/6.
        Assert.That(ground.rect.width / width, Is.EqualTo(7 / 6f).Within(.03f));
        game.Run(.3f);
        Assert.That(ground.rect.width / width, Is.EqualTo(4 / 3f).Within(.001f));
        game.Run(.7f);
        Assert.That(((int)label.color.R, (int)label.color.G, label.color.A is > 100 and < 160), Is.EqualTo((255, 0, true)));
        // Without the ground, the translucent pieces left in the picture are those of the text, so
        // one alpha among them means that they fade together.
        ground.enabled = false;
        Assert.That(new Drawn().Select(piece => piece.color.A).Where(alpha => alpha < 255).Distinct(),
            Is.EqualTo([label.color.A]), "letters and outline fade alike");
        game.RunUntil(() => Bubbles.Count == 0, within: .4f);
    }

    [Test]
    public void A_column_begins_above_a_remark_and_below_the_pictures_edge()
    {
        GameUIMessages.DisplayUnitText("I knew all the lines.", Color.White, game.Hero.Object);
        game.Run(.1f);
        var remark = World.Find<UIUnitMessage>()!.area;
        // Areas of messages count pixels upwards, the screen counts them downwards, so Y is turned
        // over before scaling. The bubble is thus asked for in the middle of the remark.
        var inside = CameraView.main!.ToWorld(new Vector2(remark.Center.X, Ui.pixels.Y - remark.Center.Y) * Ui.scale);
        GameUIMessages.DisplayBubbleText("400 in cash", inside);
        // As Y grows upwards here, Bottom, the larger Y, is the remark's upper edge. One pixel is
        // allowed for rounding.
        Assert.That(Bubbles.Single().Get<UiRect>()!.position.Y, Is.GreaterThanOrEqualTo((remark.Bottom - 1) * Ui.UnitsPerPixel));

        game.RunUntil(() => Bubbles.Count == 0, within: 5);
        game.Run(1);
        // Screen point zero is the upper left corner; a bubble there has to be moved down by at
        // least a line's height.
        GameUIMessages.DisplayBubbleText("Immune to poison", CameraView.main.ToWorld(Vector2.Zero));
        game.Run(1);
        Assert.That(Bubbles.Single().Get<UiRect>()!.position.Y, Is.LessThan(Ui.size.Y - Theme.LineHeight * Ui.UnitsPerPixel));
    }

    [Test]
    public void Bubbles_cover_neither_a_remark_that_came_between_them_nor_an_older_column()
    {
        var place = game.Hero.Center;
        GameUIMessages.DisplayBubbleText("one", place);
        GameUIMessages.DisplayUnitText("I knew all the lines.", Color.White, game.Hero.Object);
        // The pauses add up to about .3, .4, 1.3, 1.6 and 1.8 seconds after "one". The last two
        // texts therefore come when the first column is closed, while its bubbles may still be
        // showing.
        foreach (var (pause, text) in new[] { (.3f, "two"), (.1f, "three"), (.9f, "four"), (.3f, "five"), (.2f, "six") })
        {
            game.Run(pause);
            GameUIMessages.DisplayBubbleText(text, place);
            game.Step();
            var newest = Bubbles.Single(bubble => bubble.text == text).area;
            var others = Bubbles.Where(bubble => bubble.text != text).Select(bubble => bubble.area);
            Assert.That(others.Append(World.Find<UIUnitMessage>()!.area).Where(newest.Intersects), Is.Empty, text);
        }
    }

    [Test]
    public void A_remark_makes_way_for_a_bubble_when_its_speaker_falls()
    {
        var speaker = SceneObject.Make("Speaker", at: game.Hero.Center + new Vector2(3, 1));
        GameUIMessages.DisplayUnitText("I knew all the lines.", Color.White, speaker);
        GameUIMessages.DisplayBubbleText("400 in cash", speaker.position - Vector2.UnitY);
        for (int i = 0; i < 60; i++)
        {
            game.Step();
            Assert.That(World.Find<UIUnitMessage>()!.area.Intersects(Bubbles.Single().area), Is.False, $"{i}");
            // After 60 frames the speaker has sunk 1.8 units, from one unit above the bubble's
            // place to below it, so the remark has to get past the bubble on the way.
            speaker.position -= new Vector2(0, .03f);
        }
    }

    [TestCase(-.05f), TestCase(.03f)]
    public void A_remark_keeps_its_place_below_a_new_bubble_while_the_camera_moves(float unitsPerFrame)
    {
        var speaker = SceneObject.Make("Speaker", at: game.Hero.Center + new Vector2(3, 0));
        GameUIMessages.DisplayUnitText("I knew all the lines.", Color.White, speaker);
        Walk(frames: 5);
        GameUIMessages.DisplayBubbleText("400 in cash", speaker.position);
        Walk(frames: 25);

        void Walk(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                // The speaker stands still; moving the hero moves the camera, and so the speaker's
                // head wanders over the picture.
                game.Hero.Object.position += new Vector2(0, unitsPerFrame);
                game.Step();
                // The head's height in interface pixels from below, to match the remark's area,
                // whose Y is its lower edge.
                float head = Ui.pixels.Y - CameraView.main!.ToScreen(speaker.position).Y / Ui.scale;
                Assert.That(World.Find<UIUnitMessage>()!.area.Y, Is.EqualTo(head).Within(2));
            }
        }
    }

    [Test]
    public void No_bubble_is_lost_when_many_come()
    {
        for (int i = 0; i < 11; i++) GameUIMessages.DisplayBubbleText($"{i}", game.Hero.Center);
        // Counts distinct texts, not objects, so a bubble that is reused too early and overwritten
        // would be missed here.
        Assert.That(Bubbles.Select(bubble => bubble.text).Distinct().Count(), Is.EqualTo(11));
    }

    /// <summary>
    /// A closed bracket comes as one step, "[E]". Without its closing half the bracket is a letter
    /// like the others, so the typing doesn't hang or skip.
    /// </summary>
    [TestCase("Use [E]", "U|Us|Use|Use |Use [E]"), TestCase("a[b", "a|a[|a[b")]
    public void Names_of_keys_are_typed_at_once(string text, string steps)
    {
        var typewriter = new Typewriter(text, .02f);
        List<string> typed = [];
        game.RunUntil(() =>
        {
            // Update tells whether the text has grown, so frames between two letters add nothing
            // to the list.
            if (typewriter.Update()) typed.Add(typewriter.text);
            return typewriter.complete;
        }, within: 1);
        Assert.That(string.Join('|', typed), Is.EqualTo(steps));
    }
}

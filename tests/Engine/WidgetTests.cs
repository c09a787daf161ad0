/*
 * Tries widgets, text, pictures and landscapes on a Stage, by touch and by sight. Small node trees
 * are tapped, dragged or scrolled, and callbacks write into one list that is compared with the
 * expected order. Drawing is checked by taking a picture of the world and reading its pixels,
 * where the world's Backdrop colour marks spots that nothing has covered. The visual at the end
 * throws when drawn and is then switched off, so its Enabled flag also tells whether it was drawn
 * at all.
 */
namespace Kestova.Tests.Engine;

public class WidgetTests
{
    readonly Stage stage = new();
    readonly List<string> told = [];

    [Fact]
    public void One_toggle_of_a_group_is_on_whoever_changes_it()
    {
        var group = new Node("group");
        for (var i = 0; i < 3; i++)
        {
            // A copy for each round: the callback runs after the loop, and all rounds of a for
            // loop share one i, which would be 3 by then.
            var name = $"{i}";
            var toggle = new Toggle { Group = group, OnMark = new Node("on") };
            toggle.Changed.Add(on => told.Add($"{name} {(on ? "on" : "off")}"));
            group.Add(new Node(name) { Position = new(i * 200, 0), With = { new Shape(), toggle, toggle.OnMark } });
        }
        stage.Add(group);
        stage.Tap("group/0");
        // A second tap turns the toggle off again, so a group may also have none on.
        stage.Tap("group/0");
        group[2].Get<Toggle>()!.IsOn = true;
        Assert.Equal(["0 on", "0 off", "2 on"], told);
        Assert.Equal([false, false, true], group.Children.Select(c => c["on"].Shown));
    }

    /// <summary>
    /// Gives a view of 400 with rows of 100, so four rows show at once. The content starts at
    /// height 0 and gets its real height from the Column, which is why a frame runs before the view
    /// is handed out.
    /// </summary>
    ScrollView List(int rows)
    {
        var content = new Node("content") { Size = new(300, 0), With = { new Column { FitHeight = true, Spacing = Vector2.Zero } } };
        for (var i = 0; i < rows; i++) content.Add(Row(i));
        var view = new ScrollView { Content = content };
        stage.Add(new Node("view") { Size = new(300, 400), With = { new Shape(), new Mask(), view, content } });
        stage.Frame();
        return view;
    }

    Node Row(int i)
    {
        var button = new Button();
        button.Clicked.Add(() => told.Add($"row {i}"));
        return new($"row {i}") { Size = new(300, 100), With = { new Shape(), button } };
    }

    [Fact]
    public void A_list_begins_at_its_top_also_when_it_is_filled_later_and_stays_within_its_ends()
    {
        var view = List(0);
        for (var i = 0; i < 10; i++) view.Content!.Add(Row(i));
        stage.Run(1);
        // The view reaches from 200 above its middle to 200 below, so 150 up is the centre of the
        // top row and 150 down that of the bottom one. After scrolling by -2 the third row is on
        // top.
        stage.Tap(view.Node.FromHere(new(0, 150)));
        stage.World.Scroll(view.Node.Middle, new(0, -2));
        stage.Tap(view.Node.FromHere(new(0, 150)));
        // Ten rows of 100 in a view of 400 leave 600 to scroll. Twenty more steps ask for far more
        // than that, so the list has to stop with row 9 at the bottom and Position.Y at 0.
        for (var i = 0; i < 20; i++) stage.World.Scroll(view.Node.Middle, new(0, -1));
        stage.Tap(view.Node.FromHere(new(0, -150)));
        Assert.Equal(["row 0", "row 2", "row 9"], told);
        Assert.Equal(0, view.Position.Y);
    }

    [Fact]
    public void A_dragged_list_taps_nothing_and_comes_back_from_beyond_its_end()
    {
        var view = List(10);
        stage.Drag(view.Node.FromHere(new(0, -100)), view.Node.FromHere(new(0, 100)));
        // The drag takes 200 of the 600 that can be scrolled, a third of the way from 1 at the top
        // to 0 at the end, so about .67 is left.
        Assert.InRange(view.Position.Y, .4f, .8f);
        // Two more drags of 340 bring the sum to 880, well past the end at 600. The list needs the
        // time that follows to come back.
        stage.Drag(view.Node.FromHere(new(0, -150)), view.Node.FromHere(new(0, 190)));
        stage.Drag(view.Node.FromHere(new(0, -150)), view.Node.FromHere(new(0, 190)));
        stage.Run(2);
        Assert.Equal(0, view.Position.Y, .001f);
        Assert.Empty(told);
    }

    [Fact]
    public void A_list_follows_the_finger_also_when_the_touched_row_goes()
    {
        var view = List(10);
        var at = view.Node.Middle;
        stage.World.PointerDown(at);
        stage.World.PointerMove(at + new Vector2(0, 50));
        // The row under the finger goes in the middle of the drag. The list must not depend on it
        // for the moves that follow.
        stage.World.Touched(at + new Vector2(0, 50))!.Destroy();
        var before = view.Position.Y;
        stage.World.PointerMove(at + new Vector2(0, 150));
        Assert.NotEqual(before, view.Position.Y);
        view.Node.Restart();
        // The finger is lifted after the view was restarted in mid-drag. Nothing is asserted here;
        // it only must not throw.
        stage.World.PointerUp(at);
    }

    /// <summary>
    /// Tags that are never closed or that cross each other vanish from the text, while signs that
    /// form no tag stay. An escaped "&amp;lt;b&gt;" is not taken for a tag and comes out as
    /// "&lt;b&gt;".
    /// </summary>
    [Theory]
    [InlineData("<b>open", "open")]
    [InlineData("<b><i>big</b> cat</i>", "big cat")]
    [InlineData("1 < 2 > </> <3", "1 < 2 > </> <3")]
    [InlineData("a < b > c", "a < b > c")]
    [InlineData("&lt;b>&amp;", "<b>&")]
    public void Tags_that_are_not_closed_in_order_never_show(string text, string shown) => Assert.Equal(shown, RichText.Plain(text));

    [Fact]
    public void Painting_beside_a_sheet_or_after_its_end_does_nothing()
    {
        var sheet = stage.Add(new Sheet());
        // Writing outside the sheet is dropped and reading there gives a clear colour, so callers
        // needn't check their bounds. The calls after Destroy must simply not throw.
        sheet[-5, 99999] = Color.Red;
        Assert.Equal(Color.Clear.A, sheet[-5, 99999].A);
        sheet.Node.Destroy();
        sheet.Stroke(new(1, 1), new(5, 5), 3, Color.Red);
        sheet.Clear();
    }

    [Theory]
    [InlineData("Where is the hippopotamus?", 220, 300)]
    [InlineData("Good morning, grandmother! How are you today?", 300, 120)]
    [InlineData("This is a <b>watermelon</b>, isn't it?", 180, 200)]
    [InlineData("banana", 180, 200)]
    [InlineData("长颈鹿在吃高高的树上的叶子。", 160, 200)]
    public void Text_fits_its_box_and_no_word_is_cut(string text, float width, float height)
    {
        var label = new Label(text, 90);
        stage.Add(new Node("box") { Size = new(width, height), With = { label } });
        var block = label.Laid();
        Assert.InRange(block.MeasuredWidth, 1, width + 1);
        Assert.InRange(block.MeasuredHeight, 1, height + 1);
        var plain = RichText.Plain(text);
        // A line that starts between two ASCII letters has cut a word. Chinese characters are not
        // ASCII, so a break between them passes. Line starts count in the text without its tags,
        // hence plain.
        foreach (var line in block.Lines.Skip(1))
            Assert.False(char.IsAsciiLetter(plain[line.Start - 1]) && char.IsAsciiLetter(plain[line.Start]), $"cut at \"{plain[line.Start..]}\"");
    }

    [Fact]
    public void A_name_that_is_too_long_ends_in_dots_and_can_still_be_read()
    {
        // The font may shrink from 50 to 30 but no further, and without wrapping there is no
        // second line, so what is still too wide has to be cut. The lower bound of 200 makes sure
        // that enough of the name is left.
        var label = new Label("Alexandra Elizabeth Wang-Chen", 50) { Wrap = false, MinSize = 30 };
        stage.Add(new Node("box") { Size = new(330, 70), With = { label } });
        var block = label.Laid();
        Assert.InRange(block.MeasuredWidth, 200, 331);
        Assert.Equal(30, block.StyleRuns[0].Style.FontSize);
    }

    [Fact]
    public void A_link_is_found_where_its_words_stand()
    {
        // The cat is one character to the eye but two chars in a string, so a link whose place is
        // counted in the wrong unit would be off. The box reaches from -300 to 300: -270 hits
        // "Tap", 0 hits "here" and 270 lies beyond the text.
        var label = new Label("Tap 🐱 <link=cat>here</link>", 80) { Align = Align.Left };
        stage.Add(new Node("text") { Size = new(600, 100), With = { label } });
        Assert.Equal([null, "cat", null], new[] { -270, 0, 270 }.Select(x => label.LinkAt(new(x, 0))));
    }

    [Fact]
    public void What_cannot_be_drawn_is_switched_off_and_the_rest_still_shows()
    {
        stage.ExpectsErrors = true;
        var bad = stage.Add(new Broken());
        stage.Add(new Node { Size = new(960, 540), With = { new Shape { Color = Color.Green } } });
        // The second picture shows that the visual is not tried again, as there is still a single
        // complaint after it.
        for (var i = 0; i < 2; i++)
            using (var picture = SkiaSharp.SKBitmap.FromImage(stage.World.Picture(64, 36)))
                Assert.Equal((SkiaSharp.SKColor)Color.Green, picture.GetPixel(32, 18));
        Assert.False(bad.Enabled);
        Assert.Single(stage.Complaints);
    }

    [Fact]
    public void What_a_landscape_hides_is_drawn_as_soon_as_it_moves_aside()
    {
        stage.ExpectsErrors = true;
        var below = stage.Add(new Broken());
        var landscape = stage.Add(new Node { With = { new Node { With = { new Backdrop(Place.Sea) } }.Fill() } }.Fill());
        stage.World.Picture(64, 36).Dispose();
        // Still enabled means it was never drawn, as its Draw throws. Once the landscape has moved
        // by 40 it no longer covers everything, and the next picture reaches the visual.
        Assert.True(below.Enabled);
        landscape.Position = new(40, 0);
        stage.World.Picture(64, 36).Dispose();
        Assert.False(below.Enabled);
    }

    [Fact]
    public void Every_place_is_painted_whole_at_any_hour_and_in_any_weather()
    {
        foreach (var place in Enum.GetValues<Place>())
            foreach (var mood in new[] { Mood.Day, Mood.Evening | Mood.Rain, Mood.Night | Mood.Snow })
            {
                stage.Add(new Node { With = { new Backdrop(place, mood) } }.Fill());
                using var picture = SkiaSharp.SKBitmap.FromImage(stage.World.Picture(64, 36));
                // One pixel in the world's own colour would be a hole in the landscape.
                Assert.DoesNotContain((SkiaSharp.SKColor)stage.World.Backdrop, picture.Pixels);
            }
        Assert.Empty(stage.Complaints);
    }

    [Theory]
    [InlineData(Place.Street), InlineData(Place.Garden), InlineData(Place.Hills), InlineData(Place.Park), InlineData(Place.Beach), InlineData(Place.Snow), InlineData(Place.Castle), InlineData(Place.Space)]
    public void Neighbouring_parts_show_the_same_kind_of_place_in_another_town(Place place)
    {
        // The title decides which version of a place is drawn, so it is set before each picture.
        // The bitmap is disposed at the end of each round; only the array of its pixels is kept.
        SkiaSharp.SKColor[][] seen = [.. new[] { "C4_L08_V1", "C4_L08_V2", "C4_L09_V2" }.Select(part =>
        {
            stage.World.Title = part;
            stage.Add(new Node { With = { new Backdrop(place) } }.Fill());
            using var picture = SkiaSharp.SKBitmap.FromImage(stage.World.Picture(160, 90));
            return picture.Pixels;
        })];
        // Compares the first with the second and the second with the third. Of 14,400 pixels at
        // least 1,000 must differ by more than 12 in green and blue together.
        foreach (var (one, next) in seen.Zip(seen.Skip(1))) Assert.InRange(one.Zip(next).Count(p => Math.Abs(p.First.Green - p.Second.Green) + Math.Abs(p.First.Blue - p.Second.Blue) > 12), 1000, int.MaxValue);
    }

    [Fact]
    public void What_emoji_lack_is_a_picture_by_its_name()
    {
        Assert.All(new Sprite[] { "harp", "harp #57C568", "🎺" }, picture => Assert.Equal(new(256, 256), picture.Size));
        Assert.NotEqual(((Sprite)"harp").Png(), ((Sprite)"harp #57C568").Png());
        Assert.True(((Sprite)"nowhere to be seen").IsMissing);
    }

    [Fact]
    public void A_drawing_goes_before_the_plain_picture_of_its_name_unless_that_gets_a_colour()
    {
        // The size tells where a picture came from: 384 for a drawing, 256 for the plain picture.
        // With a colour added to its name, bamboo falls back to the plain one.
        Assert.All(new Sprite[] { "towel", "bamboo", "rubber-boots" }, picture => Assert.Equal(new(384, 384), picture.Size));
        Assert.Equal(new(256, 256), ((Sprite)"bamboo #57C568").Size);
        // It is cut out, as emoji are.
        Assert.Equal((0, 255), (((Sprite)"towel").ColorAt(0, 0).A, ((Sprite)"towel").ColorAt(.5f, .5f).A));
    }

    [Theory]
    [InlineData(640, 360)]
    [InlineData(501, 333)]
    public void A_landscape_that_has_grown_is_as_sharp_as_one_that_was_always_so_large(int width, int height)
    {
        var landscape = stage.Add(new Node { Scale = new(.2f, .2f), With = { new Backdrop(Place.Street) } }.Fill());
        Seen().Dispose();
        landscape.Zoom = 1;
        Seen().Dispose();
        // The picture taken right after growing is not judged. Only after this time must every
        // pixel equal that of a landscape added at full size.
        stage.Run(.2f);
        using var grown = Seen();
        stage.Add(new Node { With = { new Backdrop(Place.Street) } }.Fill());
        using var always = Seen();
        Assert.Equal(always.Pixels, grown.Pixels);

        SkiaSharp.SKBitmap Seen() => SkiaSharp.SKBitmap.FromImage(stage.World.Picture(width, height));
    }

    [Fact]
    public void A_landscape_seen_from_near_has_no_holes_when_it_moves()
    {
        var near = stage.Add(new Node { Zoom = 1.6f, With = { new Backdrop(Place.Zoo) } }.Fill());
        using var before = Seen();
        near.Position += new Vector2(500, -250);
        using var aside = Seen();
        Assert.DoesNotContain((SkiaSharp.SKColor)stage.World.Backdrop, aside.Pixels);
        near.Position -= new Vector2(500, -250);
        using var after = Seen();
        // Coming back need not give the same pixels, but green may differ by no more than 2 of 255
        // on average.
        Assert.InRange(before.Pixels.Zip(after.Pixels, (one, other) => Math.Abs(one.Green - other.Green)).Average(), 0, 2);

        SkiaSharp.SKBitmap Seen() => SkiaSharp.SKBitmap.FromImage(stage.World.Picture(640, 360));
    }

    [Fact]
    public void A_level_line_is_seen_like_any_other()
    {
        // The path itself has no height, so bounds taken without the width of its stroke would be
        // empty and the line could be skipped as nothing to draw.
        stage.Add(Kestova.Lessons.Scenic.Stroke("M -500 0 H 500", 120, Color.Red));
        using var picture = SkiaSharp.SKBitmap.FromImage(stage.World.Picture(64, 36));
        Assert.NotEqual((SkiaSharp.SKColor)stage.World.Backdrop, picture.GetPixel(32, 18));
    }

    [Fact]
    public void A_landscape_can_shrink_to_nothing()
    {
        var landscape = stage.Add(new Node { With = { new Backdrop(Place.Street) } }.Fill());
        // Across 640 pixels these sizes come to about 6 pixels, a quarter of a pixel, next to
        // nothing and exactly nothing. An exception while drawing would turn up among the
        // complaints.
        foreach (var size in new[] { .01f, .0004f, .000005f, 0 })
        {
            landscape.Zoom = size;
            stage.World.Picture(640, 360).Dispose();
        }
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void What_takes_the_size_of_its_content_comes_to_rest()
    {
        for (var i = 0; i < 40; i++)
            stage.Add(new Node { Size = new(i * 7.3f, i * 3.1f), With = { new Column { FitWidth = true, FitHeight = true, Padding = new(i * .7f, i * .3f) }, new Node { Size = new(i * 1.7f, i * 2.3f) } } });
        stage.Add(new Node { With = { new Row { FitWidth = true }, new Node { With = { new Label("点这里 hello"), new FitText { MaxWidth = 100 } } } } });
        stage.Run(.2f);
        // By now the layout has had time to settle. If sizes kept answering each other, by
        // rounding for instance, the count would go on rising.
        var changes = stage.World.Changes;
        stage.Run(.2f);
        Assert.Equal(changes, stage.World.Changes);
    }

    sealed class Broken : Visual
    {
        protected internal override void Draw(SkiaSharp.SKCanvas canvas, SkiaSharp.SKRect box, float opacity)
        {
            // Leaves a Save without its Restore and an empty clip behind, so whatever is drawn
            // later shows only if the caller puts the canvas back in order.
            canvas.Save();
            canvas.ClipRect(new());
            throw new InvalidOperationException("no paint");
        }
    }
}

/*
 * Drives widgets as a child would, with taps, drags, keys and passing time, and checks what they
 * report, show or paint. Small subclasses such as Board and Typed write down the callbacks they
 * get, and Button builds the nodes that set these off. Pens are put on the stage by Canvas and
 * read through IsPainted. A test has to run a frame or some time between adding a node and using
 * it, and most painting checks depend on the strokes made before them.
 */
using Kestova.Lessons;

namespace Kestova.Tests.Lessons;

/// <summary>Buttons that report, and pens that paint.</summary>
public class WidgetTests
{
    readonly Stage stage = new();

    /// <summary>
    /// Writes down the number found in sel_Idx or slot_Idx at the moment of the callback, so a
    /// button must store its idx there before it calls.
    /// </summary>
    sealed class Board : C2_Level
    {
        public readonly List<string> Heard = [];
        public override void OnClick_Sel_Btn() => Heard.Add($"choice {sel_Idx}");
        public override void OnClick_Slot_Btn() => Heard.Add($"slot {slot_Idx}");
    }

    /// <summary>
    /// Joins the handed-in words with bars, so that an empty field still shows as a gap, as in
    /// "a||c".
    /// </summary>
    sealed class Typed : InputFieldPart
    {
        public string Heard = "";
        public override void OnClick_Submit_Btn() => Heard = $"{idx}: {string.Join('|', temp)}";
    }

    static Node Button(string name, float x, IndexButton widget) => new(name)
    {
        Position = new(x, 0),
        With = { new Shape(), new Button(), widget, new Node("wrong") { Active = false } },
    };

    [Fact]
    public void Buttons_tell_their_number_and_flash_their_sign()
    {
        var board = new Board();
        var choice = new C_Btn_Sel { idx = 3 };
        stage.Add(new Node("part") { With = { board, Button("choice", -300, choice), Button("slot", 300, new C_Btn_Slot { idx = 1 }) } });
        // Before the first tap both numbers are -1, so that none is mistaken for choice 0.
        Assert.Equal((-1, -1), (board.sel_Idx, board.slot_Idx));
        stage.Frame();
        stage.Tap("choice");
        stage.Tap("slot");
        Assert.Equal(["choice 3", "slot 1"], board.Heard);

        choice.x_Obj = stage["choice"]["wrong"];
        choice.Wrong_Disappear();
        stage.Run(.3f);
        // The second call comes .3 seconds after the first. The sign is still up right after it
        // but gone .25 seconds later, so repeated calls don't hold it.
        choice.Wrong_Disappear();
        Assert.True(choice.x_Obj.Shown);
        stage.Run(.25f);
        Assert.False(choice.x_Obj.Shown);
    }

    [Fact]
    public void Late_marks_come_in_their_time()
    {
        // One mark starts hidden and the other starts active, yet both must stay out of sight
        // until the delay of one second is over.
        Component[] widgets = [new C_ShowRight { delay = 1 }, new C_delayRightShow { delay = 1 }];
        Node[] marks = [new("right") { Active = false }, new("right")];
        foreach (var (widget, mark) in widgets.Zip(marks)) stage.Add(new Node { With = { widget, mark } });
        stage.Run(.9f);
        Assert.DoesNotContain(marks, m => m.Shown);
        stage.Run(.2f);
        Assert.All(marks, m => Assert.True(m.Shown));
        foreach (var widget in widgets) widget.Enabled = false;
        // Switching the widgets off hides the first mark again but leaves the second as it is.
        Assert.Equal([false, true], marks.Select(m => m.Shown));
    }

    [Fact]
    public void Typed_words_are_handed_in_together()
    {
        var part = new Typed();
        Node[] fields = [.. Enumerable.Range(0, 3).Select(i => new Node($"field {i}") { Position = new(i * 200 - 400, 200), With = { new InputField() } })];
        stage.Add(new Node("part") { With = { part, fields, Button("submit", 0, new C_Btn_Submit { idx = 4, lineEdit = fields }) } });
        stage.Frame();
        stage.Type("field 0", "a");
        stage.Type("field 2", "c");
        stage.World.KeyDown(Key.Enter);
        // Enter hands in nothing while a visible field is empty, here field 1.
        Assert.Equal("", part.Heard);
        // A field that waits for its own question doesn't count.
        fields[1].Hide();
        stage.World.KeyDown(Key.Enter);
        Assert.Equal("4: a||c", part.Heard);
        fields[1].Show();
        part.Heard = "";
        // Unlike Enter, the button hands in the words even with a visible field left empty. Heard
        // was cleared above, so the text can only come from this tap.
        stage.Tap("submit");
        Assert.Equal("4: a||c", part.Heard);
        stage.Type("field 1", "b");
        stage.World.KeyDown(Key.Enter);
        Assert.Equal("4: a|b|c", part.Heard);
    }

    /// <summary>
    /// The frame after adding lets the pen get ready before a test draws on it.
    /// </summary>
    WritePen Canvas(WritePen pen)
    {
        stage.Add(new Node("canvas") { With = { pen } }.Fill());
        stage.Frame();
        return pen;
    }

    /// <summary>
    /// Takes pixels of the sheet, not stage units: a tap at (600, 400) is looked up at (300, 200).
    /// </summary>
    bool IsPainted(WritePen pen, int x, int y) => pen.Node.Get<Sheet>()![x, y].A > 0;

    [Fact]
    public void Strokes_are_whole_and_end_with_the_finger()
    {
        var pen = Canvas(new WritePen());
        stage.Tap(new Vector2(20, 20));
        // Two stage units are one pixel, and a radius of 2 a square of 4.
        var painted = from x in Enumerable.Range(0, 20) from y in Enumerable.Range(0, 20) where IsPainted(pen, x, y) select (x, y);
        Assert.Equal([.. from x in Enumerable.Range(8, 4) from y in Enumerable.Range(8, 4) select (x, y)], painted);

        stage.Drag(new Vector2(200, 400), new Vector2(1000, 400));
        Assert.All(Enumerable.Range(100, 400), x => Assert.True(IsPainted(pen, x, 200)));
        // This pixel lies halfway between the tap at (10, 10) and the start of the drag at (100,
        // 200). Paint here would mean that the two strokes were joined.
        Assert.False(IsPainted(pen, 55, 105));
        // A second finger, or a palm, leaves no mark.
        stage.World.PointerDown(new(100, 700));
        stage.Frame();
        stage.World.PointerDown(new(900, 900), 1);
        stage.Frame();
        stage.World.PointerUp(new(100, 700));
        // The middle pixel is halfway between the two fingers, so it would show a line drawn from
        // one to the other.
        Assert.Equal((true, false, false), (IsPainted(pen, 50, 350), IsPainted(pen, 250, 400), IsPainted(pen, 450, 450)));
        pen.IsEraser = true;
        stage.Tap(new Vector2(600, 400));
        Assert.False(IsPainted(pen, 300, 200));
        pen.ClearTexture();
        Assert.False(IsPainted(pen, 200, 200));

        pen.IsEraser = false;
        // The pixel under the next tap was just cleared, so it stays empty only if the cover keeps
        // the tap from the pen.
        stage.Add(Make.Cover("menu", Color.White));
        stage.Tap(new Vector2(400, 400));
        Assert.False(IsPainted(pen, 200, 200));
    }

    [Fact]
    public void A_pen_shows_how_to_write_in_one_stroke_of_its_own()
    {
        // The points are in stage units, so the corner at (300, 300) is pixel (150, 150). The two
        // pixels checked below lie on the second and third legs.
        var pen = Canvas(new WritePen { posList = [new(100, 100), new(300, 100), new(300, 300), new(500, 300), new(500, 500)] });
        var showing = pen.Run(pen.ShowAutoDraw());
        stage.Run(.24f);
        Assert.False(showing.IsOver);
        stage.Run(.03f);
        Assert.True(showing.IsOver);
        Assert.True(IsPainted(pen, 150, 100) && IsPainted(pen, 200, 150));
        stage.Tap(new Vector2(900, 500));
        // Halfway between the end of the shown stroke at pixel (250, 250) and the tap at (450,
        // 250), so the child's stroke must not start from the shown one.
        Assert.False(IsPainted(pen, 350, 250));
    }

    [Fact]
    public void A_pen_takes_neither_taps_nor_the_mouse_pointer_away()
    {
        var (tip, taps) = (new Node("tip") { With = { new Shape() } }, 0);
        var pen = new MouseDraw { penPointer = tip };
        var canvas = stage.Add(new Node { Active = false, With = { pen } }.Fill());
        // Clearing must also work before the canvas has been shown for the first time.
        pen.ClearTexture();
        var pot = stage.Add(Button("pot", 0, new C_Match_Btn()));
        pot.Get<Button>()!.Clicked.Add(() => taps++);
        stage.Add(tip);
        canvas.Show();
        stage.Frame();
        // During a demonstration the child's pen is off.
        pen.Enabled = false;
        pen.TogglePenPointerVisibility(true);
        // The tip was added last and now lies right over the pot, so the tap counts only if the
        // tip lets it through.
        tip.PointAt(pot.Middle);
        stage.Tap(pot);
        Assert.Equal((1, true, false), (taps, tip.Shown, stage.World.Desk.ShowsPointer));
        canvas.Destroy();
        // The canvas hid the mouse pointer in favour of the tip, so it must give the pointer back
        // when it is destroyed.
        Assert.True(stage.World.Desk.ShowsPointer);
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void A_line_joins_neighbours_in_a_row()
    {
        var line = new Line();
        // The line sits one node below its cell, so LineCtrl has to go up to the row to find the
        // neighbour. The points count from the line itself.
        stage.Add(new Node { Size = new(1000, 300), With = { new Row(), new Node { With = { new Node { With = { line, new LineCtrl() } } } }, new Node() } });
        stage.Frame();
        Assert.Equal([Vector2.Zero, new(120, 0)], line.Points);
    }

    [Fact]
    public void A_saved_picture_overwrites_none_and_stays_in_its_folder()
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            var pen = (MouseDraw)Canvas(new MouseDraw());
            // Three exports in quick succession are likely to get the same time in their names,
            // which is when a further digit must tell them apart.
            for (var i = 0; i < 3; i++) pen.ExportSketch(folder.FullName, "../cat");
            var saved = folder.GetFiles("*", SearchOption.AllDirectories);
            // A file that had left the folder through "../" or replaced another would be missing
            // from this count.
            Assert.Equal(3, saved.Length);
            Assert.All(saved, f => Assert.Matches(@"^\.\.cat_\d{6}_\d{6}( \d)?\.png$", f.Name));
            Assert.All(saved, f => Assert.Equal("Pixel Drawings", f.Directory!.Name));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void Only_who_follows_its_strokes_writes_a_letter()
    {
        var guide = new LetterGuide();
        stage.Add(new Node("paper") { Size = new(900, 700), With = { new Paper(), new Node("guide") { With = { guide } }.Fill(30) } });
        Canvas(new WritePen());
        foreach (var letter in "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789".Select(l => $"{l}").Append("May 20"))
        {
            guide.Text = letter;
            var begin = guide.Way[0];
            // To and fro and up and down over the whole stage, from anywhere or from the dot, and from the end to the beginning.
            var rows = Enumerable.Range(0, 14).Select(i => new Vector2(i % 2 == 0 ? 300 : 1600, 900 - i * 55)).ToArray();
            var columns = Enumerable.Range(0, 24).Select(i => new Vector2(500 + i * 40, i % 2 == 0 ? 1000 : 100)).ToArray();
            foreach (var scribble in new[] { rows, columns, [begin, .. rows.Where(p => p.Y < begin.Y)], [.. guide.Way.Reverse()] })
            {
                // Each point becomes four steps from the one before it, so a sweep from 300 to
                // 1600 passes 300, 625, 950 and 1275. Max lets the first point start from itself.
                stage.Draw([.. scribble.SelectMany((p, i) => Enumerable.Range(0, 4).Select(k => Vector2.Lerp(scribble[Math.Max(0, i - 1)], p, k / 4f)))]);
                Assert.False(guide.IsDone, $"a scribble is no {letter}");
            }
            guide.Text = letter;
            // A small finger shakes, is quick, and rests on its way.
            for (var strokes = 0; !guide.IsDone; strokes++)
            {
                Assert.True(strokes < 20, $"{letter} can't be written");
                // Takes every third point, moves it by up to 12 sideways and 9 up or down, and
                // gives it twice as a rest. The way is read anew for each stroke, as a letter may
                // need several.
                stage.Draw([.. guide.Way.Where((_, i) => i % 3 == 0).Select((p, i) => p + new Vector2(i % 4 * 8 - 12, i % 3 * 9 - 9)).SelectMany(p => new[] { p, p })]);
            }
        }
    }

    [Theory]
    [InlineData(0, 9)]
    [InlineData(255, 0)]
    public void A_part_fades_out_behind_its_mask(byte opacity, float seconds)
    {
        var player = new LessonStage(new BuiltInContent([]));
        player.Services.Stays = true;
        var part = new C2_Level { disappear_maskImg = new Shape { Color = new(0, 0, 0, opacity) } };
        player.Add(new Node("part") { With = { part, new Node("mask") { With = { part.disappear_maskImg } } } });
        part.Fade_Lesson(1);
        player.Run(seconds);
        // A mask that starts clear takes more than 9 seconds to close, and the lesson waits for
        // it. One that is already opaque lets the lesson advance at once.
        Assert.Equal(seconds > 0 ? 0 : 1, player.Services.Advanced);
        player.Run(.2f);
        Assert.Equal(1, player.Services.Advanced);
    }
}

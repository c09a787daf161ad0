/*
 * Plays stories, songs, talks and small games on a simulated stage and checks when lines, pictures
 * and buttons come and go. Each test hands Play a function that builds the scene; Given passes it
 * to the stage as content, and silent clips from Lasting set the timing. The tests then move time
 * with Run, Until or Frame, press buttons or tap things, and read the subtitle and the shown
 * nodes. Services.Advanced counts how often a part has reported its end, so a value of 1 also
 * rules out a second report.
 */
using Kestova.Lessons;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>Stories keep their time, and what was left behind is never heard again.</summary>
public class TaleTests
{
    /// <summary>
    /// Ignores the key and calls the builder on each load, so a load gets a newly built tree and
    /// the key "tale" is only a name.
    /// </summary>
    sealed class Given(Func<Node> build) : ILessonContent
    {
        public Task<Node?> Load(string key, Action<float> progress) => Task.FromResult<Node?>(build());
    }

    static LessonStage Play(Func<Node> build)
    {
        var stage = new LessonStage(new Given(build));
        stage.Services.Stays = true;
        stage.Play("tale");
        return stage;
    }

    /// <summary>
    /// Silence at 1000 samples a second, so the length in seconds is the number of samples through
    /// 1000: 2 s takes 2000 samples. Only the length matters to the tests.
    /// </summary>
    static Clip?[] Lasting(params float[] seconds) => [.. seconds.Select(s => (Clip?)Clip.FromSamples($"{s} s", new float[(int)(s * 1000)], 1000))];

    /// <summary>
    /// The names count from 0, as the picture numbers of a song do, so "page 1" is the second one.
    /// </summary>
    static Node Pages(int count) => Group("", 0, 0, 100, 100, Enumerable.Range(0, count).Select(i => Group($"page {i}", 0, 0, 50, 50)));

    /// <summary>
    /// The part joins the node that already holds the pages, and that node is returned as the
    /// scene.
    /// </summary>
    static Node With(Part part, Node pages)
    {
        pages.Add(part);
        return pages;
    }

    /// <summary>
    /// These three give the same clips and lines to different kinds of part with a single page, so
    /// the differences in the table below come from the parts' own timing.
    /// </summary>
    static Node Frames(Clip?[] clips, params string[] lines) => With(new IntroModel { frames = [new() { contentList = lines, clipList = clips }] }, Pages(1));
    static Node Blocks(Clip?[] clips, params string[] lines) => With(new IntroGroup { data = [new() { txt = lines, sound = clips }] }, Pages(1));
    static Node Units(Clip?[] clips, params string[] lines) => With(new ContentModel_12_06 { contentUnits = [new() { sentenceList = lines, clipList = clips }] }, Pages(1));

    // When does each line begin, and when do the buttons come?
    public static TheoryData<string, Func<Node>, float[]> Times => new()
    {
        { "a clip for each line", () => Frames(Lasting(2, 1, 4), "a", "b", "c"), [.2f, 2.2f, 3.2f, 7.2f] },
        { "one clip for all lines", () => Frames(Lasting(6), "a", "b", "c"), [.2f, 2.2f, 4.2f, 6.2f] },
        { "more clips than lines", () => Frames(Lasting(6, 9, 9), "a", "b"), [.2f, 3.2f, 6.2f] },
        { "a unit", () => Units(Lasting(2, 1), "a", "b"), [.3f, 2.3f, 3.3f] },
        { "a block rests after each clip", () => Blocks(Lasting(1, 2), "a", "b"), [1, 2.5f, 5] },
        { "a block shares its clip by letters", () => Blocks(Lasting(4), "ab", "abcdef"), [1, 2, 5] },
        { "a block without lines", () => Blocks([]), [2.5f] },
    };

    [Theory, MemberData(nameof(Times))]
    public void Lines_have_their_time(string tale, Func<Node> build, float[] times)
    {
        var stage = Play(build);
        // The subtitle is taken as empty at first, so only a change away from that counts as a
        // line. The block without lines therefore leaves a single time, that of the buttons.
        var (began, last, heard) = (stage.World.Time, "", new List<double>());
        // The limit of 20 s ends the loop when the buttons don't come; the comparison below then
        // fails instead of the test hanging.
        while (!stage.Player.nextButtonObj!.Shown && stage.World.Time < began + 20)
        {
            stage.Frame();
            if (last == stage.Subtitle) continue;
            last = stage.Subtitle;
            heard.Add(stage.World.Time - began);
        }
        heard.Add(stage.World.Time - began);
        // The counts are compared first because Zip stops at the shorter list and would hide a
        // missing or extra line. Each time may be off by less than .15 s.
        Assert.True(heard.Count == times.Length && heard.Zip(times).All(t => Math.Abs(t.First - t.Second) < .15), $"{tale}: {string.Join(", ", heard.Select(h => $"{h:0.00}"))}");
    }

    [Fact]
    public void What_is_left_is_not_heard_any_more()
    {
        var stage = Play(() => With(new IntroModel { frames = [new() { contentList = ["a", "b"], clipList = Lasting(2, 2) }, new() { contentList = ["c", "d"], clipList = Lasting(3, 3) }] }, Pages(2)));
        stage.Run(2);
        // Leaves the first frame at 2 s, just before its second line is due at 2.2 s.
        stage.Player.Next();
        Assert.Equal("c", stage.Subtitle);
        stage.Run(2.5f);
        // By now 4.5 s have passed. Had the first frame gone on counting, "b" would have come at
        // 2.2 s and its buttons at 4.2 s.
        Assert.Equal(("c", false), (stage.Subtitle, stage.Player.nextButtonObj!.Shown));
        stage.Player.Refresh();
        // Without a new count from the refresh, "d" would have come during this run, as "c" lasts
        // 3 s and had already stood for 2.5 s.
        stage.Run(2.9f);
        Assert.Equal("c", stage.Subtitle);
        stage.Player.Previous();
        // Going back tells the first frame from its beginning: two clips of 2 s, so at 3.9 s the
        // second line stands and the buttons are still to come.
        stage.Run(3.9f);
        Assert.Equal(("b", false), (stage.Subtitle, stage.Player.nextButtonObj.Shown));
        stage.Run(.3f);
        Assert.True(stage.Player.nextButtonObj.Shown);
        stage.Player.Next();
        // The first press returns to the second frame, the next one leaves the last frame and ends
        // the part.
        stage.Player.Next();
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void Each_thing_is_marked_while_it_is_told_also_on_the_way_back()
    {
        Word[] words = [.. "abcde".Select(c => new Word($"{c}", "🍎", $"{c}!", ""))];
        var stage = Play(() => InGroups(words));
        stage.Run(2);
        // Each entry is a press and the word that must stand right after it, with no time run
        // between. The first press does nothing and checks the opening state.
        foreach (var (press, word) in new (Action, string)[]
        {
            (() => { }, "a"), (stage.Player.Next, "b"), (stage.Player.Next, "c"), (stage.Player.Next, "d"), (stage.Player.Previous, "c"), (stage.Player.Refresh, "c"),
            (stage.Player.Next, "d"), (stage.Player.Next, "e"), (stage.Player.Previous, "d"), (stage.Player.Previous, "c"), (stage.Player.Previous, "b"),
        })
        {
            press();
            Assert.Equal($"{word}!", stage.Subtitle);
            // Collects the shown marks of the whole part, so a mark left on an earlier word fails
            // the test as surely as a missing one.
            Assert.Equal([word], stage.Player.CurrentPart!.Node.Tree().Where(n => n.Name == "right" && n.Shown).Select(n => n.Parent!.Name));
        }
    }

    [Fact]
    public void Things_come_every_two_seconds_and_a_second_refresh_doubles_none()
    {
        Word[] words = [.. "abcde".Select(c => new Word($"{c}", "🍎", $"{c}!", ""))];
        var stage = Play(() => InGroups(words, appearing: true));
        // Lands shortly after the first thing has come, so each further run of 2 s meets the next
        // one.
        stage.Run(1.6f);
        foreach (var line in "abc")
        {
            Assert.Equal($"{line}!", stage.Subtitle);
            stage.Run(2);
        }
        stage.Player.Refresh();
        stage.Run(1);
        stage.Player.Refresh();
        // The first press has a lead of one second. If its count were still running, things would
        // come from both counts and the subtitle would be ahead of "a!" too early.
        stage.Run(1.5f);
        Assert.Equal("a!", stage.Subtitle);
        stage.Run(5);
        Assert.Equal("c!", stage.Subtitle);
        stage.Player.Next();
        Assert.Equal(("d!", true), (stage.Subtitle, stage["d"].Shown));
        // The step from "c" to "d" changes the group: "d" shows at once, and the things of the
        // group before can't be found any more.
        Assert.Null(stage.Find("a"));
    }

    [Fact]
    public void The_view_goes_where_the_talk_is_and_back_at_the_end()
    {
        // Each line carries the point to look at and the enlargement. The first points at the
        // cow's own place with 2, the last returns to the middle with 1.
        var stage = Play(() => LookCloser(Place.Farm, [Group("cow", 300, -200, 100, 100)], ("mei", "A cow.", 300, -200, 2), ("mei", "Bye!", 0, 0, 1)));
        stage.Run(3);
        // The cow has come to the centre of the stage at double size. Values are rounded because
        // the view gets there by arithmetic on floats.
        Assert.Equal((new(World.Width / 2, World.Height / 2), 2), (Vector2.Round(stage["cow"].Middle), MathF.Round(stage["Main"].Scale.X, 2)));
        stage.Player.Next();
        stage.Player.Next();
        // The view must be back at full width before the part reports its end, which happens
        // between 1.4 and 1.7 s after the last press.
        stage.Run(1.4f);
        Assert.Equal((1, 0), (MathF.Round(stage["Main"].Scale.X, 2), stage.Services.Advanced));
        stage.Run(.3f);
        Assert.Equal(1, stage.Services.Advanced);
    }

    static readonly Said[] talk = [("bear", "Hi!", "👋")];
    /// <summary>
    /// The names do two jobs: they are what a story taps, and they tell a tap step from a line to
    /// be compared. "tea" taps, "Tea?" is a subtitle.
    /// </summary>
    static readonly (string, Sprite)[] things = [("tea", "🍵"), ("milk", "🥛"), ("cake", "🍰")];

    static readonly Word[] stops = [new("tea", "🍵", "", "Tea?"), new("milk", "🥛", "", "Milk?"), new("cake", "🍰", "", "Cake?")];

    // Steps: a name taps that thing, "+1.5" waits, "~Yes!" waits for that line, "refresh" presses that button, "!" means that the part is over; anything else must be the subtitle.
    public static TheoryData<string, Func<Node>> Stories => new()
    {
        { "cake +.2 Not_quite._Try_again! +3 Tea? tea +.1 Yes! tea cake +.3 Yes! +3 Milk? milk +.1 White! +4 !", Ask },
        // A question that a wrong tap has cut short is told once more.
        { "tea +.1 Yes! ~Milk? tea +.1 Not_quite._Try_again! ~Milk? +1 milk refresh +.1 Milk? +3 Milk? milk +4 !", Ask },
        // Several answers: each counts once, whatever else is touched.
        { "tea +.1 Drinks? +1.5 tea tea tea +.2 Drinks? cake +.7 milk +.1 Both! milk tea +3 Eat? +1 milk +1 cake cake +5 !", () => TalkAndAsk(talk, things, ("Drinks?", "tea,milk", "Both!"), ("Eat?", "cake", "Yum!")) },
        // The traveller goes to the right stop only; the question after it waits for its own answer.
        { "cake +.6 Milk? milk milk +.1 Tea? +.5 milk +.5 Tea? tea +.1 Cake? cake cake +1.2 Cake? +.6 !", () => Tour("🐝", stops, asks: true) },
    };

    /// <summary>
    /// Inside this class the name means this method, ahead of one imported from Kit. It asks two
    /// questions in a row, each with one right thing, so a late tap can be told from an answer to
    /// the second.
    /// </summary>
    static Node Ask() => TalkAndAsk(talk, things, ("Tea?", "tea", "Yes!"), ("Milk?", "milk", "White!"));

    [Theory, MemberData(nameof(Stories))]
    public void Answers_count_once_and_for_their_own_question(string story, Func<Node> build)
    {
        var stage = Play(build);
        // Stories with a talk begin once it is over and its next button has been pressed. The tour
        // has no talk before it and only needs a second to get going.
        if (stage.Player.CurrentPart is TalkPart)
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            stage.Player.Next();
        }
        else stage.Run(1);
        // The step's number goes into the messages because the same line can stand several times
        // in one story. Lines are written with "_" for a blank, as blanks part the steps; the
        // waiting form "~" compares without that change, so its line must be a single word.
        foreach (var (i, step) in story.Split(' ').Index())
        {
            if (step[0] == '+') stage.Run(float.Parse(step));
            else if (step[0] == '~') Assert.True(stage.Until(() => stage.Subtitle == step[1..], 5), $"step {i}");
            else if (step == "refresh") stage.Player.Refresh();
            else if (things.Any(t => t.Item1 == step)) stage.Tap(step);
            else if (step == "!") Assert.Equal(1, stage.Services.Advanced);
            else Assert.True(step.Replace('_', ' ') == stage.Subtitle, $"step {i}: \"{stage.Subtitle}\", not \"{step}\"");
        }
    }

    [Fact]
    public void A_typed_answer_is_that_word_and_no_other()
    {
        // With no things to choose from, the question is answered through a field and a send
        // button.
        var stage = Play(() => TalkAndAsk(talk, [], ("Type it.", "tea", "Yes!")));
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        stage.Player.Next();
        stage.Run(2);
        var field = stage["word"].Get<InputField>()!;
        // The wrong tries differ from the answer only in a capital letter and a blank at the end,
        // so neither may be evened out. The right one stands last because it ends the part.
        foreach (var (typed, reply) in new[] { ("Tea", "Not quite. Try again!"), ("tea ", "Not quite. Try again!"), ("tea", "Yes!") })
        {
            field.Text = typed;
            stage.Tap("send");
            // Sent twice at the same moment: the reply must stay, and at the end the part may have
            // reported only once.
            stage.Tap("send");
            Assert.Equal(reply, stage.Subtitle);
            stage.Run(4);
        }
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void Lines_of_a_song_come_in_their_time_and_begin_anew_with_it()
    {
        // The text carries the start time, so the subtitle tells which segment is on.
        SongPart.LyricSegment Line(float at, int picture) => new() { text = $"at {at}", startTime = at, visualIndex = picture };
        // The last line has picture -1, which leaves the picture before it standing: "page 1" is
        // expected there too.
        var stage = Play(() => With(new SongPart { songClip = Lasting(9)[0], lyrics = [Line(0, 0), Line(3.5f, 1), Line(7, -1)] }, Pages(2)));
        // The waits add up to 1.6, 4.9, 5.2 and 8.8 s. The line for 3.5 comes between 4.9 and 5.2,
        // as the song itself starts about one and a half seconds after the scene.
        foreach (var (wait, line, picture) in new[] { (1.6f, "at 0", 0), (3.3f, "at 0", 0), (.3f, "at 3.5", 1), (3.6f, "at 7", 1) })
        {
            stage.Run(wait);
            Assert.Equal((line, true, false), (stage.Subtitle, stage[$"page {picture}"].Shown, stage.Player.nextButtonObj!.Shown));
            Assert.Null(stage.Find($"page {1 - picture}"));
        }
        stage.Player.Refresh();
        stage.Run(3.3f);
        Assert.Equal("at 0", stage.Subtitle);
        // 3.3 + 5.9 = 9.2 s after the refresh the clip of 9 s is over, and only then may the
        // buttons be there.
        stage.Run(5.9f);
        Assert.True(stage.Player.nextButtonObj!.Shown);
        stage.Player.Next();
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Theory]
    [InlineData(6, true)]
    // Who would join in after the end stands still.
    [InlineData(3, false)]
    public void A_singer_joins_in_and_stops_with_the_clip(float seconds, bool sings)
    {
        var stage = Play(() => Choir("Hello!", ("bear", "La!"), ("owl", "Hoo!")));
        var part = (IntroSingPart)stage.Player.CurrentPart!;
        // Set after the scene is playing, so the sections to come take their length from these
        // clips.
        part.clipList = Lasting(1, seconds, seconds);
        stage.Run(3);
        stage.Player.Next();
        // The singer joins in about 4 s after the press: still standing at 3.9, singing at 4.2 if
        // the clip lasts 6 s. A clip of 3 s is over by then. At 6.2 s both clips have ended.
        stage.Run(3.9f);
        Assert.True(part.animList[0]!["stand"].Shown);
        stage.Run(.3f);
        Assert.Equal(sings, part.animList[0]!["anim"].Shown);
        stage.Run(2);
        Assert.Equal((true, true), (part.animList[0]!["stand"].Shown, stage.Player.nextButtonObj!.Shown));
        // Nor does the one before in the next singer's section.
        stage.Player.Previous();
        stage.Run(2);
        stage.Player.Next();
        // 2 + 2.5 = 4.5 s have passed since the step back, more than the 4 s it takes to join in,
        // so a count left over from there would show now.
        stage.Run(2.5f);
        Assert.True(part.animList[0]!["stand"].Shown);
    }

    [Fact]
    public void After_the_film_its_words_come_one_by_one_and_then_all()
    {
        var stage = Play(() => FilmAndTouch(Group("film", 0, 0, 100, 100), Lasting(2)[0]!, stops));
        var part = (SongIntroTapPart)stage.Player.CurrentPart!;
        // Waits for the buttons, presses one and checks the step, the marked word and the film,
        // which shows in step 0 only. The word is null where nothing is marked.
        void Press(Action button, int step, string? word)
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 5));
            button();
            // While they are shown, a touch does nothing.
            if (step is > 0 and < 4) stage.Tap("milk");
            Assert.Equal((step, word), (part.sectionNo, part.a_btns.FirstOrDefault(b => b.Node["sel"].Shown)?.Node.Name));
            Assert.Equal(step == 0, part._vpImg!.Shown);
        }

        Press(stage.Player.Next, 1, "tea");
        Press(stage.Player.Previous, 0, null);
        Press(stage.Player.Next, 1, "tea");
        Press(stage.Player.Next, 2, "milk");
        Press(stage.Player.Next, 3, "cake");
        // Step 4 has no word of its own: the mark of the last one stays, and from here a touch
        // speaks its word.
        Press(stage.Player.Next, 4, "cake");
        stage.Tap("milk");
        Assert.Equal("milk", stage.Subtitle);
        Assert.Equal(0, stage.Services.Advanced);
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 5));
        stage.Player.Next();
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void Any_of_three_answers_leads_on()
    {
        // The replies of a question stand in the same order as the three answers: yes, maybe, no.
        var stage = Play(() => YourAnswer(("yes", "👍"), ("maybe", "🤷"), ("no", "👎"), ("Tea?", "🍵", "Yes, tea!", "Maybe tea.", "No tea."), ("Milk?", "🥛", "Yes, milk!", "Maybe milk.", "No milk.")));
        stage.Run(3);
        Assert.False(stage.Player.nextButtonObj!.Shown);
        stage.Tap("no");
        // The second tap comes at the same moment as the first and must not replace its reply.
        stage.Tap("yes");
        Assert.Equal("No tea.", stage.Subtitle);
        Assert.True(stage.Until(() => stage.Player.nextButtonObj.Shown, 5));
        stage.Player.Previous();
        // There is no question before the first, so going back leaves the reply and the buttons as
        // they are.
        Assert.Equal(("No tea.", true), (stage.Subtitle, stage.Player.nextButtonObj.Shown));
        stage.Tap("maybe");
        Assert.Equal("Maybe tea.", stage.Subtitle);
        stage.Player.Next();
        // The answer to the first question brings no buttons to the second one.
        stage.Run(3);
        Assert.Equal(("Milk?", false), (stage.Subtitle, stage.Player.nextButtonObj.Shown));
        stage.Tap("yes");
        stage.Run(3);
        stage.Player.Next();
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void Falling_pictures_are_caught_or_all_fall_again()
    {
        var stage = Play(() => Catch(stops));
        var game = (DropGame)stage.Player.CurrentPart!;
        stage.Run(.6f);
        Assert.Equal([590, 1180, 1770], game.obj_parent!.Children.Select(c => MathF.Round(c.WorldPosition.X)));
        Assert.All(game.obj_parent.Children, c => Assert.InRange(c.Get<Falling>()!.GravityScale, 4, 9));
        // Nothing is touched at first, so the pictures fall past and the round is lost; "again"
        // then starts the one that is played to its end.
        Assert.True(stage.Until(() => game.gameOver!.Shown, 20));
        stage.Tap("again");
        while (stage.Services.Advanced == 0)
        {
            var (turn, left) = (game.questionNum, game.data.Count);
            // Each catch takes one of the three pictures out of the data, so turn and remainder
            // always add up to 3.
            Assert.Equal(3 - turn, left);
            // Comparing with false also keeps waiting while selObj is null. The picture must be
            // there, not yet destroyed and inside the height limit before it is touched.
            Assert.True(stage.Until(() => game.selObj?.Destroyed == false && game.selObj.Middle.Y < World.Height - 200, 10), $"turn {turn}");
            var right = game.selObj!;
            // A wrong picture is clicked first, and the turn must not move on for it.
            if (game.obj_parent.Children.FirstOrDefault(c => c != right) is { } wrong) game.OnCardClick(wrong);
            Assert.Equal(turn, game.questionNum);
            // The place is kept because the picture may be gone after the first tap. The second
            // tap on the same spot must not count as another catch.
            var at = right.Middle;
            stage.Tap(at);
            stage.Tap(at);
            Assert.Equal(turn + 1, game.questionNum);
            // After the third catch the part needs about 2 s to report its end, which ends the
            // loop; between catches a short moment is enough.
            stage.Run(game.questionNum == 3 ? 2.1f : .1f);
        }
        stage.Run(5);
        Assert.Equal(1, stage.Services.Advanced);
    }
}

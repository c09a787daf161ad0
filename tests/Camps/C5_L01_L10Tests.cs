/*
 * Checks two groups of camp 5 parts. The first group makes bare parts and puts them on a stage of
 * their own with Open, then examines the general rules of looking, tapping and dragging. The
 * second plays complete scripts by key on the inherited stage, where The fetches the running part
 * and Skip leafs past the opening pages. Static helpers take their stage as a parameter, and a
 * local variable named stage hides the inherited one, so the two kinds of stage must not be mixed
 * up.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests;

/// <summary>What the quizzes that look first promise, and the scripts of lessons 1 to 8 of camp 5.</summary>
public class C5_L01_L10Tests : ScriptTests
{
    // A scene of the barest kind: things 0 to 3, and as many pictures before the questions as their answers are empty.
    static LessonStage Open(TwoHalves part, params (string Line, string Answer)[] questions)
    {
        part.problems = [.. questions.Select(q => Kit.Ask(q.Line, q.Answer, q.Answer == "" ? null : "Not quite."))];
        // This count is also the index of the first real question, which holds only while the
        // lines without an answer lead the list.
        part.intersectionNo = questions.Count(q => q.Answer == "");
        part.introItemsList = [.. Enumerable.Range(0, part.intersectionNo).Select(i => Later(Group($"look {i}", 0, 300, 200, 200, new Shape())))];
        // The things stand at x -600, -200, 200 and 600. The places below reuse these x values at
        // another height, so thing i and place i share a column and neighbours do not overlap at a
        // width of 200.
        Node Thing(int i) => Group($"thing {i}", -600 + i * 400, -200, 200, 200, new Shape(), RightMark(200, 200), WrongSign(100));
        Node[] things = [.. Enumerable.Range(0, 4).Select(Thing)], places = [];
        // The pattern matches derived parts as well, so a variant of the tapping quiz gets its
        // buttons without a case of its own.
        if (part is LookThenTap taps)
        {
            taps.btnsList = [.. things.Select((thing, i) => thing.Calls(taps.ClickItem, i))];
            if (taps.quizItemsList.Length == 0) (taps.quizItemsList, taps.isQuizItemsContinue) = (things, false);
        }
        if (part is LookThenDrag drags)
        {
            drags.dragItemsList = [.. things.Select((thing, i) => { thing.Add(new DraggableItem { itemIdx = i }); return thing; })];
            // The slot index is what the second number of an answer refers to. The child named
            // right starts hidden, and the tests read from it whether the place has been filled.
            places = [.. Enumerable.Range(0, 4).Select(i => Group($"place {i}", -600 + i * 400, 200, 200, 200, new Shape(), new InventorySlot { slotIdx = i }, Later("right", Group("", 0, 0, 0, 0))))];
            drags.slotItemsList = places;
        }
        var content = new BuiltInContent(new()
        {
            ["part"] = () =>
            {
                // Whatever a test passes as quizPanelList is put into the scene unchanged, so
                // nodes a variant needs in the tree can be brought in this way.
                var scene = Scene(part, [Group("all", 0, 0, 0, 0), .. part.introItemsList, .. part.quizPanelList, .. things, .. places]);
                if (part is LookThenDrag) scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
                return part.partType == Part.Type.quiz ? WithCounter(scene, part) : scene;
            },
        });
        var stage = new LessonStage(content);
        stage.Services.Stays = true;
        stage.Play("part");
        return stage;
    }

    /// <summary>
    /// The cast fails the test at once if a part of another type is playing.
    /// </summary>
    static T On<T>(LessonStage stage) where T : Part => (T)stage.Player.CurrentPart!;

    static bool Sees(LessonStage stage, string name) => stage.World.Root.Tree().Any(n => n.Name == name && n.Shown);

    /// <summary>
    /// Waits for the voice and not for canClick, since the two need not change at the same moment.
    /// </summary>
    static void Hear(LessonStage stage) => stage.Until(() => !On<Part>(stage)._audioSource.IsPlaying, 20);

    static void Drop(LessonStage stage, int thing, int place)
    {
        // The drag goes from centre to centre. What a test compares right after a Drop is the
        // state .2 later, not that of the release itself.
        stage.Drag(stage[$"thing {thing}"].Middle, stage[$"place {place}"].Middle);
        stage.Run(.2f);
    }

    [Fact]
    public void The_first_half_is_leafed_through_and_the_second_is_answered()
    {
        var stage = Open(new LookThenTap(), ("One.", ""), ("Two.", ""), ("Where is it?", "2"), ("And now?", "1"));
        stage.Run(1.2f);
        Assert.Equal("", stage.Subtitle);
        stage.Run(.2f);
        Assert.Equal(("One.", false, true), (stage.Subtitle, stage.Player.nextButtonObj!.Shown, Sees(stage, "look 0")));
        // Nothing is judged while there is nothing to answer.
        stage.Tap("thing 1");
        stage.Run(2);
        Assert.True(stage.Player.nextButtonObj!.Shown);
        // There is nothing before the first picture, so going back leaves its line standing.
        stage.Player.Previous();
        Assert.Equal("One.", stage.Subtitle);
        stage.Player.Next();
        Assert.Equal(("Two.", false, true), (stage.Subtitle, Sees(stage, "look 0"), Sees(stage, "look 1")));
        stage.Player.Next();
        stage.Run(3);
        Assert.Equal(("Where is it?", false), (stage.Subtitle, stage.Player.nextButtonObj!.Shown));
        stage.Tap("thing 1");
        Assert.Equal("Not quite.", stage.Subtitle);
        // The tap comes while the reply is still spoken and is dropped, though the thing is right.
        stage.Tap("thing 2");
        Assert.False(stage["thing 2"]["right"].Shown);
        Hear(stage);
        stage.Run(.3f);
        stage.Tap("thing 2");
        // One tap too many: judged against the next question, whose answer is 1, it would bring
        // "Not quite." into the subtitle.
        stage.Tap("thing 2");
        stage.Run(.7f);
        Assert.Equal(("And now?", false), (stage.Subtitle, stage["thing 2"]["right"].Shown));
        stage.Tap("thing 1");
        stage.Run(1);
        Assert.Equal(1, stage.Services.Advanced);
    }

    /// <summary>
    /// Each row gives the two switches, the things tapped and the question reached. A wrong tap
    /// between two right ones does no harm in "3 0 1" unless the part begins again, when the 3 is
    /// lost and the 1 stands alone. Where order counts, "3 1" leaves the pair open because the 3
    /// came too early.
    /// </summary>
    [Theory]
    [InlineData(false, false, "3 3 1", 1)]
    [InlineData(false, false, "3 0 1", 1)]
    [InlineData(false, true, "3 0 1", 0)]
    [InlineData(true, false, "3 1", 0)]
    [InlineData(true, false, "1 3", 1)]
    public void Two_answers_are_wanted(bool inOrder, bool beginsAgain, string taps, int question)
    {
        var stage = Open(new LookThenTap { isTwoTapClick = true, needOrderInTwoTapClick = inOrder, needInitWhenWrongInTwoTapClick = beginsAgain }, ("Which two?", "1,3"), ("And which one?", "2"));
        stage.Run(2);
        foreach (var tap in taps.Split(' '))
        {
            stage.Tap($"thing {tap}");
            stage.Until(() => On<LookThenTap>(stage).canClick, 9);
        }
        Assert.Equal(question, On<LookThenTap>(stage).questionNum);
        // With the pair still open there is no second question to finish, so these rows stop here.
        if (question == 0) return;
        stage.Tap("thing 2");
        stage.Run(1);
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void A_closing_quiz_forgives_one_mistake_and_changes_its_panels()
    {
        Node[] panels = [Later(Group("second panel", 0, 0, 0, 0)), Later(Group("third panel", 0, 0, 0, 0))];
        var stage = Open(new LookThenTap { partType = Part.Type.quiz, needRepeatQuizQuestion = true, quizPanelList = panels, quizIdxListForPanel = [1, 2] }, ("One?", "1"), ("Two?", "2"), ("Three?", "3"));
        var quiz = On<LookThenTap>(stage);
        void Tap(int thing)
        {
            stage.Tap($"thing {thing}");
            // Waiting here keeps the next tap from being dropped while the part replies or changes
            // the question.
            stage.Until(() => quiz.canClick, 9);
        }
        stage.Run(1.6f);
        Tap(0);
        Assert.Equal(("One?", 1), (stage.Subtitle, quiz._clickWrongCount));
        // The count had reached 1, so this mistake ends the question: no points, the count back at
        // 0, and the panel for question 1 on show.
        Tap(0);
        Assert.Equal(("Two?", 0, 0, true, false), (stage.Subtitle, quiz._clickWrongCount, quiz._score, Sees(stage, "second panel"), Sees(stage, "third panel")));
        Tap(2);
        Assert.Equal(("Three?", 100, false, true), (stage.Subtitle, quiz._score, Sees(stage, "second panel"), Sees(stage, "third panel")));
    }

    [Fact]
    public void Where_a_mistake_moves_on_it_does_not_count_for_the_next_question()
    {
        Node[] panels = [Later(Group("second panel", 0, 0, 0, 0))];
        var stage = Open(new C5_L14_V8 { partType = Part.Type.quiz, needRepeatQuizQuestion = true, quizPanelList = panels, quizIdxListForPanel = [1] }, ("One?", "1"), ("Two?", "2"), ("Three?", "3"));
        var quiz = On<C5_L14_V8>(stage);
        // Three taps, three outcomes: a mistake that repeats "One?", a right answer, and a mistake
        // at "Two?" that moves on at once. The count must not be carried into "Three?".
        foreach (var (tap, line) in new[] { (0, "One?"), (1, "Two?"), (0, "Three?") })
        {
            stage.Until(() => quiz.canClick, 9);
            stage.Tap($"thing {tap}");
            stage.Until(() => quiz.canClick, 9);
            Assert.Equal(line, stage.Subtitle);
        }
        Assert.Equal(0, quiz._clickWrongCount);
    }

    [Fact]
    public void Replies_of_the_variants()
    {
        var packing = Open(new C5_L15_V7(), ("Pack it.", "1"), ("And now?", "1"), ("The last one.", "2"));
        packing.Run(1.4f);
        packing.Tap("thing 1");
        packing.Until(() => packing.Subtitle == "And now?", 9);
        // The tap is right for this question as well, but it comes just as the line appears and
        // must not carry the part further within a second.
        packing.Tap("thing 1");
        packing.Run(1);
        Assert.Equal("And now?", packing.Subtitle);

        // Both lists are indexed by the thing tapped. Things 0 and 1 have no reply of their own;
        // thing 2 has one, and the question comes back after it.
        var baby = Open(new C5_L16_V3 { needRepeatQuizQuestion = true, clickWrongContents = ["", "", "That is for Dad."], clickWrongClips = [null, null, Spoken("That is for Dad.")] }, ("What does she need?", "1"));
        baby.Run(1.4f);
        baby.Tap("thing 2");
        baby.Run(.6f);
        Assert.Equal("That is for Dad.", baby.Subtitle);
        baby.Until(() => baby.Subtitle == "What does she need?", 9);
    }

    [Fact]
    public void A_car_turns_where_it_is_told_and_the_last_line_ends_the_trip()
    {
        var car = new Animator { First = "-", Motions = [.. new[] { "Normal", "Left", "Right", "Straight", "Turn" }.Select(name => new Motion { Name = name, Length = 9 })] };
        // Entry 0 is the road that carries the car, so wrong way 1 to 3 keep the index of the
        // thing they belong to. The 9s name questions that never come, which keeps the panel logic
        // from touching the signs.
        Node[] signs = [Group("road", 0, 400, 9, 9, car), .. Enumerable.Range(1, 3).Select(i => Later(Group($"wrong way {i}", 0, 0, 9, 9)))];
        var stage = Open(new C5_L19_V7 { carAnim = car, wrongItems = signs, quizPanelList = signs, quizIdxListForPanel = [9, 9, 9, 9] }, ("Turn round.", "3"), ("Here we are!", "0"));
        stage.Run(1.4f);
        stage.Tap("thing 1");
        Assert.True(Sees(stage, "wrong way 1"));
        stage.Run(2.1f);
        stage.Tap("thing 3");
        Assert.Equal("Turn", stage["road"].Get<Animator>()!.Playing);
        // The motion itself would last 9, so after 2.2 only the part can have set the car back to
        // "Normal".
        stage.Run(2.2f);
        Assert.Equal("Normal", stage["road"].Get<Animator>()!.Playing);
        stage.Run(.5f);
        Assert.Equal("Here we are!", stage.Subtitle);
        stage.Run(3);
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void The_right_thing_has_to_come_to_the_right_place()
    {
        var stage = Open(new LookThenDrag { needStayFirstPosForDragItem = true }, ("Look.", ""), ("Two to nought.", "2,0"), ("Two to one.", "2,1"));
        stage.Until(() => stage.Player.nextButtonObj!.Shown, 9);
        // The drop matches the answer of the coming question, but during the looking half it must
        // leave no mark.
        Drop(stage, 2, 0);
        Assert.False(stage["place 0"]["right"].Shown);
        stage.Player.Next();
        var (part, home) = (On<LookThenDrag>(stage), stage["thing 2"].Middle);
        foreach (var (thing, place) in new[] { (2, 3), (1, 0) })
        {
            Drop(stage, thing, place);
            Assert.Equal("Not quite.", stage.Subtitle);
            stage.Until(() => part.canClick, 9);
        }
        Drop(stage, 2, 0);
        // Thing 2 has to be back home and visible, because the next question needs it again.
        Assert.Equal(("Two to one.", home, true), (stage.Subtitle, stage["thing 2"].Middle, stage["thing 2"].Shown));
        Drop(stage, 2, 1);
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void Where_the_order_is_free_each_place_takes_one_thing()
    {
        // The three answers are open together, and only the first has a line. Place 2 refuses
        // thing 1 and takes thing 0, and thing 0 is needed once more for place 1.
        var stage = Open(new LookThenDragAll { needStayFirstPosForDragItem = true }, ("Bring them all.", "0,1"), ("", "0,2"), ("", "3,3"));
        stage.Run(1.5f);
        foreach (var (thing, place, full) in new[] { (3, 3, true), (1, 2, false), (0, 2, true) })
        {
            Drop(stage, thing, place);
            Assert.Equal(full, stage[$"place {place}"]["right"].Shown);
            stage.Until(() => On<LookThenDragAll>(stage).canClick, 9);
        }
        Drop(stage, 0, 2);
        stage.Until(() => On<LookThenDragAll>(stage).canClick, 9);
        Drop(stage, 0, 1);
        // The end does not follow the last drop at once; it is still outstanding after the .2 in
        // Drop and comes within the next second.
        Assert.Equal(0, stage.Services.Advanced);
        stage.Run(1);
        Assert.Equal(1, stage.Services.Advanced);
    }

    T The<T>() where T : Part => (T)stage.Player.CurrentPart!;

    void Skip(int questions)
    {
        // The part gets a moment to start before the first Next. With 0 questions only this short
        // run remains.
        stage.Run(.1f);
        for (var i = 0; i < questions; i++) stage.Player.Next();
    }

    [Fact]
    public void L01_V1_strikes_until_it_is_understood()
    {
        Play("C5_L01_V1");
        Skip(6);
        var clock = The<C5_L01_V1>();
        void Count()
        {
            // Problem 6 is ready when its extra question shows. At that point there is no way on,
            // only the button to hear the strokes again.
            stage.Until(() => clock.canClick, 20);
            Assert.Equal((clock.problems[6]._extraQuestion, false, true), (stage.Subtitle, stage.Player.nextButtonObj!.Shown, stage.Player.refreshButtonObj!.Shown));
        }
        var begin = stage.World.Time;
        Count();
        // The wait is made up of a lead of .5, the spoken question with a gap of .1, and three
        // strokes with a gap of .1 after each; .2 either way is allowed. Three strokes make 3 the
        // right answer.
        Assert.Equal(.5 + clock.problems[6]._questionAudio!.Length + .1 + 3 * (clock.clipRing!.Length + .1), stage.World.Time - begin, .2);
        stage.Tap("4");
        // The replies count from 0 while the numbers count from 1, so the tap on 4 takes entry 3.
        Assert.Equal(Wording.WordsOf(clock.clipWrongList[3]!), stage.Subtitle);
        Count();
        stage.Player.Refresh();
        // The right number, but tapped while the clock is striking again: Count then finds the
        // same question still open.
        stage.Tap("3");
        Count();
        stage.Tap("3");
        Assert.Equal(Wording.WordsOf(clock.clipRightList[0]!), stage.Subtitle);
        stage.Until(() => clock.questionNum == 7, 9);
        Assert.False(stage["3"]["right"].Active);
    }

    [Fact]
    public void L01_V3_says_what_does_not_happen_then()
    {
        Play("C5_L01_V3");
        stage.Run(2.2f);
        var part = The<C5_L01_V3>();
        Assert.Equal([(true, true), (true, false), (true, false), (true, false)], part.introItemsList.Select(routine => (routine.Shown, routine["clock"].Shown)));
        Skip(4);
        // Each row holds a wrong clock, its reply and the right clock. The reply is picked by the
        // clock tapped, from a list that changes with the question: "at 8" is entry 1 in both of
        // its rows. The right tap follows without a wait, so a wrong reply must not lock the part.
        foreach (var (wrong, reply, right) in new[]
        {
            ("at 8", part.clipEatList[1], "at 12"), ("at 8", part.clipGetList[1], "at 7"), ("at 12", part.clipComeList[2], "at 3"), ("at 3", part.clipGoList[3], "at 8"),
        })
        {
            stage.Until(() => part.canClick, 9);
            // The clocks have changed places.
            stage.Run(.1f);
            stage.Tap(wrong);
            Assert.Equal(Wording.WordsOf(reply!), stage.Subtitle);
            stage.Tap(right);
        }
        stage.Until(() => Ends == 1, 9);
    }

    /// <summary>
    /// The second value is the number of opening pages and so also the index of the first question.
    /// Hour 7 is wrong in each row; the right times are 6:00, 6:30 and 6:00. The third part writes
    /// the hour without a leading zero.
    /// </summary>
    [Theory]
    [InlineData("C5_L01_V4", 9, "hours 7", "07", "hours 6", "minutes 0")]
    [InlineData("C5_L02_V2", 5, "hours 7", "07", "hours 6", "minutes 30")]
    [InlineData("C5_L01_V8", 0, "hours 7", "7", "hours 6", "minutes 0")]
    public void A_clock_is_judged_when_hour_and_minute_are_chosen(string key, int pictures, string wrong, string written, string hour, string minute)
    {
        Play(key);
        Skip(pictures);
        var clock = The<SetTheClock>();
        void Choose(string box, string number)
        {
            stage.Until(() => clock.canClick, 12);
            stage.Tap($"digital clock/{box}");
            stage.Tap(number);
        }
        Choose("hour", wrong);
        // An hour alone is shown but not judged: the minutes still read 00 and the question has
        // not moved.
        Assert.Equal((written, "00", pictures), (clock.hourText!.Text, clock.minuteText!.Text, clock.questionNum));
        Choose("minute", minute);
        // A problem without a reply for mistakes repeats its question instead.
        Assert.Equal(clock.problems[pictures]._wrongDescription ?? clock.problems[pictures]._questionText, stage.Subtitle);
        stage.Until(() => clock.canClick, 9);
        Assert.Equal(("00", "00"), (clock.hourText.Text, clock.minuteText.Text));
        stage.Run(1);
        // This time the minute comes first, since either order has to work. Once the time is
        // right, the hour box no longer opens its panel.
        Choose("minute", minute);
        Choose("hour", hour);
        stage.Tap("digital clock/hour");
        Assert.False(clock.hourPanel!.Shown);
        stage.Until(() => clock.questionNum == pictures + 1, 12);
        Assert.Equal(key == "C5_L01_V8" ? 100 : 0, clock._score);
    }

    [Fact]
    public void L01_V5_walks_from_box_to_box_and_back()
    {
        Play("C5_L01_V5");
        stage.Run(2.2f);
        var walk = The<C5_L01_V5>();
        (int, int, int) At() => (walk.parentPanelIdx, walk.subPanelIdx, walk.subIdx);
        // The three indexes carry like digits: the last runs from 0 to 1, then the middle one
        // rises, and after (0, 1, 1) the first rises and the others return to 0.
        foreach (var place in new[] { (0, 0, 1), (0, 1, 0), (0, 1, 1), (1, 0, 0) })
        {
            stage.Player.Next();
            stage.Run(.6f);
            Assert.Equal(place, At());
        }
        Assert.False(walk.introPanel![0].Shown);
        // Going back across a page lands on the last step of the earlier page, not on its
        // beginning.
        stage.Player.Previous();
        stage.Run(.6f);
        Assert.Equal((0, 1, 1), At());
        Assert.Equal([true, false], walk.introPanel.Children.Take(2).Select(page => page.Shown));
        Skip(5);
        stage.Run(1.8f);
        // Too early: the first item is still due to leave. The same tap counts once it has gone.
        stage.Tap("home");
        Assert.False(walk.btnsList[5]["right"].Shown);
        stage.Run(.3f);
        Assert.False(walk.itemsList[0].Shown);
        stage.Tap("home");
        Assert.True(walk.btnsList[5]["right"].Shown);
    }

    [Fact]
    public void L01_V6_puts_the_time_into_the_sentence()
    {
        Play("C5_L01_V6");
        stage.Until(() => The<C5_L01_V6>().sectionNo == 1, 9);
        Skip(4);
        var sentence = The<C5_L01_V6>();
        stage.Until(() => stage.Subtitle == "", 9);
        // A wrong card leaves the gap empty with its prompt. The right one writes its line into
        // the gap, clears the prompt and is spoken.
        stage.Drag(stage["card 1"].Middle, stage["gap"].Middle);
        Assert.Equal(("", "DRAG ANSWER HERE"), (sentence.answerText!.Text, sentence.placeholderText!.Text));
        stage.Drag(stage["card 3"].Middle, stage["gap"].Middle);
        Assert.Equal((Lines[3], "", Lines[3]), (sentence.answerText.Text, sentence.placeholderText.Text, stage.Subtitle));
        // While it is spoken nothing else can be brought.
        stage.Drag(stage["card 1"].Middle, stage["gap"].Middle);
        stage.Until(() => sentence.quizNum == 1, 9);
        Assert.Equal(("", "DRAG ANSWER HERE", true), (sentence.answerText.Text, sentence.placeholderText.Text, sentence.quizItemsList[1].Shown));
    }

    [Theory]
    [InlineData(5, "That's too early!")]
    [InlineData(6, "Oh, I see.")]
    [InlineData(8, "Oh, I see.")]
    [InlineData(9, "That's too late!")]
    [InlineData(10, "No way!")]
    public void L02_V7_asks_Zarir_about_the_hour(int hour, string reply)
    {
        Play("C5_L02_V7");
        stage.Run(.2f);
        var part = The<C5_L02_V7>();
        // One tap moves the clock a quarter of an hour, so hour 5 takes 5 * 4 + 3 = 23 taps and
        // stands at 5:45. The reply must go by the hour alone and not round up to 6.
        for (var taps = 0; taps < hour * 4 + 3; taps++) part.ClickTimer();
        stage.Run(4.8f);
        Assert.False(stage.Player.nextButtonObj!.Shown);
        // The way on opens between 4.8 and 5.1 after the last tap.
        stage.Run(.3f);
        Assert.True(stage.Player.nextButtonObj.Shown);
        stage.Player.Next();
        Assert.Equal(reply, stage.Subtitle);
        stage.Run(3);
        // An accepted hour leads to the next question and is cleared; a refused one keeps both the
        // question and the hour.
        Assert.Equal(reply == "Oh, I see." ? (1, 0) : (0, hour), (part.questionNum, part.selectedHour));
    }

    /// <summary>
    /// With 4 taps to the hour, 53 is 13 hours and a quarter, written 1 15 pm. Noon stays 12, while
    /// 96 taps make a full day and return to 00.
    /// </summary>
    [Theory]
    [InlineData(48, "12 00 pm")]
    [InlineData(53, "1 15 pm")]
    [InlineData(95, "11 45 pm")]
    [InlineData(96, "00 00 am")]
    public void L02_V7_goes_round_the_clock(int taps, string time)
    {
        Play("C5_L02_V7");
        stage.Run(.2f);
        var part = The<C5_L02_V7>();
        for (var i = 0; i < taps; i++) part.ClickTimer();
        Assert.Equal(time, $"{part.textHour!.Text} {part.textMinute!.Text} {part.textNoon!.Text}");
    }

    [Fact]
    public void L05_V7_turns_two_cards_in_any_order()
    {
        Play("C5_L05_V7");
        stage.Run(4.9f);
        var pairs = The<C5_L05_V7>();
        Assert.All(pairs.itemsList, card => Assert.True(card["back"].Shown));
        stage.Run(.2f);
        Assert.All(pairs.itemsList, card => Assert.False(card["back"].Shown));
        stage.Tap("card 5");
        // Tapping the same card twice must not make a pair; the card still waits for card 1, which
        // does not match it, and both turn back.
        stage.Tap("card 5");
        stage.Tap("card 1");
        stage.Until(() => pairs.canClick, 9);
        Assert.All(pairs.itemsList, card => Assert.False(card["back"].Shown));
        stage.Tap("card 5");
        stage.Tap("card 0");
        stage.Until(() => pairs.questionNum == 1, 9);
        // Only the matching pair has left the table, although card 5 was turned before card 0.
        Assert.Equal([0, 5], Enumerable.Range(0, 8).Where(i => !pairs.itemsList[i].Shown));
    }

    [Fact]
    public void L08_V5_shows_in_the_light_what_each_was_doing()
    {
        Play("C5_L08_V5");
        var part = The<ScratchPart>();
        stage.Until(() => part.canClick, 9);
        var wanted = part.problems[0]._answer;
        // Single fails the test unless exactly one hidden figure belongs to that name.
        Node Does(string who) => Root.AllBelow<InTheDark>().Single(t => t.Node.Parent!.Name == who).Node.Parent!["found"];
        Assert.False(Does(wanted).Shown);
        stage.Tap(wanted);
        stage.Run(.5f);
        // Looks at everyone the problems ask about, so lighting up the wrong figure as well would
        // also fail.
        Assert.Equal([wanted], part.problems.Select(p => p._answer).Where(who => Does(who).Shown));
    }

    [Fact]
    public void L08_V8_asks_once_more()
    {
        Play("C5_L08_V8");
        var quiz = The<C5_L08_V8>();
        stage.Until(() => quiz.canClick, 3);
        stage.Until(() => !quiz._audioSource.IsPlaying, 9);
        stage.Tap("bucket");
        stage.Run(.4f);
        // After the first mistake there is a short silence in which taps are refused. By .6 the
        // question is spoken again and can be answered.
        Assert.False(quiz.canClick || quiz._audioSource.IsPlaying);
        stage.Run(.2f);
        Assert.True(quiz.canClick && quiz._audioSource.IsPlaying && quiz.questionNum == 0);
        stage.Tap("bucket");
        stage.Run(.7f);
        // The second mistake moves on without points.
        Assert.Equal((1, 0), (quiz.questionNum, quiz._score));
    }
}

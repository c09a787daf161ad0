/*
 * Plays small camp 5 parts on a test stage and checks their subtitles, marks, panels, counts and
 * endings. Each test starts with Open, which fills the part's lists, builds a scene to match and
 * plays it. The test then taps or drags, lets the stage run, and reads the result from the stage
 * or, through On, from the part itself. The pauses are part of what is checked: a part can refuse
 * input while it is busy, so an answer that has to count is given only after a wait.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests;

/// <summary>What the quizzes that look first promise, and the scripts of lessons 1 to 8 of camp 5.</summary>
public class C5MorningTests : ScriptTests
{
    // A scene of the barest kind: things 0 to 3, and as many pictures before the questions as their answers are empty.
    static LessonStage Open(TwoHalves part, params (string Line, string Answer)[] questions)
    {
        // An empty answer marks a line that is only looked at, so it gets no reply for a mistake.
        // Such lines must come first, because their number becomes the index at which answering
        // begins: answers "", "", "2", "1" give 2.
        part.problems = [.. questions.Select(q => Kit.Ask(q.Line, q.Answer, q.Answer == "" ? null : "Not quite."))];
        part.intersectionNo = questions.Count(q => q.Answer == "");
        part.introItemsList = [.. Enumerable.Range(0, part.intersectionNo).Select(i => Later(Group($"look {i}", 0, 300, 200, 200, new Shape())))];
        Node Thing(int i) => Group($"thing {i}", -600 + i * 400, -200, 200, 200, new Shape(), RightMark(200, 200), WrongSign(100));
        Node[] things = [.. Enumerable.Range(0, 4).Select(Thing)], places = [];
        if (part is C5_L02_V3 taps)
        {
            // Each button hands its index to ClickItem, which is why the answer "2" means thing 2.
            taps.btnsList = [.. things.Select((thing, i) => thing.Calls(taps.ClickItem, i))];
            // Things stand in only where the test brought no items of its own; a list set by the
            // test is kept.
            if (taps.quizItemsList.Length == 0) (taps.quizItemsList, taps.isQuizItemsContinue) = (things, false);
        }
        if (part is C5_L17_V8 drags)
        {
            drags.dragItemsList = [.. things.Select((thing, i) => { thing.Add(new DraggableItem { itemIdx = i }); return thing; })];
            places = [.. Enumerable.Range(0, 4).Select(i => Group($"place {i}", -600 + i * 400, 200, 200, 200, new Shape(), new InventorySlot { slotIdx = i }, Later("right", Group("", 0, 0, 0, 0))))];
            drags.slotItemsList = places;
        }
        // The scene is made from the very part and nodes created above, so a test can keep a
        // reference to one of them and see it change during play.
        var content = new BuiltInContent(new()
        {
            ["part"] = () =>
            {
                var scene = Scene(part, [Group("all", 0, 0, 0, 0), .. part.introItemsList, .. part.quizPanelList, .. things, .. places]);
                if (part is C5_L17_V8) scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
                return part.partType == Part.Type.quiz ? WithCounter(scene, part) : scene;
            },
        });
        var stage = new LessonStage(content);
        stage.Services.Stays = true;
        stage.Play("part");
        return stage;
    }

    static T On<T>(LessonStage stage) where T : Part => (T)stage.Player.CurrentPart!;

    /// <summary>
    /// A name that is missing from the tree gives false just as a hidden node does, so false alone
    /// does not prove that the node exists.
    /// </summary>
    static bool Sees(LessonStage stage, string name) => stage.World.Root.Tree().Any(n => n.Name == name && n.Shown);

    static void Hear(LessonStage stage) => stage.Until(() => !On<Part>(stage)._audioSource.IsPlaying, 20);

    static void Drop(LessonStage stage, int thing, int place)
    {
        stage.Drag(stage[$"thing {thing}"].Middle, stage[$"place {place}"].Middle);
        stage.Run(.2f);
    }

    [Fact]
    public void The_first_half_is_leafed_through_and_the_second_is_answered()
    {
        var stage = Open(new C5_L02_V3(), ("One.", ""), ("Two.", ""), ("Where is it?", "2"), ("And now?", "1"));
        // The first line arrives between 1.2 and 1.4 after the start. Tests that wait by time
        // before their first tap therefore run at least 1.4.
        stage.Run(1.2f);
        Assert.Equal("", stage.Subtitle);
        stage.Run(.2f);
        Assert.Equal(("One.", false, true), (stage.Subtitle, stage.Player.nextButtonObj!.Shown, Sees(stage, "look 0")));
        // Nothing is judged while there is nothing to answer.
        stage.Tap("thing 1");
        stage.Run(2);
        Assert.True(stage.Player.nextButtonObj!.Shown);
        stage.Player.Previous();
        Assert.Equal("One.", stage.Subtitle);
        stage.Player.Next();
        Assert.Equal(("Two.", false, true), (stage.Subtitle, Sees(stage, "look 0"), Sees(stage, "look 1")));
        stage.Player.Next();
        stage.Run(3);
        Assert.Equal(("Where is it?", false), (stage.Subtitle, stage.Player.nextButtonObj!.Shown));
        stage.Tap("thing 1");
        Assert.Equal("Not quite.", stage.Subtitle);
        // This is the right thing, but the reply to the mistake is still being spoken, so the tap
        // is dropped and no mark appears. The same tap is expected to count after Hear and a
        // further .3.
        stage.Tap("thing 2");
        Assert.False(stage["thing 2"]["right"].Shown);
        Hear(stage);
        stage.Run(.3f);
        // The second tap must not fall on the next question. Its answer is 1, so thing 2 would be
        // judged a mistake there and the subtitle would no longer be "And now?".
        stage.Tap("thing 2");
        stage.Tap("thing 2");
        stage.Run(.7f);
        Assert.Equal(("And now?", false), (stage.Subtitle, stage["thing 2"]["right"].Shown));
        stage.Tap("thing 1");
        stage.Run(1);
        Assert.Equal(1, stage.Services.Advanced);
    }

    /// <summary>
    /// The pair wanted is 1 and 3. In "3 3 1" the repeated 3 does not complete it, but the 1 does.
    /// In "3 0 1" the mistake leaves the 3 standing, unless beginsAgain is set: then the 0 wipes
    /// it, and the 1 is only a first answer. With inOrder, "3 1" fails at the 3 and leaves the 1
    /// waiting for its partner, so the question stays 0.
    /// </summary>
    [Theory]
    [InlineData(false, false, "3 3 1", 1)]
    [InlineData(false, false, "3 0 1", 1)]
    [InlineData(false, true, "3 0 1", 0)]
    [InlineData(true, false, "3 1", 0)]
    [InlineData(true, false, "1 3", 1)]
    public void Two_answers_are_wanted(bool inOrder, bool beginsAgain, string taps, int question)
    {
        var stage = Open(new C5_L02_V3 { isTwoTapClick = true, needOrderInTwoTapClick = inOrder, needInitWhenWrongInTwoTapClick = beginsAgain }, ("Which two?", "1,3"), ("And which one?", "2"));
        stage.Run(2);
        foreach (var tap in taps.Split(' '))
        {
            stage.Tap($"thing {tap}");
            stage.Until(() => On<C5_L02_V3>(stage).canClick, 9);
        }
        Assert.Equal(question, On<C5_L02_V3>(stage).questionNum);
        if (question == 0) return;
        stage.Tap("thing 2");
        stage.Run(1);
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void A_closing_quiz_forgives_one_mistake_and_changes_its_panels()
    {
        Node[] panels = [Later(Group("second panel", 0, 0, 0, 0)), Later(Group("third panel", 0, 0, 0, 0))];
        // The two panel lists run side by side: the second panel belongs to question 1 and the
        // third to question 2, counted from 0.
        var stage = Open(new C5_L02_V3 { partType = Part.Type.quiz, needRepeatQuizQuestion = true, quizPanelList = panels, quizIdxListForPanel = [1, 2] }, ("One?", "1"), ("Two?", "2"), ("Three?", "3"));
        var quiz = On<C5_L02_V3>(stage);
        void Tap(int thing)
        {
            stage.Tap($"thing {thing}");
            stage.Until(() => quiz.canClick, 9);
        }
        stage.Run(1.6f);
        Tap(0);
        Assert.Equal(("One?", 1), (stage.Subtitle, quiz._clickWrongCount));
        // A second mistake on the same question moves on without points and clears the count. The
        // right answer to "Two?" then brings the score from 0 to 100.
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
        // At "One?" the mistake repeats the question and the right answer leads on. At "Two?" a
        // single mistake is enough to reach "Three?", and the count must be 0 again by then.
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
        // Thing 1 is the answer here too, yet a tap at the very moment the line appears must not
        // bring on "The last one." within the next second.
        packing.Tap("thing 1");
        packing.Run(1);
        Assert.Equal("And now?", packing.Subtitle);

        // The replies are looked up by the index of the tapped thing: entry 2 is spoken for thing
        // 2 in place of "Not quite.", and then the question returns.
        var baby = Open(new C5_L16_V3 { needRepeatQuizQuestion = true, clickWrongContents = ["", "", "That is for Dad."], clickWrongClips = [null, null, Spoken("That is for Dad.")] }, ("What does she need?", "1"));
        baby.Run(1.4f);
        baby.Tap("thing 2");
        baby.Run(.6f);
        Assert.Equal("That is for Dad.", baby.Subtitle);
        baby.Until(() => baby.Subtitle == "What does she need?", 9);

        Node[] looks = [.. Enumerable.Range(0, 4).Select(i => Later(Group($"look of {i}", 0, 0, 9, 9)))];
        // The looks are passed as panels only because Open puts quizPanelList into the scene. No
        // question has number 9, so no panel change ever touches them.
        var potato = Open(new C5_L23_V8 { rightAnswersItems = looks, quizPanelList = looks, quizIdxListForPanel = [9, 9, 9, 9] }, ("What becomes chips?", "3"));
        potato.Run(1.4f);
        potato.Tap("thing 3");
        Assert.Equal((false, true), (Sees(potato, "thing 3"), Sees(potato, "look of 3")));
    }

    [Fact]
    public void A_car_turns_where_it_is_told_and_the_last_line_ends_the_trip()
    {
        // The motions last 9, far longer than the test waits, so the return to "Normal" must come
        // from the part and not from a motion running out.
        var car = new Animator { First = "-", Motions = [.. new[] { "Normal", "Left", "Right", "Straight", "Turn" }.Select(name => new Motion { Name = name, Length = 9 })] };
        Node[] signs = [Group("road", 0, 400, 9, 9, car), .. Enumerable.Range(1, 3).Select(i => Later(Group($"wrong way {i}", 0, 0, 9, 9)))];
        var stage = Open(new C5_L19_V7 { carAnim = car, wrongItems = signs, quizPanelList = signs, quizIdxListForPanel = [9, 9, 9, 9] }, ("Turn round.", "3"), ("Here we are!", "0"));
        stage.Run(1.4f);
        stage.Tap("thing 1");
        Assert.True(Sees(stage, "wrong way 1"));
        stage.Run(2.1f);
        stage.Tap("thing 3");
        Assert.Equal("Turn", stage["road"].Get<Animator>()!.Playing);
        stage.Run(2.2f);
        Assert.Equal("Normal", stage["road"].Get<Animator>()!.Playing);
        stage.Run(.5f);
        Assert.Equal("Here we are!", stage.Subtitle);
        // Nobody taps for the last line, although it has an answer; it ends the part by itself.
        stage.Run(3);
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void The_right_thing_has_to_come_to_the_right_place()
    {
        var stage = Open(new C5_L17_V8 { needStayFirstPosForDragItem = true }, ("Look.", ""), ("Two to nought.", "2,0"), ("Two to one.", "2,1"));
        stage.Until(() => stage.Player.nextButtonObj!.Shown, 9);
        Drop(stage, 2, 0);
        Assert.False(stage["place 0"]["right"].Shown);
        stage.Player.Next();
        var (part, home) = (On<C5_L17_V8>(stage), stage["thing 2"].Middle);
        // First the right thing at a wrong place, then a wrong thing at the right place: both
        // halves of "2,0" have to match.
        foreach (var (thing, place) in new[] { (2, 3), (1, 0) })
        {
            Drop(stage, thing, place);
            Assert.Equal("Not quite.", stage.Subtitle);
            stage.Until(() => part.canClick, 9);
        }
        Drop(stage, 2, 0);
        Assert.Equal(("Two to one.", home, true), (stage.Subtitle, stage["thing 2"].Middle, stage["thing 2"].Shown));
        Drop(stage, 2, 1);
        Assert.Equal(1, stage.Services.Advanced);
    }

    [Fact]
    public void Where_the_order_is_free_each_place_takes_one_thing()
    {
        var stage = Open(new C5_L23_V6 { needStayFirstPosForDragItem = true }, ("Bring them all.", "0,1"), ("", "0,2"), ("", "3,3"));
        stage.Run(1.5f);
        foreach (var (thing, place, full) in new[] { (3, 3, true), (1, 2, false), (0, 2, true) })
        {
            Drop(stage, thing, place);
            Assert.Equal(full, stage[$"place {place}"]["right"].Shown);
            stage.Until(() => On<C5_L23_V6>(stage).canClick, 9);
        }
        // Place 2 is already filled, so bringing thing 0 there again must not count as the third
        // answer. Only place 1 is still open.
        Drop(stage, 0, 2);
        stage.Until(() => On<C5_L23_V6>(stage).canClick, 9);
        Drop(stage, 0, 1);
        Assert.Equal(0, stage.Services.Advanced);
        stage.Run(1);
        Assert.Equal(1, stage.Services.Advanced);
    }
}

/*
 * Runs lesson scripts on a test stage and compares their counters, active nodes and subtitles with
 * what each step should bring. Wait lets the stage run until a part is ready, then Write, Drop or
 * a tap gives the answer, and the tuples compare several values at once. Thing and PlaceFor find
 * an item and its slot by the type they share. Most scripts have to reach exactly one ending, so
 * each test depends on its steps being played in order.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 13 to 18 of camp 11.</summary>
public class C11_L13_L18Tests : ScriptTests
{
    bool NextShows => stage.Player.nextButtonObj!.Shown;

    /// <summary>
    /// The text in what says what has not happened, and the subtitle is read after the wait, so a
    /// failure tells both the missing event and where the script stood.
    /// </summary>
    void Wait(Func<bool> until, string what, float seconds = 30) => Assert.True(stage.Until(until, seconds), $"{what} at \"{stage.Subtitle}\"");

    void Write(Node pane, string text)
    {
        pane.Below<InputField>()!.Text = text;
        stage.Tap(pane["send"]);
        stage.Frame();
    }

    /// <summary>
    /// The short run after the drag gives the thing time to vanish or to return before its state is
    /// checked.
    /// </summary>
    void Drop(Node thing, Node place)
    {
        stage.Drag(thing.Middle, place.Middle);
        stage.Run(.2f);
    }

    /// <summary>
    /// First throws when no item has this type, so a missing thing fails the test here and not at a
    /// later drag.
    /// </summary>
    Node Thing(Item.ItemType type) => Root.AllBelow<Item>().First(i => i.itemType == type).Node;

    Node PlaceFor(Item.ItemType type) => Root.AllBelow<Slot>().First(s => s.acceptedItemType == type).Node;

    [Fact]
    public void L13_V3_writes_four_answers_on_a_second_sheet()
    {
        var part = Open<C11_L13_V3>("C11_L13_V3");
        Pages(2);
        for (var question = 0; question < part.Questionproblems.Length; question++)
        {
            Wait(() => part.questionNum == question && !part._audioSource.IsPlaying, $"question {question} isn't asked");
            // Questions 8, 9, 10 and 11 use inputpane0, the others inputpane. The sheet in use
            // must be the only active one of the two, and its field must be empty when the
            // question begins.
            var (sheet, other) = question is >= 8 and < 12 ? (part.inputpane0!, part.inputpane!) : (part.inputpane!, part.inputpane0!);
            Assert.Equal((true, false, ""), (sheet.Active, other.Active, sheet.Below<InputField>()!.Text));
            Write(sheet, part.Questionproblems[question]._answer);
        }
        Wait(() => Ends == 1, "it doesn't end");
    }

    [Fact]
    public void L13_V5_forgives_wrong_places_and_ends_with_a_farewell()
    {
        var part = Open<C11_L13_V5>("C11_L13_V5");
        Pages(3);
        // The last entry of problems is left out because no tap answers it: after the others the
        // next button comes, and pressing it ends the script.
        foreach (var question in part.problems.SkipLast(1))
        {
            Wait(() => part.isCanClick, "nothing can be dried");
            // The wrong thing is the lamp, except when the lamp itself is the answer.
            var (right, wrong) = (part.testPanel![question._answer], part.testPanel[question._answer == "lamp" ? "chair" : "lamp"]);
            stage.Tap(wrong);
            stage.Run(.1f);
            Assert.True(part.isCanClick);
            // Going back in the middle of a question must not keep the right tap from counting.
            stage.Player.Previous();
            stage.Tap(right);
            stage.Run(.1f);
            Assert.False(right["right"].Active);
        }
        Wait(() => NextShows, "no button at the end");
        stage.Player.Next();
        Wait(() => Ends == 1, "it doesn't end");
    }

    [Fact]
    public void L14_V3_takes_things_in_any_order_and_hands_over_to_a_second_stage()
    {
        Open<Stages>("C11_L14_V3");
        for (var round = 0; round < 2; round++)
        {
            stage.Run(.5f);
            // Only shown items are taken, so each round finds the five of its own stage. Reversing
            // them shows that they needn't be placed in the order in which they are found.
            var things = Root.AllBelow<C11_L14_V3_Item>(hidden: false).Reverse().ToArray();
            Assert.Equal(5, things.Length);
            foreach (var thing in things)
            {
                // The last one has been tried for a moment, before the others can be reached again.
                stage.Run(3);
                var slots = Root.AllBelow<Slot>(hidden: false).ToArray();
                var home = slots.First(s => s.acceptedItemType == thing.itemType).Node;
                Drop(thing.Node, slots.First(s => s.Node != home).Node);
                Assert.True(thing.Node.Shown);
                Drop(thing.Node, home);
                Assert.Equal((false, true), (thing.Node.Shown, home["text"].Shown));
            }
            // And binds more strongly than or here. After round 0 this waits for the shown items
            // of the second stage with no ending yet; after round 1 an ending is enough.
            Wait(() => Ends == round && Root.AllBelow<C11_L14_V3_Item>(hidden: false).Any() == (round == 0) || Ends == 1, "nothing follows");
        }
        Wait(() => Ends == 1, "it doesn't end");
    }

    [Theory]
    [InlineData("C11_L14_V4", 0)]
    [InlineData("C11_L16_V5", 3)]
    public void Only_what_is_asked_for_can_be_moved(string key, int pages)
    {
        var part = Open<IntroDragPart>(key);
        Pages(pages);
        stage.Run(.5f);
        foreach (var type in part.answerTypeList)
        {
            // What was found before is looked at first.
            Wait(() => part.isCorrectItem(type) && (part as C11_L14_V4)?.found.Any(page => page.Active) != true, $"{type} isn't asked for");
            // For a part that isn't a C11_L14_V4 the cast above gives null, which is not true, so
            // only that part has to wait for its found pages to close.
            stage.Frame();
            var (right, wrong) = (Thing(type), Root.AllBelow<Item>(hidden: false).FirstOrDefault(i => i.itemType != type)?.Node);
            var place = Root.AllBelow<Slot>(hidden: false).First(s => s.AcceptsItem(type)).Node;
            // When the last thing is asked for, there may be no other left to try.
            if (wrong is not null)
            {
                var home = wrong.WorldPosition;
                Drop(wrong, place);
                Assert.Equal((true, home), (wrong.Shown, wrong.WorldPosition));
            }
            var answers = part.answerNum;
            Drop(right, place);
            Assert.Equal((false, answers + 1), (right.Shown, part.answerNum));
        }
        Wait(() => Ends == 1, "it doesn't end");
    }

    [Fact]
    public void L15_V7_is_led_on_by_touching_where_the_bee_wants_to_go()
    {
        var part = Open<C11_L15_V7>("C11_L15_V7");
        Pages(1);
        for (var section = 1; section <= 9; section++)
        {
            Assert.Equal(section, part.sectionNo);
            // The line is heard to its end and a little longer, so a button that came late would
            // be noticed too.
            stage.Run(part.clipList[section]!.Length + 1);
            Assert.False(NextShows, $"section {section} has a button");
            stage.Tap(Root[section].AllBelow<Button>().First().Node);
            stage.Frame();
        }
        Pages(2);
        Wait(() => Ends == 1, "it doesn't end");
    }

    [Fact]
    public void L15_V4_passes_six_steps_on_and_then_none()
    {
        var part = Open<C11_L15_V4>("C11_L15_V4");
        Pages(6);
        Assert.Equal((false, true), (Root[0].Active, Root[1].Active));
        // The seventh step is still counted, but Root[1] stays where the sixth left it.
        stage.Player.Next();
        Assert.Equal((7, true), (part.counter, Root[1].Active));
    }

    [Fact]
    public void L16_V2_drives_on_when_the_way_is_free()
    {
        var part = Open<C11_L16_V2>("C11_L16_V2");
        Wait(() => part.isCanClick, "it doesn't begin");
        stage.Run(.2f);
        stage.Tap(Root[0]["cat"]);
        stage.Run(3.5f);
        Assert.Equal((1, false, part.TargetPos[1].Position), (part.answerNum, Root[0]["cat"].Active, part.CarObject!.Position));
        // The snail is handed straight to the callback. It must stay, answerNum must not rise, and
        // the car must keep the place it reached after the cat.
        part.buttonCallBack(Root[0]["snail"]);
        stage.Run(3.5f);
        Assert.Equal((1, true, part.TargetPos[1].Position), (part.answerNum, Root[0]["snail"].Active, part.CarObject.Position));
    }

    [Fact]
    public void L16_V3_shows_the_second_picture_when_the_first_is_whole()
    {
        var part = Open<C11_L16_V3>("C11_L16_V3");
        Pages(1);
        for (var type = 1; type <= 8; type++)
        {
            // Types 1 to 4 belong to the first picture and 5 to 8 to the second, so the fifth drop
            // has to wait for the change.
            var screen = type <= 4 ? 1 : 2;
            Wait(() => part.sectionNo == screen, $"picture {screen} doesn't come");
            Assert.Equal("", stage.Subtitle);
            Drop(Thing((Item.ItemType)type), PlaceFor((Item.ItemType)type));
            Assert.Equal(type, part.answerNum);
        }
        Wait(() => Ends == 1, "it doesn't end");
    }

    [Fact]
    public void L17_V7_waits_for_a_number_of_heartbeats_after_the_clocks_minute()
    {
        var part = Open<C11_L17_V7>("C11_L17_V7");
        Pages(3);
        stage.Tap(Root[3]["start"]);
        stage.Run(58);
        Assert.True(part.isClickClock);
        // 58 and 3 make 61, just past the minute: the clock has stopped and the input pane has
        // taken its place.
        stage.Run(3);
        Assert.Equal((false, 4, true, false), (part.isClickClock, part.sectionNo, part.input_pane!.Active, Root[3].Active));
        part.onChangeTextValue("many");
        part.onClickSubmit(part.input_pane);
        stage.Run(6);
        Assert.False(NextShows, "that was no number");
        // Both ends of the range count as right: 60 and 140 are accepted, while 59 and 141 next to
        // them are not.
        foreach (var (beats, line) in new[] { ("59", part.wrongDesc), ("60", part.rightDesc), ("140", part.rightDesc), ("141", part.wrongDesc) })
        {
            part.onChangeTextValue(beats);
            part.onClickSubmit(part.input_pane);
            Assert.Equal(line, stage.Subtitle);
        }
        Pages(1);
        Assert.Equal((5, false), (part.sectionNo, part.input_pane.Active));
        stage.Player.Previous();
        Assert.Equal(5, part.sectionNo);
    }

    [Fact]
    public void L18_V1_turns_some_pages_by_itself()
    {
        var part = Open<C11_L18_V1>("C11_L18_V1");
        Pages(3);
        Wait(() => NextShows, "no button");
        Assert.Equal(5, part.sectionNo);
        // One step back goes from section 5 to 2, past the pages that turned by themselves.
        stage.Player.Previous();
        Assert.Equal((2, true), (part.sectionNo, Root[2].Active));
    }

    [Fact]
    public void L18_V8_gives_each_job_to_one_machine()
    {
        var part = Open<C11_L18_V8>("C11_L18_V8");
        stage.Run(.5f);
        var (ramp, job) = (Thing(Item.ItemType.i1), PlaceFor(Item.ItemType.i1));
        var home = ramp.WorldPosition;
        Drop(ramp, job);
        // Unlike a thing that is used up, the ramp returns to its home, so it can be dragged to
        // the same job again.
        Assert.Equal((1, true, home), (part.answerNum, job["text"].Active, ramp.WorldPosition));
        // First one sees how it works.
        stage.Run(3.2f);
        Drop(ramp, job);
        // The second drop on a job already done counts as a mistake and not as another answer.
        Assert.Equal((1, 1), (part.answerNum, part._clickWrongCount));
    }
}

/*
 * Plays clown, door, yes-or-no, dragging and small talk parts on a simulated stage, mostly from
 * the first question to the end. The tests act too early, twice or wrongly on purpose and then
 * check that neither index nor score has moved. Until is used to reach a state whose time doesn't
 * matter, and Run with exact seconds where the moment itself is tested. Knock and Answer hold the
 * loops for parts that need many taps; both rely on the part being open and let time pass, so a
 * caller's next check is later than its call.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 4, lessons 21 to 24, promise: who waits for whom, what a right answer changes, and how the games end.</summary>
public class C4_L21_L25Tests : ScriptTests
{
    [Fact]
    public void What_is_thrown_spins_to_the_clown_who_has_it_from_then_on()
    {
        var part = Open<C4_L21_V3>("C4_L21_V3");
        Pages(2);
        var hat = stage["ring/top hat"][0];
        stage.Tap("ring/top hat");
        // A second tap throws nothing.
        stage.Tap("ring/top hat");
        // At .65 seconds the hat is within 60 of the target but not yet caught, so there are no
        // points; they come with the catch, which is checked .9 seconds later.
        stage.Run(.65f);
        Assert.True(Vector2.Distance(hat.WorldPosition, part.c_target_1!.WorldPosition) < 60);
        Assert.Equal((0, false), (part._score, part.caught!["top hat"].Shown));
        stage.Run(.9f);
        Assert.Equal((100, false, true, part.contentList[3]), (part._score, hat.Shown, part.caught["top hat"].Shown, stage.Subtitle));
    }

    [Theory]
    [InlineData("C4_L21_V2", 5, null)]
    [InlineData("C4_L21_V4", 3, "artists")]
    public void Nothing_can_be_answered_before_the_instruction_is_over(string key, int pages, string? panel)
    {
        var part = Open<IntroTapPart>(key);
        Pages(pages);
        Assert.Equal((false, false), (part.isCanClick, stage.Player.nextButtonObj!.Shown));
        // A panel that isn't open can't be found, so null is the expected answer here; without a
        // panel name there is nothing to check.
        Assert.True(panel is null || stage.Find(panel) is null, "the panel is open already");
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal(part.contentList[part.introSectionCount + 1], stage.Subtitle);
        Assert.True(panel is null || stage[panel].Shown);
    }

    [Fact]
    public void Who_is_shown_how_to_tap_is_asked_afterwards()
    {
        var part = Open<C4_L21_V2>("C4_L21_V2");
        // Must be set before the pages are turned, since the instruction that follows them is
        // where the showing would happen.
        part.isTutorial = true;
        Pages(5);
        Assert.True(stage.Until(() => part.isCanClick), "nobody asks");
    }

    void Knock(string door, int times)
    {
        for (var i = 0; i < times; i++)
        {
            stage.Tap(door);
            // Time has to pass between the knocks, so three knocks take a little more than one
            // second.
            stage.Run(.35f);
        }
    }

    [Fact]
    public void A_door_opens_after_its_knocks_in_a_row()
    {
        var part = Open<C4_L22_V7>("C4_L22_V7");
        var door = stage["5"];
        Knock("5", 2);
        Knock("6", 1);
        // A knock at another door breaks the row: two at 5 and one at 6 leave 0, so the next two
        // count as 1 and 2.
        Assert.Equal(0, part.currentCount);
        Knock("5", 2);
        Assert.Equal((2, 0, false), (part.currentCount, part.qIdx, door["inside"].Shown));
        // Who goes on knocking while it opens doesn't open the next one.
        Knock("5", 2);
        // Door 2 is tried as well, because knocks at any door during the opening could otherwise
        // be counted for the next question; currentCount is 0 when that one is asked.
        Knock("2", 2);
        Assert.True(stage.Until(() => door["inside"].Shown, 2));
        Assert.Equal(("open door", part.questions[0]._extraQuestion), (door["img"].Get<Picture>()!.Sprite!.Name, stage.Subtitle));
        Assert.True(stage.Until(() => stage.Subtitle == part.questions[1]._questionText));
        Assert.Equal((1, 0), (part.qIdx, part.currentCount));
        // And who has forgotten the question hears it again.
        stage.Run(5);
        // Empties the subtitle, so that finding the question there again proves it was repeated
        // and not just left standing.
        stage.Player.ShowDescText("");
        Assert.True(stage.Until(() => stage.Subtitle == part.questions[1]._questionText, 12));
    }

    [Fact]
    public void After_the_last_door_a_flag_goes_up_and_an_open_door_may_be_the_next_answer()
    {
        var part = Open<C4_L22_V7>("C4_L22_V7");
        // Door 5 answers the first question too, so the second one is answered by two knocks at a
        // door that is open already. It is changed before the loop, which reads the data.
        part.data[1] = new() { count_num = 2, answer_num = 5 };
        for (var i = 0; i < part.questions.Length; i++)
        {
            Assert.Equal("flag down", part.flag!.Sprite!.Name);
            Knock($"{part.data[i].answer_num}", part.data[i].count_num);
            Assert.True(stage.Until(() => part.qIdx == i + 1));
            // Knocks begin only when the next question is on the subtitle, since those made during
            // the opening don't count. After the last door there is no question to wait for.
            if (i + 1 < part.questions.Length) Assert.True(stage.Until(() => stage.Subtitle == part.questions[i + 1]._questionText));
        }
        Assert.Equal(("flag up", 0), (part.flag!.Sprite!.Name, Ends));
        // More knocks after the last answer, and 12 seconds more, must not bring a second ending.
        Knock("1", 3);
        stage.Run(12);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void A_visitor_knocks_and_then_the_question_is_who_it_is()
    {
        var part = Open<C4_L22_V3>("C4_L22_V3");
        Assert.True(stage.Until(() => stage.Subtitle == part.problems[0]._questionText));
        // Stops .2 seconds before the interval is over, and the .4 further down go just past it;
        // the second line must come between these two checks.
        stage.Run(part.data[0].interval - .2f);
        Assert.Equal((part.problems[0]._questionText, true), (stage.Subtitle, part.objs[0].Shown));
        stage.Run(.4f);
        Assert.Equal(part.data[0].extra_str, stage.Subtitle);
        Assert.True(stage.Until(() => part.canClick));
        stage.Tap(part.problems[0]._answer);
        Assert.True(stage.Until(() => part.questionNum == 1));
        stage.Run(.1f);
        // The first question's second line is not heard in the second one.
        Assert.Equal((part.problems[1]._questionText, false, true), (stage.Subtitle, part.objs[0].Shown, part.objs[1].Shown));
    }

    /// <summary>
    /// Gives one answer per question, starting at the current one. It returns as soon as the index
    /// has moved, so the next question or the ending may not be there yet.
    /// </summary>
    void Answer(YesNoTapPart part, params string[] answers)
    {
        foreach (var answer in answers)
        {
            // While the face still asks, a press is for nothing.
            Assert.True(stage.Until(() => stage.Subtitle == part._twoStateList[part._currentIndex].Content));
            // Presses the opposite answer while taps are closed. If it counted, the index would
            // move early or isSick would come out wrong.
            stage.Tap(answer == "Yes" ? "No" : "Yes");
            Assert.True(stage.Until(() => part.isCanClick));
            // Taken before the two taps, so that the wait below asks for a step of exactly one.
            var before = part._currentIndex;
            stage.Tap(answer);
            stage.Tap(answer);
            Assert.True(stage.Until(() => part._currentIndex == before + 1));
        }
    }

    /// <summary>
    /// The second row has its only yes at question 2 and three times no after it, so a later no
    /// must not take the illness back.
    /// </summary>
    [Theory]
    [InlineData("No No No No No", false)]
    [InlineData("No Yes No No No", true)]
    public void One_yes_is_enough_for_the_ending_in_bed(string answers, bool isSick)
    {
        var part = Open<C4_L23_V4>("C4_L23_V4");
        Answer(part, answers.Split(' '));
        stage.Run(.3f);
        Assert.Equal((isSick, isSick, !isSick), (part.isSick, part.sick_lastObj!.Shown, part.fine_lastObj!.Shown));
        Assert.Equal(isSick ? part.sick_lastStr : part.fine_lastStr, stage.Subtitle);
        stage.Run(15);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void Panda_looks_better_after_each_thing_that_helps()
    {
        var part = Open<C4_L23_V3>("C4_L23_V3");
        Pages(2);
        for (var i = 0; i < part.answerList.Length; i++)
        {
            // In round i only picture i is active; after the fifth right thing t_idx is 5.
            Assert.Equal([i], part.t_objs.Index().Where(t => t.Item.Active).Select(t => t.Index));
            Assert.True(stage.Until(() => part.isCanClick));
            // A wrong thing comes first in each round. The 500 points at the end are 100 for each
            // of the five right ones, so the drum neither adds nor costs anything.
            stage.Tap("things/drum");
            stage.Run(.6f);
            stage.Tap($"things/{part.answerList[i]}");
            stage.Run(1.2f);
        }
        Assert.Equal((5, 500, 1), (part.t_idx, part._score, Ends));
    }

    [Fact]
    public void What_is_brought_gets_its_thanks_before_the_next_wish()
    {
        var part = Open<C4_L23_V6>("C4_L23_V6");
        Pages(2);
        // The first cards lie in the order of the wishes, so card i belongs to target i and reply
        // i; any cards after them are left out.
        foreach (var (i, thing) in part.cards[..part.r_strs.Length].Index())
        {
            Assert.True(stage.Until(() => stage.Subtitle == part.contentList[2 + i]), $"no wish {i}");
            stage.Run(.2f);
            stage.Drag(thing.Node.Middle, part.target_objs[i]["gap"].Middle);
            stage.Run(.1f);
            // The thanks are heard before the points: at i = 2 the third thing has been brought
            // and the score is still 200.
            Assert.Equal((part.r_strs[i], i * 100), (stage.Subtitle, part._score));
        }
        Assert.True(stage.Until(() => Ends == 1));
    }

    [Fact]
    public void Small_talks_are_told_and_then_the_child_answers_once()
    {
        var part = Open<C4_L24_V4>("C4_L24_V4");
        // While they are told, a tap answers nothing.
        stage.Tap("thirsty");
        stage.Player.Previous();
        Assert.True(stage.Until(() => stage.Subtitle == part.data[0].t_str));
        Assert.True(part.answer_objs[0]["right"].Shown);
        Pages(part.introCount);
        // The second value is 0 while the sound plays, so this asks for a question that is both
        // written and heard, with the buttons hidden.
        Assert.Equal((0, 0, part.data[1].f_str, false), (part.quizIdx, part._audioSource.IsPlaying ? 0 : 1, stage.Subtitle, stage.Player.nextButtonObj!.Shown));
        foreach (var (i, asked) in part.answerIdxList.Index())
        {
            var talk = part.data[asked];
            Assert.True(stage.Until(() => part.quizIdx == i && stage.Subtitle == talk.f_str));
            Assert.Equal([asked], part.quiz_objs.Index().Where(q => q.Item.Active).Select(q => q.Index));
            // Takes the answer after the right one and wraps round to 0 at the last, so it is
            // wrong but exists.
            stage.Tap(part.answer_objs[(asked + 1) % part.answer_objs.Length]);
            stage.Run(.1f);
            Assert.Equal((i, talk.f_str), (part.quizIdx, stage.Subtitle));
            // In the middle of the question it is answered, which is heard alone and counts once.
            stage.Tap(part.answer_objs[asked]);
            stage.Tap(part.answer_objs[asked]);
            // Ends .2 seconds before the answer's clip does: its sentence is still shown and the
            // index hasn't moved, although the right answer was tapped twice.
            stage.Run(talk.t_clip!.Length - .2f);
            Assert.Equal((i, talk.t_str), (part.quizIdx, stage.Subtitle));
        }
        stage.Run(5);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void The_bus_is_there_while_somebody_says_what_to_do()
    {
        var part = Open<C4_L24_V2>("C4_L24_V2");
        // Before the pages are turned the buses can't be found at all; they must be there as soon
        // as the instruction starts, when taps are still closed.
        Assert.Null(stage.Find("buses"));
        Pages(6);
        Assert.Equal((part.quizStr, false), (stage.Subtitle, part.isCanClick));
        Assert.True(stage["buses"].Shown);
    }
}

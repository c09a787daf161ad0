/*
 * Runs the parts of the first two lessons, and two demo parts, against their scripts. Play starts
 * a part and walks through a table of moments: how long to wait after the last one, what to tap or
 * press, and the subtitle, buttons and pictures then expected. A lambda gets the part's own lines
 * as says, so the tables check order and timing, not wording. Afterwards a test may go on by hand
 * from the section its table reached.
 */
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 1 promise: waits, tables and subtitles, each lesson part in one table.</summary>
public class C1_L01_L02Tests : ScriptTests
{
    /// <summary>
    /// The line changes within a section: two seconds after content[0] the same picture has
    /// content[1]. The second previous finds nothing before the opening and stays there.
    /// </summary>
    [Fact]
    public void L01_V1_tells_a_story_whose_lines_change() => Play("C1_L01_V1", (Kestova.Camps.C1_L01_V1 part) =>
    [
        new(.8f, "", part.contentList[0], Shown: "0"),
        new(3, "next", part.phrases[0].content[0], Shown: "1", Hidden: "0"),
        new(2, "", part.phrases[0].content[1]),
        new(4, "previous", part.contentList[0], Shown: "0", Hidden: "1"),
        new(4, "previous", part.contentList[0], Shown: "0"),
    ]);

    [Fact]
    public void L01_V2_leaves_eight_seconds_to_paint()
    {
        Play("C1_L01_V2", says => [new(1.6f, "", says[0], Shown: "0 4")]);
        var length = ((IntroPart)stage.Player.CurrentPart!).clipList[0]!.Length;
        // Counted from the check at 1.6 seconds, the button is missing at the clip's length plus
        // 7.6 and there at 8.2.
        stage.Run(length + 7.6f);
        Assert.False(stage.Player.nextButtonObj!.Shown);
        stage.Run(.6f);
        Assert.True(stage.Player.nextButtonObj.Shown);
        var sheet = Root[4].Get<Sheet>()!;
        stage.Drag(new Vector2(900, 600), new Vector2(1000, 600));
        // The stroke's middle, 950 by 600 on the stage, is pixel 475 by 300 of the sheet, half of
        // each. Next must wipe it.
        Assert.NotEqual(0, sheet[475, 300].A);
        stage.Player.Next();
        stage.Frame();
        Assert.Equal(0, sheet[475, 300].A);
    }

    /// <summary>
    /// Section 0 wants 1, 4 and 6: a right thing disappears, the wrong 0 stays, and the third right
    /// one brings the buttons. Next and refresh both have to put the gathered things back. Section
    /// 2 is solved in the moment it opens, without waiting for its line.
    /// </summary>
    [Fact]
    public void L01_V4_wants_the_three_that_belong_together()
    {
        Play("C1_L01_V4", says =>
        [
            new(1.6f, "🍌_0 🍎_1 🍓_4", says[0], Shown: "0 2", Hidden: "1 4"),
            new(.1f, "🚗_6", says[0], Buttons: true),
            new(.1f, "next", says[1], Shown: "1 4 6"),
            new(.1f, "🐳_3 🚙_7 👖_8", says[1], Buttons: true, Hidden: "3 7 8"),
            new(.1f, "refresh", says[1], Shown: "3 7 8"),
            new(.1f, "next 🍌_0 🐥_2 🌻_5", says[2], Buttons: true),
        ]);
        // Then the bath runs over.
        stage.Run(1.5f);
        Assert.True(((Kestova.Camps.C1_L01_V4)stage.Player.CurrentPart!).flood!.Shown && HasButtons);
        Assert.NotEqual(Lines[2], stage.Subtitle);
    }

    [Fact]
    public void L01_V5_says_the_colour_before_its_line()
    {
        Play("C1_L01_V5", says =>
        [
            new(.6f, "", "Red."),
            new(1, "", says[0]),
            new(3, "next", "Blue.", Shown: "1", Hidden: "0"),
            new(1.1f, "next next next next", "Purple.", Shown: "5"),
            new(1.1f, "previous", "Green."),
        ]);
        // A section without a colour word has only its line, at the same moment.
        var part = (IntroPart)stage.Player.CurrentPart!;
        (part.contentList, part.clipList) = ([.. part.contentList, "So many colours!"], [.. part.clipList, null]);
        stage.Player.Next();
        stage.Run(1.1f);
        stage.Player.Next();
        Assert.Equal(part.contentList[5], stage.Subtitle);
        stage.Run(1.1f);
        Assert.Equal("So many colours!", stage.Subtitle);
    }

    [Fact]
    public void L01_V6_pops_one_balloon_a_section()
    {
        int[] right = [1, 3, 5, 2, 0, 4];
        // What an eager child has popped is there again when it is asked for.
        Play("C1_L01_V6", says => [new(.1f, "balloon_1", ""), new(1.5f, "balloon_0", says[0], Buttons: true)]);
        Assert.True(stage["balloon 1"][0].Shown);
        for (var i = 0; i < 6; i++)
        {
            Assert.Equal(Lines[i], stage.Subtitle);
            stage.Tap($"balloon {right[i]}");
            // The next section's balloon is wrong now and must stay. In the last round that is
            // balloon 1, popped in section 0, so it has to be back by then.
            stage.Tap($"balloon {right[(i + 1) % 6]}");
            stage.Run(.7f);
            Assert.True(stage.Player.nextButtonObj!.Shown);
            Assert.False(stage[$"balloon {right[i]}"][0].Shown);
            Assert.True(stage[$"balloon {right[(i + 1) % 6]}"][0].Shown);
            stage.Player.Next();
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L01_V7_goes_on_by_itself_after_eight_seconds()
    {
        Play("C1_L01_V7", says =>
        [
            new(1.6f, "", says[0]),
            new(8, "", says[1]),
            new(8, "", says[2]),
            new(24, "", says[5]),
            new(7.5f, "", says[5]),
            new(.5f, "", says[5], Buttons: true, Hidden: "9"),
        ]);
        // What pops in the last moment doesn't lead on in the new game.
        Root[6].Get<Button>()!.Clicked.Invoke();
        stage.Player.Refresh();
        stage.Run(8.1f);
        Assert.Equal(Lines[1], stage.Subtitle);
        stage.Player.Refresh();
        foreach (var balloon in new[] { 3, 5, 7, 4, 2, 6 })
        {
            Root[balloon].Get<Button>()!.Clicked.Invoke();
            stage.Run(.6f);
        }
        Assert.Equal(Lines[6], stage.Subtitle);
        Assert.True(Root["page"].Shown);
        stage.Run(2);
        Assert.True(stage.Player.nextButtonObj!.Shown);
        // Played again, the first balloon has its whole time once more.
        stage.Player.Refresh();
        stage.Run(7.8f);
        Assert.Equal(Lines[0], stage.Subtitle);
    }

    [Theory]
    [InlineData("C1_L01_V8", "3 5 0 10 2 13 4 9 6 12")]
    [InlineData("C1_L02_V8", "4 5 2 3 1 0 3,4 3,2 1,5 0,1")]
    public void The_closing_quizzes_go_by_their_tables(string key, string answers)
    {
        stage.Play(key);
        stage.Run(4.5f);
        foreach (var answer in answers.Split(' '))
        {
            var question = stage.Subtitle;
            // "3,4" means that both cards belong to the answer.
            var right = answer.Split(',');
            // The lowest card that can be touched and isn't part of the answer. Each question gets
            // this one mistake, and the score still has to be 1000.
            var wrong = Enumerable.Range(0, 14).First(i => !right.Contains($"{i}") && stage.Find($"card {i}") is { Touchable: true });
            stage.Tap($"card {wrong}");
            stage.Tap($"card {right[0]}");
            Assert.False(stage[$"card {right[0]}"]["right"].Shown, "taps rest for half a second after a wrong one");
            stage.Run(.9f);
            Assert.DoesNotContain(stage[$"card {wrong}"].Children, c => c.Shown && c.Name is "right" or "wrong");
            // A second tap on the same picture finds nothing new.
            foreach (var card in right[..1].Concat(right)) stage.Tap($"card {card}");
            // "3" is tapped as 3, 3 and "3,4" as 3, 3, 4. Looking at the last card shows that a
            // repeated first one didn't stand in for it.
            Assert.True(stage[$"card {right[^1]}"]["right"].Shown, $"{question}: card {answer}");
            stage.Run(3.2f);
        }
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    [Theory]
    [InlineData("C1_L01_V8", "card 2")]
    [InlineData("C1_L02_V8", "card 2")]
    [InlineData("demo_quiz", "card 1")]
    public void A_closing_quiz_forgives_one_mistake_a_question(string key, string wrong)
    {
        stage.Play(key);
        stage.Run(4.5f);
        var quiz = stage.World.Find<QuizPart>()!;
        // These are the values of questionNum after each mistake, not two questions to answer. The
        // first mistake leaves question 0 open; the second, in the same question, moves on to
        // question 1 without points.
        foreach (var question in new[] { 0, 1 })
        {
            stage.Tap(wrong);
            stage.Run(1);
            Assert.Equal(question, quiz.questionNum);
        }
        Assert.Equal(0, quiz._score);
    }

    /// <summary>
    /// Picture 0 opens the part, gives way to 1 and returns with the buttons. The last section ends
    /// without a Next: picture 7 has replaced 6 after .6 seconds, and the end comes within the next
    /// .5.
    /// </summary>
    [Fact]
    public void L02_V1_comes_back_to_its_opening_and_ends_quickly()
    {
        Play("C1_L02_V1", says =>
        [
            new(1.6f, "", "", Shown: "0"),
            new(1.6f, "", says[0], Shown: "1", Hidden: "0"),
            new(3, "", says[0], Buttons: true, Shown: "0", Hidden: "1"),
            new(0, "next next next next", says[4], Shown: "5"),
            new(4, "next", says[5], Shown: "6"),
            new(.6f, "", says[5], Shown: "7", Hidden: "6"),
        ]);
        Assert.Equal(0, Ends);
        stage.Run(.5f);
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// Two lines share a section and its picture: says[0] and says[1] go with picture 0, says[2]
    /// opens picture 1. Refresh and previous must begin with the question again, not the answer.
    /// </summary>
    [Fact]
    public void L02_V3_asks_and_answers_in_pairs() => Play("C1_L02_V3", says =>
    [
        new(1.6f, "", says[0], Shown: "0"),
        new(7.8f, "", says[0]),
        new(.3f, "", says[1]),
        new(.5f, "", says[1], Buttons: true),
        new(0, "next", says[2], Shown: "1", Hidden: "0"),
        new(8.6f, "refresh", says[2]),
        new(8.6f, "previous", says[0], Shown: "0", Hidden: "1"),
    ]);

    [Theory, InlineData("C1_L02_V2", 5), InlineData("C1_L02_V3", 4), InlineData("demo_painting", 3)]
    public void What_is_drawn_stays_with_its_page_and_goes_with_it(string key, int pages)
    {
        Play(key);
        // Looked up once and used for each page, so a stroke has to be wiped when its page goes.
        var sheet = Root.Below<Sheet>()!;
        for (; pages > 0; pages--)
        {
            var paper = Root.Below<Paper>(hidden: false)!.Node.Middle;
            // Pixel turns a point of the stage into one of the sheet. The stroke runs 50 to either
            // side of the paper's middle, so the middle must be painted.
            bool IsDrawn() => sheet.Pixel(paper) is var at && sheet[(int)at.X, (int)at.Y].A > 0;
            // An eager child doesn't wait for the line.
            stage.Drag(paper - new Vector2(50, 0), paper + new Vector2(50, 0));
            stage.Until(() => stage.Player.nextButtonObj!.Shown);
            Assert.True(IsDrawn());
            stage.Player.Next();
            stage.Frame();
            // The last page stays until the next part comes.
            Assert.Equal(pages == 1, IsDrawn());
        }
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// A section first keeps the old picture and then changes it: 0 becomes 1 within .6 seconds, 6
    /// becomes 7 between .2 and .7. Refresh has to bring the old picture back.
    /// </summary>
    [Fact]
    public void L02_V4_changes_its_picture_when_the_bee_arrives() => Play("C1_L02_V4", says =>
    [
        new(2.4f, "", says[0], Shown: "0 8"),
        new(1, "", says[0], Buttons: true),
        new(0, "next", says[1], Shown: "0"),
        new(.6f, "", says[1], Buttons: true, Shown: "1", Hidden: "0"),
        new(0, "refresh", says[1], Shown: "0", Hidden: "1"),
        new(.6f, "next next next next", says[5]),
        new(.6f, "next", says[6]),
        new(.2f, "", says[6], Shown: "6"),
        new(.5f, "", says[6], Buttons: true, Shown: "7", Hidden: "6"),
    ]);

    /// <summary>
    /// Figures add up within a group: section 4 shows 0 to 4, section 5 starts anew with 5 alone.
    /// Stepping back from 5 must therefore bring back the whole group, not just figure 4.
    /// </summary>
    [Fact]
    public void L02_V5_gathers_fives_and_counts_girls_and_boys()
    {
        Play("C1_L02_V5", says =>
        [
            new(.3f, "", says[0], Shown: "0", Hidden: "1"),
            new(1, "next next", says[2], Shown: "0 1 2", Hidden: "3"),
            new(1.1f, "previous", says[1], Buttons: false, Shown: "0 1", Hidden: "2"),
            new(1.1f, "next next next next", says[5], Shown: "5", Hidden: "0 4 6"),
            new(1.1f, "previous", says[4], Shown: "0 1 2 3 4", Hidden: "5"),
            new(1.1f, "next next next next next next", says[10], Shown: "10", Hidden: "5 9"),
            new(2, "next", "", Shown: "11 12", Hidden: "10"),
        ]);
        // What is said, and which figures light up with it.
        (string Line, int Lit)[] count =
        [
            ("How many girls are there?", 0), ("One.", 1), ("Two.", 1), ("Three.", 1), ("Three girls.", 3),
            ("How many boys are there?", 0), ("One.", 1), ("Two.", 1), ("Three.", 1), ("Four.", 1), ("Four boys.", 4), ("Three girls and four boys!", 0),
        ];
        foreach (var (line, lit) in count)
        {
            // The lines are awaited in order, since "One." comes twice. Lights are counted at that
            // same moment: one for each number, three or four for a total, none for a question.
            Assert.True(stage.Until(() => stage.Subtitle == line));
            Assert.Equal(lit, Root.Tree().Count(n => n is { Name: "light", Shown: true }));
        }
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        stage.Player.Next();
        Assert.True(stage.Until(() => stage.Subtitle == "Five girls and one boy!"));
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L02_V6_closes_a_section_when_all_its_balloons_are_popped()
    {
        // Each inner list is one section. Balloons 0 and 10 are tapped in section 0, which wants
        // only 2, and must still be there to pop in sections 1 and 4.
        int[][] right = [[2], [1, 0], [7, 8, 9], [6, 5, 4, 3], [10, 11, 12, 13, 14]];
        Play("C1_L02_V6", says => [new(1.6f, "balloon_0 balloon_10", says[0])]);
        foreach (var section in right)
        {
            foreach (var balloon in section)
            {
                stage.Tap($"balloon {balloon}");
                stage.Tap($"balloon {balloon}");
            }
            Assert.Equal(0, Ends);
            stage.Run(.4f);
        }
        stage.Run(.4f);
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// A thing without a colour, red on 🍆_0 and purple on three_aubergines_8 all leave the first
    /// line standing. Purple stays chosen after that mistake, so a tap on 🍆_0 alone is enough .1
    /// seconds later. From then on colour and thing are given together, and the next line comes at
    /// once.
    /// </summary>
    [Fact]
    public void L02_V7_needs_the_colour_and_then_the_thing() => Play("C1_L02_V7", says =>
    [
        new(1.6f, "🍆_0", says[0]),
        new(.1f, "red 🍆_0", says[0]),
        new(.6f, "purple three_aubergines_8", says[0]),
        // What has been painted stays for a moment.
        new(.1f, "🍆_0", says[1]),
        new(1.4f, "red two_apples_1", says[2]),
        new(1.4f, "yellow three_bananas_2", says[3]),
    ]);
}

/*
 * Plays parts of lesson 3 and compares pictures, subtitles, scores and the end with their scripts
 * at chosen seconds. Parts with simple steps are written as tables of moments for Play; songs,
 * dragging and the yes-or-no quiz are driven by hand, since they need loops, places or answers.
 */
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of lessons 3 to 8 of camp 1 promise.</summary>
public class C1MorningTests : ScriptTests
{
    /// <summary>
    /// The way back ends at picture 1: the second previous finds nothing before it, and the title
    /// stays hidden.
    /// </summary>
    [Fact]
    public void L03_V1_shows_its_title_once() => Play("C1_L03_V1",
        new(1.4f, "", "", Shown: "0"),
        new(.2f, "", "Look! A mirror! Who is that?", Shown: "1", Hidden: "0"),
        new(3, "next", "It's me! This is my head.", Shown: "2", Hidden: "1"),
        new(3, "previous previous", "Look! A mirror! Who is that?", Shown: "1", Hidden: "0 2"));

    [Theory]
    [InlineData("C1_L03_V2", 2, 5.9f, "Head and shoulders|Knees and toes|Knees and toes.|Head and shoulders,|Knees and toes,", "1.583 1.333 1.833 1.75")]
    public void Songs_go_by_the_clock_and_end_with_their_music(string key, float starts, float opening, string lines, string times)
    {
        Play(key);
        // Still empty at 7.7 seconds, the screen has its first line at 8. Each time is the gap to
        // the next line, so the second comes at 9.583. The appended 0 gives the last line a
        // partner, without which Zip would drop it.
        stage.Run(starts + opening - .2f);
        Assert.Equal("", stage.Subtitle);
        stage.Run(.3f);
        foreach (var (line, time) in lines.Split('|').Zip(times.Split(' ').Append("0")))
        {
            Assert.Equal(line, stage.Subtitle);
            stage.Run(float.Parse(time));
        }
        stage.Until(() => Ends > 0, 80);
        Assert.Equal(1, Ends);
        Assert.False(stage.Player.nextButtonObj!.Shown);
    }

    [Fact]
    public void L03_V2_dances_to_the_words()
    {
        Play("C1_L03_V2");
        stage.Run(8.05f);
        // Head, shoulders, knees, toes, knees, toes.
        foreach (var (figure, time) in new[] { (1, 1.083f), (2, .5f), (3, .625f), (4, .708f), (3, .625f), (4, 1.208f), (1, 0) })
        {
            // Just one of the nine figures is up, for the time beside it. The times add up to
            // 4.749 seconds, and then figure 1 returns.
            Assert.Equal([figure], Enumerable.Range(0, 9).Where(i => Root[i].Shown));
            stage.Run(time);
        }
    }

    [Fact]
    public void L03_V4_keeps_the_picture_while_it_is_answered()
    {
        Play("C1_L03_V4", new(4, "", "Is this your ear?"), new(3, "next", "Yes! This is my ear."), new(3, "next next", "No! That's a carrot!"), new(1, "previous previous", "Yes! This is my ear."));
        Assert.Equal(["👂🏻"], Root[0][0].Children.Where(c => c.Shown).Select(c => c.Name));
        for (var i = 0; i < 10; i++) stage.Player.Next();
        stage.Run(1);
        // The friend who points at herself stays so.
        Assert.Equal("It's me!", stage.Subtitle);
        Assert.Equal([Pose.Cheer], Root.AllBelow<Actor>(hidden: false).Where(a => a.Who == "mei").Select(a => a.Pose));
    }

    /// <summary>
    /// Even sections ask and odd ones count, about a number a second. The nine next lead from
    /// section 2 to 11, a counting one.
    /// </summary>
    [Fact]
    public void L03_V5_counts_a_colour_in_every_other_section() => Play("C1_L03_V5",
        new(2.4f, "", "Look! Balloons with faces! How many are red?"),
        new(5, "next", "One."),
        new(1.1f, "", "Two."),
        new(1.1f, "", "Two.", Buttons: true),
        new(0, "next", "Two red balloons! How many are green?"),
        new(0, "next next next next next next next next next", "One."),
        new(4.1f, "", "Five."),
        new(1.2f, "next", "Five blue balloons! Hello, balloons!"));

    [Fact]
    public void L03_V6_takes_each_thing_at_its_own_place()
    {
        Play("C1_L03_V6");
        void Drag(int thing, int place) => stage.Drag(stage[$"thing {thing}"].Middle, stage[$"place {place}"].Middle);
        bool IsUpsideDown(int thing) => stage[$"thing {thing}"][0].Shown;
        stage.Run(1.6f);
        // Too early to count. Had thing 1 been taken here it would stay, and the later drop at
        // place 3 couldn't leave it upside down.
        Drag(1, 1);
        Assert.Equal("Look! An ear.", stage.Subtitle);
        stage.Run(2);
        Drag(2, 1);
        Drag(1, 3);
        Assert.True(IsUpsideDown(1) && IsUpsideDown(2));
        // The right drop of thing 1 must also set thing 2 upright, though that wasn't touched.
        Drag(1, 1);
        Assert.False(IsUpsideDown(1) || IsUpsideDown(2));
        // What lies there stays.
        Drag(1, 3);
        Drag(0, 3);
        Assert.False(IsUpsideDown(0) || IsUpsideDown(1));
        for (var thing = 2; thing < 6; thing++) Drag(thing, thing);
        stage.Run(.4f);
        Assert.Equal(0, Ends);
        stage.Run(.2f);
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// Of two numbers tapped together the first is counted: "number_5 number_2" goes to five, ends
    /// in NO and asks again. The number_3 tapped during the opening changes nothing.
    /// </summary>
    [Fact]
    public void L03_V7_counts_the_number_that_was_tapped() => Play("C1_L03_V7",
        new(1.6f, "number_3", "Look! Girls! Let's count."),
        new(0, "next", "One."),
        new(.8f, "", "Two."),
        new(.6f, "", "Three."),
        new(0, "next next next next number_2", "Look at the children."),
        new(1.9f, "number_5 number_2", "One."),
        new(4.1f, "", "Five."),
        new(1, "", "NO."),
        new(1, "", "Look at the children."),
        new(1.9f, "number_2", "One."),
        new(2.1f, "", "YES!"),
        new(1, "", "YES!", Buttons: true),
        new(0, "next", "Here are more children."),
        new(2.1f, "number_4", "One."));

    [Theory]
    [InlineData("C1_L03_V8", "Yes No Yes Yes No Yes No Yes No Yes")]
    public void Yes_and_no_have_one_try(string key, string answers)
    {
        stage.Play(key);
        stage.Run(4.5f);
        foreach (var (answer, i) in answers.Split(' ').Select((a, i) => (a, i)))
        {
            var question = stage.Subtitle;
            // The third one is answered wrongly, and twice.
            var tap = i == 2 ? (answer == "Yes" ? "No" : "Yes") : answer;
            stage.Tap(tap);
            stage.Tap(answer);
            // A right answer leaves the question standing, a wrong one replaces it at once, and
            // the second tap can't mend it. Nine of ten then score 900.
            Assert.Equal(i != 2, question == stage.Subtitle);
            stage.Run(i == 2 ? .8f : 3.2f);
        }
        Assert.Equal([900], stage.Services.QuizScores);
    }
}

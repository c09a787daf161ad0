/*
 * Plays scripts of camp 1 on a test stage, moves the clock by hand and checks what a child would
 * see: subtitle, pictures, buttons, ends and quiz scores. Some tests hand Play a list of moments;
 * a moment waits, then presses, then compares. The others call Play and go on with stage.Run,
 * stage.Until, taps and drags, so the waits between two steps are part of what is checked. Play
 * has to come first, as Root, Lines and stage.Player.CurrentPart are read from the part that is
 * playing. Many tests slip in a wrong or a doubled touch, to show that it neither moves the script
 * on nor counts twice.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of lessons 3 to 8 of camp 1 promise.</summary>
public class C1_L03_L08Tests : ScriptTests
{
    /// <summary>
    /// The cover, picture 0, stands alone for at least 1.4 s and is gone by 1.6 s, when the first
    /// line comes. Going back twice from the second line would pass the first one, but it stops
    /// there with picture 1, so the cover never returns.
    /// </summary>
    [Fact]
    public void L03_V1_shows_its_title_once() => Play("C1_L03_V1", says =>
    [
        new(1.4f, "", "", Shown: "0"),
        new(.2f, "", says[0], Shown: "1", Hidden: "0"),
        new(3, "next", says[1], Shown: "2", Hidden: "1"),
        new(3, "previous previous", says[0], Shown: "1", Hidden: "0 2"),
    ]);

    /// <summary>
    /// The clock starts at the end of a silent opening. For L03_V2 that is 2 + 5.9 = 7.9 s: at 7.7
    /// s there is no subtitle yet, at 8 s there is the first line. Each following check then falls
    /// about .1 s after the line is due.
    /// </summary>
    [Theory]
    [InlineData("C1_L03_V2", 2, 5.9f, "Head and shoulders|Knees and toes|Knees and toes.|Head and shoulders,|Knees and toes,", "1.583 1.333 1.833 1.75")]
    [InlineData("C1_L04_V4", 2.25f, 3.958f, "One little, two little, three little fingers.|Four little, five little, six little fingers.|Seven little, eight little, nine little fingers.|Ten fingers on my hands.", "3.584 3.625 3.625")]
    public void Songs_go_by_the_clock_and_end_with_their_music(string key, float starts, float opening, string lines, string times)
    {
        Play(key);
        stage.Run(starts + opening - .2f);
        Assert.Equal("", stage.Subtitle);
        stage.Run(.3f);
        // There is one time fewer than there are lines, because a time is the distance to the next
        // line. Zip stops at the shorter list, so without the added "0" the last line would never
        // be compared.
        foreach (var (line, time) in lines.Split('|').Zip(times.Split(' ').Append("0")))
        {
            Assert.Equal(line, stage.Subtitle);
            stage.Run(float.Parse(time));
        }
        // The result of Until isn't looked at. If the music doesn't finish within the limit, Ends
        // is still 0 and the next check fails.
        stage.Until(() => Ends > 0, 80);
        Assert.Equal(1, Ends);
        Assert.False(stage.Player.nextButtonObj!.Shown);
    }

    /// <summary>
    /// The check starts at 8.05 s, .15 s after the first line is due at 7.9 s, and keeps that
    /// distance: figure 3 is looked for at 8.05 + 1.083 + .5 = 9.633 s, while "Knees and toes" is
    /// due at 7.9 + 1.583 = 9.483 s. Whoever changes the times of the song has to change both
    /// tests.
    /// </summary>
    [Fact]
    public void L03_V2_dances_to_the_words()
    {
        Play("C1_L03_V2");
        stage.Run(8.05f);
        // Head, shoulders, knees, toes, knees, toes.
        foreach (var (figure, time) in new[] { (1, 1.083f), (2, .5f), (3, .625f), (4, .708f), (3, .625f), (4, 1.208f), (1, 0) })
        {
            // Comparing the whole list of shown pictures proves two things at once: the wanted
            // figure is there, and the other eight of the nine are hidden.
            Assert.Equal([figure], Enumerable.Range(0, 9).Where(i => Root[i].Shown));
            stage.Run(time);
        }
    }

    [Fact]
    public void L03_V4_keeps_the_picture_while_it_is_answered()
    {
        Play("C1_L03_V4", says => [new(4, "", says[0]), new(3, "next", says[1]), new(3, "next next", says[3]), new(1, "previous previous", says[1])]);
        Assert.Equal(["Mei's ear"], Root[0][0].Children.Where(c => c.Shown).Select(c => c.Name));
        for (var i = 0; i < 10; i++) stage.Player.Next();
        stage.Run(1);
        // She stays glad, beside her face in the glass.
        Assert.Equal(Lines[11], stage.Subtitle);
        Assert.Equal([Pose.Stand, Pose.Cheer], Root.AllBelow<Actor>(hidden: false).Where(a => a.Who == "mei").Select(a => a.Pose));
    }

    /// <summary>
    /// The odd sections count and the even ones speak a line: section 1 counts to two, section 2
    /// says says[2], and nine presses later section 11 counts to five. These nine presses come
    /// without any wait, so they also cut the counts of sections 3, 5, 7 and 9 short. "Five." is
    /// there 4.1 s after "One.", at about a second for each number.
    /// </summary>
    [Fact]
    public void L03_V5_counts_a_colour_in_every_other_section() => Play("C1_L03_V5", says =>
    [
        new(2.4f, "", says[0]),
        new(5, "next", "One."),
        new(1.1f, "", "Two."),
        new(1.1f, "", "Two.", Buttons: true),
        new(0, "next", says[2]),
        new(0, "next next next next next next next next next", "One."),
        new(4.1f, "", "Five."),
        new(1.2f, "next", says[12]),
    ]);

    [Fact]
    public void L03_V6_takes_each_thing_at_its_own_place()
    {
        Play("C1_L03_V6");
        void Drag(int thing, int place) => stage.Drag(stage[$"thing {thing}"].Middle, stage[$"place {place}"].Middle);
        // The first child of a thing shows only while the thing lies at a wrong place, so it
        // serves as the sign for a mistake.
        bool IsUpsideDown(int thing) => stage[$"thing {thing}"][0].Shown;
        stage.Run(1.6f);
        Drag(1, 1);
        Assert.Equal(Lines[0], stage.Subtitle);
        stage.Run(2);
        Drag(2, 1);
        Drag(1, 3);
        Assert.True(IsUpsideDown(1) && IsUpsideDown(2));
        // Bringing thing 1 home also rights thing 2, though thing 2 was itself last dropped at
        // place 1. A change to how a taken place is cleared shows here.
        Drag(1, 1);
        Assert.False(IsUpsideDown(1) || IsUpsideDown(2));
        // What lies there stays.
        Drag(1, 3);
        Drag(0, 3);
        Assert.False(IsUpsideDown(0) || IsUpsideDown(1));
        for (var thing = 2; thing < 6; thing++) Drag(thing, thing);
        // The end doesn't come with the last drop but between .4 and .6 s after it. Things 2 to 5
        // are the only ones still to be brought home at this point; thing 0 isn't dragged again.
        stage.Run(.4f);
        Assert.Equal(0, Ends);
        stage.Run(.2f);
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// A number tapped before its question is ready does nothing, as number_3 and the first
    /// number_2 show. Later 5 and 2 are tapped at once: the count runs on to "Five." and ends in
    /// "NO.", so the first tap holds and the second is lost. Then the question returns, and 2 leads
    /// through its own count to "YES!", which brings the buttons back.
    /// </summary>
    [Fact]
    public void L03_V7_counts_the_number_that_was_tapped() => Play("C1_L03_V7", says =>
    [
        new(1.6f, "number_3", says[0]),
        new(0, "next", "One."),
        new(.8f, "", "Two."),
        new(.6f, "", "Three."),
        new(0, "next next next next number_2", says[5]),
        new(2.5f, "", "How many girls are there?"),
        new(0, "number_5 number_2", "One."),
        new(4.1f, "", "Five."),
        new(1, "", "NO."),
        new(1, "", says[5]),
        new(2.5f, "number_2", "One."),
        new(2.1f, "", "YES!"),
        new(1, "", "YES!", Buttons: true),
        new(0, "next", says[6]),
        new(3.2f, "number_4", "One."),
    ]);

    /// <summary>
    /// A wrong answer costs its question: nine right ones out of ten give 900, a hundred each. The
    /// right button is tapped straight after the wrong one and must not save the third question,
    /// nor may the doubled tap on a right button add points.
    /// </summary>
    [Theory]
    [InlineData("C1_L03_V8", "Yes No No Yes No Yes Yes Yes No Yes")]
    [InlineData("C1_L06_V8", "No Yes No Yes Yes Yes Yes No Yes No")]
    public void Yes_and_no_have_one_try(string key, string answers)
    {
        stage.Play(key);
        stage.Run(4.5f);
        foreach (var (answer, i) in answers.Split(' ').Select((a, i) => (a, i)))
        {
            // The question is read before the tap, because the tap may change the subtitle. After
            // a mistake .8 s is enough for the next question, after a right answer 3.2 s are
            // allowed. The tenth has no question after it, so nothing is compared there.
            var question = stage.Subtitle;
            // The third one is answered wrongly, and twice.
            var tap = i == 2 ? (answer == "Yes" ? "No" : "Yes") : answer;
            stage.Tap(tap);
            stage.Tap(answer);
            stage.Run(i == 2 ? .8f : 3.2f);
            if (i < 9) Assert.NotEqual(question, stage.Subtitle);
        }
        Assert.Equal([900], stage.Services.QuizScores);
    }

    [Fact]
    public void L04_V1_sneezes_after_its_line_and_wakes_in_the_end()
    {
        Play("C1_L04_V1", says =>
        [
            new(2.8f, "", says[0]),
            new(1.9f, "next next next next next next", says[6]),
        ]);
        Assert.True(stage.Until(() => stage.Subtitle == "ACHOO!"));
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        // Starting the section again must bring its line back, so that "ACHOO!" doesn't stay from
        // the first time.
        stage.Player.Refresh();
        stage.Run(1);
        Assert.Equal(Lines[6], stage.Subtitle);
        // A sneeze doesn't come when the page has turned.
        stage.Player.Next();
        stage.Run(4);
        Assert.Equal(Lines[7], stage.Subtitle);
        for (var i = 0; i < 13; i++) stage.Player.Next();
        stage.Run(1.9f);
        Assert.True(stage["asleep"].Shown);
        Assert.True(stage.Until(() => stage.Subtitle == "ACHOO!"));
        // During the sneeze neither picture can be found on the stage; the waking one comes within
        // the next half second.
        Assert.Equal((null, null), (stage.Find("asleep"), stage.Find("awake")));
        stage.Run(.5f);
        Assert.True(stage["awake"].Shown);
    }

    [Fact]
    public void L04_V2_laughs_where_it_is_tickled_and_wakes_at_the_ninth_touch()
    {
        Play("C1_L04_V2", says => [new(2.3f, "leg", says[0]), new(.9f, "", says[0])]);
        foreach (var (section, place) in new[] { "foot", "leg", "tummy", "arm", "hand", "neck", "tummy", "ear" }.Index())
        {
            stage.Tap(place);
            stage.Tap(place);
            stage.Run(.95f);
            Assert.Equal(Lines[section + 1], stage.Subtitle);
            Assert.Equal(["asleep"], Root.Children.Take(6).Where(c => c.Shown).Select(c => c.Name));
        }
        stage.Tap("nose");
        stage.Run(.5f);
        Assert.Equal(Lines[9], stage.Subtitle);
        Assert.True(stage.Until(() => Ends == 1, 3));
    }

    /// <summary>
    /// Sections 0 to 4 show 6 to 10 people, and section 5 starts again with 6. The presses lead
    /// through sections 0, 1, 2, 1, 5, 6 and 4, which gives 6, 7, 8, 7, 6, 7 and 10, so going back
    /// takes people away again.
    /// </summary>
    [Fact]
    public void L04_V3_has_one_more_in_each_section()
    {
        Play("C1_L04_V3");
        var part = (C1_L04_V3)stage.Player.CurrentPart!;
        int Seen() => part.womenParent!.Children.Concat(part.menParent!.Children).Count(c => c.Shown);
        stage.Run(2.3f);
        foreach (var (button, count) in new[] { ("", 6), ("next", 7), ("next", 8), ("previous", 7), ("next next next next", 6), ("next", 7), ("previous previous", 10) })
        {
            // An empty string splits into one empty piece, which falls to the last arm and presses
            // nothing. The cast gives the arms a common type; the method names and the lambda have
            // to agree on one before the result can be called.
            foreach (var press in button.Split(' ')) (press switch { "next" => stage.Player.Next, "previous" => (Action)stage.Player.Previous, _ => () => { } })();
            stage.Run(.7f);
            Assert.Equal(count, Seen());
        }
    }

    [Fact]
    public void L04_V5_counts_each_balloon_once()
    {
        Play("C1_L04_V5");
        foreach (var count in new[] { 7, 9, 6, 10, 8 })
        {
            // The next balloons may be touched only when the part allows it again, so each round
            // waits for canClick and not for a fixed time.
            stage.Until(() => ((C1_L04_V5)stage.Player.CurrentPart!).canClick);
            // After two taps on balloon i the subtitle is still number i, which shows that a burst
            // balloon isn't counted again. The highest balloon tapped here is 9, in the round of
            // ten, so balloon 11 is over in each round.
            for (var i = 0; i < count; i++)
            {
                stage.Tap($"balloon {i}");
                stage.Tap($"balloon {i}");
                Assert.Equal(Counting.Numbers[i], stage.Subtitle);
            }
            // One more stays whole.
            stage.Tap("balloon 11");
            Assert.True(stage["balloon 11"][0].Shown);
            stage.Run(2.1f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L04_V6_wants_everybody_of_a_kind()
    {
        // The girl is tapped twice while another kind is wanted, and the line stays. She isn't
        // used up by that: when the girls' turn comes, girl-0 is counted as the first of three.
        Play("C1_L04_V6", says => [new(1.6f, "girl-0 girl-0", says[0])]);
        foreach (var (kind, count) in new[] { ("man", 5), ("woman", 1), ("boy", 2), ("girl", 3) })
        {
            for (var i = 0; i < count; i++)
            {
                stage.Tap($"{kind}-{i}");
                stage.Tap($"{kind}-{i}");
                Assert.Equal(Counting.Numbers[i], stage.Subtitle);
            }
            stage.Run(1.1f);
            Assert.Equal("GOOD!", stage.Subtitle);
            stage.Run(1);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L04_V7_paints_fifteen_things()
    {
        Play("C1_L04_V7");
        stage.Run(1.6f);
        foreach (var (colour, i) in "orange blue green red yellow purple orange blue green red yellow purple orange yellow blue".Split(' ').Select((c, i) => (c, i)))
        {
            stage.Tap(colour);
            // The space before the number matters: a name ending in "11" also ends in "1" but not
            // in " 1". The button is invoked directly, so this checks the painting and not where
            // the thing can be hit.
            stage.Player.CurrentPart!.Node.AllBelow<Button>().First(b => b.Node.Name.EndsWith($" {i}")).Clicked.Invoke();
        }
        stage.Run(.6f);
        Assert.Equal(1, Ends);
    }

    /// <summary>Thing i answers question i, which waits after a wrong answer.</summary>
    [Theory, InlineData("C1_L05_V8"), InlineData("C1_L07_V8")]
    public void Closing_quizzes_with_a_thing_for_each_question(string key)
    {
        stage.Play(key);
        stage.Run(4.5f);
        var quiz = stage.World.Find<ItemQuiz>()!;
        // A wrong thing is tapped, and the right one at once after it. The right one is lost while
        // the quiz still answers the mistake, so question 0 is still open, also after the pause.
        // The score in the end is the full 1000, so this mistake costs nothing.
        stage.Tap(quiz.itemsList.Skip(1).First(thing => thing.Shown && thing.Touchable));
        stage.Tap(quiz.itemsList[0]);
        Assert.Equal(0, quiz.questionNum);
        stage.Run(.9f);
        Assert.Equal(0, quiz.questionNum);
        for (var i = 0; i < 10; i++)
        {
            stage.Tap(quiz.itemsList[i]);
            stage.Tap(quiz.itemsList[i]);
            stage.Run(3.2f);
        }
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    [Fact]
    public void L05_V3_empties_one_glass_in_a_second()
    {
        Play("C1_L05_V3", says => [new(1.6f, "", says[0]), new(3, "next", says[1])]);
        // Reads how full each glass is, rounded to one decimal, so that small steps of the clock
        // don't matter. Glass 0, emptied for .45 s of its second, is at about .55 and is compared
        // as .6.
        float[] Full() => [.. ((C1_L05_V3)stage.Player.CurrentPart!).itemList.Select(i => MathF.Round(i[0].Get<Picture>()!.Filled, 1))];
        stage.Run(.45f);
        Assert.Equal([.6f, 1, 1, 1], Full());
        stage.Run(.7f);
        Assert.Equal([0, 1, 1, 1], Full());
        stage.Player.Refresh();
        Assert.Equal([1, 1, 1, 1], Full());
        // Leaving section 1 early must leave its glass as if it had been emptied to the end, while
        // going back to section 0 fills all of them and starts no emptying.
        stage.Player.Next();
        Assert.Equal([0, 1, 1, 1], Full());
        stage.Player.Previous();
        stage.Player.Previous();
        stage.Run(1.2f);
        Assert.Equal([1, 1, 1, 1], Full());
    }

    /// <summary>
    /// Milk is wrong for the first question and right for the second, so the answer depends on the
    /// section. Bread is accepted .5 s after a mistake, without waiting until the question has come
    /// back.
    /// </summary>
    [Fact]
    public void L05_V4_asks_again_after_a_wrong_touch() => Play("C1_L05_V4", says =>
    [
        new(1.6f, "milk", "Uh-Oh!"),
        new(1.1f, "egg", "Uh-Oh!"),
        // A right one ends the wait.
        new(.5f, "bread", says[1]),
        new(1.1f, "milk", says[2]),
    ]);

    [Fact]
    public void L05_V5_takes_only_what_is_asked_for()
    {
        Play("C1_L05_V5");
        void Give(int thing, int taker) => stage.Drag(Root["food"][thing].Middle, stage[$"taker {taker}"].Middle);
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        Give(1, 0);
        Assert.Equal(Lines[0], stage.Subtitle);
        stage.Player.Next();
        Assert.Equal(Lines[1], stage.Subtitle);
        Give(2, 1);
        Assert.Equal("Uh Oh.", stage.Subtitle);
        stage.Run(1.1f);
        // The food is right now, but taker 1 is not: the table below begins with taker 0. The
        // request must still stand 2 s later.
        Give(1, 1);
        stage.Run(2);
        Assert.Equal(Lines[1], stage.Subtitle);
        int[] takers = [0, 1, 0, 1, 0, 0, 1, 0, 0, 1, 1, 1];
        for (var i = 1; i <= 12; i++)
        {
            // In the end there are two glasses of the same juice.
            var thing = i == 12 ? 10 : i;
            // Given twice, a thing may count only once. Right after the gift nothing has ended;
            // after the twelfth the end comes within the 2.5 s that follow.
            Give(thing, takers[i - 1]);
            Give(thing, takers[i - 1]);
            Assert.Equal(0, Ends);
            stage.Run(2);
        }
        stage.Run(.5f);
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// Each touch names the next one to get the ball: 🐶, rabbit, duck, 🐸, fox. The 🐶 is touched
    /// twice, and a second touch that counted would be a wrong one and show "Uh Oh." in place of
    /// says[0].
    /// </summary>
    [Fact]
    public void L05_V7_passes_the_ball_once_a_touch()
    {
        Play("C1_L05_V7", says =>
        [
            // Not who has the ball is asked for, but who gets it.
            new(1.6f, "🐱", "Uh Oh."),
            new(1.1f, "🐶 🐶", says[0]),
            new(2.4f, "rabbit", says[1]),
            new(2.4f, "duck", says[2]),
            new(2.4f, "🐸", says[3]),
            new(2.4f, "fox", says[4]),
        ]);
        stage.Run(3.2f);
        Assert.Equal("Goal!", stage.Subtitle);
        Assert.Equal(0, Ends);
        stage.Run(2.5f);
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// The baby is tapped .5 s after the first two people, which is too early, and says[0] stays.
    /// The same tap .6 s later brings says[1], and says[2] then follows without a touch.
    /// </summary>
    [Fact]
    public void L06_V3_lights_up_whoever_is_found() => Play("C1_L06_V3", says =>
    [
        new(1.6f, "Dad Grandma", says[0]),
        new(.5f, "the_baby", says[0]),
        new(.6f, "the_baby", says[1]),
        new(1.1f, "", says[2]),
    ]);

    [Fact]
    public void L06_V5_wants_the_present_and_then_the_person()
    {
        Play("C1_L06_V5", says => [new(1.6f, "flower Mum", says[0])]);
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        stage.Player.Next();
        foreach (var (i, (present, person)) in new[] { ("flower", "Mum"), ("ball", "Dad"), ("apple", "Grandma"), ("book", "Grandpa"), ("milk", "the baby") }.Index())
        {
            // The person is tapped before the present has been chosen, and a wrong person after
            // it; neither may move the script. The choice of the present must outlast the wrong
            // person, since only the right person is tapped after that. Dad stands for the wrong
            // one, except at his own present, where Mum does.
            stage.Tap(person);
            stage.Tap(present);
            stage.Tap(person == "Dad" ? "Mum" : "Dad");
            Assert.Equal(Lines[i + 1], stage.Subtitle);
            stage.Tap(person);
            stage.Run(.7f);
            Assert.Equal("For you.", stage.Subtitle);
            stage.Run(1);
            Assert.Equal("Thank you.", stage.Subtitle);
            stage.Run(1.1f);
            Assert.Equal("You're welcome.", stage.Subtitle);
            stage.Run(2.4f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L06_V6_counts_each_fish_once_and_then_asks_how_many()
    {
        Play("C1_L06_V6");
        stage.Run(1.6f);
        var fish = 0;
        foreach (var (page, count) in new[] { 4, 6, 8, 9, 10, 2 }.Index())
        {
            // A number tapped before the fish are counted is no answer.
            stage.Tap("number 3");
            // The number of the fish runs on over the pages, while the count starts anew: page 0
            // has fish 0 to 3, page 1 has fish 4 to 9, and fish 4 is "One!" again.
            for (var i = 0; i < count; i++, fish++)
            {
                stage.Tap($"fish {fish}");
                stage.Tap($"fish {fish}");
                Assert.Equal(Counting.Numbers[i].Replace('.', '!'), stage.Subtitle);
            }
            stage.Run(1.3f);
            Assert.Equal(Lines[2 * page + 1], stage.Subtitle);
            stage.Tap("number 1");
            Assert.Equal(Lines[2 * page + 1], stage.Subtitle);
            stage.Tap($"number {count}");
            stage.Tap($"number {count}");
            stage.Run(1.3f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L06_V7_asks_yes_or_no_and_then_for_things()
    {
        Play("C1_L06_V7");
        stage.Run(1.6f);
        foreach (var answer in "Yes No No No Yes Yes Yes Yes No No".Split(' '))
        {
            // The wrong button comes first, and the right one counts without any wait after it.
            stage.Tap(answer == "Yes" ? "No" : "Yes");
            stage.Tap(answer);
            stage.Tap(answer);
            Assert.Equal(answer == "Yes" ? "YES." : "NO.", stage.Subtitle);
            stage.Run(1.4f);
        }
        // These are places in itemsList, in the order in which they are asked for. Thing 4 isn't
        // asked for.
        foreach (var thing in new[] { 7, 2, 1, 9, 6, 0, 8, 10, 3, 5 })
        {
            stage.Tap(((C1_L06_V7)stage.Player.CurrentPart!).itemsList[thing]);
            Assert.Equal("YES.", stage.Subtitle);
            stage.Run(1.4f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void Films_stay_on_their_last_picture()
    {
        Play("C1_L07_V1");
        stage.Run(1.6f);
        // The number of the picture is the place of the parent that holds the first visible shape
        // called "box". The checks fit a picture every fifth of a second: .9 s make four steps, .5
        // s make two. After 2.3 s, when more steps would have passed, it still stands at 9.
        int Picture() => Root.AllBelow<Shape>(hidden: false).First(s => s.Node.Name == "box").Node.Parent!.Index;
        Assert.Equal(0, Picture());
        stage.Run(.9f);
        Assert.Equal(4, Picture());
        stage.Run(1.4f);
        Assert.Equal(9, Picture());
        stage.Player.Next();
        stage.Run(.5f);
        Assert.Equal(2, Picture());
        stage.Player.Refresh();
        Assert.Equal(0, Picture());
    }

    [Fact]
    public void L07_V3_shows_the_next_toy_before_it_is_named()
    {
        Play("C1_L07_V3", says => [new(1.6f, "", says[0], Shown: "0")]);
        // The second toy comes by itself while the first section is still running, and the buttons
        // follow within .6 s. Going on or starting again must set the pictures for the section and
        // not leave them as the change left them.
        stage.Until(() => Root[1].Shown);
        Assert.False(Root[0].Shown || stage.Player.nextButtonObj!.Shown);
        stage.Run(.6f);
        Assert.True(stage.Player.nextButtonObj!.Shown);
        stage.Player.Refresh();
        Assert.True(Root[0].Shown && !Root[1].Shown);
        stage.Player.Next();
        Assert.True(Root[1].Shown && !Root[0].Shown);
    }

    [Fact]
    public void L07_V4_asks_about_the_colours_after_the_painting()
    {
        Play("C1_L07_V4");
        stage.Run(1.6f);
        foreach (var (colour, i) in "red yellow blue green orange purple blue orange".Split(' ').Select((c, i) => (c, i)))
        {
            stage.Tap(colour);
            ((C1_L07_V4)stage.Player.CurrentPart!).itemsTrans[i].Get<Button>()!.Clicked.Invoke();
        }
        Assert.True(stage.Player.nextButtonObj!.Shown);
        // The last thing may be painted once more.
        stage.Player.Previous();
        Assert.Equal(Lines[7], stage.Subtitle);
        stage.Tap("orange");
        ((C1_L07_V4)stage.Player.CurrentPart!).itemsTrans[7].Get<Button>()!.Clicked.Invoke();
        stage.Player.Refresh();
        foreach (var answer in "No Yes Yes Yes No Yes No".Split(' '))
        {
            var question = stage.Subtitle;
            stage.Tap(answer == "Yes" ? "No" : "Yes");
            Assert.Equal(question, stage.Subtitle);
            stage.Tap(answer);
            stage.Tap(answer);
            stage.Run(.6f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L07_V6_takes_the_pair_that_is_asked_for()
    {
        // Cards 1 and 2 are no pair, and card 0 tapped twice isn't one either. The pairs below use
        // each of the twelve cards once, so nothing has been lost by these mistakes.
        Play("C1_L07_V6", says => [new(4, "card_0", ""), new(6, "card_1 card_2 card_0", says[0]), new(.6f, "card_0 card_0", says[0])]);
        stage.Run(.6f);
        foreach (var (one, other) in new[] { (1, 0), (2, 7), (6, 8), (5, 11), (4, 10), (3, 9) })
        {
            Assert.Equal(0, Ends);
            stage.Tap($"card {one}");
            stage.Tap($"card {other}");
            stage.Run(.6f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L07_V7_and_L08_V7_want_each_thing_in_its_turn()
    {
        void Drag(string thing, int place) => stage.Drag(stage[thing].Middle, stage[$"place {place}"].Middle);
        Play("C1_L07_V7");
        stage.Run(3.8f);
        // The doll is brought before its turn and the teddy to the wrong place. Both must return
        // to where they can be dragged again, as the loop below takes them to places 2 and 1.
        Drag("doll", 2);
        Drag("teddy", 2);
        Assert.Equal(Lines[1], stage.Subtitle);
        foreach (var (toy, i) in "teddy doll robot train yo-yo kite puzzle".Split(' ').Select((t, i) => (t, i + 1))) Drag(toy, i);
        Assert.Equal(1, Ends);

        stage.Play("C1_L08_V7");
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        Drag("T-shirt", 1);
        Assert.Equal(Lines[0], stage.Subtitle);
        stage.Player.Next();
        Drag("socks", 2);
        foreach (var (cloth, i) in "T-shirt socks dress jeans".Split(' ').Select((t, i) => (t, i + 1))) Drag(cloth, i);
        // The wind takes the jeans away first.
        stage.Run(5);
        // Ends goes on counting when another part is played, so the second part brings it to 2.
        Assert.Equal(2, Ends);
    }

    [Fact]
    public void L08_V2_switches_by_itself_and_then_by_buttons()
    {
        Play("C1_L08_V2");
        bool IsOn(string thing) => stage[thing][1].Shown;
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        Assert.True(IsOn("light"));
        for (var i = 0; i < 12; i++) stage.Player.Next();
        Assert.Equal(Lines[12], stage.Subtitle);
        stage.Tap("off 13");
        Assert.Equal("Uh Oh.", stage.Subtitle);
        stage.Tap("on 12");
        Assert.False(IsOn("torch"));
        stage.Run(1.4f);
        stage.Tap("on 12");
        Assert.True(IsOn("torch"));
        // From step 13 on, odd steps switch off and even ones on: "off 13", "on 14", up to "on
        // 22". Eleven steps are thus made by hand, 12 included.
        for (var i = 13; i <= 22; i++) stage.Tap($"{(i % 2 == 0 ? "on" : "off")} {i}");
        Assert.False(IsOn("torch"));
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L08_V6_switches_everything_on_and_off_again()
    {
        Play("C1_L08_V6");
        stage.Run(1.6f);
        string[] things = ["red light", "blue light", "green light", "yellow light", "TV", "radio", "torch", "computer", "washing machine"];
        // Each thing is named twice, first to switch it on and then off. The way back is the
        // reverse of the way there but for the green and the yellow light, so the order has to
        // come from this table.
        foreach (var (section, thing) in new[] { 0, 1, 2, 3, 4, 5, 6, 7, 8, 8, 7, 6, 5, 4, 2, 3, 1, 0 }.Index())
        {
            Assert.Equal(Lines[section], stage.Subtitle);
            stage.Tap(things[thing]);
            stage.Run(.5f);
        }
        Assert.Equal(1, Ends);
    }

    [Theory, InlineData(false, 1000), InlineData(true, 800)]
    public void L08_V8_washes_in_ten_steps_whatever_is_missed(bool errs, int score)
    {
        stage.Play("C1_L08_V8");
        stage.Run(4.5f);
        // A step with a hyphen is a drag, thing before place: "2-1" brings thing 2 to place 1. The
        // others are buttons, with an underscore for the space in their names, because the list
        // itself is split at spaces.
        foreach (var (step, i) in "on_0 0-0 1-0 on_2 2-1 off_3 on_4 3-2 4-3 off_1".Split(' ').Select((s, i) => (s, i)))
        {
            // A wrong button, and a drop beside the place.
            if (errs && i == 5) stage.Tap("on 2");
            else if (errs && i == 7) stage.Drag(stage["thing 3"].Middle, new Vector2(960, 60));
            else if (step.Split('-') is [var thing, var place]) stage.Drag(stage[$"thing {thing}"].Middle, stage[$"place {place}"].Middle);
            else stage.Tap(step.Replace('_', ' '));
            stage.Run(3.3f);
        }
        // Each of the two spoilt steps loses its hundred and is not repeated: the loop goes on
        // with the next step, which must work as if the missed one had been done.
        Assert.Equal([score], stage.Services.QuizScores);
    }
}

/*
 * Plays scripts of camp 1 and compares them with tables written out here: which picture belongs to
 * which line, which touch answers which question, and when a subtitle is due. A test starts a part
 * with Play or stage.Play, lets time pass with stage.Run or stage.Until, touches or drags, and
 * reads the result from the stage or from the part's own lists. Tests that reach into a part cast
 * stage.Player.CurrentPart, so they depend on its class as well as on its script. Quizzes are
 * checked by their score, other parts mostly by Ends, which goes on counting when one test plays
 * two parts.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 1, lessons 9 to 15, promise: waits, tables and subtitles.</summary>
public class C1_L09_L15Tests : ScriptTests
{
    /// <summary>
    /// The cover gives way between 1.4 and 1.6 s. One step back from the second line reaches the
    /// first; the second step has nowhere to go and must not bring picture 0 back.
    /// </summary>
    [Fact]
    public void L09_V1_opens_with_a_cover() => Play("C1_L09_V1", says =>
    [
        new(1.4f, "", "", Shown: "0"),
        new(.2f, "", says[0], Shown: "1", Hidden: "0"),
        new(3, "next", says[1], Shown: "2", Hidden: "1"),
        new(1, "previous previous", says[0], Shown: "1", Hidden: "0 2"),
    ]);

    [Fact]
    public void L09_V3_chooses_its_pictures_by_a_table()
    {
        // Thirteen lines share four pictures, so the number of the line doesn't give the picture.
        // The last entry is followed by one more press, which ends the part.
        int[] pictures = [3, 1, 2, 3, 1, 3, 1, 2, 3, 0, 2, 1, 3];
        Play("C1_L09_V3", says => [new(1.6f, "", says[0])]);
        foreach (var picture in pictures)
        {
            Assert.Equal([picture], Enumerable.Range(0, 4).Where(i => Root[i].Shown));
            stage.Player.Next();
        }
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// The cast holds for both scripts, so the part of L09_V5 has to remain a C1_L09_V4.
    /// </summary>
    [Theory, InlineData("C1_L09_V4", .6f, .5f), InlineData("C1_L09_V5", 2, .7f)]
    public void An_arrow_points_before_the_child_touches(string key, float arrow, float pause)
    {
        Play(key, says => [new(1.6f, "", says[0])]);
        var part = (C1_L09_V4)stage.Player.CurrentPart!;
        // In section 0 the child only watches, so this touch must not bring the arrow or move the
        // script.
        stage.Tap(part.itemsList[0]);
        // The arrow is looked for .25 s before its moment and .05 s after it: for L09_V4, due at
        // .6 s, that is at .35 and .65 s.
        stage.Run(arrow - .25f);
        Assert.False(part.itemsList[0][0].Shown);
        stage.Run(.3f);
        Assert.True(part.itemsList[0][0].Shown && stage.Player.nextButtonObj!.Shown);
        stage.Player.Next();
        for (var i = 1; i < part.itemsList.Length; i++)
        {
            // The item of the section before is wrong now. The right one counts straight after it,
            // and its second tap is lost. The section changes only after the pause: with .5 s it
            // is still i at .4 s and has moved on by .6 s.
            stage.Tap(part.itemsList[i - 1]);
            stage.Tap(part.itemsList[i]);
            stage.Tap(part.itemsList[i]);
            stage.Run(pause - .1f);
            Assert.Equal(i, part.sectionNo);
            stage.Run(.2f);
        }
        Assert.Equal(1, Ends);
    }

    // Captions with the moment, from the song's beginning, at which they come.
    [Theory]
    [InlineData("C1_L09_V6", 1.8f, "3.1 Here we go 'round the mulberry bush,|14.4 This is the way we wash our hands,|26 This is the way we wash our face,|37.7 This is the way we brush our teeth,|48.8 This is the way we comb our hair,|60.3 This is the way we put on our clothes,|68.8 so early in the morning.")]
    [InlineData("C1_L11_V6", .15f, "3.1 and how do you do?|8.8 I'm fine.|9.9 How are you?|14.9 and how do you do?|22.4 How are you?")]
    public void Songs_keep_time_and_end_with_their_tune(string key, float begins, string captions)
    {
        stage.Services.Stays = true;
        stage.Play(key);
        stage.Run(begins);
        // Holds the moment of the caption before, since the table gives times from the beginning
        // while stage.Run wants a distance: from 3.1 to 14.4 it runs 11.3 s.
        var at = 0f;
        foreach (var caption in captions.Split('|'))
        {
            // Only the first space divides the time from the words, as the words have spaces of
            // their own.
            var (moment, line) = (float.Parse(caption.Split(' ')[0]), caption[(caption.IndexOf(' ') + 1)..]);
            stage.Run(moment - at);
            Assert.Equal(line, stage.Subtitle);
            at = moment;
        }
        // The last caption isn't the end. The tune still has to finish, within 8 s.
        Assert.Equal(0, Ends);
        stage.Run(8);
        Assert.Equal(1, Ends);
    }

    [Theory, InlineData("C1_L09_V7"), InlineData("C1_L10_V7"), InlineData("C1_L14_V5")]
    public void Cards_score_for_whoever_wished_for_them(string key)
    {
        stage.Services.Stays = true;
        stage.Play(key);
        var game = (CardGetGame)stage.Player.CurrentPart!;
        stage.Run(.1f);
        stage.Until(() => game._canClickItem);
        // The game is played twice: after the first round "again" deals anew and nothing has
        // ended, after the second "go on" ends the part.
        foreach (var again in new[] { false, true })
        {
            var (zarir, you) = (0, 0);
            for (var card = 0; card < 7; card++)
            {
                // The picture is looked up under the card's place, and the points are counted from
                // the game's own lists, so the test holds for whatever order the cards lie in. The
                // two conditions are separate: a picture that both wished for would give a point
                // to each.
                var picture = game.cardIdxList[card];
                if (game.zarirIdxList.Contains(picture)) zarir++;
                if (game.youIdxList.Contains(picture)) you++;
                stage.Tap($"card {card}");
                Assert.Equal(game.contentList[picture], stage.Subtitle);
                // Neither a card that is turned nor another one counts while the words are said.
                stage.Tap($"card {card}");
                stage.Tap($"card {card + 1}");
                Assert.Equal(card + 1, game.sectionNo);
                // The last card opens no further turn but the result, so the wait has to accept
                // either.
                stage.Until(() => game._canClickItem || game._isResult);
            }
            Assert.Equal(zarir > you ? "ZARIR WINS" : you > zarir ? "YOU WIN" : "IT'S A TIE!", game.resultText!.Text);
            // With equal points both arrows stay away.
            Assert.Equal((zarir > you, you > zarir), (game.leftArrowObj!.Active, game.rightArrowObj!.Active));
            stage.Run(.5f);
            stage.Tap(again ? "go on" : "again");
            Assert.Equal(again ? 1 : 0, Ends);
        }
    }

    // Two taps answer each question: the one of the first row, then the one of the second.
    [Theory]
    [InlineData("C1_L09_V8", "1,2 4,12 2,15 0,1 2,8 1,3 3,9 3,0 4,6 2,11")]
    [InlineData("C1_L11_V8", "0,5 2,1 0,2 0,6 0,1 1,4 2,0 0,7 0,0 1,3")]
    public void Two_step_quizzes_go_by_their_tables(string key, string answers)
    {
        stage.Play(key);
        var quiz = (TwoStepQuiz)stage.Player.CurrentPart!;
        // The tables start at question 1, so the test waits until the quiz has come to it and
        // takes touches.
        Assert.True(stage.Until(() => quiz is { canClick: true, questionNum: 1 }));
        // The two scripts ask in opposite directions: L09_V8 wants the bottom row first, L11_V8
        // the top row. In "4,12" the 4 is thus a place in the bottom list and the 12 one in the
        // top list.
        var (firsts, seconds) = key == "C1_L09_V8" ? (quiz.bottomItemsList, quiz.topItemsList) : (quiz.topItemsList, quiz.bottomItemsList);
        foreach (var answer in answers.Split(' '))
        {
            var (first, second) = (firsts[int.Parse(answer.Split(',')[0])], seconds[int.Parse(answer.Split(',')[1])]);
            stage.Tap(second);
            Assert.False(second[0].Shown, "the first tap comes first");
            stage.Tap(first);
            // A wrong second tap must not take back the first one, which isn't tapped again. The
            // pause lets the quiz take touches once more. These mistakes cost nothing, as ten
            // questions still give 1000.
            stage.Tap(seconds.First(s => s != second));
            Assert.True(first[0].Shown, "it stays after a wrong second tap");
            stage.Run(.9f);
            stage.Tap(second);
            stage.Tap(second);
            Assert.True(second[0].Shown, stage.Subtitle);
            stage.Run(3.2f);
        }
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    /// <summary>
    /// Picture 0 is no separate cover here: it comes without words for 2.4 s and stays when the
    /// first line is said. Refresh .1 s into the second line begins that line again, and going back
    /// past the first line stays with picture 0.
    /// </summary>
    [Fact]
    public void L10_V1_lets_its_first_picture_glide_in() => Play("C1_L10_V1", says =>
    [
        new(2.4f, "", "", Shown: "0"),
        new(.2f, "", says[0]),
        new(5, "next", says[1], Shown: "1", Hidden: "0"),
        new(.1f, "refresh", says[1]),
        new(5, "previous previous", says[0], Shown: "0"),
    ]);

    [Fact]
    public void L10_V2_names_ten_things_and_then_lets_the_child_choose()
    {
        // Gives for each of the ten sections the thing that is marked. The mark is the first child
        // of the thing, and exactly one may be shown at a time.
        int[] places = [1, 3, 4, 5, 7, 8, 6, 2, 9, 0];
        Play("C1_L10_V2", says => [new(2.7f, "", says[0], Shown: "1", Hidden: "0")]);
        foreach (var place in places)
        {
            Assert.Equal([place], Enumerable.Range(0, 10).Where(i => Root[1][i][0].Shown));
            // A touch on another thing is no use while the things are being named: the next press
            // must still lead to the next entry of the table. Thing 1 is taken for that, and thing
            // 3 when 1 is the marked one.
            stage.Tap(Root[1][place == 1 ? 3 : 1]);
            stage.Player.Next();
        }
        stage.Run(5);
        Assert.False(stage.Player.nextButtonObj!.Shown, "the buttons wait for a touch");
        stage.Tap("cake");
        // The touched thing is named with a line that was used before, here Lines[4], and only
        // this touch brings the buttons.
        Assert.Equal((Lines[4], true), (stage.Subtitle, stage.Player.nextButtonObj.Shown));
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    // In each of them the picture with the number goes where it belongs, however a wrong one was dropped before.
    [Fact]
    public void L10_V3_and_V5_ask_for_one_thing_after_the_other()
    {
        stage.Services.Stays = true;
        stage.Play("C1_L10_V3");
        stage.Run(1.6f);
        for (var i = 0; i < 7; i++)
        {
            stage.Run(1.1f);
            Assert.True(stage.Player.nextButtonObj!.Shown);
            stage.Player.Next();
        }
        stage.Run(1.2f);
        // Item 3 is asked for last, so until then it can be the wrong one that is dropped first;
        // it must be free again each time. Item 4 isn't asked for.
        foreach (var item in new[] { 0, 6, 2, 5, 1, 3 })
        {
            var line = stage.Subtitle;
            if (item != 3) stage.Drag("item 3", "places");
            Assert.Equal(line, stage.Subtitle);
            stage.Run(.7f);
            stage.Drag($"item {item}", "places");
            // The drop is anywhere on "places", but the item has to lie exactly on the plate with
            // its own number.
            Assert.Equal(stage[$"plate {item}"].WorldPosition, stage[$"item {item}"].WorldPosition);
        }
        Assert.Equal(1, Ends);

        stage.Play("C1_L10_V5");
        stage.Run(7.2f);
        // The same nine items are placed twice, so the 3.7 s after the first round must also make
        // them ready to be dragged again. Item 0 isn't used.
        foreach (var (place, goal) in new[] { ("on the table", "table place"), ("in the fridge", "shelf place") })
        {
            for (var item = 1; item < 10; item++)
            {
                // The drop is 170 away from the middle of the place, not on the goal. The item
                // must still move to exactly the goal with its number.
                stage.Drag(stage[$"item {item}"].Middle, stage[place].Middle + new Vector2(0, -170));
                Assert.Equal(stage[$"{goal} {item}"].WorldPosition, stage[$"item {item}"].WorldPosition);
            }
            stage.Run(3.7f);
        }
        Assert.Equal(2, Ends);
    }

    // Pairs of picture and place; one wrong drop a question is forgiven.
    [Theory]
    [InlineData("C1_L10_V8", "7,2 9,9 4,5 2,4 0,6 3,3 8,8 5,7 1,1 6,0")]
    [InlineData("C1_L12_V8", "3,3 1,8 6,1 5,4 7,0 9,7 2,5 8,2 4,9 0,6")]
    [InlineData("C1_L14_V8", "0,0 1,1 2,2 3,3 4,4 5,5 6,6 7,7 8,8 9,9")]
    public void Closing_drags_go_by_their_tables(string key, string answers)
    {
        stage.Play(key);
        var quiz = (DropQuiz)stage.Player.CurrentPart!;
        Assert.True(stage.Until(() => quiz is { canClick: true, questionNum: 1 }));
        foreach (var answer in answers.Split(' '))
        {
            // The first number is a place in itemsList, the second one in slotsList: "7,2" brings
            // picture 7 to slot 2.
            var (item, slot) = (quiz.itemsList[int.Parse(answer.Split(',')[0])], quiz.slotsList[int.Parse(answer.Split(',')[1])]);
            // The wrong slot is chosen among those shown, because the slots may change with the
            // question. The picture must stay after the wrong drop and be hidden after the right
            // one.
            stage.Drag(item.Middle, quiz.slotsList.First(s => s != slot && s.Shown).Middle);
            Assert.True(item.Shown);
            stage.Run(.9f);
            stage.Drag(item.Middle, slot.Middle);
            Assert.False(item.Shown, stage.Subtitle);
            stage.Run(3.2f);
        }
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    [Fact]
    public void L11_V1_changes_three_of_its_pictures()
    {
        Play("C1_L11_V1", says => [new(1.6f, "next next next", says[3])]);
        Assert.True(Root[3][0].Shown && !Root[3][1].Shown);
        stage.Run(.3f);
        Assert.True(!Root[3][0].Shown && Root[3][1].Shown);
        stage.Player.Next();
        stage.Run(2.4f);
        Assert.True(Root[4][0].Shown);
        stage.Run(.2f);
        Assert.True(Root[4][1].Shown);
        // Who leaves early finds the next picture as it should be, and this one from its beginning.
        stage.Player.Refresh();
        stage.Player.Next();
        stage.Run(3);
        stage.Player.Previous();
        Assert.True(Root[4][0].Shown && !Root[4][1].Shown);
    }

    [Fact]
    public void L11_V2_judges_nine_habits_and_asks_about_nine()
    {
        // One table serves both halves: entries 0 to 8 are judged by the script itself, entries 9
        // to 17 by the child.
        bool[] good = [true, true, false, true, true, true, false, false, false, true, false, true, false, false, false, true, true, true];
        Play("C1_L11_V2", says => [new(1.6f, "", says[0])]);
        for (var i = 0; i < 18; i++)
        {
            var verdict = good[i] ? "GOOD!" : "BAD!";
            if (i < 9)
            {
                stage.Until(() => stage.Player.nextButtonObj!.Shown);
                Assert.Equal((verdict, true), (stage.Subtitle, Root[i][1].Shown));
                stage.Player.Next();
                continue;
            }
            // The wrong button is tried first and must not bring its own verdict. The right one
            // then counts without a wait.
            stage.Tap(good[i] ? "BAD" : "GOOD");
            Assert.NotEqual(good[i] ? "BAD!" : "GOOD!", stage.Subtitle);
            stage.Tap(good[i] ? "GOOD" : "BAD");
            Assert.Equal(verdict, stage.Subtitle);
            stage.Run(2.3f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L11_V3_uncovers_four_windows_and_then_asks()
    {
        Play("C1_L11_V3", says => [new(2.1f, "next next next next", says[4])]);
        for (var i = 4; i < 12; i++)
        {
            Assert.Equal(4, Enumerable.Range(0, 4).Count(w => stage[$"window {w}"][0].Shown));
            stage.Tap($"window {(i + 1) % 4}");
            Assert.True(stage[$"window {(i + 1) % 4}"][0].Shown);
            stage.Tap($"window {i % 4}");
            Assert.False(stage[$"window {i % 4}"][0].Shown);
            stage.Run(.6f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L11_V4_turns_the_page_for_the_evening()
    {
        Play("C1_L11_V4", says => [new(1.6f, "next next next next next next next", says[7], Shown: "0", Hidden: "1")]);
        stage.Player.Next();
        Assert.True(Root[1].Shown && stage["moment 8"][2].Shown);
        stage.Player.Previous();
        Assert.True(Root[0].Shown && stage["moment 7"][2].Shown && !stage["moment 6"][2].Shown);
    }

    [Fact]
    public void L11_V5_wants_the_greeting_that_fits()
    {
        string[] greetings = ["Good morning!", "Good afternoon!", "Good night!"];
        Play("C1_L11_V5", says => [new(1.6f, "", says[0])]);
        // The numbers are places in greetings. The next greeting in the list is the wrong one, and
        // after "Good night!" it is "Good morning!": for 2 it is (2 + 1) % 3 = 0.
        foreach (var right in new[] { 1, 2, 1, 2, 0, 2, 0, 1 })
        {
            stage.Tap(greetings[(right + 1) % 3]);
            stage.Tap(greetings[right]);
            stage.Tap(greetings[right]);
            Assert.True(stage[greetings[right]][0].Shown);
            stage.Run(.8f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L11_V7_takes_each_picture_anywhere_in_its_time_of_day()
    {
        string[] times = ["In the morning.", "In the afternoon.", "In the evening.", "At night."];
        Play("C1_L11_V7", new Moment(4.8f, "", "In the morning."), new Moment(2, "", ""));
        // Four come at a time, one for each time of the day.
        foreach (var item in Enumerable.Range(0, 12).Select(i => i % 4 * 3 + i / 4))
        {
            var group = item / 3;
            Assert.Equal(4, ((C1_L11_V7)stage.Player.CurrentPart!).homes.Count(home => home.Shown));
            // Three slots further on is the next time of the day, so the picture must not be taken
            // there. The second drop is on a neighbour within the right time: item 5 goes to slot
            // 1 * 3 + 6 % 3 = 3. It is taken, but shown in slot 5, its own, which keeps the other
            // slots free.
            stage.Drag($"item {item}", $"slot {(item + 3) % 12}");
            Assert.True(stage[$"item {item}"].Shown);
            stage.Drag($"item {item}", $"slot {group * 3 + (item + 1) % 3}");
            Assert.Equal(times[group], stage.Subtitle);
            Assert.True(stage[$"slot {item}"][0].Shown);
        }
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// The length is counted from the end of the spoken line, not from its beginning. In L12_V1
    /// both come to .8 s: .2 + 4 * .15 and .2 + 2 * .3. The buttons must be missing .05 s before
    /// that moment and be there .1 s after it, together with the last picture.
    /// </summary>
    [Theory]
    [InlineData("C1_L12_V1", 0, .2f + 4 * .15f)]
    [InlineData("C1_L12_V1", 1, .2f + 2 * .3f)]
    [InlineData("C1_L14_V1", 0, .2f)]
    [InlineData("C1_L14_V1", 1, 3 * .2f)]
    public void Small_films_follow_their_lines(string key, int section, float length)
    {
        Play(key, says => [new(1.6f, section == 0 ? "" : "next", says[section])]);
        var pictures = Root[section].Children;
        Assert.True(pictures[0].Shown);
        stage.Until(() => !stage.Player.CurrentPart!._audioSource.IsPlaying);
        stage.Run(length - .05f);
        Assert.False(stage.Player.nextButtonObj!.Shown);
        stage.Run(.15f);
        Assert.True(stage.Player.nextButtonObj.Shown && pictures[^1].Shown && !pictures[0].Shown);
        stage.Player.Refresh();
        Assert.True(pictures[0].Shown && !pictures[^1].Shown);
    }

    [Fact]
    public void L12_V2_rests_after_five_animals_and_asks_for_two_in_the_end()
    {
        string[] names = ["black cat", "white dog", "pink pig", "grey horse", "brown cow"];
        Play("C1_L12_V2", says => [new(1.6f, "pink_pig", "Uh-Oh!"), new(1.1f, "", says[0])]);
        // The numbers are places in names. Ten single animals come in two rows of five, and the
        // buttons appear only after the fifth of each row, at i = 4 and i = 9; in between the next
        // question comes by itself.
        foreach (var (animal, i) in new[] { 1, 0, 3, 4, 2, 4, 1, 2, 3, 0 }.Select((animal, i) => (animal, i)))
        {
            stage.Tap(names[animal]);
            stage.Run(.6f);
            Assert.Equal(i % 5 == 4, stage.Player.nextButtonObj!.Shown);
            if (i % 5 == 4) stage.Player.Next();
        }
        foreach (var (one, other) in new[] { (1, 3), (0, 4), (1, 2), (2, 3), (0, 2), (3, 4), (2, 4), (0, 1) })
        {
            var line = stage.Subtitle;
            // The same one twice is one, and a mistake between them takes nothing away.
            stage.Tap(names[one]);
            stage.Tap(names[one]);
            // Takes the first animal that is in neither half of the pair: for 1 and 3 that is 0.
            // The right one tapped before it must still be remembered, as only the other one is
            // tapped afterwards.
            stage.Tap(names[Enumerable.Range(0, 5).First(i => i != one && i != other)]);
            stage.Run(1.1f);
            Assert.Equal((line, 0), (stage.Subtitle, Ends));
            stage.Tap(names[other]);
            stage.Run(.6f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L12_V3_finds_the_pair_that_is_named()
    {
        Play("C1_L12_V3", says => [new(8.2f, "", says[0])]);
        foreach (var (one, other) in new[] { (0, 1), (2, 7), (5, 11), (3, 9), (6, 8), (4, 10) })
        {
            stage.Tap($"card {other}");
            stage.Tap($"card {other}");
            // The card needs time to turn. The second tap within this time must not turn it back
            // or be taken for the second card of a pair.
            stage.Run(.6f);
            Assert.True(stage[$"card {other}"][1].Shown, "two quick taps are one");
            stage.Tap($"card {one}");
            stage.Run(.6f);
            // A found pair leaves the stage, so its cards can't be found by name any more.
            Assert.Null(stage.Find($"card {one}"));
        }
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// Each section first says its line and then, about a second later, the name of its animal;
    /// both belong to the same section, so one press leads to the next line. Going back starts with
    /// the line again and not with the name.
    /// </summary>
    [Fact]
    public void L12_V4_names_its_animals_after_a_splash() => Play("C1_L12_V4", says =>
    [
        new(1.6f, "", says[0], Shown: "0"),
        new(1, "", "Black cat."),
        new(3, "next", says[1], Shown: "1", Hidden: "0"),
        new(1.1f, "next next next", says[4], Shown: "4"),
        new(1.1f, "", "Brown cow."),
        new(2, "previous", says[3], Shown: "3"),
    ]);

    [Fact]
    public void L12_V6_and_V7_go_by_their_tables()
    {
        // The first answer is No, so this touch is a mistake, and says[0] stays.
        Play("C1_L12_V6", says => [new(1.6f, "Yes", says[0])]);
        foreach (var yes in new[] { false, true, false, true, true, true, false, false, true, true })
        {
            stage.Tap(yes ? "No" : "Yes");
            stage.Tap(yes ? "Yes" : "No");
            Assert.Equal(yes ? "YES." : "NO.", stage.Subtitle);
            stage.Run(1.6f);
        }
        Assert.Equal(1, Ends);
        stage.Play("C1_L12_V7");
        stage.Run(1.6f);
        var items = ((C1_L12_V7)stage.Player.CurrentPart!).itemsList;
        foreach (var right in new[] { 8, 5, 6, 11, 10, 4, 7, 9, 2, 1, 0, 3 })
        {
            // First throws when there is nothing to take, so at each question, also at the
            // twelfth, something other than the right item has to be on show. The right one counts
            // straight after the mistake.
            stage.Tap(items.First(item => item.Shown && item != items[right]));
            Assert.Equal("Uh-Oh!", stage.Subtitle);
            stage.Tap(items[right]);
            stage.Run(.6f);
            Assert.False(items[right].Shown);
        }
        Assert.Equal(2, Ends);
    }

    [Fact]
    public void L13_V3_answers_three_questions_and_then_sings()
    {
        Play("C1_L13_V3", says => [new(1.6f, "next next", says[2], Shown: "2"), new(8, "next", "Nod your head", Shown: "3")]);
        // Here the wait comes before its line, not after it. Added up from "Nod your head", "Shake
        // your head" is due by 6.7 s and the second round begins by 18.9 s; that round has no
        // "Yes! Yes!" or "No! No!" in between.
        foreach (var (seconds, line) in new[] { (1.8f, "Yes! Yes!"), (4.9f, "Shake your head"), (1.6f, "No! No!"), (4.6f, "Wave your hand"), (6, "Nod your head"), (3.1f, "Shake your head"), (2.9f, "Wave your hand"), (1.3f, "Hello!") })
        {
            stage.Run(seconds);
            Assert.Equal(line, stage.Subtitle);
        }
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L13_V7_is_a_parade_that_waits_for_nobody()
    {
        Play("C1_L13_V7", says => [new(1.6f, "", says[0])]);
        var parade = (C1_L13_V7)stage.Player.CurrentPart!;
        // The first time nobody touches anything, and the parade has to reach its result all the
        // same. "again" must then start it anew from item 0.
        Assert.True(stage.Until(() => parade.resultObj!.Shown, 30));
        stage.Run(1);
        stage.Tap("again");
        for (var i = 0; i < 10; i++)
        {
            Assert.Equal(i, parade.sectionNo);
            // The items move, so each is tapped only while its middle is well inside the picture.
            // The tenth has no section after it; the wait below therefore also ends with the
            // result.
            stage.Until(() => parade.itemsList[i].Middle.X is > 100 and < 1800, 12);
            stage.Tap(parade.itemsList[i]);
            Assert.False(parade.itemsList[i].Shown);
            stage.Until(() => parade.sectionNo > i || parade.resultObj!.Shown, 12);
        }
        Assert.True(parade.resultObj![1].Shown);
        stage.Run(1.6f);
        Assert.Equal(1, Ends);
    }

    /// <summary>Each question has a page, and its answer comes first among all of them.</summary>
    [Theory, InlineData("C1_L04_V8"), InlineData("C1_L13_V8"), InlineData("C1_L15_V8")]
    public void Closing_quizzes_with_a_page_for_each_question(string key)
    {
        stage.Play(key);
        var quiz = (ItemQuiz)stage.Player.CurrentPart!;
        for (var i = 0; i < 10; i++)
        {
            // Both conditions are needed: after a right answer the old question stands for a
            // while, and after the change the quiz may not take touches yet.
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == i, 12));
            stage.Run(.1f);
            stage.Tap(quiz.itemsList[i]);
        }
        stage.Run(3.2f);
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    [Fact]
    public void L04_V8_leads_on_after_a_mistake()
    {
        stage.Play("C1_L04_V8");
        var quiz = (ItemQuiz)stage.Player.CurrentPart!;
        Assert.True(stage.Until(() => quiz.canClick, 12));
        stage.Run(.1f);
        stage.Tap(quiz.itemsList.Skip(1).First(item => item.Shown));
        Assert.True(stage.Until(() => quiz.questionNum == 1, 12));
        // Unlike the ItemQuiz of L05_V8, which waits on the same question, this one goes on after
        // a mistake and gives no points for it.
        Assert.Equal(0, quiz._score);
    }

    [Fact]
    public void Picture_k_of_L15_V3_answers_question_k()
    {
        stage.Services.Stays = true;
        stage.Play("C1_L15_V3");
        var quiz = (QuizPart)stage.Player.CurrentPart!;
        stage.Until(() => quiz.canClick);
        for (var i = 0; i < 10; i++)
        {
            // Each of the three places has its own pictures.
            stage.Tap($"card {(i is 0 or 4 or 7 ? i + 1 : i - 1)}");
            stage.Run(.9f);
            stage.Tap($"card {i}");
            stage.Tap($"card {i}");
            Assert.Equal(i, quiz.questionNum);
            stage.Run(3.2f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L14_V2_changes_a_subtitle_on_the_way() => Play("C1_L14_V2", (C1_L14_V2 part) =>
    [
        new(1.6f, "next next next", part.contentList[3], Shown: "3"),
        new(2.5f, "", part.intersectionContent),
        new(.1f, "previous", part.contentList[2]),
        new(.1f, "next", part.contentList[3]),
        new(.1f, "next", part.contentList[4]),
        new(3.5f, "", part.contentList[4], Buttons: true),
    ]);

    [Fact]
    public void L14_V3_opens_the_window_of_whoever_is_named()
    {
        Play("C1_L14_V3", says => [new(1.6f, "", says[0])]);
        for (var i = 0; i < 8; i++)
        {
            // Comparing the whole list shows that the window of the section before has been closed
            // again.
            Assert.Equal([i], Enumerable.Range(0, 8).Where(window => stage[$"window {window}"]["friend"].Shown));
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            stage.Player.Next();
        }
    }

    [Fact]
    public void L14_V4_opens_eight_things_and_closes_them_again()
    {
        Play("C1_L14_V4", says => [new(1.6f, "", says[0])]);
        bool IsOpen(int thing) => Root[0][thing][1].Active;
        for (var section = 0; section < 16; section++)
        {
            // In sections 0 to 7 the thing is closed at first and opens before the buttons come;
            // in sections 8 to 15 it is the other way round. Section 10 thus closes thing 2.
            Assert.Equal(section >= 8, IsOpen(section % 8));
            stage.Until(() => stage.Player.nextButtonObj!.Shown);
            Assert.Equal(section < 8, IsOpen(section % 8));
            if (section == 8)
            {
                // Goes back over the border between opening and closing. Thing 0 has just been
                // closed and must be open again, and thing 7 must be closed, as section 7 is about
                // to open it. Two waits and a press then lead back to where the loop goes on.
                stage.Player.Previous();
                Assert.True(IsOpen(0) && !IsOpen(7), "both are as before their turns");
                stage.Until(() => stage.Player.nextButtonObj!.Shown);
                stage.Player.Next();
                stage.Until(() => stage.Player.nextButtonObj!.Shown);
            }
            stage.Player.Next();
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L14_V6_goes_through_three_rooms_in_21_steps()
    {
        // Thing 1 comes second, so touching it first changes nothing.
        Play("C1_L14_V6", says => [new(1.6f, "thing_1", says[0])]);
        (int Thing, int State)[] steps =
        [
            (0, 1), (1, 1), (2, 1), (3, 1), (1, 2), (4, 1), (5, 1), (7, 1), (8, 1), (5, 2), (6, 1), (9, 1), (1, 1), (5, 1), (3, 0), (8, 0), (4, 0), (7, 0), (5, 0), (1, 0), (6, 0),
        ];
        foreach (var (thing, state) in steps)
        {
            Assert.Equal(0, Ends);
            stage.Tap(((C1_L14_V6)stage.Player.CurrentPart!).itemsList.First(other => other.Shown && other.Name != $"thing {thing}").Name);
            stage.Tap($"thing {thing}");
            Assert.True(stage[$"thing {thing}"][state].Shown, $"thing {thing}: {state}");
            stage.Run(1.1f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L14_V7_ends_with_a_surprise() => Play("C1_L14_V7", says =>
    [
        new(1.6f, "next next next next", says[4], Shown: "4", Hidden: "5"),
        new(2.5f, "previous", says[3], Shown: "3", Hidden: "4 5"),
        new(1, "next", says[4], Shown: "4", Hidden: "5"),
        new(2.5f, "refresh", says[4], Shown: "4", Hidden: "5"),
    ]);

    [Fact]
    public void L15_V1_and_V2_begin_after_a_slide()
    {
        // The words begin with says[1], and going back from there stays at it; the slide before it
        // has no subtitle.
        Play("C1_L15_V1", says =>
        [
            new(1.4f, "", "", Shown: "0", Hidden: "1"),
            new(.3f, "", says[1], Shown: "1", Hidden: "0"),
            new(5, "previous", says[1], Shown: "1", Hidden: "0"),
        ]);
        stage.Play("C1_L15_V2");
        stage.Run(1.7f);
        for (var i = 0; i < 8; i++)
        {
            // Thing 6 is touched in each section, before it is wanted, and must neither move the
            // script nor take the mark from thing i. After the eight presses the same touch is the
            // answer and brings Lines[6].
            stage.Tap("thing 6");
            Assert.True(stage[$"thing {i}"].Children[1].Shown);
            stage.Player.Next();
        }
        Assert.Equal(Lines[4], stage.Subtitle);
        stage.Run(3.1f);
        stage.Tap("thing 6");
        Assert.Equal(Lines[6], stage.Subtitle);
        stage.Run(5.1f);
        // At the end there is only the way on, no way back.
        Assert.True(stage.Player.nextButtonObj!.Shown && !stage.Player.prevButtonObj!.Shown);
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    [Theory]
    [InlineData("C1_L15_V4", "2,2,0 0,3,0 3,0,0 1,1,1 5,1,2 4,1,0")]
    [InlineData("C1_L15_V5", "1,1,- 2,2,0 3,3,0 4,2,1 0,0,0")]
    [InlineData("C1_L15_V7", "2,0,- 8,1,- 5,2,- 4,3,- 6,4,- 7,5,- 13,6,-")]
    public void Tidying_and_building_go_by_their_tables(string key, string steps)
    {
        stage.Services.Stays = true;
        stage.Play(key);
        var quiz = (DropQuiz)stage.Player.CurrentPart!;
        stage.Run(.5f);
        // The first two scripts open with a section that is left by the button. L15_V7 has none
        // there, but wants one press after the last step instead, so it ends later than the
        // others.
        if (key != "C1_L15_V7")
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            stage.Player.Next();
        }
        foreach (var step in steps.Split(' '))
        {
            // A step is item, slot and the child of the slot that shows afterwards, or "-" where
            // none is checked: "5,1,2" brings item 5 to slot 1, which then shows its child 2.
            var (item, slot, shown) = step.Split(',') is [var i, var s, var c] ? (quiz.itemsList[int.Parse(i)], quiz.slotsList[int.Parse(s)], c) : default;
            // A drop away from the slots comes first. The item must be free to drag again after .7
            // s, from wherever it lies then.
            stage.Drag(item.Middle, new(960, 1000));
            stage.Run(.7f);
            stage.Drag(item.Middle, slot.Middle);
            Assert.False(item.Shown, stage.Subtitle);
            if (shown != "-") Assert.True(slot[int.Parse(shown)].Shown);
            Assert.Equal(0, Ends);
            stage.Run(1.7f);
        }
        if (key == "C1_L15_V7")
        {
            stage.Run(.5f);
            stage.Player.Next();
        }
        Assert.Equal(1, Ends);
    }
}

/*
 * Drives tapping, dragging and listening parts through a simulated stage and checks what the
 * player would see and score. A test opens a part, waits until isCanClick or canClick lets input
 * in, acts by tap or drag, and then runs time in small steps to catch the state between an answer
 * and the next question. That middle state matters most here: the reply is already on the subtitle
 * while the score is still the old one. Lay and Depth serve only the two tests of the spelling
 * game with the ships.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 4, lessons 17 to 20, promise: who replies to what, what a right answer changes, and what a sinking ship costs.</summary>
public class C4_L17_L20Tests : ScriptTests
{
    [Fact]
    public void Who_is_tapped_wrongly_says_what_he_does_and_a_right_reply_is_heard_before_the_next_question()
    {
        var part = Open<C4_L17_V3>("C4_L17_V3");
        Pages(2);
        stage.Tap("cooking");
        Assert.Equal((part.Node["rooms"]["cooking"].Get<CardIdentifier>()!._wrongdescription, 0), (stage.Subtitle, part._score));
        stage.Run(.2f);
        stage.Tap("typing");
        // The second tap falls into the reply to the first; the score of 100 further down shows
        // that it adds nothing.
        stage.Tap("typing");
        stage.Run(.5f);
        // Half a second in, the reply is heard but the score is still 0; it is 100 only when taps
        // are allowed again.
        Assert.Equal((part.r_str_List[0], 0), (stage.Subtitle, part._score));
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal((part.contentList[3], 100, true), (stage.Subtitle, part._score, stage["typing"]["right"].Shown));
    }

    [Theory]
    [InlineData("Yes", false, 1, 100)]
    [InlineData("No", false, 1, 0)]
    [InlineData("No", true, 0, 0)]
    public void A_door_shows_the_truth_and_is_closed_for_the_next_question(string answer, bool repeats, int next, int score)
    {
        var part = Open<C4_L17_V7>("C4_L17_V7");
        // Set after opening and before the answer. With it a wrong answer keeps the index at 0, so
        // the last row expects the same door, closed again; without it "No" moves on to 1 and
        // scores nothing.
        part.isRepeatQuestion = repeats;
        Assert.True(stage.Until(() => part.isCanClick));
        stage.Tap(answer);
        var first = part.questionTransList[0];
        Assert.True(stage.Until(() => first[1].Shown));
        Assert.False(first[0].Shown);
        // The open door has to stay visible for these 2.5 seconds, so that the truth can be seen
        // before the next question closes it.
        stage.Run(2.5f);
        Assert.True(first[1].Shown);
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal((next, score), (part._currentIndex, part._score));
        Assert.Equal((true, false), (part.questionTransList[next][0].Shown, part.questionTransList[next][1].Shown));
    }

    [Fact]
    public void A_star_wanders_with_the_questions_and_each_answer_is_said_in_a_sentence()
    {
        var part = Open<C4_L17_V8>("C4_L17_V8");
        // Gives the indexes of the points whose "right" child is active, so a star left behind at
        // the old place would show up as a second number.
        int[] Stars() => [.. part.points.Index().Where(p => p.Item["right"].Active).Select(p => p.Index)];
        Assert.True(stage.Until(() => part.canClick));
        Assert.Equal([0], Stars());
        stage.Tap("typing");
        stage.Frame();
        Assert.Equal((part.r_answer_Str[0], 0), (stage.Subtitle, part._score));
        Assert.True(stage.Until(() => part.canClick));
        Assert.Equal(100, part._score);
        Assert.Equal([1], Stars());
    }

    // Letters and places have the same names; a letter is what can be dragged.
    void Lay(char letter, int place, int word = 0)
    {
        var part = (C4_L18_V7)stage.Player.CurrentPart!;
        // Looks only at letters that still lie in their homes. A letter that was laid has another
        // parent, so a second call with the same letter takes its twin, and First throws if none
        // is left.
        var card = part.letter_objs[word].Children.SelectMany(home => home.Children).First(c => c.Name == $"{letter}");
        stage.Drag(card.Middle, part.slot_objs[word][1][place].Middle);
        stage.Frame();
    }

    /// <summary>
    /// Index of the first active ship: 0 is the untouched state, and -1 would mean that no ship is
    /// active.
    /// </summary>
    static int Depth(C4_L18_V7 part) => part.ships.ToList().FindIndex(s => s.Active);

    [Fact]
    public void Five_misses_sink_the_ship_and_the_next_try_begins_with_a_letter_in_its_place()
    {
        var part = Open<C4_L18_V7>("C4_L18_V7");
        Assert.True(stage.Until(() => part.canClick));
        Lay('l', 0);
        for (var miss = 1; miss <= 5; miss++)
        {
            // Lay('e', 1) is a miss each time, and the letter must be home again before the next
            // round, or Lay would not find it.
            Assert.False(part.gameover!.Shown);
            Lay('e', 1);
            stage.Run(.1f);
            // Misses 1 to 4 show ships 1 to 4; the fifth gives 5 % 5 = 0, so the first ship is
            // back already while the game over panel is shown.
            Assert.Equal(miss % 5, Depth(part));
        }
        Assert.True(part.gameover!.Shown);
        stage.Tap("again");
        stage.Frame();
        Assert.Equal((false, 0, 0), (part.gameover.Shown, part.questionNum, part._score));
        // A letter counts as laid when its parent is no longer the one noted in its pair. After
        // the new try exactly these four are away from home, in the order of the pairs.
        Assert.Equal(["l", "o", "c", "c"], part.orignal_pair.Where(pair => pair.child!.Parent != pair.parent).Select(pair => pair.child!.Name));
        Assert.Equal("l", part.slot_objs[0][1][0][0].Name);
    }

    [Fact]
    public void A_word_is_complete_when_each_place_holds_one_letter_even_if_two_are_equal()
    {
        var part = Open<C4_L18_V7>("C4_L18_V7");
        Assert.True(stage.Until(() => part.canClick));
        // NextQuestion goes on from this number, so setting 2 brings up word 3, the one with two
        // equal letters.
        part.questionNum = 2;
        part.NextQuestion();
        stage.Frame();
        // Puts c, o, r, n, e on places 0 to 4 and leaves place 5 open for the second r.
        foreach (var (place, letter) in "corne".Index()) Lay(letter, place, 3);
        // The second R can't lie on the first one, which is no miss.
        Lay('r', 2, 3);
        Assert.Equal((1, 0, 0), (part.slot_objs[3][1][2].Children.Count, part._score, Depth(part)));
        Lay('r', 5, 3);
        stage.Run(.5f);
        Assert.True(part.slot_objs[3].Shown);
        Assert.True(stage.Until(() => Ends == 1));
        Assert.Equal((100, 0), (part._score, Depth(part)));
    }

    [Fact]
    public void Each_doll_that_is_opened_leaves_only_the_next_one_and_other_toys_change_nothing()
    {
        var part = Open<C4_L19_V2>("C4_L19_V2");
        Pages(3);
        var dolls = part.Node["sections"]["dolls"];
        string Shown() => string.Join(", ", dolls.Children.Where(d => d.Active).Select(d => d.Name));
        stage.Tap("giraffe");
        stage.Run(1.2f);
        Assert.Equal(("big doll", 0), (Shown(), part._score));
        // Pairs each doll with the one that must be left after it; the last is paired with an
        // empty text, because then no doll is active.
        foreach (var (doll, next) in part.answerList.Zip([.. part.answerList.Skip(1), ""]))
        {
            Assert.True(part.isCanClick);
            stage.Tap(doll);
            stage.Run(1.1f);
            Assert.Equal(next, Shown());
        }
        Assert.Equal((500, 1), (part._score, Ends));
    }

    [Fact]
    public void The_buttons_wait_for_the_last_sentence_of_a_page()
    {
        var part = Open<C4_L19_V4>("C4_L19_V4");
        stage.Run(1.6f);
        // Running exactly the length of each clip leads to the start of the next line, so the
        // buttons are checked during the last sentence too.
        foreach (var (line, clip) in part.data[0].strs.Zip(part.data[0].audioClips))
        {
            Assert.Equal((line, false), (stage.Subtitle, stage.Player.nextButtonObj!.Shown));
            stage.Run(clip!.Length);
        }
        stage.Run(.2f);
        Assert.True(stage.Player.nextButtonObj!.Shown);
        stage.Player.Previous();
        stage.Frame();
        Assert.Equal((part.data[0].strs[0], 0), (stage.Subtitle, part.sectionNo));
    }

    [Theory, InlineData("C4_L19_V6"), InlineData("C4_L20_V6")]
    public void What_is_brought_gets_a_reply_and_nothing_counts_until_the_next_question(string key)
    {
        var part = Open<RepliedDrag>(key);
        // The two parts keep the reply to the first card in different fields, so it is picked by
        // type.
        var reply = part is C4_L20_V6 school ? school.r_strs[0] : ((C4_L19_V6)part).introContentList[0].description;
        Pages(2);
        Assert.True(stage.Until(() => part.isCanClick));
        // Every card goes to the first target, which makes card 0 right and card 1 wrong for the
        // first question.
        void Bring(int thing) => stage.Drag(part.cards[thing].Node.Middle, part.target_objs[0].AllBelow<Slot>().First().Node.Middle);
        Bring(1);
        Assert.Equal((0, false), (part._score, part.cards[1].isCorrectlyPlaced));
        stage.Run(.5f);
        Bring(0);
        stage.Frame();
        Assert.Equal((reply, true), (stage.Subtitle, part.cards[0].isCorrectlyPlaced));
        // Brought during the reply to card 0, this card must neither change the subtitle nor be
        // taken as placed.
        Bring(1);
        stage.Frame();
        Assert.Equal((reply, false), (stage.Subtitle, part.cards[1].isCorrectlyPlaced));
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal((part.contentList[3], 100, 1), (stage.Subtitle, part._score, part.answerNum));
    }

    [Fact]
    public void The_bell_rings_after_a_right_card_and_only_then_it_counts()
    {
        var part = Open<C4_L20_V4>("C4_L20_V4");
        stage.Run(.5f);
        Assert.Equal((part.initStr, false), (stage.Subtitle, part.canClick));
        Assert.True(stage.Until(() => part.canClick));
        stage.Tap("music");
        // After the length of the clip the card is already marked right, yet the score waits until
        // canClick is true again.
        stage.Run(part.rightClip!.Length);
        Assert.Equal((0, false, true), (part._score, part.canClick, stage["music"]["right"].Shown));
        Assert.True(stage.Until(() => part.canClick));
        Assert.Equal((100, 1), (part._score, part.questionNum));
    }
}

/*
 * Plays lesson scripts on a test stage with taps, drags and typed text, and checks the subtitles,
 * counters and nodes that come of them. Each test opens one part by its key, mostly turns pages
 * until the task begins, and then acts on nodes found through the part's own lists. The stage and
 * the count of endings are carried from step to step, so the steps can't change places. Until
 * holds input back until the part is ready for it.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 7 to 12 of camp 11.</summary>
public class C11_L07_L12Tests : ScriptTests
{
    /// <summary>
    /// The message is put together after the wait is over, so it names the subtitle at which the
    /// script got stuck.
    /// </summary>
    void Until(Func<bool> so, float atMost = 30) => Assert.True(stage.Until(so, atMost), $"still waits at \"{stage.Subtitle}\"");

    [Fact]
    public void L07_V5_leads_through_its_stages_and_ends_with_a_button()
    {
        var part = Open<C11_L07_V5>("C11_L07_V5");
        // Going back before any page was turned must not upset the count: 21 pages still lead to
        // the quiz.
        part.Previous();
        Pages(21);
        var quiz = part.Node[1].Get<IntroTapPartNext>()!;
        Assert.True(quiz.Node.Shown && !part.Node[0].Shown);
        foreach (var answer in quiz.answerList)
        {
            Until(() => quiz.isCanClick);
            stage.Tap(quiz.Node.Tree().First(thing => thing.Name == answer && thing.Shown));
            stage.Run(1.5f);
        }
        Pages(1);
        Assert.Equal(0, Ends);
        stage.Tap(part.Node[3].Tree().First(n => n.Name == "go on"));
        stage.Run(1);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L08_V2_wants_the_right_thing_at_each_step()
    {
        var part = Open<C11_L08_V2>("C11_L08_V2");
        Pages(1);
        foreach (var thing in new[] { "glass", "water", "egg", "salt", "spoon", "pencil" })
        {
            Until(() => part.isCanClick);
            // Both are read before the drags, because a right one moves answerNum on and the next
            // thing may lie in another section.
            var (step, now) = (part.Node[part.sectionNo], part.answerNum);
            void Bring(string what) => stage.Drag(step[what].Middle, step["place"].Middle);
            // A wrong item goes first and must leave answerNum as it was. The right one then
            // raises it by one at once, before any more time is run.
            Bring(step.Children.First(c => c.Get<Item>() is not null && c.Name != thing).Name);
            Assert.Equal(now, part.answerNum);
            Bring(thing);
            Assert.Equal(now + 1, part.answerNum);
            stage.Run(1.5f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L08_V5_takes_one_card_from_each_half()
    {
        var part = Open<C11_L08_V5>("C11_L08_V5");
        Node Card(string text) => Array.Find(part.cardTransList, c => c.Name == text)!;
        (bool, bool) Open() => (part.cardTransList[1].Get<Button>()!.Interactable, part.cardTransList[6].Get<Button>()!.Interactable);
        Until(() => part.questionNum == 0 && part.canClick);
        stage.Tap(Card(part.cards[1]._identifier));
        // Cards 1 and 6 of cardTransList stand for the two halves, so the pair reads: first half
        // open, second half open.
        Assert.Equal((true, true), Open());
        stage.Tap(Card(part.cards[0]._identifier));
        Assert.False(part.cardTransList[0].Get<Button>()!.Interactable);
        Assert.True(part.cardTransList[6].Get<Button>()!.Interactable);
        stage.Run(.1f);
        stage.Tap(Card(part.cards[9]._identifier));
        Assert.Equal(part.rightTexts[0], stage.Subtitle);
        // The next one begins with its beginning, too.
        Until(() => part.questionNum == 1);
        Assert.Equal((true, false), Open());
    }

    [Fact]
    public void L09_V5_says_the_lines_of_its_word_even_after_a_skipped_one()
    {
        var part = Open<C11_L09_V5>("C11_L09_V5");
        Pages(11);
        var quiz = part.Node[1].Get<C11_L09_V5_2>()!;
        Node Letter(char letter) => Array.Find(quiz.cardTransList, c => c.Get<CardIdentifier>()?._identifier == $"{letter}")!;
        Until(() => quiz.questionNum == 0 && quiz.canClick && stage.Subtitle != "");
        // The letters come in their order.
        foreach (var wrong in "nos") stage.Tap(Letter(wrong));
        Until(() => quiz.questionNum == 1);
        stage.Run(2);
        foreach (var letter in "fish")
        {
            stage.Tap(Letter(letter));
            stage.Run(.5f);
        }
        // Question 1 has its lines at 2 and 3 of resultTexts, so word 0 must count even though it
        // was never spelt.
        Until(() => stage.Subtitle == quiz.resultTexts[2]);
        Until(() => stage.Subtitle == quiz.resultTexts[3]);
    }

    [Fact]
    public void L10_V2_joins_two_fields_and_explains_the_second_half()
    {
        var part = Open<C11_L10_V2>("C11_L10_V2");
        Pages(2);
        // CheckResult is called directly with the send node, which also carries the "wrong" mark
        // checked below. Nothing is written while the voice still speaks.
        void Write(string first, string second)
        {
            Until(() => !part._audioSource.IsPlaying);
            (part._inputData!.Text, part._inputData2!.Text) = (first, second);
            part.CheckResult(part.inputpane!["send"]);
            stage.Frame();
        }
        Write("key", "bord");
        Assert.Equal(part.Questionproblems[0]._wrongs[0].wrongText, stage.Subtitle);
        // The field is emptied some time after the mistake. A new try written before that would be
        // wiped.
        Until(() => part._inputData!.Text == "");
        Write("key", "");
        Assert.True(part.inputpane!["send"]["wrong"].Shown);
        Until(() => part._inputData!.Text == "");
        Write("key", "boat");
        // Unlike the two tries before, this one leaves both texts standing, and the question stays
        // at 0.
        Assert.Equal(("key", "boat", 0), (part._inputData!.Text, part._inputData2!.Text, part.questionNum));
        Write("KEY", "Board");
        Assert.Equal(part.Questionproblems[0]._extraQuestion, stage.Subtitle);
        Until(() => part.questionNum == 1);
        Assert.True(part.Node[4].Shown && !part.Node[3].Shown);
    }

    [Fact]
    public void L11_V9_lays_letters_that_dont_belong_among_the_others()
    {
        var part = Open<C11_L11_V9>("C11_L11_V9");
        Until(() => part.canClick);
        Assert.Contains(part.cardTransList, card => card.Shown && !part.problems[0]._answer!.Contains(card.Name));
    }

    [Fact]
    public void L11_V5_shows_two_by_two_and_then_plays()
    {
        var part = Open<C11_L11_V5>("C11_L11_V5");
        int Shown() => part.m_MaskList.Count(m => m.Shown);
        Until(() => Shown() == 2);
        // The masks come in twos and the third is left over, so 2 are shown first and then 1
        // alone.
        Until(() => Shown() == 1 && part.m_MaskList[2].Shown);
        Until(() => stage.Player.nextButtonObj!.Shown, 60);
        stage.Player.Next();
        // All windows are open for a moment.
        Assert.All(part.cardImageItems, window => Assert.True(window["face"].Active));
        Until(() => part._isStarted);
        foreach (var pair in part.cardMachtings)
            foreach (var name in new[] { pair.match1, pair.match2 })
            {
                stage.Tap(Array.Find(part.cardImageItems, c => c.Get<CardIdentifier>()!._identifier == name)!);
                stage.Run(1);
            }
        Until(() => Ends == 1);
    }

    [Fact]
    public void L12_V4_ends_with_the_ninth_tap_on_whatever_it_is()
    {
        var part = Open<C11_L12_V4>("C11_L12_V4");
        Pages(1);
        // Each round taps two things, yet answerNum rises by one and the line is that of
        // problems[2] every time. Checking for 0 endings at the top of each round proves that the
        // first eight don't end the script.
        for (var tap = 1; tap <= 9; tap++)
        {
            Assert.Equal(0, Ends);
            stage.Tap(Seen(part.testPanel!["heart"]));
            stage.Tap(part.testPanel["brain"]);
            Assert.Equal(part.problems[2]._wrongDescription, stage.Subtitle);
            Until(() => part.answerNum == tap && !part._audioSource.IsPlaying);
            stage.Frame();
        }
        stage.Run(1);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L12_V7_keeps_the_first_card_until_its_partner_comes_and_counts_no_pair_twice()
    {
        var part = Open<C11_L12_V7>("C11_L12_V7");
        Pages(1);
        void Tap(string name) => stage.Tap(Array.Find(part.cardImageItems, c => c.Get<CardIdentifier>()!._identifier == name)!);
        Tap("brain");
        // "beats" doesn't go with "brain", yet "brain" stays chosen, so "thinks" alone completes
        // the pair.
        Tap("beats");
        stage.Run(.5f);
        Tap("thinks");
        Assert.Equal((part.imageCardList[0]._rightdescription, 1), (stage.Subtitle, part.m_matchcount));
        stage.Run(2);
        Tap("brain");
        Tap("thinks");
        // Tapping a pair that was already found leaves the count at 1.
        Assert.Equal(1, part.m_matchcount);
        // Here the pair is tapped the other way round, as either card may begin it.
        Tap("beats");
        Tap("heart");
        Assert.Equal(2, part.m_matchcount);
    }
}

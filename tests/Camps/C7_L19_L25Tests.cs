/*
 * Plays scenes of camp 7 that ask for taps, drags, spelled letters or cards in order, and then the
 * questions of its closing test. The scene tests wait until input is taken, act, and compare the
 * question number, the score and the subtitle. The closing questions are reached through Ask, and
 * their results are read from the running service's metaData instead of from the scene. Many tests
 * send a wrong or repeated answer first, since how a scene treats those is where the scenes
 * differ. The small helpers find cards and places among those shown, so they must be called while
 * the wanted board is visible.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 19 to 24 of camp 7, and its test.</summary>
public class C7_L19_L25Tests : ScriptTests
{
    /// <summary>
    /// Several cards or places can bear the same name, so the first one shown is taken. First
    /// throws when none is shown, which fails the test at once.
    /// </summary>
    void Drag(CardDragPart part, string card, string place) =>
        stage.Drag(part.dragItemList.First(c => c.Name == card && c.Shown).Middle, part.slotItemList.First(s => s.Name == place && s.Shown).Middle);

    /// <summary>
    /// Finds the card by the identifier that stands for its answer and taps it by its node name, as
    /// the two can differ. Single throws when no shown card, or more than one, has that answer.
    /// </summary>
    void Tap(CardQuizPart part, string answer) => stage.Tap(part.cardTransList.Single(c => c.Shown && c.Get<CardIdentifier>()!._identifier == answer).Name);

    /// <summary>
    /// Opens a scene and returns it only once canClick is true, so that the caller's first tap
    /// counts as an answer.
    /// </summary>
    T Answering<T>(string key) where T : QuizPart
    {
        var part = Open<T>(key);
        Assert.True(stage.Until(() => part.canClick));
        return part;
    }

    [Fact]
    public void L19_V5_counts_each_thing_once_and_lets_mei_and_jun_answer_for_themselves()
    {
        var part = Answering<C7_L19_V5>("C7_L19_V5");
        stage.Tap("wool");
        Assert.Equal(part.sallyItemContents[5], stage.Subtitle);
        // Needle comes twice but counts once, which leaves quizSubIdx at 2 after three taps. The
        // scissors are the third thing and close the question.
        foreach (var thing in new[] { "needle", "needle", "thread" }) stage.Tap(thing);
        stage.Run(2);
        Assert.Equal((0, 2), (part.questionNum, part.quizSubIdx));
        stage.Tap("scissors");
        Assert.True(part.quizItemsList[0]["done"].Shown);
        Asks(part, 1);
        foreach (var thing in new[] { "wool", "sock", "buttons" }) stage.Tap(thing);
        Asks(part, 2);
        // By now the third question is asked, so the same scissors that finished the first one get
        // a reply from another list.
        stage.Tap("scissors");
        Assert.Equal(part.dickItemContents[7], stage.Subtitle);
    }

    [Fact]
    public void L19_V7_leaves_a_letter_where_it_was_spelled()
    {
        Open<Stages>("C7_L19_V7");
        // Looked up anew at each call, because the word on the stage can change between two
        // letters and a kept reference could point to one that is over.
        SpellPart Word() => stage.World.Find<SpellPart>()!;
        foreach (var letter in "eto")
        {
            // dragname holds the letter wanted now. Waiting for it as well as for canClick keeps
            // the loop from dropping a letter on the word before.
            Assert.True(stage.Until(() => Word() is { canClick: true } word && word.dragname == $"{letter}"));
            var place = Word().slotItemList[Word().questionNum];
            stage.Drag(Word().dragItemList.First(c => c.Shown && c.Touchable && c.Get<CardIdentifier>()!._identifier == $"{letter}").Middle, place.Middle);
        }
        Assert.True(stage.Until(() => Word().questionNum == 1 && Word().canClick));
        var places = Word().slotItemList;
        // Tries to pull the letter out of the first place into the second. It must stay where it
        // is and must not count as an answer to question 1.
        stage.Drag(places[0].Middle, places[1].Middle);
        stage.Run(3);
        Assert.Equal((1, true), (Word().questionNum, places[0].Children.Any(c => c.Get<DragItem>() is not null)));
    }

    /// <summary>
    /// The long pause after the first cards shows that an unfinished set never moves on by itself.
    /// The last card is tapped twice, and the score must be 100, not 200.
    /// </summary>
    [Fact]
    public void L20_V7_goes_on_when_all_cards_are_found_and_scores_them_once()
    {
        var part = Answering<C7_L20_V7>("C7_L20_V7");
        foreach (var card in new[] { "pack his bag", "pack his bag", "get dressed", "read a story" })
            stage.Tap(Seen(card));
        stage.Run(5);
        Assert.Equal((0, 0), (part.questionNum, part._score));
        stage.Tap("eat breakfast");
        stage.Frame();
        stage.Tap("eat breakfast");
        stage.Run(5);
        Assert.Equal((1, 100), (part.questionNum, part._score));
        Assert.True(part.cardTransList.Single(c => c.Name == "get dressed")["right"].Active);
    }

    /// <summary>
    /// A wrong answer uses up the question. The right card tapped during the reply neither earns
    /// points nor answers the next question, so the end is question 1 with score 0.
    /// </summary>
    [Theory]
    [InlineData("C7_L20_V8", "wash hands", "brush teeth")]
    [InlineData("C7_L21_V8", "baker", "pilot")]
    public void One_try_a_question_and_a_second_tap_meanwhile_costs_nothing(string key, string right, string wrong)
    {
        var part = Answering<CardQuizPart>(key);
        stage.Tap(wrong);
        stage.Tap(wrong);
        // The two scenes keep their wrong replies in different places: one in its own data, the
        // other in the problems.
        Assert.True(stage.Until(() => stage.Subtitle == (part is C7_L20_V8 day ? day.data[0].wrongStr : part.problems[0]._wrongDescription)));
        stage.Tap(right);
        Assert.True(stage.Until(() => part.questionNum == 1 && part.canClick));
        // Runs on after the next question has opened, so that a late effect of the extra taps
        // would still be noticed.
        stage.Run(6);
        Assert.Equal((1, 0), (part.questionNum, part._score));
    }

    [Fact]
    public void Some_riddles_want_to_be_heard_out_and_others_may_be_answered_at_once()
    {
        var patient = Open<C7_L21_V5>("C7_L21_V5");
        Assert.True(stage.Until(() => stage.Subtitle == patient.data[0].strs[1]));
        // Tapped in the middle of the riddle, the right card must do nothing. The score is still 0
        // when the question itself is reached, and only the second tap is answered.
        Tap(patient, "baker");
        Assert.True(stage.Until(() => stage.Subtitle == patient.problems[0]._questionText));
        Assert.Equal(0, patient._score);
        Tap(patient, "baker");
        Assert.Equal(patient.cards[0]._rightdescription, stage.Subtitle);

        var quick = Open<C7_L22_V8>("C7_L22_V8");
        Assert.True(stage.Until(() => stage.Subtitle == quick.data[0].strs[0]));
        Tap(quick, "snail");
        var heard = new HashSet<string>();
        // Add runs at each check and so collects the subtitles that pass. Its result doesn't
        // matter: because of the second half, the wait ends exactly when questionNum is 1.
        Assert.True(stage.Until(() => heard.Add(stage.Subtitle) && quick.questionNum == 1 || quick.questionNum == 1));
        // The early answer cut the riddle short, so its closing question was never shown.
        Assert.DoesNotContain(quick.who_str, heard);
        Assert.Equal(100, quick._score);
    }

    /// <summary>
    /// The first board holds four questions, and the mark in p_objs moves along with them. The
    /// second board must stay hidden until the fourth answer has counted, with a score of 4 * 100.
    /// </summary>
    [Fact]
    public void L21_V7_brings_a_new_board_after_four_questions()
    {
        var part = Answering<C7_L21_V7>("C7_L21_V7");
        foreach (var (i, (time, worker)) in new[] { ("3:00", "baker"), ("9:00", "guard"), ("4:00", "lorry driver"), ("11:00", "astronomer") }.Index())
        {
            Assert.True(stage.Until(() => part.questionNum == i && part.canClick && part.slotItemList[i].Shown));
            Assert.Equal((i, false), (part.p_objs.ToList().FindIndex(p => p["right"].Active), part.q_obs[1].Shown));
            Drag(part, time, worker);
        }
        Assert.True(stage.Until(() => part.questionNum == 4));
        Assert.Equal((true, 400), (part.q_obs[1].Shown, part._score));
    }

    /// <summary>
    /// Both taps are wrong and both are counted, but only the second one brings up w_str. After the
    /// first the subtitle shows the question line.
    /// </summary>
    [Fact]
    public void L22_V5_explains_only_when_a_boy_was_taken_for_another_boy()
    {
        var part = Answering<C7_L22_V5>("C7_L22_V5");
        stage.Tap("she Mei");
        stage.Run(1);
        Assert.Equal(Lines[0], stage.Subtitle);
        stage.Tap("him Bear");
        stage.Run(.2f);
        Assert.Equal(part.data[0].w_str, stage.Subtitle);
        Assert.True(stage.Until(() => part._clickWrongCount == 2));
    }

    /// <summary>
    /// The needle moves in steps of -36, one for each unit of time: 9.5 gives nine steps, -324, and
    /// 2.5 gives two, -72. Ten steps make a full turn. The halves keep each check well between two
    /// steps.
    /// </summary>
    [Fact]
    public void L22_V7_asks_again_after_a_turn_and_a_right_answer_sets_the_needle_back()
    {
        var part = Answering<C7_L22_V7>("C7_L22_V7");
        stage.Run(9.5f);
        Assert.Equal(-324, part.needle!.Angle, .1f);
        // Empties the subtitle so that finding the question there again proves it was asked anew
        // after the turn.
        stage.Player.ShowDescText("");
        stage.Run(2);
        Assert.Equal(Lines[0], stage.Subtitle);
        stage.Run(8);
        stage.Tap("dragon boat");
        Assert.Equal(0, part.needle.Angle);
        Assert.False(part.cardTransList.Single(c => c.Name == "dragon boat")["select"].Shown);
        Assert.True(stage.Until(() => part.questionNum == 1));
        stage.Run(2.5f);
        // Counted from the new question: the needle started again at 0 instead of going on from
        // where the answer found it.
        Assert.Equal(-72, part.needle.Angle, .1f);
    }

    [Fact]
    public void L23_V1_and_L24_V2_have_a_reply_to_everything()
    {
        var day = Open<C7_L23_V1>("C7_L23_V1");
        Pages(10);
        stage.Tap("working");
        Assert.Equal(day.data[0].lines[2], stage.Subtitle);
        stage.Tap("sleeping");
        stage.Frame();
        Assert.Equal((day.data[0].lines[0], true), (stage.Subtitle, day.objs[0]["right"].Shown));
        Assert.True(stage.Until(() => day.answerNum == 1));

        var needs = Open<C7_L24_V2>("C7_L24_V2");
        Pages(2);
        stage.Tap("towel");
        Assert.Equal(needs.data[0].lines[6], stage.Subtitle);
        stage.Tap("warm clothes");
        // The reply has its full time before the answer counts: at 6.5 answerNum is still 0, and
        // one unit later it is 1.
        stage.Run(6.5f);
        Assert.Equal(0, needs.answerNum);
        stage.Run(1);
        Assert.Equal(1, needs.answerNum);
    }

    /// <summary>
    /// Mum tapped three times counts once and Mei makes two, so the round is open until the baker.
    /// After that the scene wants free people, and the same Mum is wrong.
    /// </summary>
    [Fact]
    public void L23_V3_wants_three_different_people()
    {
        var part = Open<C7_L23_V3>("C7_L23_V3");
        Assert.True(stage.Until(() => stage.Subtitle == part.askStr));
        Assert.True(stage.Until(() => stage.Subtitle == part.contentList[0]));
        Pages(3);
        foreach (var who in new[] { "busy Mum", "busy Mum", "busy Mum", "busy Mei" })
        {
            // Each tap is followed by a reply during which the scene takes nothing, so without
            // this wait the repeats would be ignored for another reason than being repeats.
            Assert.True(stage.Until(() => part.isCanClick));
            stage.Tap(who);
        }
        stage.Run(2);
        Assert.Equal((0, 2), (part.answerNum, part.r_count));
        stage.Tap("free Panda");
        Assert.Equal(part.w_busy_str, stage.Subtitle);
        stage.Tap("busy baker");
        Assert.True(stage.Until(() => part.answerNum == 1));
        stage.Tap("busy Mum");
        Assert.Equal(part.w_free_str, stage.Subtitle);
    }

    /// <summary>
    /// The same mistake has two outcomes. In the first scene a wrong word moves on to picture 2
    /// without points, in the second picture 1 stays until it is answered rightly.
    /// </summary>
    [Fact]
    public void L23_V8_gives_one_try_a_picture_and_L24_V8_more()
    {
        var words = Answering<C7_L23_V8>("C7_L23_V8");
        Drag(words, "free", "picture 1");
        stage.Run(1);
        Assert.Equal((1, 0), (words.questionNum, words._score));
        Drag(words, "on the phone", "picture 2");
        Assert.Equal(words.slotItems[1]._rightdescription, stage.Subtitle);
        Assert.True(stage.Until(() => words.questionNum == 2));
        Assert.Equal(100, words._score);

        var things = Answering<C7_L24_V8>("C7_L24_V8");
        Drag(things, "money", "picture 1");
        stage.Run(1);
        Assert.Equal(0, things.questionNum);
        Drag(things, "warm clothes", "picture 1");
        Assert.True(stage.Until(() => things.questionNum == 1));
    }

    /// <summary>
    /// The reply is there one frame after the drop while the score is still 0. The 100 points are
    /// there by the time the next line is shown.
    /// </summary>
    [Fact]
    public void L24_V6_replies_before_it_counts()
    {
        var part = Open<C7_L24_V6>("C7_L24_V6");
        Pages(5);
        Assert.True(stage.Until(() => stage.Subtitle == part.contentList[5]));
        stage.Drag(part.cards.Single(c => c.Node.Name == "stethoscope").Node.Middle, part.target_objs[0].AllBelow<Slot>().Single().Node.Middle);
        stage.Frame();
        Assert.Equal((part.r_strs[0], 0), (stage.Subtitle, part._score));
        Assert.True(stage.Until(() => stage.Subtitle == part.contentList[6]));
        Assert.Equal(100, part._score);
    }

    /// <summary>
    /// Each row gives the question group, a label used only in the failure message, the steps, and
    /// whether the question should be reported as right. Steps are separated by spaces, "a&gt;b"
    /// drags a to b, and anything else is a tap. An underscore stands for a space inside a name, so
    /// "get_up&gt;1" drags "get up" to "1".
    /// </summary>
    [Theory]
    [InlineData(1, "a card before the word is spelled does nothing, and two wrong letters are forgiven", "picture_1 a d i r u m drum", true)]
    [InlineData(1, "three wrong letters", "a i a", false)]
    [InlineData(2, "one wrong thing", "torch>place", false)]
    [InlineData(3, "both clubs, and one mistake between them", "a>Monday d>Tuesday c>Wednesday", true)]
    [InlineData(5, "in their order", "get_up>1 eat_breakfast>2 get_dressed>3", true)]
    [InlineData(5, "two mistakes", "eat_breakfast>2 get_dressed>3", false)]
    public void L25_reports_each_question_once(int group, string what, string does, bool isRight)
    {
        Ask("C7_L25_V0", group, 0);
        // Read before any step is taken, because the report is judged relative to it: a right
        // answer must give before + 1 and no error, a wrong one before and one error.
        var before = stage.World.Find<TestManage>()!.m_TestContent.child_list[group].index;
        // The underscores are replaced after the split. The other way round, "picture 1" would
        // fall apart into two steps.
        foreach (var step in does.Split(' ').Select(s => s.Replace('_', ' ')))
        {
            if (step.Split('>') is [var card, var place]) stage.Drag(stage[card].Middle, stage[place].Middle);
            else stage.Tap(step);
            stage.Run(.6f);
        }
        // Leaves time for the report, and for a second one that would spoil the exact counts.
        stage.Run(5);
        var score = stage.Services.Running!.metaData;
        Assert.True((score.score_count, score.error_count) == (isRight ? (before + 1, 0) : (before, 1)), what);
    }

    /// <summary>
    /// Two mistakes are made in all, but in different steps, so the question still counts as right.
    /// The third step has the same card as right and wrong, which means no mistake is made there.
    /// </summary>
    [Fact]
    public void L25_V11_forgives_one_mistake_in_each_of_its_steps()
    {
        var part = (C7_L25_V11)Ask("C7_L25_V0", 6, 0);
        foreach (var (i, (right, wrong, place)) in new[] { ("b", "a", "Chinese New Year"), ("f", "d", "the Moon Festival"), ("g", "g", "Pancake Day") }.Index())
        {
            // A step may be current before it takes cards, so both are awaited.
            Assert.True(stage.Until(() => part.sectionNo == i && part.IsOpen));
            stage.Frame();
            Assert.Equal(i, part.transforms.ToList().FindIndex(t => t.Active));
            if (wrong != right) stage.Drag(stage[wrong].Middle, stage[place].Middle);
            stage.Run(.6f);
            stage.Drag(stage[right].Middle, stage[place].Middle);
            stage.Frame();
        }
        var before = stage.World.Find<TestManage>()!.m_TestContent.child_list[6].index;
        // While nothing is running the pattern simply doesn't match, and the wait goes on.
        Assert.True(stage.Until(() => stage.Services.Running?.metaData is { error_count: 0 } score && score.score_count == before + 1));
    }
}

/*
 * Plays the scenes of the first three lessons of camp 8: places on a grid, times and places, words
 * for gaps, questions the child picks, and pairs of cards. The helpers at the top serve the grid
 * scene. Told follows the part where cells are marked one by one, SeesAll waits until the grid can
 * be touched again, and Answer uses it before tapping. The tests read progress from questionNum,
 * quizNum or the score, and they note the old number before acting so that a step forward can be
 * told from standing still.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 1 to 3 of camp 8.</summary>
public class C8_L01_L03Tests : ScriptTests
{
    bool IsMarked(string cell) => Root["Grid"][cell]["right"].Active;

    // What was told or found is seen from close by, and nothing else is touched meanwhile.
    void SeesAll(AskedGrid part) => Assert.True(stage.Until(() => part.Node["Grid"].Touchable, 3));

    /// <summary>
    /// Only for right answers: it waits until questionNum has grown, and a wrong cell would let the
    /// wait run out. The number is taken first, before anything can change it.
    /// </summary>
    void Answer(AskedGrid part, string cell)
    {
        var before = part.questionNum;
        SeesAll(part);
        stage.Frame();
        stage.Tap(cell);
        Assert.True(stage.Until(() => part.questionNum > before, 20));
    }

    // Goes through everything that is told, and notes which cell is marked meanwhile.
    void Told(AskedGrid part, params string[] cells)
    {
        foreach (var cell in cells)
        {
            Assert.True(stage.Until(() => IsMarked(cell), 20), $"\"{cell}\" isn't marked at \"{stage.Subtitle}\"");
            stage.Tap(cell);
            Assert.False(part.canClick);
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 20));
            Assert.False(IsMarked(cell));
            stage.Tap(stage.Player.nextButtonObj!);
        }
        Assert.True(stage.Until(() => part.canClick, 20));
    }

    /// <summary>
    /// After the telling only four cells remain. The bus stop is a wrong answer and gets the replay
    /// text, the playground is right and afterwards shows its word instead of its picture.
    /// </summary>
    [Fact]
    public void L01_V4_marks_what_is_told_and_remembers_what_is_found()
    {
        var part = Open<C8_L01_V4>("C8_L01_V4");
        Told(part, "station", "aquarium", "stadium", "library", "market", "museum", "swimming pool", "countryside", "cinema", "school", "playground", "bus stop");
        Assert.True(stage.Player.refreshButtonObj!.Shown);
        Assert.False(stage.Player.nextButtonObj!.Shown);

        SeesAll(part);
        Assert.Equal(4, Root["Grid"].Children.Count(cell => cell.Active));
        stage.Tap("bus stop");
        Assert.Equal(part.problems[0]._replayText[0], stage.Subtitle);
        stage.Tap("playground");
        // Who asks for the question now doesn't lose the answer.
        stage.Tap(stage.Player.refreshButtonObj!);
        Assert.True(stage.Until(() => part.questionNum == 1, 5));
        var playground = Root["Grid"]["playground"];
        Assert.Equal((false, true), (playground["image"].Active, playground["text"].Active));
        Answer(part, "station");
    }

    [Fact]
    public void L01_V7_wants_the_time_before_the_place()
    {
        var part = Open<C8_L01_V7>("C8_L01_V7");
        Assert.True(stage.Until(() => part.canClick, 20));
        // Drops somebody on a place and gives the scene time to judge it, so that IsDone can be
        // read directly afterwards.
        void Bring(string who, string where)
        {
            stage.Drag(Array.Find(part.dragItemList, d => d.Name == who)!.Middle, Root["places"][where].Middle);
            stage.Run(.5f);
        }
        bool IsDone(string where) => Root["places"][where]["right"].Active;

        // Pip at the library is right only for time 1. Without a chosen time it must not count,
        // and the same drag does count at the end, once "1" is tapped.
        Bring("pip", "library");
        Assert.False(IsDone("library"), "no time is chosen");
        stage.Tap("2");
        Bring("mouse", "stadium");
        Assert.False(IsDone("stadium"), "that was Pip");
        Bring("pip", "stadium");
        Assert.True(IsDone("stadium"));
        // The other place is brought in without a tap, while questionNum still lacks the second
        // answer.
        Assert.True(stage.Until(() => Root["places"]["countryside"].Active, 5), "the next place comes by itself");
        stage.Tap("1");
        Bring("pip", "library");
        Assert.True(IsDone("library"));
        Assert.True(stage.Until(() => part.questionNum == 2, 5));
    }

    /// <summary>
    /// Five answers belong to the first panel. The check at the start of each round shows that it
    /// stays up to the fifth, and only then do the panels change places.
    /// </summary>
    [Fact]
    public void L01_V8_lays_out_other_words_from_the_sixth_question_on()
    {
        var part = Open<C8_L01_V8>("C8_L01_V8");
        foreach (var word in new[] { "aquarium", "stadium", "library", "countryside", "station" })
        {
            Assert.True(Root["ButtonPanel"].Shown && !Root["ButtonPanel1"].Shown);
            Assert.True(stage.Until(() => part.canClick, 20));
            // Taken before the drag, as the answer could otherwise count before there is anything
            // to compare with.
            var before = part.questionNum;
            stage.Drag(Array.Find(part.dragItemList, d => d.Name == word)!.Middle, part.slotItemList[0].Middle);
            Assert.True(stage.Until(() => part.questionNum > before, 20), $"\"{word}\" doesn't count");
        }
        Assert.True(!Root["ButtonPanel"].Shown && Root["ButtonPanel1"].Shown);
        Assert.Equal(500, part._score);
    }

    [Fact]
    public void L02_V3_begins_with_the_second_section_and_lets_words_fall_into_gaps()
    {
        var part = Open<C8_L02_V3>("C8_L02_V3");
        Assert.True(stage.Until(() => part.sectionNo == 1, .5f), "the opening is only for who turns back");
        Pages(part.contentList.Length - 2);
        // The words are found by their label, not by node name, and only within the current gap
        // sentence, because quizNum decides which one is meant.
        Node Word(string word) => part.quizItemsList[part.quizNum].AllBelow<DraggableItem>().Select(d => d.Node).First(n => n.Below<Label>()!.Text == word);
        void Drop(string word) => stage.Drag(Word(word).Middle, part.quizItemsList[part.quizNum]["slot"].Middle);

        Drop("proud");
        // A wrong word gets time to do harm: the sentence must still be the first one, and the gap
        // must still take the right word.
        stage.Run(4);
        Assert.Equal(0, part.quizNum);
        Drop("nervous");
        Assert.True(part.quizItemsList[0]["slot"]["right"].Shown);
        Assert.True(stage.Until(() => part.quizNum == 1, 10));
    }

    /// <summary>
    /// The child picks a question by its number and answers with that number plus 10. While none is
    /// picked questionNum is -1, and an answer tapped then does nothing.
    /// </summary>
    [Fact]
    public void L02_V8_asks_what_the_child_has_chosen_and_each_question_once()
    {
        var part = Open<C8_L02_V8>("C8_L02_V8");
        Assert.True(stage.Until(() => part.canClick, 10));
        stage.Tap("10");
        Assert.Equal(-1, part.questionNum);
        // Goes backwards to show that the order is free. For 4 the taps are "4", "0" and "14": the
        // "0" must not replace the open question. Tapping "4" again afterwards must leave
        // questionNum at -1, since it is used up.
        for (var question = 4; question >= 0; question--)
        {
            stage.Tap($"{question}");
            stage.Tap($"{(question + 1) % 5}");
            Assert.Equal(question, part.questionNum);
            stage.Tap($"{10 + question}");
            Assert.True(stage.Until(() => part.canClick, 20));
            if (question > 0) stage.Tap($"{question}");
            Assert.Equal(-1, part.questionNum);
        }
        Assert.Equal((500, 5), (part._score, part.problemCount));
        stage.Run(.1f);
        stage.Tap("7");
        Assert.True(!Root["ButtonPanel"].Shown && Root["ButtonPanel1"].Shown, "only the second panel stays");
        // Two wrong answers close question 7 without points: the score stays at 500, problemCount
        // rises to 6, and questionNum returns to -1.
        for (var mistake = 0; mistake < 2; mistake++)
        {
            stage.Run(.1f);
            stage.Tap("18");
            Assert.True(stage.Until(() => part.canClick, 20));
        }
        Assert.Equal((500, 6, -1), (part._score, part.problemCount, part.questionNum));
    }

    [Fact]
    public void L03_V5_goes_on_with_two_cards_when_the_plan_is_gone()
    {
        var part = Open<C8_L03_V5>("C8_L03_V5");
        Pages(part.contentList.Length);
        foreach (var day in new[] { "Monday", "Tuesday", "Saturday", "Thursday", "Friday" })
        {
            Assert.True(stage.Until(() => part.canClick && part.Node["plan"][day].Shown, 20), $"\"{day}\" can't be tapped");
            // Three days take their places.
            stage.Run(.1f);
            var before = part.questionNum;
            stage.Tap(day);
            Assert.True(stage.Until(() => part.questionNum > before, 20), $"\"{day}\" doesn't count");
        }
        // The plan is finished but the scene isn't, because the pairs of cards follow within it.
        Assert.Equal(0, Ends);
        Assert.False(part.Node["plan"].Shown);

        var pairs = part.nextquiz!.Get<C8_L03_V5_twocardpart>()!;
        Assert.True(stage.Until(() => pairs.canClick, 20));
        // What was done is tapped before who did it, so it must be refused although it is part of
        // the right pair.
        stage.Tap("cooked");
        Assert.False(pairs.isfirstAnswer, "who comes first");
        Assert.Equal(pairs.problems[0]._wrongDescription, stage.Subtitle);
        stage.Run(4);
        stage.Tap("she");
        // A second person tapped after the right one changes nothing: "cooked" still completes the
        // pair with "she".
        stage.Tap("it");
        stage.Tap("cooked");
        Assert.Equal(pairs.problems[0]._extraQuestion, stage.Subtitle);
        Assert.True(stage.Until(() => pairs.questionNum == 1, 20));
        Assert.False(pairs.cardTransList[0]["right"].Active);
    }

    /// <summary>
    /// Picture and question go together by index. The four words can differ from question to
    /// question, so the right card is looked up by its identifier among all of them, not by its
    /// position.
    /// </summary>
    [Fact]
    public void L03_V8_offers_four_words_with_each_question()
    {
        var part = Open<C8_L03_V8>("C8_L03_V8");
        for (var question = 0; question < 6; question++)
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.canClick, 20));
            Assert.Equal(question, part.Node["image_panel"].Children.ToList().FindIndex(picture => picture.Active));
            stage.Run(.1f);
            Assert.Equal(4, part.cardTransList.Count(card => card.Active));
            stage.Tap(Array.Find(part.cardTransList, card => card.Get<CardIdentifier>()!._identifier == part.problems[question]._answer)!);
            Assert.Equal(part.problems[question]._extraQuestion, stage.Subtitle);
        }
    }
}

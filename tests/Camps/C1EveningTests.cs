/*
 * Checks three parts of lesson 21: a board for writing letters, a yes-or-no quiz and a quiz of
 * names. Each test first plays a table of moments, whose seconds count from the moment before, and
 * then looks into the current part for what the table can't hold, such as its score or whether
 * drawing is allowed.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The same for the alphabet's second half: lessons 21 to 24, and the camp's test.</summary>
public class C1EveningTests : ScriptTests
{
    [Fact]
    public void L21_V3_opens_a_board_on_which_letters_appear()
    {
        string[] lines = ["Look at my kite! It has letters on its tail.", "K, L, M, N, O. Let's write them!", "This is K. Write K."];
        // Waits are built on the clip's own length, not on fixed seconds.
        float Length(int line) => ((Clip)$"say:{lines[line]}").Length;
        Play("C1_L21_V3",
            new(1.6f, "", lines[0]),
            new(Length(0) + .1f, "", lines[0], Buttons: true),
            new(.1f, "next", "", Shown: "2"));
        var part = (C1_L21_V3)stage.Player.CurrentPart!;
        Assert.True(part.board!.Shown);
        stage.Run(.4f);
        Assert.Equal((lines[1], false, false), (stage.Subtitle, part.study!.Shown, part.mouseDraw!.Enabled));
        Assert.False(part.itemsList[1]!.Shown);
        // What will be written appears when it has been named, and the buttons come four seconds later.
        stage.Run(Length(1) + .1f);
        Assert.True(part.itemsList[1]!.Shown);
        stage.Run(3.7f);
        Assert.False(stage.Player.nextButtonObj!.Shown);
        stage.Run(.4f);
        Assert.True(stage.Player.nextButtonObj.Shown);
        stage.Player.Next();
        Assert.Equal((lines[2], true, false), (stage.Subtitle, part.mouseDraw.Enabled, part.itemsList[1]!.Shown));
        // Two steps back lead from writing K to the opening. The study must also stand at X = 0
        // again, not just be shown.
        stage.Player.Previous();
        stage.Player.Previous();
        stage.Frame();
        Assert.Equal((lines[0], true, false, 0), (stage.Subtitle, part.study.Shown, part.board.Shown, part.study.LocalPosition.X));
    }

    /// <summary>
    /// The last No before the praise comes at 2.7 seconds, the right answer at 2.8. A comment has
    /// come .6 seconds after its mistake, so the check at 3.5 would find it over the praise. After
    /// mistakes the question scores 0.
    /// </summary>
    [Fact]
    public void L21_V4_comments_each_answer_once()
    {
        Play("C1_L21_V4",
            new(1.4f, "Yes,_it_is.", ""),
            new(.2f, "No,_it_isn't. No,_it_isn't.", "Is this a kite?"),
            new(.6f, "", "Look again. It can fly!"),
            new(.5f, "No,_it_isn't.", "Look again. It can fly!"),
            // The comment on the mistake doesn't talk over the praise.
            new(.1f, "Yes,_it_is. Yes,_it_is.", "Yes, it is. K is for kite."),
            new(.7f, "No,_it_isn't.", "Yes, it is. K is for kite."),
            new(((Clip)"say:Yes, it is. K is for kite.").Length, "", "Is this an M?"));
        var part = (C1_L21_V4)stage.Player.CurrentPart!;
        Assert.Equal((1, 0), (part.questionNum, part._score));
    }

    [Fact]
    public void L21_V8_goes_by_names_and_forgives_one_mistake()
    {
        Play("C1_L21_V8", new Moment(3.2f, "K K", "Touch the letter M."));
        var quiz = (QuizPart)stage.Player.CurrentPart!;
        // K was tapped twice but counts as one mistake, and after one the right letter still gives
        // 100.
        Assert.Equal((0, 1), (quiz.questionNum, quiz._clickWrongCount));
        stage.Tap("M");
        stage.Tap("M");
        stage.Run(3.2f);
        Assert.Equal(("Touch the orange.", 100, false), (stage.Subtitle, quiz._score, stage["M"]["right"].Shown));
    }
}

/*
 * Checks the scripts of camp 5 that deal with tastes, opinions, packing and a quiz that asks
 * again. A test plays a script, waits until the part's canClick says that it listens, answers by a
 * tap or a direct ClickItem, and compares question number, score, marks and subtitle. Since input
 * during a reply is ignored, the waits between the answers are part of what is tested.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 13 to 16 of camp 5.</summary>
public class C5_L14_L16Tests : ScriptTests
{
    T The<T>() where T : Part => (T)stage.Player.CurrentPart!;

    [Fact]
    public void L14_V1_shows_what_Panda_tastes_while_he_says_it()
    {
        Play("C5_L14_V1");
        stage.Run(2);
        for (var i = 0; i < 3; i++) stage.Player.Next();
        // Searches anew on every call, so it gives the face of this moment. Single throws unless
        // exactly one visible actor is panda.
        Feeling Face() => Root.AllBelow<Actor>(hidden: false).Single(a => a.Who == "panda").Feeling;
        // Three presses of Next have led to frame 3. Zip stops at the shorter list, so at most the
        // first four lines are paired with a face.
        foreach (var (line, face) in Root.Get<IntroModel>()!.frames[3].contentList.Zip([Feeling.None, Feeling.Yummy, Feeling.Sour, Feeling.Salty]))
        {
            stage.Until(() => stage.Subtitle == line, 9);
            stage.Run(.2f);
            Assert.Equal(face, Face());
        }
        // The last face was Salty, so None shows that Refresh puts the page back to its beginning.
        stage.Player.Refresh();
        Assert.Equal(Feeling.None, Face());
    }

    [Fact]
    public void L14_V7_has_a_reply_to_every_opinion()
    {
        Play("C5_L14_V7");
        var part = The<C5_L14_V7>();
        stage.Until(() => part.canClick, 9);
        foreach (var (question, button) in new[] { (0, 2), (1, 0), (2, 1) })
        {
            Assert.Equal((question, true), (part.questionNum, part.quizItemsList[question].Shown));
            part.ClickItem(button);
            // What is tapped meanwhile isn't heard.
            part.ClickItem((button + 1) % 3);
            // The replies lie in groups of three, one group to a question. Question 2 with button
            // 1 reads entry 2 * 3 + 1 = 7.
            Assert.Equal(part.answerContentList[question * 3 + button], stage.Subtitle);
            Assert.Equal([button], Enumerable.Range(0, 3).Where(i => part.btnsList[i]["right"].Shown));
            stage.Until(() => part.canClick, 9);
        }
        // A reply that nobody speaks can still be read.
        part.answerAudioList = [];
        part.ClickItem(0);
        stage.Run(.9f);
        Assert.Equal((3, false), (part.questionNum, part.canClick));
        stage.Run(.2f);
        part.ClickItem(0);
        stage.Run(1.1f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L14_V8_forgives_on_its_first_board_and_moves_on_on_the_second()
    {
        Play("C5_L14_V8");
        var quiz = The<C5_L14_V8>();
        // Waits on both sides of the tap: before it, so that the tap is heard, and after it, so
        // that the question number has settled when the caller reads it.
        void Tap(string name)
        {
            stage.Until(() => quiz.canClick, 20);
            stage.Tap(name);
            stage.Until(() => quiz.canClick, 20);
        }
        Tap("honey");
        Assert.Equal(0, quiz.questionNum);
        foreach (var food in new[] { "lemon", "honey", "chilli", "salt", "water" }) Tap(food);
        // Five right answers give 500 although honey was first tapped at the wrong time, so a
        // mistake on this board costs no points.
        Assert.Equal((5, 500, false, true), (quiz.questionNum, quiz._score, quiz.btnsList[0].Shown, quiz.btnsList[5].Shown));
        // A wrong answer on the second board moves the question from 5 to 6 and leaves the score
        // at 500.
        Tap("salty");
        Assert.Equal((6, 500), (quiz.questionNum, quiz._score));
    }

    [Fact]
    public void L15_V7_packs_each_thing_once()
    {
        Play("C5_L15_V7");
        var part = The<C5_L15_V7>();
        stage.Until(() => part.canClick, 9);
        stage.Tap("ball");
        stage.Run(.4f);
        Assert.False(part.canClick);
        stage.Run(.2f);
        stage.Tap("sandwich");
        // The right answer is followed by two lines, _extraQuestion and then _wrongDescription,
        // which despite its name is told here after a success.
        Assert.Equal(part.problems[0]._extraQuestion, stage.Subtitle);
        stage.Until(() => stage.Subtitle == part.problems[0]._wrongDescription, 9);
        var answer = stage["sandwich"];
        // Looks for a visible basket less than 300 to either side of the sandwich. The height
        // isn't compared, and both positions are read anew on each call.
        bool IsPacked() => stage.World.Root.Tree().Any(n => n.Shown && n.Name == "🧺" && Math.Abs(stage["🥪"].Middle.X - n.Middle.X) < 300);
        Assert.True(IsPacked(), "it is in the basket");
        Assert.False(answer.Get<Button>()!.Interactable);
        stage.Until(() => part.questionNum == 1 && part.canClick, 9);
        stage.Run(.5f);
        stage.Tap("🥪");
        // Tapping the packed sandwich again is no answer at all: the question stays and the part
        // goes on listening.
        Assert.Equal((1, true, true), (part.questionNum, part.canClick, IsPacked()));
    }

    [Fact]
    public void L16_V3_asks_again_as_soon_as_it_listens_again()
    {
        Play("C5_L16_V3");
        var part = The<C5_L16_V3>();
        stage.Run(2);
        for (var i = 0; i < 5; i++) stage.Player.Next();
        stage.Until(() => part.canClick, 9);
        Assert.Equal(Lines[5], stage.Subtitle);
        stage.Tap("bath");
        stage.Run(.6f);
        Assert.Equal(part.clickWrongContents[1], stage.Subtitle);
        stage.Until(() => part.canClick, 9);
        // No time passes between the wait and this check, so the question must be back in the same
        // moment in which canClick turns true.
        Assert.Equal(Lines[5], stage.Subtitle);
        stage.Tap("rattle");
        Assert.True(part.quizItemsList[0]["rattle"]["right"].Shown);
    }
}

/*
 * Builds a small scene of five questions for each quiz class by hand, plays it with a seeded order
 * of questions and checks which ones came and what they earned. Scenery picks the builder for a
 * class name, and Play runs the scene until a score is reported, writing down the question numbers
 * as a string of digits. Answer and Do turn a question into taps or drags that fit the kind of
 * quiz. The theory at the end compares five seeds, so it tests both the rules that hold in any
 * order and the chance itself.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests;

/// <summary>Quizzes of camp 3 ask in any order, whatever is tapped or dragged in them.</summary>
public class C3AnyOrderTests
{
    static readonly (string, Sprite)[] things = [("a", "🍎"), ("b", "🍌"), ("c", "🍇"), ("d", "🍓"), ("e", "🥝")];

    /// <summary>
    /// Questions are worded "0?", "1?" and so on by their index. That is what lets Play compare the
    /// subtitle with questionNum.
    /// </summary>
    static Node Cards(CardQuizPart part, params string[] answers) => FindSeveral(part, things, [.. answers.Select((answer, i) => ($"{i}?", answer))]);

    static Node Two(TwoTapPart part) => Cards(part, "a,b", "a,c", "b,d", "c,e", "d,a");

    static Node One(CardQuizPart part) => Cards(part, "a", "b", "c", "d", "e");

    /// <summary>
    /// Five tappable pictures in a row, from x = -400 for index 0 to 400 for index 4. The index is
    /// what a tap hands over, and it also ends the name, as in "item 3".
    /// </summary>
    static Node[] Things(string name, Action<int> tap) => [.. Enumerable.Range(0, 5).Select(i => Tappable("🍎", i * 200 - 400, 0, 150, tap, i).Add(RightMark(150, 150)).Parent!).Select((n, i) => Named($"{name}{i}", n))];

    static Question[] Questions(params string[] answers) => [.. answers.Select((answer, i) => Ask($"{i}?", answer))];

    static Node Items(ItemQuiz part)
    {
        part.problems = Questions("0", "1", "2", "3", "4");
        // The assignments inside the list put the same nodes into the part's fields and into the
        // scene, so what the part shows or hides is what lies on the stage.
        return Scene(part, [.. part.itemsList = Things("item ", part.ClickItem), part.wrongSign = WrongSign(100)]);
    }

    static Node Buttons(CardYesNoPart part)
    {
        part.problems = Questions("yes", "no", "yes", "no", "yes");
        // These parts hold a list beside their questions, so it gets one entry for each of them.
        if (part is CardYNPart pictures) pictures.r_answer_items = [.. part.problems.Select(_ => new RA_Item())];
        return Scene(part, AnswerButton("yes", -300, 0).Calls(part.ButtonClick), AnswerButton("no", 300, 0).Calls(part.ButtonClick));
    }

    static Node Drags(DropQuiz part)
    {
        // The answers stay empty, as a picture belongs to the slot with its own index.
        part.problems = Questions("", "", "", "", "");
        Node[] pictures = [.. Enumerable.Range(0, 5).Select(i => DropQuiz.Dragged("🍎", i, i * 200 - 400, -250, 150))];
        part.slotsList = [.. Enumerable.Range(0, 5).Select(i => Group($"slot {i}", i * 200 - 400, 200, 180, 180, new Shape(), new InventorySlot { slotIdx = i }, RightMark(150, 150)))];
        // What counts as the item differs: for C3_L24_V8 it is the mark in each slot, for the
        // others the first child of each dragged picture.
        part.itemsList = part is C3_L24_V8 ? [.. part.slotsList.Select(s => s["right"])] : [.. pictures.Select(p => p[0])];
        return Scene(part, [new DragDropPart(), .. part.slotsList, .. pictures, part.wrongSign = WrongSign(100)]);
    }

    static Node Scenery(string name)
    {
        switch (name)
        {
            case "C3_L01_V8": return Two(new C3_L01_V8());
            case "C3_L02_V8":
                var flying = new C3_L02_V8 { slots = [.. things.Select(t => new Card { _identifier = t.Item1 })] };
                flying.slotTransList = [.. things.Select((t, i) => Group($"place {i}", i * 100, -300, 90, 90, Group("", 0, 0, 0, 0), Group("face", 0, 0, 0, 0), Later(Group("Image", 0, 0, 0, 0))))];
                var farm = One(flying);
                foreach (var slot in flying.slotTransList) farm.Add(slot);
                return farm;
            case "C3_L03_V8": return One(new C3_L03_V8());
            case "C3_L08_V2":
                var part = new C3_L08_V2();
                var castle = One(part);
                // The answer becomes a panel and a card: question 0 turns from "a" into "x,a" and
                // question 1 from "b" into "y,b". The panels must therefore be named x and y, and
                // the panel is tapped first.
                foreach (var (i, question) in part.problems.Index()) question._answer = (i % 2 == 0 ? "x," : "y,") + question._answer;
                foreach (var panel in new[] { "x", "y" }) castle.Add(Panel(panel, panel == "x" ? -300 : 300, -300, 150, 150, Color.White, RightMark(150, 150), WrongSign(100)).Calls(part.OnCatchPanelClick));
                return castle;
            case "C3_L12_V8": return One(new C3_L12_V8 { instructionText = "Listen!", instructionAudio = "fx:right" });
            case "C3_L20_V8":
                var several = new C3_L20_V8 { rightMaxCountPerQuestion = 3, wrongSign = WrongSign(100) };
                var table = Cards(several, "a,b,c", "b,c,d", "c,d,e", "d,e,a", "e,a,b");
                table.Add(several.wrongSign);
                return table;
            case "C3_L05_V8": return Buttons(new C3_L05_V8());
            case "C3_L13_V8": return Buttons(new C3_L13_V8());
            case "C3_L15_V8": return Items(new C3_L15_V8());
            case "C3_L16_V8":
                // Each question needs one thing from each row, the second one further along:
                // question 4 takes "first 4" and "second 0". Answer reckons the same pairs with a
                // remainder of 5.
                var rows = new C3_L16_V8 { problems = Questions("0,1", "1,2", "2,3", "3,4", "4,0"), wrongSign = WrongSign(100) };
                rows.itemsFirstList = Things("first ", rows.ClickFirstLineItem);
                rows.itemsSecondList = Things("second ", rows.ClickSecondLineItem);
                // Both rows are built at the same places, so the second is moved or its things
                // would cover the first.
                foreach (var item in rows.itemsSecondList) item.Position += new Vector2(0, 250);
                return Scene(rows, [.. rows.itemsFirstList, .. rows.itemsSecondList, rows.wrongSign]);
            case "C3_L21_V8": return Items(new C3_L21_V8());
            case "C3_L22_V8": return Drags(new C3_L22_V8());
            default: return Drags(new C3_L24_V8());
        }
    }

    /// <summary>What answers a question: names to tap, or two numbers to drag.</summary>
    static string[] Answer(QuizPart quiz, int question) => quiz switch
    {
        ItemQuiz => [$"item {question}"],
        C3_L16_V8 => [$"first {question}", $"second {(question + 1) % 5}"],
        DropQuiz => [$"drag {question}"],
        _ => quiz.problems[question]._answer.Split(','),
    };

    /// <summary>Plays with a mistake or two in the second question, and tells which questions came.</summary>
    static (string Asked, int Score) Play(string name, int seed)
    {
        // The seed decides the order of the questions, so a run can be repeated exactly.
        var stage = new LessonStage(new BuiltInContent(new() { ["part"] = () => Closing(Scenery(name)) }), seed);
        stage.Services.Stays = true;
        stage.Play("part");
        var quiz = stage.World.Find<QuizPart>()!;
        var asked = "";
        // Twelve turns are more than any expected game takes. A quiz that does not come to an end
        // leaves the loop without a score, and Single then fails.
        for (var turn = 0; stage.Services.QuizScores.Count == 0 && turn < 12; turn++)
        {
            stage.Until(() => quiz.isStart && quiz.canClick || stage.Services.QuizScores.Count > 0, 20);
            if (stage.Services.QuizScores.Count > 0) break;
            var question = quiz.questionNum;
            asked += question;
            Assert.Equal($"{question}?", stage.Subtitle);
            // The question's cards come.
            stage.Frame();
            // Mistakes are made in the second turn alone, one or two of them, and the loop stops
            // when the quiz has moved on or takes no taps.
            for (var miss = 0; asked.Length == 2 && miss < 2 && quiz.questionNum == question && quiz.canClick; miss++)
            {
                string[] wrong = quiz switch
                {
                    CardYesNoPart => [quiz.problems[question]._answer == "yes" ? "no" : "yes"],
                    C3_L08_V2 => [quiz.problems[question]._answer[0] == 'x' ? "y" : "x"],
                    CardQuizPart => ["abcde".Except(quiz.problems[question]._answer).Select(c => $"{c}").First(c => stage.Find(c) is not null)],
                    _ => Answer(quiz, (question + 2) % 5)[..1],
                };
                Do(stage, quiz, wrong);
                stage.Run(1.1f);
            }
            // The second question gets no right answer here. Where missed questions return, it
            // comes up in a later turn and is answered then.
            if (asked.Length == 2) continue;
            // Whoever taps everything twice gets no more for it.
            Do(stage, quiz, Answer(quiz, question));
            Do(stage, quiz, Answer(quiz, question));
        }
        return (asked, stage.Services.QuizScores.Single());
    }

    static void Do(LessonStage stage, QuizPart quiz, string[] answer)
    {
        // For a drag the last digit of the step names both the picture and its slot, so "drag 3"
        // and "item 3" would do the same.
        foreach (var step in answer)
            if (quiz is DropQuiz) stage.Drag(stage[$"home of item {step[^1]}"].Middle, stage[$"slot {step[^1]}"].Middle);
            else stage.Tap(step);
    }

    /// <summary>
    /// The number is the first question expected: 1 where question 0 does not come up. The flag
    /// marks the quizzes that ask a missed question again.
    /// </summary>
    [Theory]
    [InlineData("C3_L01_V8", 1)]
    [InlineData("C3_L02_V8", 1)]
    [InlineData("C3_L03_V8", 0)]
    [InlineData("C3_L05_V8", 1)]
    [InlineData("C3_L08_V2", 0, true)]
    [InlineData("C3_L12_V8", 0)]
    [InlineData("C3_L13_V8", 0)]
    [InlineData("C3_L15_V8", 1, true)]
    [InlineData("C3_L16_V8", 0)]
    [InlineData("C3_L20_V8", 0)]
    [InlineData("C3_L21_V8", 0)]
    [InlineData("C3_L22_V8", 0)]
    [InlineData("C3_L24_V8", 0)]
    public void Every_question_comes_once_by_chance(string name, int first, bool again = false)
    {
        var games = Enumerable.Range(1, 5).Select(seed => Play(name, seed)).ToArray();
        foreach (var (asked, score) in games)
        {
            // What was missed comes again in some of them, until it is right.
            Assert.Equal("01234"[first..], string.Concat(asked.Distinct().Order()));
            // From question 0 without repeats, five questions come and the missed one earns
            // nothing, which makes 400. With repeats there are six turns and 500. From question 1
            // it is four turns and 300, or five and 400.
            Assert.Equal(again ? 6 - first : 5 - first, asked.Length);
            Assert.Equal((again ? 5 - first : 4 - first) * 100, score);
        }
        // The same seed must give the same game, and the five seeds must not all give one and the
        // same.
        Assert.Equal(games[0], Play(name, 1));
        Assert.True(games.Distinct().Count() > 1);
    }
}

using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>In every family of card quizzes each tap counts once, and for its own question.</summary>
public class CardFamilyTests
{
    static CardFamilyTests() => ComponentTypes.Register(typeof(Part).Assembly);

    static readonly (string, Sprite)[] things = [("a", "🍎"), ("b", "🍌"), ("c", "🍒"), ("d", "🍋"), ("e", "🥚"), ("f", "🥛")];

    static Node Forgiving(int mistakes, Node scene)
    {
        scene.Get<QuizPart>()!.wrongMaxCount = mistakes;
        return scene;
    }

    static readonly Word[] animals = [new("yes", "🐶", "Yes!", "Dog?"), new("no", "🐱", "No!", "Pig?"), new("yes", "🐮", "Yes!", "Cow?")];

    static readonly Dictionary<string, Func<Node>> scenes = new()
    {
        ["two"] = () => Forgiving(1, FindSeveral(things, ("1?", "a,b"), ("2?", "c,d"), ("3?", "e,a"))),
        ["three"] = () => FindSeveral(things, ("1?", "a,b,c"), ("2?", "d,e,f")),
        ["five"] = () => FindSeveral(things, ("1?", "a,b,c,d,e"), ("2?", "b,c,d,e,f")),
        ["asked"] = () => YesNo(animals),
        ["asked once"] = () => Closing(YesNo(animals)),
        ["asked plainly"] = () => YesNo(animals, []),
    };

    // Names tap, "+1.5" waits, "next", "previous" and "refresh" press buttons; "=1" is the question that must stand then, "*100" the score, and "." the end.
    [Theory]
    [InlineData("two", "+2.1 a a +3 =0 b +1.6 =1 *100")]
    [InlineData("two", "+2.1 b a c d +1.6 =1 *100 d c +1.6 =2 *200 a e +1.6 .")]
    [InlineData("two", "+2.1 a next =1 b +.1 c d +1.6 =2 *100")]
    [InlineData("two", "+2.1 a b +.3 next =1 +3 =1 *0")]
    [InlineData("two", "+2.1 a b refresh c +1.6 =1 *100 c d +1.6 =2")]
    [InlineData("two", "+2.1 a previous b +2 =0 a +1.6 =1 *100")]
    [InlineData("two", "+2.1 c c c +.6 =0 c =1 +3 =1")]
    [InlineData("three", "+2.1 b c a c b f +.6 c +1.6 =1 *100 f e d f e f +1.6 .")]
    [InlineData("three", "+2.1 a b next d e previous =0 c +2 =0 a b c +1.6 =1 *100")]
    [InlineData("five", "+2.1 a a b c d +3 =0 e e f +2.5 =1 *0 b c d e f +2.5 .")]
    [InlineData("five", "+2.1 a b c d e next =1 +3 =1 b c d e previous +2 =0 a +2 =0")]
    [InlineData("asked", "+.1 yes no yes +2.5 =1 *100 yes +4 =1 no +3 =2 *200 yes +3 .")]
    [InlineData("asked", "+.1 yes next =1 +4 =1 *0 no refresh previous =0 +4 =0 yes +3 =1")]
    [InlineData("asked once", "+1.7 no yes +4 =1 *0 no +5 =2 *100 no next previous +4 .")]
    [InlineData("asked plainly", "+.1 yes yes +3.6 =1 *100 yes no +4 =1 no refresh +4 =2 *200")]
    public void Each_tap_counts_once(string scene, string story)
    {
        var stage = new LessonStage(new BuiltInContent(scenes));
        stage.Services.Stays = true;
        stage.Play(scene);
        var quiz = stage.World.Find<QuizPart>()!;
        var done = "";
        foreach (var step in story.Split(' '))
        {
            done += $" {step}";
            if (step[0] == '+') stage.Run(float.Parse(step));
            else if (step[0] == '=') Assert.True(quiz.questionNum == int.Parse(step[1..]), $"{done}: it is {quiz.questionNum}");
            else if (step[0] == '*') Assert.True(quiz._score == int.Parse(step[1..]), $"{done}: it is {quiz._score}");
            else if (step == ".") Assert.True(stage.Services.Advanced + stage.Services.QuizScores.Count == 1, $"{done}: no end");
            else if (step == "next") stage.Player.Next();
            else if (step == "previous") stage.Player.Previous();
            else if (step == "refresh") stage.Player.Refresh();
            else stage.Tap(step);
        }
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void Mixed_questions_come_once_each_and_their_cards_with_them()
    {
        for (var seed = 1; seed < 6; seed++)
        {
            var stage = new LessonStage(new BuiltInContent(new()
            {
                ["mixed"] = () => Forgiving(1, WithMore(FindSeveral(new TwoTapPart2(), things[..3], ("1?", "a,b"), ("2?", "b,c")), things[3..], ("3?", "d,e"), ("4?", "e,f"))),
            }), seed);
            stage.Services.Stays = true;
            stage.Play("mixed");
            stage.Run(2.1f);
            var quiz = stage.World.Find<TwoTapPart>()!;
            var asked = new List<string>();
            while (stage.Services.Advanced == 0)
            {
                Assert.DoesNotContain(stage.Subtitle, asked);
                asked.Add(stage.Subtitle);
                string[] right = quiz.problems[quiz.questionNum]._answer.Split(',');
                // One of them is skipped after two mistakes, and doesn't come back either.
                if (asked.Count == 2) right = [quiz.questionNum < 2 ? "abc".Except(right.Select(r => r[0])).First().ToString() : "def".Except(right.Select(r => r[0])).First().ToString()];
                foreach (var card in right.Concat(right))
                {
                    if (right.Length == 1) stage.Run(.6f);
                    stage.Tap(card);
                }
                stage.Run(1.6f);
            }
            Assert.Equal((4, 300), (asked.Count, quiz._score));
        }
    }
}

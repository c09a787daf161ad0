using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Finding, guessing and asking around.
public static partial class Kit
{
    /// <summary>They answer themselves: <c>("bird", "🐦", "Yes, I can fly!", "No, I can't swim.")</c>. An answer may name several, "bird,bee", of whom any will do.</summary>
    public static Node AskThem(Place place, IReadOnlyList<(string Name, Sprite Picture, string Right, string Wrong)> animals, params IReadOnlyList<(string Line, string Answer)> questions)
    {
        Node[] nodes = [.. animals.Select((a, i) => Thing(a.Name, a.Picture, i, animals.Count))];
        return On(place, Scene(Script(new OneTapPart
        {
            itemObjs = nodes,
            items = [.. animals.Select(a => new TapItem { _identifier = a.Name, sprites = [a.Picture], right_answer = a.Right, right_clip = Spoken(a.Right, a.Name), wrong_answer = a.Wrong, wrong_clip = Spoken(a.Wrong, a.Name) })],
            problems = [.. questions.Select(q => Ask(q.Line, q.Answer))],
        }), nodes));
    }

    /// <summary>Who am I? Each riddle has several lines; the answer's shadow turns into its picture, and the word's sentence is said.</summary>
    public static Node Riddles(params IReadOnlyList<(Word Answer, string[] Lines)> riddles)
    {
        var part = Script(new SelectQuizPart
        {
            bigProblems = [.. riddles.Select((r, i) => new BigQuestion
            {
                _questionText = r.Lines,
                _questionAudio = Spoken(r.Lines),
                _answer = $"{i}",
                _replayText = [.. riddles.Select(o => Reply(r.Answer, o.Answer))],
                _replayAudio = Spoken(riddles.Select(o => Reply(r.Answer, o.Answer))),
            })],
        });
        var width = Math.Min(330, 1700f / riddles.Count - 36);
        return On(Lesson.Here, Scene(part, Host(Pose.Think),
            Named("QuizPanel", Panel("", 130, 205, 560, 500, Color.White, riddles.Select(r => Later(Group(r.Answer.Text, 0, 0, 560, 500,
                ShadowOf(r.Answer.Picture, 400), Later("right", Group("", 0, 0, 400, 400, new PopUp(), Pic(r.Answer.Picture, 0, 0, 400)))))))),
            Group("ButtonPanel", 130, -210, 1500, 240, [new Row { Spacing = new(36, 0) }, .. riddles.Select((r, i) =>
                Panel($"{i}", 0, 0, Math.Min(width, 300), 240, Color.White, RightMark(Math.Min(width, 300), 240), Pic(r.Answer.Picture, 0, 0, 200), WrongSign(140)).Calls(part.OnButtonClick))])));

        static string Reply(Word right, Word tapped) => right == tapped ? right.Sentence : $"No, it isn't the {tapped.Text}.";
    }
}

using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// What is told first and then touched, caught or answered.
public static partial class Kit
{
    /// <summary>Asks what the child thinks. The three answers are the same buttons for all questions, and each question has its own reply to each.</summary>
    public static Node YourAnswer((string Name, Sprite Picture) one, (string Name, Sprite Picture) two, (string Name, Sprite Picture) three, params IReadOnlyList<(string Line, Sprite About, string ReplyToOne, string ReplyToTwo, string ReplyToThree)> questions)
    {
        var part = Script(new ThreeAnswerSelectionPart
        {
            data = [.. questions.Select(q => new ThreeAnswerData
            {
                q_str = q.Line, q_clip = Spoken(q.Line),
                a_str_1 = q.ReplyToOne, a_clip_1 = Spoken(q.ReplyToOne),
                a_str_2 = q.ReplyToTwo, a_clip_2 = Spoken(q.ReplyToTwo),
                a_str_3 = q.ReplyToThree, a_clip_3 = Spoken(q.ReplyToThree),
            })],
            q_objs = [.. questions.Select(q => Later(Big(q.About, 200, 255, 400)))],
        });
        Node[] buttons = [.. new[] { one, two, three }.Select((answer, i) => Panel(answer.Name, 200 + (i - 1) * 440, -135, 400, 300, Color.White,
            Pic(answer.Picture, 0, 40, 180), Text(answer.Name, 60, 0, -95, 380, weight: 800), new Button()))];
        (part.btn_1, part.btn_2, part.btn_3) = (buttons[0].Get<Button>(), buttons[1].Get<Button>(), buttons[2].Get<Button>());
        return On(Lesson.Here, Scene(part, [Host(), .. part.q_objs, .. buttons]));
    }

    /// <summary>
    /// Friends talk, and then the child is asked about it: <c>TalkAndAsk([("bear", "I like honey.", "🍯")], [("honey", "🍯"), …], ("What does the bear like?", "honey", "Yes! He likes honey."))</c>.
    /// An answer may name several things, with commas between. Without things to choose from, the child types the answer.
    /// </summary>
    public static Node TalkAndAsk(IReadOnlyList<Said> talk, IReadOnlyList<(string Name, Sprite Picture)> answers, params IReadOnlyList<(string Line, string Answer, string Reply)> questions)
    {
        const string again = "Not quite. Try again!";
        BigQuestion[] problems = [.. questions.Select(q => AskAndReply(q.Line, q.Answer, q.Reply))];
        if (questions.Any(q => q.Answer.Contains(',')))
        {
            var many = Script(new IntroSelectMultiPart { problems = problems });
            return Talk(many, talk, Choices(answers, many.OnButtonClick));
        }
        foreach (var problem in problems) (problem._replayText, problem._replayAudio) = ([.. problem._replayText, again], [.. problem._replayAudio, Spoken(again)]);
        var part = Script(new IntroNextSelectPart { problems = problems, commonAnswer = true });
        var panel = answers.Count > 0 ? Choices(answers, part.OnButtonClick) : Typing(part);
        // Whoever stands in the middle looks out below them.
        if (answers.Count is > 0 and <= 3 && talk.Select(said => said.Who.Split(' ')[0]).Distinct().Count() > 2) (panel.Position, panel.Zoom) = (new(0, 335), .76f);
        return Talk(part, talk, panel);
    }

    /// <summary>Answers to tap between two friends, where there is room for three in a row.</summary>
    public static Node Choices(IReadOnlyList<(string Name, Sprite Picture)> answers, Action<Node> chosen)
    {
        var columns = answers.Count <= 3 ? answers.Count : (answers.Count + 1) / 2;
        var size = Math.Min(answers.Count <= 3 ? 330 : 270, 780f / columns - 24);
        var rows = answers.Chunk(columns).ToArray();
        return Later("ButtonPanel", Group("", 0, 120, 800, 640, rows.Select((row, r) => Group("row", 0, ((rows.Length - 1) / 2f - r) * (size + 24), 800, size,
            row.Select((answer, i) => Group("place", SideBySide(row.Length, size + 24).ElementAt(i), 0, size, size,
                Panel(answer.Name, 0, 0, size, size, Color.White, RightMark(size, size), Pic(answer.Picture, 0, 0, size * .74f), WrongSign(size * .6f)).Calls(chosen)))))));
    }
}

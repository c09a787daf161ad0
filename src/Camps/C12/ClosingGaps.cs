using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Camps;

/// <summary>
/// A closing quiz to read: each sentence has a gap and buttons of its own. What is whole is read out, and who wants to hears it before.
/// </summary>
public class CCC : QuizPart
{
    Node Panel => Node["questions"][questionNum];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("questions")?.Children.Count < problems.Length) yield return "a panel in \"questions\" for each of them";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Player.ShowDescText("");
        Node["questions"].Children.ShowOnly(questionNum);
    }

    /// <summary>Reads the sentence out, with a silence for its gap.</summary>
    public override void Repeat()
    {
        if (canClick) Narrate(null, Current?._questionAudio);
    }

    public void buttonCallBack(Node t)
    {
        if (!canClick) return;
        if (t.Name == Current!._answer) Run(ClickRight(t));
        else Run(ClickWrong(t));
    }

    public virtual Steps ClickRight(Node t)
    {
        Close();
        t["right"].Show();
        Panel["line"]["gap"]["Letter"].Get<Label>()!.Text = Current!._answer;
        yield return Narrate(Current._extraQuestion, Current._extraAudio);
        Run(CorrectAnswer());
    }

    public virtual Steps ClickWrong(Node t)
    {
        var mine = Round;
        Player.PlayWrongClickClip();
        ShowWrongSign2(t["wrong"]);
        yield return .6f;
        if (mine == Round) WrongAnswer();
    }
}

static class ClosingGaps
{
    const float Middle = 215;

    /// <summary>
    /// Sentences such as "She has [won] three medals.", each with its page and the other words that one could choose.
    /// </summary>
    public static Node Closes(this CCC part, Place place, Grows grows, params IReadOnlyList<(string Sentence, string[] Others, Node Page)> asked)
    {
        const float letters = 56;
        Color[] colours = [Color.Blue, Color.Orange, Color.Green];
        part.problems = [.. asked.Select(a => Ask("", SentenceScenes.Found(a.Sentence)).Reply(SentenceScenes.Whole(a.Sentence)))];
        foreach (var (problem, a) in part.problems.Zip(asked)) problem._questionAudio = Spoken(SentenceScenes.Heard(a.Sentence));
        var scene = On(place, Scene(part,
            Host(),
            Ear(part),
            Group("questions", 0, 0, 0, 0, asked.Select((a, i) => Later(Group("question", 0, 0, 0, 0,
            [
                Panel("seen", Middle, 185, 804, 458, Color.White, Photo(a.Page, 0, 0, 780)),
                Panel("paper", Middle, -118, 1430, 112, "#FFFDF5"),
                Named("line", Line(a.Sentence)),
                .. a.Others.Append(SentenceScenes.Found(a.Sentence)).OrderBy(w => (w[0] + w.Length * 3 + i) % 7)
                    .Zip(SideBySide(a.Others.Length + 1, 440), colours)
                    .Select(b => AnswerButton(b.First, Middle + b.Second, -262, 400, 130, b.Third).Calls(part.buttonCallBack)),
            ]))))));
        return WithCounter(scene, part, grows);

        Node Line(string sentence)
        {
            var gap = asked.Max(a => new Label(SentenceScenes.Found(a.Sentence), letters) { Weight = 800 }.Measure().X) + 50;
            var line = Gapped(sentence, letters, gap, 1400).At(Middle, -118);
            line["gap"].Add(Named("Letter", Text("", letters, 0, 0, gap, color: Color.Green.Darker(.3f), weight: 800)));
            return line;
        }
    }
}

namespace Kestova.Camps;

/// <summary>
/// A closing quiz to read: each sentence has a gap and buttons of its own. What is whole is read out, and who wants to hears it before. The third mistake leaves a question.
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
    // Two mistakes are forgiven: who only tries one after the other, from above or from the middle, comes too late here.
    static readonly int[] places = [3, 0, 1, 3, 0, 3, 2, 0, 3, 0];

    /// <summary>
    /// Sentences such as "She has [won] three medals.", each with its page and the other words that one could choose. In the end this page is seen.
    /// </summary>
    public static Node Closes(this CCC part, Place place, Node end, params IReadOnlyList<(string Sentence, string[] Others, Node Page)> asked)
    {
        Color[] colours = [Color.Blue, Color.Orange, Color.Green, Color.Purple];
        var (seen, lines) = SentenceBook.Whole.Written([.. asked.Select(a => (a.Sentence, a.Page))]);
        // The sentence is whole on the paper, and a subtitle would hide the words.
        part.problems = [.. asked.Select(a => Ask("", SentenceScenes.Found(a.Sentence)).Reply(SentenceScenes.Whole(a.Sentence)))];
        foreach (var (problem, a) in part.problems.Zip(asked)) (problem._questionAudio, problem._extraQuestion) = (Spoken(SentenceScenes.Heard(a.Sentence)), "");
        foreach (var line in lines)
        {
            line["gap"].Children[^1].Name = "Letter";
            line.Show();
        }
        foreach (var page in seen) page.Show();
        var (at, height) = SentenceBook.Whole.Words(colours.Length);
        Node[] questions = [.. asked.Select((a, i) => Later(Group("question", 0, 0, 0, 0,
        [
            seen[i],
            Named("line", lines[i]),
            .. a.Others.Take(places[i]).Append(SentenceScenes.Found(a.Sentence)).Concat(a.Others.Skip(places[i]))
                .Zip(at, colours)
                .Select(b => AnswerButton(b.First, b.Second.X, b.Second.Y, SentenceBook.WordWidth, height, b.Third).Calls(part.buttonCallBack)),
        ])))];
        // The right word lets its picture go on.
        foreach (var (question, a) in questions.Zip(asked)) question[SentenceScenes.Found(a.Sentence)]["right"].Add(new TellsOn { pictures = question });
        var scene = WithCounter(On(place, Scene(part, Group("questions", 0, 0, 0, 0, questions), Ear(part))), part, end);
        part.wrongMaxCount = 2;
        return scene;
    }
}

namespace Kestova.Camps;

/// <summary>
/// Eight sentences lack a word or two, which are typed and handed in. The first child holds what belongs to the questions, in three groups: its first child's
/// first child's second one, its fourth and its fifth.
/// </summary>
public abstract class TypedSentences : QuizPart
{
    const int Questions = 8;

    protected override int Points => 125;

    /// <summary>How many words each question wants, and those of all questions, one after the other.</summary>
    public int[] keypad = [];
    public string[] ansText = [];

    /// <summary>Is heard when its question is answered.</summary>
    public Clip?[] ansAudio = [];

    /// <summary>After so many mistakes, in whatever questions, the present one is left; 0 is never.</summary>
    public int maxWrong;

    /// <summary>Where the present question's words begin, and the mistakes since the last one was left.</summary>
    [NotStored] public int sum, wrongct;

    Node[] Groups => [Node[0][0][0][1], Node[0][3], Node[0][4]];

    protected override int QuestionCount => Questions;

    protected override string? Expects(InputField field) => ansText.Skip(sum).ElementAtOrDefault(Array.IndexOf([.. Groups[2][Math.Min(questionNum, Questions - 1)].AllBelow<InputField>()], field));

    public override IEnumerable<string> Lacks()
    {
        if (keypad.Length != Questions || ansAudio.Length != Questions) yield return "an entry in keypad and ansAudio for each question";
        if (ansText.Length != keypad.Sum()) yield return "as many words in ansText as are asked for";
        if (problems.Length == 0) yield return "a line that opens it";
        if (Groups.Any(group => group.Children.Count != Questions)) yield return "a child for each question in its three groups";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Show(0);
        base.OnStart();
    }

    void Show(int question)
    {
        foreach (var group in Groups) group.Children.ShowOnly(question);
    }

    // The gate stays shut while a reply runs, so that a second press doesn't count again.
    public virtual void buttonCallBack(Node t, string[] inputText)
    {
        if (!canClick || questionNum >= Questions) return;
        canClick = false;
        var isRight = ansText.Skip(sum).Take(keypad[questionNum]).SequenceEqual(inputText.Take(keypad[questionNum]));
        Run(isRight ? CorrectAnswer(t) : ClickWrong(t));
    }

    public virtual Steps CorrectAnswer(Node t)
    {
        yield return .1f;
        _score += Points;
        Player.Counter?.Show(_score);
        foreach (var waits in Groups[0].AllBelow<WaitsForWord>().Where(w => w.Node.Parent!.Shown).ToArray()) waits.Node.Show();
        yield return Narrate(null, ansAudio[questionNum]);
        GoOn();
    }

    public virtual Steps ClickWrong(Node t)
    {
        if (t.Child("wrong") is { } sign)
        {
            sign.Show();
            yield return .3f;
            sign.Hide();
        }
        canClick = true;
        if (++wrongct != maxWrong) yield break;
        wrongct = 0;
        if (questionNum == Questions - 1) GiveUpLast();
        else GoOn();
    }

    /// <summary>There were too many mistakes, and no further question.</summary>
    protected virtual void GiveUpLast() => GoOn();

    void GoOn()
    {
        sum += keypad[questionNum];
        questionNum++;
        Show(questionNum);
        canClick = questionNum < Questions;
        if (!canClick) FinishPart();
    }
}

/// <summary>Collects what is typed into the fields, whose names are their numbers, and hands it in.</summary>
public abstract class HandsInWords : Component
{
    /// <summary>Its child "wrong" is the sign.</summary>
    public Node? s_parent;

    public string[] inputText = ["", ""];

    /// <summary>The field that is being typed into.</summary>
    public int inputnum;

    protected override void OnStart()
    {
        inputText[0] = inputText[1] = "";
        Node.Need<Button>().Clicked.Add(TaskOnClick);
    }

    public void TaskOnClick() => World.Find<TypedSentences>()?.buttonCallBack(s_parent!, inputText);

    public void OnTran(Node tt) => setNum(int.Parse(tt.Name));

    public void setNum(int num) => inputnum = num;

    public void OnChangeInputValue(string t) => inputText[inputnum] = t;

    /// <summary>The enter key hands in, too, once every field says something.</summary>
    public void OnEnter(string typed)
    {
        if (Node.Above<Part>()!.Node.AllBelow<InputField>(hidden: false).All(field => field.Text.Length > 0)) TaskOnClick();
    }
}

public sealed class C_Btn_Sel_C9_L23_V9 : HandsInWords;
public sealed class C_Btn_Sel_C9_L24_V9 : HandsInWords;

static class TypedScenes
{
    /// <summary>What happens on a page once its sentence is whole.</summary>
    public static Node Then(params IEnumerable<IPiece?> happens) => Later(AsOne([new WaitsForWord(), .. happens]));

    /// <summary>Sentences for the keyboard: what is missing stands in brackets, and they are read out when they are whole.</summary>
    public static Node Of(TypedSentences part,
        HandsInWords send, Place place, Grows grows, string opening,
        params IReadOnlyList<(string Sentence, Node Page)> questions)
    {
        string[][] missing = [.. questions.Select(q => SentenceScenes.Missing(q.Sentence))];
        part.problems = [Ask(opening)];
        part.keypad = [.. missing.Select(words => words.Length)];
        part.ansText = [.. missing.SelectMany(words => words)];
        part.ansAudio = Spoken(questions.Select(q => SentenceScenes.Whole(q.Sentence)));
        part.maxWrong = 3;
        var boards = TypingBoards([.. questions.Select(q => q.Sentence)], out var fields, out var button);
        send.s_parent = button.With(send);
        foreach (var (number, field) in fields.SelectMany(f => f.Index()))
        {
            field.Changed.Add(send.setNum, number);
            field.Changed.Add(send.OnChangeInputValue);
            field.Submitted.Add(send.OnEnter);
        }
        // Its first child's first child holds the pictures; the sentences are heard, and written on boards above them.
        static Node Whole(string name, params IEnumerable<IPiece?> with) => new Node(name) { With = { with } }.Fill();
        var panel = Whole("questions",
            Whole("board", Whole("pictures", AsOne(), Whole("pictures", questions.Select(q => Later(q.Page))))),
            AsOne(),
            AsOne(),
            // The first one waits for the line that opens it.
            AsOne(questions.Select((q, i) => Later(AsOne().Sounds(Spoken(Gaps(q.Sentence, missing[i])), i == 0 ? 5.5f : .3f)))),
            AsOne(boards.Select(board => Later(AsOne(board)))));
        var quiz = WithCounter(On(place, Scene(part, panel, button)), part, grows);
        // The boards need the place beside the counter.
        quiz.Below<Growing>()!.Window = new(850, 150);
        return quiz;
    }

    static string Gaps(string sentence, string[] words) => words.Aggregate(sentence,
        (text, word) => text.Replace($"[{word}]", "…", StringComparison.Ordinal))
        .Replace("….", "…", StringComparison.Ordinal);
}

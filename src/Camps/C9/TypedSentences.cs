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

    protected override string? Expects(InputField field) => ansText.Skip(sum).ElementAtOrDefault(field.Node.Parent!.Index);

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
        const float middle = 200, seen = 110;
        string[][] missing = [.. questions.Select(q => SentenceScenes.Missing(q.Sentence))];
        part.problems = [Ask(opening)];
        part.keypad = [.. missing.Select(words => words.Length)];
        part.ansText = [.. missing.SelectMany(words => words)];
        part.ansAudio = Spoken(questions.Select(q => SentenceScenes.Whole(q.Sentence)));
        part.maxWrong = 3;
        var button = TextButton("send", "OK", middle + 610, -298, 220, 116, Color.Green).With(send, WrongSign(110));
        send.s_parent = button;
        var letters = OneSize(questions.Select((q, i) => Gaps(q.Sentence, missing[i])), 1400, 60);
        // Its first child, the board, has the pictures; the sentences and the fields lie on it.
        var panel = Group("questions", 0, 0, 0, 0,
            Group("board", 0, 0, 0, 0, Group("pictures", 0, 0, 0, 0,
                Panel("frame", seen, 130, 1430, 818, Color.White),
                Group("pictures", 0, 0, 0, 0, questions.Select(q => Later(Photo(q.Page, seen, 130, 1400).With(new Springy())))),
                Panel("paper", middle, -180, 1450, 92, Color.White))),
            AsOne(),
            AsOne(),
            Group("sentences", 0, 0, 0, 0,
                questions.Select((q, i) => Later(Text(Gaps(q.Sentence, missing[i]), letters, middle, -180, 1430, 90, weight: 800)
                    // The first one waits for the line that opens it.
                    .Sounds(Spoken(Gaps(q.Sentence, missing[i])), i == 0 ? 5.5f : .3f)))),
            Group("fields", 0, 0, 0, 0, missing.Select(words => Later(Group("fields", 0, 0, 0, 0, words.Select((word, i) =>
                Field(i, words.Length == 1 ? middle - 150 : middle - 430 + i * 560, words.Length == 1 ? 900 : 520)))))));
        return WithCounter(On(place, Scene(part, panel, Host(), button)), part, grows);

        Node Field(int number, float x, float width)
        {
            const float small = .68f;
            var line = TypingLine(out var field, x, -298, width / small, 14).Sized(small);
            field.Changed.Add(send.setNum, number);
            field.Changed.Add(send.OnChangeInputValue);
            field.Submitted.Add(send.OnEnter);
            return line;
        }
    }

    static string Gaps(string sentence, string[] words) => words.Aggregate(sentence,
        (text, word) => text.Replace($"[{word}]", "…", StringComparison.Ordinal))
        .Replace("….", "…", StringComparison.Ordinal);
}

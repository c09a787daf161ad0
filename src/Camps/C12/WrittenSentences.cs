namespace Kestova.Camps;

/// <summary>The words that a sheet lacks, in their order, and how it sounds when it is whole.</summary>
public sealed class Sheet
{
    public string[] words = [];
    public string? told;
    public Clip? whole;
}

/// <summary>Sentences lack a word or two. The child writes all of a sheet's words into them, and one button hands them in.</summary>
public abstract class WrittenSentences : QuizPart
{
    public Sheet[] sheets = [];

    /// <summary>What the present sheet lacks.</summary>
    [NotStored] public string[] wanted = [];

    protected virtual StringComparer Compares => StringComparer.Ordinal;

    protected override int QuestionCount => sheets.Length;

    protected override string? Expects(InputField field) => questionNum < sheets.Length ? wanted.ElementAtOrDefault(Array.IndexOf(Fields, field)) : null;

    /// <summary>Where the present sheet's words are written. After the last one there are none.</summary>
    public InputField[] Fields => questionNum < sheets.Length ? [.. Node["sheets"][questionNum].AllBelow<InputField>()] : [];

    public override IEnumerable<string> Lacks()
    {
        for (var i = 0; i < sheets.Length; i++)
        {
            var fields = Node.Child("sheets")?.Child(i)?.AllBelow<InputField>().Count();
            if (fields != sheets[i].words.Length) yield return $"a field for each word of sheet {i + 1}";
        }
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Buttons(false);
        foreach (var field in Node["sheets"].AllBelow<InputField>())
        {
            // The enter key hands in, too, once every field says something.
            field.Submitted.Add(_ =>
            {
                if (Array.TrueForAll(Fields, f => f.Text.Length > 0)) Submit();
            });
            field.Changed.Add(text =>
            {
                if (canClick && Array.IndexOf(Fields, field) is >= 0 and var number && Compares.Equals(text, wanted[number])) Node["sheets"][questionNum]["seen"].Hears(text, number + 1);
            });
        }
        base.OnStart();
    }

    protected override void TellQuestion()
    {
        Node["sheets"].Children.ShowOnly(questionNum);
        wanted = sheets[questionNum].words;
        foreach (var field in Fields) field.Text = "";
        base.TellQuestion();
    }

    public void Submit()
    {
        if (!canClick) return;
        Run(Fields.Select(f => f.Text).SequenceEqual(wanted, Compares) ? ClickedRight() : ClickedWrong());
    }

    Steps ClickedRight()
    {
        Close();
        var (mine, sheet) = (Round, sheets[questionNum]);
        Player.PlayRightClickClip();
        Node["sheets"][questionNum].Child("right")?.Show();
        // The picture goes on, wherever it lies.
        foreach (var then in Node["sheets"][questionNum].Tree().Where(piece => piece.Name == "then").ToArray()) then.Show();
        yield return 1;
        yield return Narrate(sheet.told, sheet.whole);
        if (mine == Round) NextQuestion();
    }

    // What is written stays, so that it can be mended.
    Steps ClickedWrong()
    {
        canClick = false;
        var mine = Round;
        Player.PlayWrongClickClip();
        Node["send"].Child("wrong").Pulse();
        yield return 1;
        if (mine == Round) canClick = true;
    }
}

/// <summary>The button that hands in what is written.</summary>
public abstract class HandsIn : Component
{
    protected override void OnStart() => Node.Need<Button>().Clicked.Add(TaskOnClick);

    public void TaskOnClick() => Node.Above<WrittenSentences>()!.Submit();
}

static class WrittenSheets
{
    static string Heard(string sentence) => SentenceScenes.Missing(sentence).Aggregate(sentence, (text, word) => text.Replace($"[{word}]", "…", StringComparison.Ordinal));

    /// <summary>
    /// A picture for each sheet, and at its foot one sentence or two, with the button behind them. The missing words stand in brackets: "I've had this hat [since] Monday."
    /// What is called "then" in a picture comes when they are right.
    /// </summary>
    /// <param name="hints">Does each gap show its first letter?</param>
    public static Node Of(WrittenSentences part, HandsIn send, Place place, bool hints,
        params IReadOnlyList<(string Line, string[] Sentences, Node Page, string Reply)> asked)
    {
        const float letters = 54, right = 700, widest = 1560;
        var book = asked.All(a => a is { Line: "", Reply: "" }) ? SentenceBook.Whole : SentenceBook.Subtitled;
        part.problems = [.. asked.Select(a =>
        {
            var line = a.Line == "" ? string.Join(' ', a.Sentences.Select(Heard)) : a.Line;
            return new Question { _questionText = a.Line, _questionAudio = Spoken(line) };
        })];
        part.sheets = [.. asked.Select(a => new Sheet
        {
            words = [.. a.Sentences.SelectMany(SentenceScenes.Missing)],
            told = a.Reply,
            whole = Spoken($"{string.Join(' ', a.Sentences.Select(SentenceScenes.Whole))} {a.Reply}".Trim()),
        })];
        var gap = part.sheets.SelectMany(s => s.words).Max(w => new Label(w, letters) { Weight = 800 }.Measure().X) + 70;
        var button = TextButton("send", "OK", 825, book.Line, 210, 124, Color.Green).With(send, WrongSign(110).With(new TellsALetter()));
        return On(place, Scene(part,
            Group("sheets", 0, 0, 0, 0, asked.Select((a, i) => i == 0 ? Sheet(a.Sentences, a.Page) : Later(Sheet(a.Sentences, a.Page)))),
            button));

        Node Sheet(string[] sentences, Node page)
        {
            var line = Gapped(string.Join(' ', sentences), letters, gap, widest);
            foreach (var (place, word) in line.Children.Where(c => c.Name == "gap").Zip(sentences.SelectMany(SentenceScenes.Missing)))
            {
                // Two lines lie close together.
                place.Size = new(place.Width, letters * 1.45f);
                place.Add(new Node("word") { With = { new InputField { FontSize = letters, Limit = 14, Hint = hints ? word[..1] : "…" }, new ReadsAlong() } }.Fill(6));
            }
            var own = book.For(line);
            var (middle, height) = ((own.Foot + own.Bottom) / 2, own.Foot - own.Bottom);
            Node Paper(string name, Shape look) => Group(name, (right - 930) / 2, middle, right + 930, height, look);
            return Group("sheet", 0, 0, 0, 0,
                Named("seen", own.Picture(page, beside: false)),
                Paper("paper", new() { Color = "#FFFDF5", Radius = 44, Shadow = 8 }),
                line.At((right - 930) / 2, middle),
                Later(Paper("right", new() { Color = Color.Clear, Radius = 44, Border = 12, BorderColor = Color.Green, Touchable = false })));
        }
    }
}

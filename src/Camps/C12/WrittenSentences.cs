using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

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

    InputField[] Fields => [.. Node["sheets"][questionNum].AllBelow<InputField>()];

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
        // The enter key hands in, too, once every field says something.
        foreach (var field in Node["sheets"].AllBelow<InputField>())
            field.Submitted.Add(_ =>
            {
                if (Array.TrueForAll(Fields, f => f.Text.Length > 0)) Submit();
            });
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
    const float Middle = 215;

    static string Heard(string sentence) => SentenceScenes.Missing(sentence).Aggregate(sentence, (text, word) => text.Replace($"[{word}]", "…", StringComparison.Ordinal));

    /// <summary>
    /// A picture for each sheet, and below it one sentence or two. The missing words stand in brackets: "I've had this hat [since] Monday."
    /// </summary>
    /// <param name="hints">Does each gap show its first letter?</param>
    public static Node Of(WrittenSentences part, HandsIn send, Place place, bool hints,
        params IReadOnlyList<(string Line, string[] Sentences, Node Page, string Reply)> asked)
    {
        const float letters = 56;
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
        var button = TextButton("send", "OK", Middle + 590, 330, 220, 150, Color.Green).With(send, WrongSign(130));
        return On(place, Scene(part,
            Host(),
            Group("sheets", 0, 0, 0, 0, asked.Select((a, i) => i == 0 ? Sheet(a.Sentences, a.Page) : Later(Sheet(a.Sentences, a.Page)))),
            button));

        Node Sheet(string[] sentences, Node page)
        {
            var height = sentences.Length * 124f + 40;
            var lines = sentences.Select((sentence, row) =>
                Gapped(sentence, letters, gap, 1380).At(Middle, -195 + (sentences.Length / 2f - row - .5f) * 124)).ToArray();
            foreach (var place in lines.SelectMany(line => line.Children.Where(c => c.Name == "gap")).ToArray())
                place.Add(new Node("word") { With = { new InputField { FontSize = letters, Limit = 14 } } }.Fill(10));
            foreach (var (field, word) in lines.SelectMany(l => l.AllBelow<InputField>()).Zip(sentences.SelectMany(SentenceScenes.Missing)))
                field.Hint = hints ? word[..1] : "…";
            var width = sentences.Length == 1 ? 860 : 690;
            return Group("sheet", 0, 0, 0, 0,
            [
                Panel("picture", Middle - 60, sentences.Length == 1 ? 160 : 190, width + 24, width * World.Height / World.Width + 24, Color.White,
                    new Springy(),
                    Photo(page, 0, 0, width)),
                Panel("paper", Middle, -195, 1430, height, "#FFFDF5"),
                .. lines,
                Later(Group("right", Middle, -195, 1430, height,
                    new Shape { Color = Color.Clear, Radius = 50, Border = 14, BorderColor = Color.Green, Touchable = false })),
            ]);
        }
    }
}

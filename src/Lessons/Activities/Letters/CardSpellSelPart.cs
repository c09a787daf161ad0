namespace Kestova.Lessons;

/// <summary>A picture and the letters of its word.</summary>
public class CardSpell
{
    public Sprite? q_sprite;

    /// <summary>One for each place; "_" is the one that is asked for.</summary>
    public List<string> txts = [];
}

/// <summary>Pick the letter that a picture's word lacks.</summary>
public class CardSpellSelPart : CardQuizPart
{
    /// <summary>The last picture that the demonstration shows.</summary>
    public int sectionNum;

    public List<CardSpell> data = [];
    public Picture? d_img;
    public List<Label> letters = [];

    /// <summary>Marks the letter that was chosen.</summary>
    public Node? sel_letter;

    /// <summary>The demonstration shows the mark so long before its line is over.</summary>
    public float readTime = 1;

    public override IEnumerable<string> Lacks()
    {
        if (data.Count < problems.Length) yield return "an entry in data for each question";
        if (data.Any(d => d.txts.Count < letters.Count)) yield return "a text for each of its letters";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        for (var i = 0; i <= sectionNum; i++)
        {
            ShowItem(i);
            var clip = Current?._questionAudio;
            Narrate(Current?._questionText ?? "", clip);
            yield return Math.Max(0, (clip?.Length ?? 0) - readTime);
            Choose();
            yield return readTime + 1;
            questionNum++;
        }
        Run(EndTutorial());
    }

    // It goes on where the demonstration has ended.
    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum--;
        NextQuestion();
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (Current is not null) ShowItem(questionNum);
    }

    public override void PreviousQuestion()
    {
        Ask(Math.Max(0, questionNum - 1));
        ShowItem(questionNum);
    }

    public override Steps ClickedRight(Node t)
    {
        Choose();
        return base.ClickedRight(t);
    }

    void ShowItem(int item)
    {
        sel_letter?.Hide();
        foreach (var (letter, text) in letters.Zip(data[item].txts)) letter.Text = text;
        if (d_img is not null) d_img.Sprite = data[item].q_sprite;
    }

    // The letter falls into its place.
    void Choose()
    {
        if (letters.Find(l => l.Text == "_") is { } gap)
        {
            gap.Text = Current?._answer ?? "";
            if (sel_letter is not null) sel_letter.WorldPosition = gap.Node.Middle;
        }
        sel_letter?.Show();
    }
}

namespace Kestova.Camps;

/// <summary>A card quiz with a picture for each question. A right answer moves it on; behind the last question one more may wait.</summary>
public abstract class PicturedQuiz : CardQuizPart
{
    public Sprite?[] sprites = [];
    public Picture? img;

    /// <summary>Hangs before the picture until its question is answered.</summary>
    public Node? curtain;

    public static Node Curtain(float x, float y, float width, float height) => AsOne(
        Box(x, y, width, height, 10, "#FFE9A8", "#FFCF78"),
        AsOne(SideBySide((int)(width / 90), 90).Select(fold => Box(x + fold, y, 34, height, 17, "#FFD98F"))));

    public override IEnumerable<string> Lacks()
    {
        if (img is null || sprites.Length < problems.Length) yield return "a picture for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected void ShowPicture(int question)
    {
        if (sprites.ElementAtOrDefault(question) is { } picture) img!.Sprite = picture;
        if (curtain is not null) curtain.Active = question < problems.Length;
    }

    // Who skips a question, or goes back, sees what the question is about.
    protected override void TellQuestion()
    {
        ShowPicture(questionNum);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        curtain?.Hide();
        img!.Node.Shine();
        yield return Praise(t);
        var isCounted = mine == Round;
        if (isCounted) Run(CorrectAnswer());
        mine = Round;
        yield return 1;
        if (isCounted && mine == Round) ShowPicture(questionNum + 1);
        t["right"].Hide();
    }
}

namespace Kestova.Lessons;

/// <summary>
/// Each question asks for all things of a kind: "teapot,scarf,umbrella".
/// A thing that is found loses its picture, "img", and shows "right" as long as the question lasts.
/// Then comes praise, and the next question with its picture.
/// </summary>
public abstract class FindsAll : QuizPart
{
    /// <summary>What can be tapped, called as the answers name it.</summary>
    public Node[] itemObjs = [];

    /// <summary>Praise.</summary>
    public Clip? rightAudio;

    /// <summary>For each question its picture.</summary>
    public Node[] pictures = [];

    /// <summary>Do found things keep their marks until the part is over?</summary>
    protected virtual bool KeepsMarks => false;

    Pieces left = new([]);

    public override IEnumerable<string> Lacks()
    {
        if (pictures.Length < problems.Length) yield return "a picture for each question";
        foreach (var name in problems.SelectMany(p => p._answer.Split(',')))
            if (!Array.Exists(itemObjs, i => i.Name == name)) yield return $"\"{name}\" among its things";
        foreach (var lack in itemObjs.Without("right", "wrong", "img").Concat(base.Lacks())) yield return lack;
    }

    protected override void OnStart()
    {
        foreach (var item in itemObjs) item.Hears(buttonCallBack, item);
        StartQuiz();
    }

    protected override void TellQuestion()
    {
        left = new(Current!._answer.Split(','));
        if (!KeepsMarks) itemObjs.Mark(false);
        pictures.ShowOnly(questionNum);
        canClick = false;
        Begin(CurrentQuestion());
    }

    public void buttonCallBack(Node t)
    {
        if (!canClick) return;
        var judged = left.Judge(t.Name);
        if (judged == Judged.Wrong) Run(Holding(Refuse(t)));
        else if (judged == Judged.Complete) Run(Praise(t));
        else if (judged == Judged.Right) Run(Holding(Find(t)));
    }

    Steps Refuse(Node t)
    {
        t["wrong"].Show();
        yield return .5f;
        t["wrong"].Hide();
    }

    Steps Find(Node t)
    {
        t.Mark(true);
        t["img"].Hide();
        yield return .5f;
    }

    Steps Praise(Node t)
    {
        Close();
        yield return Run(Find(t));
        yield return Praise();
        NextQuestion();
    }

    /// <summary>All things are found.</summary>
    protected virtual Wait Praise() => Narrate(null, rightAudio);
}

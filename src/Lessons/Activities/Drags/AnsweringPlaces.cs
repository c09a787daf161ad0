namespace Kestova.Lessons;

/// <summary>A place has something to say when its card has come.</summary>
public abstract class AnsweringPlaces : CardDragPart
{
    public override Steps ClickedRight(Node t)
    {
        Log.Info($"Click Right {t.Name}");
        Close();
        var (mine, place) = (Round, t.Get<CardIdentifier>()!);
        t.Child("right")?.Show();
        yield return Narrate(place._rightdescription, place._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>Each question has a place of its own, and only that one shows.</summary>
public abstract class PlaceByPlace : AnsweringPlaces
{
    public Node[] targetObjs = [];

    public override IEnumerable<string> Lacks()
    {
        if (targetObjs.Length < problems.Length) yield return "an object in targetObjs for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        targetObjs.ShowOnly(questionNum);
        base.TellQuestion();
    }
}

namespace Kestova.Camps;

public class C4_L01_V2 : InstructedTaps
{
    public string clickguide = "";
    public Clip? clickAudio;

    protected override (string, Clip?) Guide => (clickguide, clickAudio);
}

/// <summary>The first questions are shown with their two cards; those after them are for the child.</summary>
public class C4_L01_V4 : TwoTapPart
{
    public C4_L01_V4_Data[] data = [];

    public override Steps StartTutorial()
    {
        yield return 1;
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        Begin(PContent());
        yield return Wait.Frame;
    }

    Steps PContent()
    {
        var (question, pair) = (problems[questionNum], data[questionNum]);
        Mark(false);
        Narrate(question._questionText, question._questionAudio);
        pair.firstObj?.Child("right")?.Show();
        yield return 2;
        pair.secondObj?.Child("right")?.Show();
        yield return Math.Max(0, (question._questionAudio?.Length ?? 0) - 2);
        Mark(false);
        Buttons(true);
    }

    void Mark(bool isRight)
    {
        foreach (var card in data.SelectMany(d => new[] { d.firstObj, d.secondObj }))
            if (card?.Child("right") is { } mark) mark.Active = isRight;
    }

    public override void Next()
    {
        if (isStart)
        {
            base.Next();
            return;
        }
        if (questionNum + 1 < data.Length) Show(questionNum + 1);
        else
        {
            Buttons(false);
            Begin(Init());
        }
    }

    public override void Previous()
    {
        if (isStart) base.Previous();
        else Show(Math.Max(0, questionNum - 1));
    }

    public override void Refresh()
    {
        if (isStart) base.Refresh();
        else Show(questionNum);
    }

    void Show(int question)
    {
        Buttons(false);
        questionNum = question;
        Begin(PContent());
    }

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        NextQuestion();
    }
}

/// <summary>The two cards of a question that is only shown.</summary>
public class C4_L01_V4_Data
{
    public Node? firstObj, secondObj;
}

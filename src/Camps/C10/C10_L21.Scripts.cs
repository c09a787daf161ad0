namespace Kestova.Camps;

public class C10_L21_V1 : IntroModel;

/// <summary>One line leads on by itself: Bear can't wait.</summary>
public class C10_L21_V2 : SharedPages
{
    const int LeadsOn = 14;

    public override Steps ShowContent(int order)
    {
        isAutoLoad = order == LeadsOn;
        return base.ShowContent(order);
    }
}

public class C10_L21_V3 : IntroNextSelectPart;

/// <summary>Two boards with cards: the first ten questions are about materials, and the others about sizes.</summary>
public class C10_L21_V4 : CardQuizPart
{
    const int Materials = 10;

    protected override void TellQuestion()
    {
        (Node["quizmat"].Active, Node["quizsize"].Active) = (questionNum < Materials, questionNum >= Materials);
        base.TellQuestion();
    }
}

public class C10_L21_V5 : SharedPages;
public class C10_L21_V6 : SharedPages;

/// <summary>A story is told line by line, and the buttons lead through it. Then come sentences to read, each of which lacks a word.</summary>
public class C10_L21_V7 : GapCards
{
    /// <summary>The pages of the story, and how many lines each has.</summary>
    public Node[] objarray = [];
    public int[] count = [];

    protected override int FirstGap => count.Sum();

    protected override void TellQuestion()
    {
        var isTold = questionNum < FirstGap;
        objarray.ShowOnly(isTold ? SharedPages.PageOf(questionNum, count) : -1);
        if (isTold) Begin(activeNextForce());
        else base.TellQuestion();
    }

    public Steps activeNextForce() => OnlyTell();
}

/// <summary>People talk, and the buttons lead through what they say. Only a question that has an answer is for the child.</summary>
public class C10_L21_V8 : CardQuizPart
{
    protected override void TellQuestion()
    {
        if (Current!._answer == "") Begin(activeNextForce());
        else base.TellQuestion();
    }

    public Steps activeNextForce() => OnlyTell();
}

/// <summary>A wrong answer is taken back, as often as it takes.</summary>
public class C10_L21_V9 : TypedAnswer
{
    public override void Submit() => OnButtonClick(0);

    public void OnButtonClick(int _)
    {
        if (!canClick || Current is null) return;
        if (Fits) Run(CorrectAnswer());
        else WrongAnswer();
    }

    public override Steps CorrectAnswer()
    {
        Player.PlayRightClickClip();
        // What the page leads to.
        Node.Child("seen")?[questionNum].Child("then")?.Show();
        return base.CorrectAnswer();
    }

    public override void WrongAnswer()
    {
        value_input!.Text = "";
        Player.PlayWrongClickClip();
        _imgWrong.Pulse();
    }
}

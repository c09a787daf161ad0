/*
 * Drives two tap scenes. C4_L01_V2 only hands its guide line and clip to InstructedTaps. C4_L01_V4
 * first runs PContent for the pairs in data, then starts the child's turn with Init; StartQuiz
 * keeps questionNum, so NextQuestion goes on from the last question shown.
 */
namespace Kestova.Camps;

public class C4_L01_V2 : InstructedTaps
{
    public string clickguide = "";
    public Clip? clickAudio;

    protected override (string, Clip?) Guide => (clickguide, clickAudio);
    protected override bool IsOpenBefore => true;
}

/// <summary>The first questions are shown with their two cards; those after them are for the child.</summary>
public class C4_L01_V4 : TwoTapPart
{
    public C4_L01_V4_Data[] data = [];

    protected override ToldFirst ToldFirst => field ??= new(this, () => data.Length, PContent, () => Begin(Init()));

    public override Steps StartTutorial()
    {
        yield return 1;
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        ToldFirst.Tell();
        yield return Wait.Frame;
    }

    Steps PContent(int number)
    {
        questionNum = number;
        var (question, pair) = (problems[number], data[number]);
        HideMarks();
        Narrate(question._questionText, question._questionAudio);
        pair.firstObj?.Child("right")?.Show();
        yield return 2;
        pair.secondObj?.Child("right")?.Show();
        // The second card lights after 2 seconds, and both go out when the clip ends: one of 5
        // seconds leaves 3 to wait. Without a clip, or with a shorter one, the wait is 0.
        yield return Math.Max(0, (question._questionAudio?.Length ?? 0) - 2);
        HideMarks();
    }

    void HideMarks()
    {
        foreach (var card in data.SelectMany(d => new[] { d.firstObj, d.secondObj })) card?.Child("right")?.Hide();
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

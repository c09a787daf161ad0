namespace Kestova.Camps;

public class C10_L22_V1 : SharedPages;

/// <summary>
/// Words light up on the page of a catalogue: of the pictures in its first child the one that is called like the line.
/// Then, with <see cref="isQuiz"/>, the second child is for taps.
/// </summary>
public class C10_L22_V2 : IntroPart
{
    public bool isQuiz;

    protected override Node? Section => null;

    public override IEnumerable<string> Lacks()
    {
        if (isQuiz && Node.Get<C10_L22_V2_quiz>() is null) yield return "the quiz that follows";
        foreach (var lack in base.Lacks().Concat(Node[0].Children.Where(c => contentList.Contains(c.Name)).Without("light"))) yield return lack;
    }

    public void SetStart() => Run(Init());

    public override void PlayContent(int order)
    {
        foreach (var picture in Node[0].Children) picture.Child("light")?.Active = picture.Name == contentList[order];
        base.PlayContent(order);
    }

    public override void FinishPart()
    {
        if (!isQuiz)
        {
            base.FinishPart();
            return;
        }
        Node[0].Hide();
        Node[1].Show();
        Node.Get<C10_L22_V2_quiz>()!.SetStart();
    }
}

/// <summary>Each line names a picture, and the child taps it. It waits for the tale before it.</summary>
public class C10_L22_V2_quiz : IntroPart
{
    public bool canStart;

    bool isFound;

    public override Steps Init()
    {
        if (!canStart) yield break;
        yield return Wait.Frame;
        PlayContent(sectionNo);
    }

    public void SetStart()
    {
        canStart = true;
        Run(Init());
    }

    public void OnItemClicked(Node item)
    {
        if (isFound) return;
        if (contentList[sectionNo].Contains(item.Name, StringComparison.Ordinal)) Run(Found(item));
        else Wrong(item["wrong"], item);
    }

    Steps Found(Node item)
    {
        isFound = true;
        Player.PlayRightClickClip();
        item["right"].Show();
        yield return 1;
        item["right"].Hide();
        if (++sectionNo == contentList.Length)
        {
            EndPart();
            yield break;
        }
        isFound = false;
        PlayContent(sectionNo);
    }
}

/// <summary>Friends talk, and then "question" is for typing.</summary>
public class C10_L22_V3 : TalkPart
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("question") is null || Node.Get<C10_L22_V3_SubmitSample>() is null) yield return "\"question\", and the script for it";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void FinishPart()
    {
        Node["question"].Show();
        Node.Get<C10_L22_V3_SubmitSample>()!.setStart();
    }
}

/// <summary>Large letters are as good as small ones, and a right word is praised.</summary>
public class C10_L22_V3_SubmitSample : TypedAnswer
{
    public bool canStart;

    /// <summary>A picture for each question. It goes on when the word is right.</summary>
    public Node? seen;

    protected override bool Fits => string.Equals(value_input!.Text, Current?._answer, StringComparison.OrdinalIgnoreCase);

    protected override void OnStart()
    {
        if (canStart) base.OnStart();
    }

    public void setStart()
    {
        canStart = true;
        OnStart();
    }

    protected override void TellQuestion()
    {
        value_input!.Text = "";
        Narrate(Current!._questionText, Current._questionAudio);
    }

    public override void Submit()
    {
        if (!canClick || _audioSource.IsPlaying || Current is null) return;
        if (Fits) Run(RightAnswer());
        else ShowWrongSign(_imgWrong);
    }

    public Steps RightAnswer()
    {
        Close();
        seen?.GoesOn();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        NextQuestion();
    }
}

/// <summary>The family comes in first.</summary>
public class C10_L22_V4 : PictureForEachLine
{
    public override Steps Init()
    {
        yield return 4;
        PlayContent(sectionNo);
    }
}

/// <summary>After four talks each page wants one of the words in "buttons".</summary>
public class C10_L22_V5 : IntroGroup
{
    const int Talks = 4;

    public string[] answers = [];

    bool isChosen;

    protected override bool IsAsking => idx >= Talks;

    public override IEnumerable<string> Lacks()
    {
        if (Talks + answers.Length != data.Length) yield return "an answer for each page after the talks";
        foreach (var lack in base.Lacks().Concat(new[] { Node["buttons"] }.Without(answers))) yield return lack;
    }

    public override Steps ShowContent()
    {
        Node["buttons"].Active = IsAsking;
        isChosen = false;
        return base.ShowContent();
    }

    public void Choose(Node button)
    {
        if (!IsAsking || isChosen) return;
        isChosen = button.Name == answers[idx - Talks];
        if (isChosen) Begin(GoOn(button));
        else Wrong(button["wrong"], button);
    }

    Steps GoOn(Node button)
    {
        Player.PlayRightClickClip();
        button["right"].Show();
        yield return 2;
        button["right"].Hide();
        Next();
    }
}

/// <summary>Dad tells of his new things, and asks after two of them what he should feel. Nobody has to wait with an answer.</summary>
public class C10_L22_V6 : C10_L17_V2
{
    /// <summary>The second line of each statement, if it has one, and when that comes.</summary>
    public string[] extraContents = [];
    public float[] extraTimes = [];

    public Clip? shouldISatisfied;

    // A statement that is heard again has its question after it, not during it.
    int told;

    protected override float Early => float.MaxValue;

    public override Steps ShowQuestions()
    {
        var turn = ++told;
        yield return Run(base.ShowQuestions());
        if (Statement is not { } mine) yield break;
        if (extraContents[_currentIndex] is { Length: > 0 } more)
        {
            yield return extraTimes[_currentIndex];
            if (IsWaiting()) Player.ShowDescText(more);
            yield return mine.ContentClip!.Length - extraTimes[_currentIndex];
        }
        else yield return mine.ContentClip;
        if (_currentIndex is 0 or 2 && IsWaiting()) Narrate("Should I be satisfied?", shouldISatisfied);

        bool IsWaiting() => isCanClick && Statement == mine && turn == told;
    }
}

/// <summary>Nobody has to wait with an answer.</summary>
public class C10_L22_V8 : YesNoTapPart
{
    protected override float Early => float.MaxValue;
}

/// <summary>Each question has answers of its own. They can be tapped when it has been read.</summary>
public class C10_L22_V9 : CardQuizPart
{
    /// <summary>Holds the picture and the answers of each question.</summary>
    public Node[] panels = [];

    public override IEnumerable<string> Lacks()
    {
        if (panels.Length != problems.Length) yield return "a panel for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        panels.ShowOnly(questionNum);
        canClick = false;
        Begin(CurrentQuestion());
    }
}

/// <summary>On the part itself it begins the tale when it has arrived.</summary>
public sealed class C10_L22_V2_AnimateFromTo : FliesIn
{
    protected override void Arrived() => Node.Get<C10_L22_V2>()?.SetStart();
}

public sealed class C10_L22_V4_AnimateFromTo : FliesIn;

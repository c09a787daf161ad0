namespace Kestova.Camps;

/// <summary>
/// Friends talk, and then ask. An answer counts when its question is over. After a right one the buttons lead on, back, or to the same question again.
/// </summary>
public class C6_L21_V3 : IntroNextSelectPart
{
    protected override bool IsQuick => false;

    protected override void Answered(Node btn) => Buttons(true);

    protected override void Missed() => Begin(CurrentQuestion());

    public override void Previous()
    {
        if (questionNum < 0 && sectionNo < talks.Length - 1)
        {
            base.Previous();
            return;
        }
        Buttons(false);
        if (--questionNum >= 0)
        {
            Begin(CurrentQuestion());
            return;
        }
        // Before the first question they say their last lines again.
        questionNum = -1;
        Node.Child("QuizPanel")?.Hide();
        Node.Child("ButtonPanel")?.Hide();
        base.Refresh();
    }

    public override void Refresh()
    {
        Buttons(false);
        base.Refresh();
    }
}

/// <summary>The same, and each right answer leads on by itself. The last question is never asked: what belongs to it is looked at for a second.</summary>
public class C6_L21_V4 : IntroNextSelectPart
{
    // Who presses one of these has more to look at.
    const int LastWithPause = 8;

    protected override bool IsQuick => false;

    public override Steps Init()
    {
        yield return .5f;
        Run(PlayTalk(sectionNo));
    }

    public override Steps CurrentQuestion()
    {
        UpdateQuestion();
        yield return 1;
        if (questionNum < problems.Length - 1)
        {
            yield return Run(base.CurrentQuestion());
            yield break;
        }
        Node.Child("QuizPanel")?.Hide();
        Node.Child("ButtonPanel")?.Hide();
        FinishPart();
    }

    protected override void Answered(Node btn) => After(int.TryParse(btn.Name, out var number) && number <= LastWithPause ? 1 : 0, NextQuestion);

    protected override Steps ClickedWrong(Node btn)
    {
        btn.Child("wrong").Pulse();
        TryAgain();
        yield break;
    }
}

/// <summary>The same, and a wrong answer leads on as well. Its talks go on by themselves.</summary>
public abstract class C6_L21_V5_talkpart : IntroNextSelectPart
{
    protected override bool IsQuick => false;

    public override IEnumerable<string> Lacks()
    {
        if (talks.Any(t => !t.keepPlaying)) yield return "keepPlaying in each of its talks";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        yield return .5f;
        Run(PlayTalk(sectionNo));
    }

    protected override void Missed() => NextQuestion();
}

/// <summary>Some of its questions only tell something: their answer is "100".</summary>
public class C6_L21_V5 : C6_L21_V5_talkpart
{
    const string OnlyTells = "100";

    public override Steps CurrentQuestion()
    {
        yield return Run(base.CurrentQuestion());
        if (Current?._answer != OnlyTells) yield break;
        canClick = false;
        Node.Child("QuizPanel")?.Hide();
        Node.Child("ButtonPanel")?.Hide();
        NextQuestion();
    }
}

public class C6_L21_V5_2 : C6_L21_V5_talkpart;

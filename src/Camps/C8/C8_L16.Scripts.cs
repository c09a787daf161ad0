namespace Kestova.Camps;

public class C8_L16_V7 : CardGetGame;

/// <summary>Questions in several lines that buttons answer without a word. A mistake more than the part forgives leads on.</summary>
public class C8_L16_V8 : SelectQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        Node?[] marks = [t["right"], Node.Child("QuizPanel")?.Child(questionNum)?.Child("right")];
        foreach (var mark in marks) mark?.Show();
        Run(CorrectAnswer());
        yield return 1;
        foreach (var mark in marks) mark?.Hide();
    }

    public override Steps ClickedWrong(Node t)
    {
        var mine = Round;
        canClick = false;
        t.ShakeHead();
        yield return Wait.Frame;
        if (mine == Round) WrongAnswer();
    }
}

/// <summary>A wrong card leads on as well, after its reply.</summary>
public class C8_L16_V5 : CardsWithReplies
{
    public override Steps ClickWrong(Node t)
    {
        Close();
        var mine = Round;
        yield return 1;
        yield return Reply(false);
        yield return .5f;
        if (mine == Round) NextQuestion();
    }
}

/// <summary>Something rings in the tale's fourth section, and whenever that is told again.</summary>
public class C8_L16_V6 : GapTale
{
    const int Ringing = 4;

    public Clip? ringAudio;

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (order == Ringing && problems.Length == 0) _audioSource.PlayOnce(ringAudio);
    }
}

public class C8_L16_V4_quiz : ChangingCards;

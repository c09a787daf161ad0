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
        yield return Wait.Frame;
        if (mine == Round) WrongAnswer();
    }

    public override void WrongAnswer()
    {
        canClick = true;
        if (++_clickWrongCount <= wrongMaxCount) return;
        Pass();
        NextQuestion();
    }
}

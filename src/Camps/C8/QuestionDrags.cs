namespace Kestova.Camps;

/// <summary>Each question wants one thing in one place. It may be answered while it is asked, and its second line is the reply.</summary>
public abstract class QuestionDrags : CardDragPart
{
    protected QuestionDrags() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    public override Steps ExtraQuestion()
    {
        yield return Wait.Frame;
    }
}

/// <summary>What is brought shows in its place while it answers. Places have a child for each thing that belongs there, called like its card.</summary>
public class C8_L12_V3_quiz : QuestionDrags
{
    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var mine = Round;
        var thing = dropt.Child(dragt.Name);
        thing?.Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        thing?.Hide();
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>What is brought stays: its place shows the mark "right", and the child that is called like the card.</summary>
public class C8_L12_V8 : QuestionDrags
{
    public override IEnumerable<string> Lacks() => base.Lacks().Concat(slotItemList.Without("right"));

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        dropt.Child(dragt.Name)?.Show();
        // The second thing is as welcome as the first.
        dropt["right"].Hide();
        dropt["right"].Show();
        Player.PlayRightClickClip();
        Run(CorrectAnswer());
        yield break;
    }
}

/// <summary>The second half of a quiz: it begins with the points of the flags that were painted before.</summary>
public class C8_L13_V8_dragquiz : C8_L12_V8
{
    public override Steps Init()
    {
        if (partType == Type.quiz) Buttons(false);
        StartQuiz();
        yield break;
    }

    public override void StartQuiz()
    {
        (isStart, _clickWrongCount, questionNum) = (true, 0, isTutorial ? 0 : -1);
        _score = Node.Above<C8_L13_V8>()?.GetScore() ?? 0;
        NextQuestion();
    }
}

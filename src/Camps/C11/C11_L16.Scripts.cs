namespace Kestova.Camps;

/// <summary>A way seen from above, the first child. Whatever blocks it goes when it is tapped, and the car drives on to the next stop.</summary>
public class C11_L16_V2 : IntroTapPart
{
    const float Trip = 2;

    /// <summary>Where the car stops, and where the way lies then. The first ones are where it all begins.</summary>
    public Node[] TargetPos = [], CarmeraTargetPos = [];

    public Node? CarObject;

    /// <summary>What else lies before each stop, and is cleared away with the right thing.</summary>
    public Node[] Beside = [];

    Node Way => Node[0];

    // The way stays, whatever is asked.
    protected override Node? Section => null;

    public override IEnumerable<string> Lacks()
    {
        if (CarObject is null) yield return "CarObject, which drives";
        if (Math.Min(TargetPos.Length, CarmeraTargetPos.Length) <= answerList.Length) yield return "a stop and a view for the beginning and for each answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        Buttons(false);
        Way.Hide();
        yield return .5f;
        Way.Show();
        this.FadesIn(Node).Then(() =>
        {
            Count(0, 1, Trip, there => Node.Zoom = 1.5f + there);
            Way.MoveTo(CarmeraTargetPos[answerNum].Position, Trip).Then(() =>
            {
                PlayContent(sectionNo);
                isCanClick = true;
            });
        });
    }

    public override Steps ClickRight(Node t)
    {
        yield return Run(MarkRight(t, cut: false));
        t.Hide();
        Beside.ElementAtOrDefault(answerNum)?.Hide();
        CorrectAnswer();
    }

    public override void NextQuestion()
    {
        _audioSource.Stop();
        _clickWrongCount = 0;
        sectionNo++;
        isCanClick = answerNum < answerList.Length;
        if (HasContent)
        {
            PlayContent(sectionNo);
            Run(MoveTarget());
        }
        else this.FadesAway(Node).Then(FinishPart);
    }

    public virtual Steps MoveTarget()
    {
        yield return Wait.Frame;
        CarObject!.MoveTo(TargetPos[answerNum].Position, Trip);
        Way.MoveTo(CarmeraTargetPos[answerNum].Position, Trip);
        if (sectionNo != answerList.Length) yield break;
        yield return Trip * 2;
        FinishPart();
    }
}

/// <summary>
/// One thing after the other is asked for, and finds its shadow. Where a question has a second line, the picture is whole: the line is heard, and the next picture comes.
/// </summary>
public class C11_L16_V3 : IntroDragPart
{
    public override void CorrectAnswer()
    {
        Player.PlayRightClickClip();
        Player.Asking.GoOn();
        if (problems[++answerNum]._extraAudio is not null) Run(Whole(problems[answerNum]));
    }

    Steps Whole(Question question)
    {
        yield return Narrate(question._extraQuestion, question._extraAudio, cut: false);
        NextQuestion();
    }

    // What is wanted is written on a board.
    public override void PlayContent(int order) => Player.ShowDescText("");

    public override void NextQuestion()
    {
        Buttons(false);
        isStart = false;
        _audioSource.Stop();
        (isCanClick, _clickWrongCount) = (true, 0);
        if (answerNum >= problems.Length - 1)
        {
            this.FadesAway(Node).Then(FinishPart);
            return;
        }
        Section?.Hide();
        sectionNo++;
        Section?.Show();
        PlayContent(sectionNo);
    }

    public override Steps ClickWrong(Node t)
    {
        yield return Wait.Frame;
        isCanClick = true;
    }
}

/// <summary>Told sections, and then one thing after the other is asked for. What has been packed is used at once, on the whole stage.</summary>
public class C11_L16_V5 : IntroDragPart
{
    bool isUsed;

    protected override void OnStart()
    {
        Section?.Show();
        PlayContent(sectionNo);
        isStart = true;
    }

    public override void PlayContent(int order)
    {
        if (order < contentList.Length) Narrate(contentList[order], clipList.ElementAtOrDefault(order), cut: false);
        else if (problems.ElementAtOrDefault(order)?._questionAudio is not null) base.PlayContent(order);
    }

    public override bool isCorrectItem(Item.ItemType t) => !isUsed && base.isCorrectItem(t);

    public override void CorrectAnswer()
    {
        (isUsed, isCanClick) = (true, false);
        Player.PlayRightClickClip();
        Player.Asking.GoOn();
        Run(Uses(Node["on the way"][answerNum++]));
    }

    Steps Uses(Node page)
    {
        yield return .8f;
        page.Show();
        yield return Narrate(problems[sectionNo]._extraQuestion, problems[sectionNo]._extraAudio);
        yield return 1;
        isUsed = false;
        // After the last one nobody packs.
        if (answerNum < answerTypeList.Length) page.Hide();
        NextQuestion();
    }
}

public class C11_L16_Item : ExpectedItem;

public class C11_L16_V7 : QuietTest
{
    protected override Wait Rest => 1;

    // The next one waits at the line.
    public override void NextQuestion()
    {
        foreach (var answer in testPanel!.Children) answer.Child("right")?.Hide();
        base.NextQuestion();
    }

    public override Steps ClickRight(Node t)
    {
        t["right"].Show();
        return base.ClickRight(t);
    }
}

/// <summary>One of its children is seen, and then the other: somebody who turns round.</summary>
public sealed class TakesTurns : Component
{
    protected override void OnShown() => Run(Turns());

    Steps Turns()
    {
        for (var turn = 0; turn < 40; turn++)
        {
            foreach (var (i, side) in Node.Children.Index()) side.Opacity = i == turn % 2 ? 1 : 0;
            yield return .9f;
        }
    }
}

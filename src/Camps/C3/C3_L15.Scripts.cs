namespace Kestova.Camps;

/// <summary>Things light up one after the other, first in one place and then in another. Two sections are about no thing at all.</summary>
public class C3_L15_V4 : IntroPart
{
    const int None = -1, Alone = 13;

    /// <summary>The section that leads to the other place.</summary>
    public int intersectionNo;

    public Node? firstPanel, secondPanel;
    public Node[] itemsList = [];

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(itemsList.Without("right"));

    // The things stay where they are.
    protected override Node? Section => null;

    /// <summary>The thing that a section tells about.</summary>
    public int ItemOf(int section)
    {
        if (section == intersectionNo || section == Alone) return None;
        return section - (section > intersectionNo ? 1 : 0) - (section > Alone ? 1 : 0);
    }

    protected override void BeginSection()
    {
        firstPanel!.Active = sectionNo < intersectionNo;
        secondPanel!.Active = !firstPanel.Active;
        itemsList.Select(item => item["right"]).ShowOnly(ItemOf(sectionNo));
        base.BeginSection();
    }
}

/// <summary>Tap the right thing, and hear why it is right.</summary>
public class C3_L15_V5 : QuizPart
{
    /// <summary>After a mistake the question comes again.</summary>
    public bool needRepeatQuestion = true;

    public Node? wrongSign;
    public Node[] itemsList = [];

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(itemsList.Without("right"));

    public override void ShowWrongSign(Node? wrongSign) => wrongSign.Pulse();

    // The second line is the explanation.
    protected override void TellQuestion() => Narrate(Current?._questionText, Current?._questionAudio);

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        if (itemIdx == int.Parse(Current!._answer))
        {
            Run(ClickRightItem(itemIdx));
            return;
        }
        wrongSign!.WorldPosition = itemsList[itemIdx].WorldPosition;
        Run(ClickWrongItem());
    }

    public Steps ClickRightItem(int itemIdx)
    {
        Close();
        var mine = Round;
        itemsList[itemIdx]["right"].Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        itemsList[itemIdx]["right"].Hide();
        if (mine == Round) NextQuestion();
    }

    public Steps ClickWrongItem()
    {
        var mine = Round;
        ShowWrongSign(wrongSign);
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        yield return .1f;
        // Who has tapped again hears about that first.
        if (mine == Round && needRepeatQuestion && !_audioSource.IsPlaying) Ask(questionNum);
    }
}

/// <summary>Tap the thing whose number the answer names. The first question tells what to do.</summary>
public class C3_L15_V8 : ItemQuiz
{
    protected override int? FirstDrawn => 1;

    protected override bool AsksAgain => true;

    protected override int RightItem => int.TryParse(Current?._answer, out var item) ? item : -1;

    public override void StartQuiz() => Run(Instruct());

    Steps Instruct()
    {
        isStart = true;
        yield return Narrate(Current?._questionText, Current?._questionAudio);
        NextQuestion();
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        canClick = Current is not null;
    }
}

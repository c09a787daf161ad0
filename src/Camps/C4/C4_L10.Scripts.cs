namespace Kestova.Camps;

/// <summary>The same, and the last section leads on to the practice by itself.</summary>
public class C4_L10_V5 : IntroDragSecondPart
{
    public override void Next()
    {
        if (sectionNo + 1 == introSectionCount) Begin(GotoNextQuestion());
        else base.Next();
    }

    Steps GotoNextQuestion()
    {
        GoOn();
        // No button comes after this one.
        isStart = false;
        yield return clipList.ElementAtOrDefault(sectionNo);
        GoOn();
    }

    void GoOn() => base.Next();

    public override void ApplyExcercisePanel()
    {
        base.ApplyExcercisePanel();
        foreach (var frame in itemTranforms) frame.Hide();
    }

    public override Steps NQ()
    {
        yield return Run(base.NQ());
        if (answerNum < answerTypeList.Length) Offer();
    }

    // Three days at a time, below each other: this answer, the next one, and one that has been right.
    void Offer()
    {
        Node?[] offered = [.. new[] { answerNum, answerNum + 1, answerNum < 2 ? answerNum + 2 : answerNum - 2 }.Select(i => cards[i].Node.Parent)];
        var y = 10;
        foreach (var frame in itemTranforms)
        {
            frame.Active = offered.Contains(frame);
            if (!frame.Active) continue;
            frame.Position = new(660, y);
            y -= 145;
        }
    }
}

/// <summary>Before the first question somebody says what is to be done, in two seconds.</summary>
public class C4_L10_V8 : CardDragPart
{
    public string initIntroStr = "";

    /// <summary>Seven questions are about the train, the others about the photos.</summary>
    public Node? train, photos;

    /// <summary>The days from which each question lets one choose.</summary>
    public string[] offers = [];

    public override Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return 1.5f;
            Buttons(false);
        }
        Say(initIntroStr);
        yield return 2;
        StartQuiz();
        yield return Wait.Frame;
    }

    protected override void TellQuestion()
    {
        Sharing.TakeTurns(train, photos, questionNum >= 7);
        foreach (var card in dragItemList) card.Parent!.Active = offers[questionNum].Contains(card.Name, StringComparison.Ordinal);
        // It stands still when the day is brought.
        if (Current!._answer.Split("day ") is [_, var wagon]) train?.MoveLocalTo(new(-C4_L10.Step * (wagon[0] - '1'), 0), .8f).Ease(Ease.InOut);
        base.TellQuestion();
    }
}

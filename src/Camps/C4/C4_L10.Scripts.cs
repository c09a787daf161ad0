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
}

/// <summary>Before the first question somebody says what is to be done, in two seconds.</summary>
public class C4_L10_V8 : CardDragPart
{
    public string initIntroStr = "";

    /// <summary>Seven questions are about the train, the others about the photos.</summary>
    public Node? train, photos;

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
        base.TellQuestion();
    }
}

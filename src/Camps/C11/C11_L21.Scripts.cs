namespace Kestova.Camps;

/// <summary>Each picture lacks something. When it has come, the picture is whole, and a sentence tells what it is.</summary>
public class C11_L21_V3 : IntroDragPart
{
    /// <summary>Told after each right drop.</summary>
    public Clip?[] answerAudios = [];

    /// <summary>Shown after a wrong drop.</summary>
    public string wrongText = "";

    /// <summary>Lies over the things until the questions begin.</summary>
    public Node? pane;

    public override void ApplyExcercisePanel()
    {
        pane?.Hide();
        Player.ShowDescText("");
    }

    public override void NextQuestion()
    {
        _audioSource.Stop();
        Section?.Hide();
        _clickWrongCount = 0;
        sectionNo++;
        isCanClick = HasContent;
        if (!isCanClick)
        {
            EndPart();
            return;
        }
        Section?.Show();
    }

    public override void CorrectAnswer()
    {
        Player.Asking.Judge(isRight: true);
        Close();
        Begin(NextQuestionRoutine());
    }

    Steps NextQuestionRoutine()
    {
        Section?.Child("whole")?.Show();
        yield return Narrate(answerList.ElementAtOrDefault(answerNum), rightAudio);
        yield return Narrate(null, answerAudios.ElementAtOrDefault(answerNum));
        Player.ShowDescText("");
        answerNum++;
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        if (!isCanClick) yield break;
        if (wrongAudio is not null) Narrate(wrongText, wrongAudio);
        yield return Wait.Frame;
    }
}

/// <summary>Goes home after a right drop, too, and stays there.</summary>
public class C11_L21_V3_Item : Item
{
    public override void CheckPlacement()
    {
        if (Node.Above<IntroDragPart>() is not { } part) return;
        var isRight = part.isCanClick && part.isCorrectItem(itemType) && SlotBelow() is not null;
        PutBack();
        if (isRight)
        {
            isCorrectlyPlaced = true;
            isDraggable = false;
            Node.Opacity = .35f;
            part.CorrectAnswer();
        }
        else Run(part.ClickWrong(Node));
    }
}

/// <summary>Somebody asks for help first. With the right word for it the picture of a lifestyle changes.</summary>
public class C11_L21_V9 : SerialInputQuizPart
{
    /// <summary>Who asks, and what is said.</summary>
    public Node? content;
    public Clip? contentclip;

    public override Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return 1.5f;
            Buttons(false);
            PanelTrans?.Show();
            content?.Show();
            yield return Narrate(null, contentclip);
            content?.Hide();
        }
        StartQuiz();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (canClick && card._identifier == "lifestyle" && Current?._answer == card._identifier)
        {
            Panel!["0"].Hide();
            Panel!["1"].Show();
        }
        base.OnCardClick(card);
    }
}

namespace Kestova.Camps;

/// <summary>Pages, of which those without a line only show themselves for a moment.</summary>
public class C6_L11_Intro : IntroGroup
{
    public override Steps ShowContent()
    {
        var page = data[idx];
        Buttons(false);
        foreach (var other in data) other.obj?.Hide();
        page.obj?.Show();
        if (page.txt.Length == 0)
        {
            yield return 1.5f;
            if (page.isAutoLoad) Next();
            yield break;
        }
        yield return Run(Narrate(page.txt, page.sound, gap: .5f));
        Buttons(true);
        if (page.isAutoLoad) Next();
    }

    public override void Previous()
    {
        if (idx > 0) base.Previous();
    }
}

/// <summary>Beside the cards stands a row of looks, and every right answer leads on to the next one. With the last look the part ends.</summary>
public abstract class StagedCards : CardQuizPart
{
    /// <summary>What holds the looks, and the number of the last one.</summary>
    protected abstract (string Row, int Last) Stages { get; }

    public override IEnumerable<string> Lacks()
    {
        if (cardTransList.FirstOrDefault()?.Parent?.Child(Stages.Row) is not { } row || row.Children.Count <= Stages.Last)
            yield return $"\"{Stages.Row}\" with {Stages.Last + 1} looks beside its cards";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void ShowWrongSign(Node? wrongSign) => ShowWrongSign2(wrongSign);

    public override Steps ClickedRight(Node t)
    {
        var question = questionNum;
        yield return Run(base.ClickedRight(t));
        if (question < Stages.Last) t.Parent![Stages.Row].Children.ShowOnly(question + 1);
        else FinishPart();
    }
}

public class C6_L11_V2 : StagedCards
{
    protected override (string, int) Stages => ("face", 4);
}

/// <summary>A found card loses its label, "text", until the next question. When all are found, the next button leads on to what follows.</summary>
public class C6_L11_V4 : CardQuizPart
{
    /// <summary>What gives way then, and what comes.</summary>
    public Node? before, then;

    protected override bool KeepsMarks => true;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(cardTransList.Without("text"));

    public override void ShowWrongSign(Node? wrongSign) => ShowWrongSign2(wrongSign);

    // All have their labels again, so nobody sees which ones are left.
    protected override void TellQuestion()
    {
        foreach (var card in cardTransList)
        {
            card.Mark(false);
            card["text"].Show();
        }
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        t["text"].Hide();
        return base.ClickedRight(t);
    }

    public override void NextQuestion()
    {
        if (questionNum < QuestionCount - 1)
        {
            base.NextQuestion();
            return;
        }
        Close();
        questionNum = QuestionCount;
        Buttons(true);
    }

    // When everybody is found, the last one hides once more.
    public override void Refresh()
    {
        if (questionNum < QuestionCount) base.Refresh();
        else Previous();
    }

    public override void Next()
    {
        if (questionNum < QuestionCount)
        {
            base.Next();
            return;
        }
        Buttons(false);
        before?.Hide();
        if (then is null) FinishPart();
        else then.Show();
    }
}

public class C6_L11_V4_quiz : StagedCards
{
    protected override (string, int) Stages => ("intro", 3);
}

public class C6_L11_V5_CardDrag : HurriedGuests;

/// <summary>The part ends with its last sentence, or with its last question.</summary>
public class C6_L11_V6_quiz : SentenceDrags
{
    protected override int QuestionCount => Math.Min(problems.Length, question_obj.Length);
}

/// <summary>
/// An answer names several cards, "w,e,t", and all of them are to be found, in any order. Then the next look of a row comes, and with the last one the part
/// ends.
/// </summary>
public abstract class SeveralCards : CardQuizPart
{
    /// <summary>Is heard when all are found.</summary>
    public Clip? rightClip;

    /// <summary>So many are found, of so many.</summary>
    public int problems_letterCount, letterNum;

    [NotStored] public string[] qstr = [];

    /// <summary>The child that holds the looks, and the number of the last one.</summary>
    protected abstract (string Row, int Last) Stages { get; }

    protected override bool KeepsMarks => true;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child(Stages.Row) is null) yield return $"\"{Stages.Row}\" with a look for each question";
        if (rightClip is null) yield return "rightClip";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void ShowWrongSign(Node? wrongSign) => ShowWrongSign2(wrongSign);

    protected override void TellQuestion()
    {
        problems_letterCount = 0;
        qstr = Current!._answer.Split(',');
        letterNum = qstr.Length;
        base.TellQuestion();
    }

    // Who knows it needn't wait for the end of the question.
    public override void OnCardClick(CardIdentifier card)
    {
        if (Current is null || problems_letterCount >= letterNum) return;
        currentCard = card;
        if (qstr.Contains(card._identifier))
        {
            // Tapping one card twice finds no second one.
            if (card.Node["right"].Active) return;
            Run(ClickedRight(card.Node));
            if (problems_letterCount == letterNum) Run(RightAnswer());
        }
        else Run(ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        problems_letterCount++;
        t["right"].Show();
        yield return 1;
    }

    public virtual Steps RightAnswer()
    {
        Close();
        var question = questionNum;
        yield return Narrate(null, rightClip);
        if (question < Stages.Last) Node[Stages.Row].Children.ShowOnly(question + 1);
        else
        {
            FinishPart();
            yield break;
        }
        Run(CorrectAnswer());
    }
}

public class C6_L11_V7 : SeveralCards
{
    protected override (string, int) Stages => ("face", 4);
}

/// <summary>The first line is no question yet. Its child "picture" has a picture for each question, and what was tapped wrongly stays marked.</summary>
public class C6_L11_V8 : CardQuizPart
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("picture") is not { } row || row.Children.Count < problems.Length - 1) yield return "\"picture\" with a picture for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        Run(Current?._answer == card._identifier ? ClickedRight(card.Node) : ClickWrong(card.Node));
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        yield return Narrate(Current?._questionText ?? "", Current?._questionAudio, cut: false);
        Run(EndTutorial());
    }

    public override void ShowWrongSign(Node? wrongSign)
    {
        wrongSign?.Hide();
        wrongSign?.Show();
    }

    protected override void TellQuestion()
    {
        if (questionNum > 1) Node["picture"].Children.ShowOnly(questionNum - 1);
        base.TellQuestion();
    }
}

/// <summary>The last section's line stays while the quiz comes.</summary>
public class C6_L11_V6 : C6_L04_V5
{
    protected override float Glance => 1.5f;

    public override Steps init_s()
    {
        if (init) yield return Run(base.init_s());
        else Section?.Show();
    }
}

/// <summary>Marks and mistakes only pulse, without a sound.</summary>
public class C6_L11_V3_quiz : ChangingCards
{
    // Everybody is wet once more, so nobody sees who is left.
    protected override void TellQuestion()
    {
        foreach (var card in cardTransList)
        {
            card.Child("dry")?.Hide();
            card.Child("wet")?.Show();
        }
        base.TellQuestion();
    }

    protected override void Select(Node? mark) => mark.Pulse();

    public override void ShowWrongSign(Node? wrongSign) => ShowWrongSign2(wrongSign);
}

namespace Kestova.Camps;

/// <summary>
/// Four things in two pairs: the first and the last one, and those between them. Who mixes up the things of a pair hears why;
/// the other pair only shakes its heads. Mistakes aren't counted.
/// </summary>
public class C7_L01_V2 : LookThenTap
{
    protected override Steps ClickWrongItem(int itemIdx)
    {
        if (int.Parse(Current!._answer) is 0 or 3 ? itemIdx is 1 or 2 : itemIdx is 0 or 3)
        {
            MarkWrong(itemIdx);
            yield break;
        }
        var mine = Round;
        Open(false);
        Restart(Answers[itemIdx].Child("wrong"));
        yield return Narrate(Current._wrongDescription ?? "", Current._wrongAudio);
        yield return .1f;
        if (mine != Round) yield break;
        Open(true);
        if (needRepeatQuizQuestion) AskNow();
    }
}

/// <summary>Buttons for questions about pictures: both show that the answer is right. Nothing is scored.</summary>
public class C7_L01_V3 : LookThenTap
{
    public override IEnumerable<string> Lacks() => base.Lacks().Concat(quizItemsList.Without("right"));

    protected override Steps ClickRightItem(int itemIdx)
    {
        var mine = Round;
        Open(false);
        btnsList[itemIdx]["right"].Show();
        QuizItem?["right"].Show();
        yield return Run(Reply());
        if (mine != Round) yield break;
        yield return Rest;
        if (mine == Round) NextQuestion();
    }
}

/// <summary>Before one of the questions something more is said.</summary>
public class C7_L01_V4 : LookThenTap
{
    public int intermediateIdxForFinalContent;
    public string intermediateFinalContent = "";
    public Clip? intermediateFinalClip;

    protected override float Rest => 1;

    protected override void AskNew()
    {
        if (questionNum == intermediateIdxForFinalContent && (intermediateFinalContent != "" || intermediateFinalClip is not null)) Run(AskAfterHint());
        else base.AskNew();
    }

    Steps AskAfterHint()
    {
        var mine = Round;
        Open(false);
        yield return Narrate(intermediateFinalContent, intermediateFinalClip);
        yield return .2f;
        if (mine != Round) yield break;
        Open(!IsLooking);
        // A touch during the hint doesn't belong to the question.
        Player.Asking.GoOn();
        AskNow();
    }
}

/// <summary>
/// Several drops answer a question, one after the other: "4,0,5,1" is thing 4 in place 0 and then thing 5 in place 1. Each changes the question's picture,
/// whose motions are called "4-0" and "4-1" in question 4, and has its line: the question's second one, and then the one for mistakes, which need none here.
/// </summary>
public class C7_L01_V5 : LookThenDrag
{
    /// <summary>Which drop is due, and how many the question wants.</summary>
    [NotStored] public int questionSubIdx;
    public int questionSubMax = 2;

    /// <summary>What was dropped lies ready again.</summary>
    public bool needShowDraggedItem;

    /// <summary>Does each drop change the picture, and has it a line of its own? Otherwise the question's second line comes behind the last one.</summary>
    public bool hasSeparatedAnimation = true, hasSeparatedAudio = true;

    protected virtual int Drops => questionSubMax;

    protected override bool HasNumberedPlaces => true;

    protected override (int Item, int Slot) Wanted =>
        Current!._answer.Split(',').Skip(questionSubIdx * 2).Take(2).ToArray() is [var item, var slot] ? (int.Parse(item), int.Parse(slot)) : (-1, -1);

    // A line without a task leads on by itself.
    protected override void AfterLine()
    {
        if (!IsLooking && Current is { _answer: "" }) NextQuestion();
        else base.AfterLine();
    }

    protected override void ShowQuizItem()
    {
        questionSubIdx = 0;
        if (Current!._answer.Split(',') is { Length: > 1 } numbers) questionSubMax = numbers.Length / 2;
        foreach (var item in dragItemsList) item.Show();
        base.ShowQuizItem();
    }

    protected override Steps DroppedRightItem(int itemIdx, int slotIdx)
    {
        var (mine, item) = (Round, Drags.draggedItem!);
        Open(false);
        item.Hide();
        if (hasRightWhenDrag) item.Child("right")?.Hide();
        slotItemsList[slotIdx]?["right"].Show();
        ChangePicture($"{questionNum}-{questionSubIdx}");
        if (LineOf(questionSubIdx) is (var line, { } clip)) yield return Narrate(line, clip);
        if (mine != Round) yield break;
        if (needShowDraggedItem)
        {
            item.Show();
            item.Get<DraggableItem>()!.isRightDropped = false;
        }
        if (++questionSubIdx < Drops)
        {
            Open(true);
            yield break;
        }
        if (!hasSeparatedAudio) yield return Run(Reply());
        if (mine == Round) yield return Run(GoOn(0));
    }

    protected virtual void ChangePicture(string state)
    {
        if (hasSeparatedAnimation) QuizItem?.Below<Animator>()?.Play(state);
    }

    protected virtual (string Line, Clip? Clip) LineOf(int drop) => !hasSeparatedAudio ? default : drop switch
    {
        0 => (Current!._extraQuestion ?? "", Current._extraAudio),
        1 => (Current!._wrongDescription ?? "", Current._wrongAudio),
        _ => default,
    };

    // The sign is enough, and the next try may begin at once.
    protected override Steps DroppedWrongItem()
    {
        if (partType == Type.quiz) WrongAnswer();
        yield return Wait.Frame;
    }
}

/// <summary>While this shows, the egg lies in the pan and is fried.</summary>
public sealed class Fried : Component
{
    public Node? egg, home;
    public Vector2 pan;
    public Sprite? becomes;

    Sprite? raw;
    Vector2 place;

    protected override void OnShown()
    {
        var picture = egg!.Below<Picture>()!;
        (raw, place) = (picture.Sprite, home!.Position);
        (picture.Sprite, home.Position) = (becomes, pan);
    }

    protected override void OnHidden()
    {
        if (raw is null) return;
        (egg!.Below<Picture>()!.Sprite, home!.Position, raw) = (raw, place, null);
    }
}

/// <summary>Two people ask for things, and each has a reply to all that is wrong: "2,100" is thing 2 for the mother, "2,101" for the father.</summary>
public class C7_L01_V7 : LookThenTap
{
    const string Mother = "100", Father = "101";

    public string[] clickMotherWrongContents = [], clickFatherWrongContents = [];
    public Clip?[] clickMotherWrongClips = [], clickFatherWrongClips = [];

    public override IEnumerable<string> Lacks()
    {
        Array[] replies = [clickMotherWrongContents, clickMotherWrongClips, clickFatherWrongContents, clickFatherWrongClips];
        if (replies.Any(r => r.Length < Answers.Length))
            yield return "a reply of the mother and one of the father to each thing";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps ReplyToWrong(int itemIdx)
    {
        if (!Explains) yield break;
        switch (Current!._answer.Split(',').Last())
        {
            case Mother: yield return Narrate(clickMotherWrongContents[itemIdx], clickMotherWrongClips[itemIdx]); break;
            case Father: yield return Narrate(clickFatherWrongContents[itemIdx], clickFatherWrongClips[itemIdx]); break;
            default: yield break;
        }
        yield return .1f;
    }
}

/// <summary>Words are built letter by letter: "c,a,t" are three cards, which write it on the stage.</summary>
public class C7_L01_V8 : CardQuizPart, ILetterTaps
{
    /// <summary>From this question on cards can be tapped, and the second panel shows.</summary>
    public int intersectionNo;
    public Node? introPanel, quizPanel;

    /// <summary>A picture for each question behind that one. Without the option they all stay.</summary>
    public Node[] quizItemsList = [];
    public bool isQuizItemsContinue = true;

    /// <summary>The word as far as it is written.</summary>
    public Label? resultText;

    public Node? wrongSign;

    /// <summary>Said before everything.</summary>
    public string introContent = "";
    public Clip? introClip;

    /// <summary>So many cards of the question are found.</summary>
    [NotStored] public int questionSubIdx;

    string[] Letters => Current!._answer.Split(',');

    public override IEnumerable<string> Lacks()
    {
        if (resultText is null) yield return "a text for the word";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps? BeforeQuestions() => introClip is null ? null : Introduce();

    Steps Introduce()
    {
        yield return Narrate(introContent, introClip);
        yield return .3f;
    }

    protected override void TellQuestion()
    {
        (questionSubIdx, resultText!.Text) = (0, "");
        canClick = questionNum >= intersectionNo;
        if (questionNum == intersectionNo)
        {
            introPanel?.Hide();
            quizPanel?.Show();
        }
        if (canClick && isQuizItemsContinue) quizItemsList.ShowOnly(questionNum - intersectionNo);
        Narrate(Current!._questionText ?? "", Current._questionAudio);
    }

    bool? ILetterTaps.Wants(Node tapped) => canClick && tapped.Get<CardIdentifier>() is { } card ? card._identifier == Letters.ElementAtOrDefault(questionSubIdx) : null;

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        if (card._identifier == Letters[questionSubIdx]) Run(ClickRightCharacter(card._identifier));
        else Run(ClickWrongCharacter(card.Node));
    }

    public virtual Steps ClickRightCharacter(string chr)
    {
        resultText!.Text += chr;
        if (++questionSubIdx < Letters.Length) yield break;
        var mine = Round;
        canClick = false;
        if (partType == Type.quiz)
        {
            // There is something to see now.
            if (Current!._extraAudio is not null) yield return Narrate(Current._extraQuestion ?? "", Current._extraAudio);
            if (mine == Round) yield return Run(CorrectAnswer());
            yield break;
        }
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    public virtual Steps ClickWrongCharacter(Node trans)
    {
        if (wrongSign is not null)
        {
            wrongSign.WorldPosition = trans.WorldPosition;
            ShowWrongSign(wrongSign);
        }
        canClick = true;
        if (partType == Type.quiz) WrongAnswer();
        yield return Wait.Frame;
    }
}

/// <summary>Shows one letter of a word when that is written so far.</summary>
public sealed class WrittenLetter : Component
{
    public Label? word;
    public int letter;

    protected override void OnFrame() => Node.Get<Label>()!.Text = word?.Text.ElementAtOrDefault(letter) is char written and not '\0' ? $"{written}" : "";
}

/// <summary>Shows its second child in the place of the first when a word is written.</summary>
public sealed class OnceWritten : Component
{
    public Label? word;
    public string whole = "";

    protected override void OnFrame() => (Node[0].Active, Node[1].Active) = (word?.Text != whole, word?.Text == whole);
}

namespace Kestova.Camps;

/// <summary>A story in one large picture, "BG". Each section has its own view of it, and its friends, a child of "sections", stand before it.</summary>
public abstract class StoryInOnePicture : IntroModel
{
    /// <summary>What each section looks at. The first one sees the picture as it is.</summary>
    public NextState[] state = [];

    protected override Node? Section => Node["sections"].Child(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("BG") is null || Node.Child("sections") is null) yield return "\"BG\" and \"sections\"";
        else if (Math.Min(state.Length, Node["sections"].Children.Count) < frames.Length) yield return "a view and friends for each section";
        if (frames.Any(f => f.clipList.Length == 0)) yield return "a clip for each line of a frame, or one for all";
    }

    public override void PlayContent(int order)
    {
        SetState(order);
        base.PlayContent(order);
    }

    public void SetState(int index) => state[index].Show(Node["BG"]);

    public override void FinishPart() => this.ShrinkAway();
}

public class C10_L13_V1 : StoryInOnePicture;

/// <summary>A tour without a title, which begins close to its picture. After the sixth stop its guide, "tiff", looks different: then he is "tiff0".</summary>
public class C10_L13_V2 : C10_L3_V3
{
    const int Changes = 5;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("tiff") is null || Node.Child("tiff0") is null) yield return "both looks of \"tiff\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        Node["BG"].Zoom = 2;
        yield return Node["BG"].ScaleTo(1, 1);
        BeginSection();
    }

    protected override void Told()
    {
        if (sectionNo == Changes)
        {
            Node["tiff"].Hide();
            Node["tiff0"].Show();
        }
        Buttons(true);
    }
}

/// <summary>An opening of several lines, which share a clip, leads to the statements. After each reply there is time to think.</summary>
public class C10_L13_V3 : YesNoTapPart
{
    /// <summary>How many lines the opening has, and how long each stays.</summary>
    public int count;
    public float[] time = [];

    protected override ToldFirst ToldFirst => field ??= new(this, () => 1, _ => Open(), () =>
    {
        Node.Child("opening")?.Hide();
        Begin(EndTutorial());
    });

    public override IEnumerable<string> Lacks()
    {
        if (count > Math.Min(time.Length, contentList.Length) || clipList.Length == 0) yield return "lines with their times, and a clip, for its opening";
        if (yesButton is null || noButton is null || questionTransList.Length < _twoStateList.Length) yield return "two buttons, and a picture for each statement";
    }

    public override Steps StartTutorial()
    {
        ToldFirst.Tell();
        yield break;
    }

    Steps Open()
    {
        yield return 1;
        Narrate(null, clipList[0]);
        for (var line = 0; line < count; line++)
        {
            Player.ShowDescText(contentList[line]);
            yield return time[line];
        }
    }

    protected override Steps? Reveal() => Rest(.8f);

    internal static Steps Rest(float seconds)
    {
        yield return seconds;
    }
}

public class C10_L13_V4 : IntroPart;

/// <summary>
/// Several cards are right for a question. Each has a line of its own and keeps its mark, and with every one another place of the row "picture" is "filled".
/// </summary>
public abstract class SeveralRightCards : CardQuizPart
{
    /// <summary>How many were found in the whole part.</summary>
    [NotStored] public int pro_count;

    bool isPraising;

    /// <summary>Does the question end with this one?</summary>
    protected abstract bool IsLast(int found);

    public override IEnumerable<string> Lacks() =>
        Node.Child("picture") is { } row ? base.Lacks().Concat(row.Children.Without("filled")) : [.. base.Lacks(), "a row \"picture\" that fills"];

    public override void OnCardClick(CardIdentifier card)
    {
        // A finger that slips while one is praised means no other.
        if (!card.Node["right"].Active && (!isPraising || card._identifier == Current?._answer)) base.OnCardClick(card);
    }

    public override Steps ClickedRight(Node t)
    {
        t["right"].Show();
        var found = ++pro_count;
        if (IsLast(found)) Close();
        Node["picture"].Children[found - 1]["filled"].Show();
        _score += 100;
        isPraising = true;
        yield return Praise(t);
        yield return .5f;
        isPraising = found < pro_count;
        // Another card may have been found meanwhile, but only one is the last.
        if (IsLast(found)) NextQuestion();
        if (IsLast(found) || !canClick || _audioSource.IsPlaying) yield break;
        Player.Asking.GoOn();
        Player.ShowDescText(Current!._questionText);
    }

    // Nothing is given up.
    public override void WrongAnswer() { }
}

public class C10_L13_V5 : SeveralRightCards
{
    protected override bool IsLast(int found) => found == 8;
}

/// <summary>The first question is only told, and there are no "cards" yet.</summary>
public class C10_L13_V6 : PatientCards
{
    protected override void TellQuestion()
    {
        Node["cards"].Active = questionNum > 0;
        if (questionNum > 0)
        {
            base.TellQuestion();
            return;
        }
        obj.ShowOnly(0);
        Begin(DelayShowButtons());
    }

    public Steps DelayShowButtons() => OnlyTell();

    public override void Refresh()
    {
        Buttons(false);
        Ask(questionNum);
    }

    public override void PreviousQuestion() => Ask(0);
}

public class C10_L13_V7 : IntroModel
{
    public override void FinishPart() => this.ShrinkAway();
}

/// <summary>
/// Eight things, the first children, are told twice, each in its light; then they are asked for, and in the end every one shows its answer.
/// A thing's "InputField" holds the light, "img", and its "answer".
/// </summary>
public abstract class EightInTurn : CardQuizPart
{
    const int Things = 8, FirstAsked = 18, AllShown = 26;

    protected override bool KeepsMarks => true;

    /// <summary>Which thing is spoken about?</summary>
    int Lit => questionNum switch { >= 1 and <= 8 => questionNum - 1, >= 10 and <= 17 => questionNum - 10, _ => -1 };

    Node[] Fields => [.. Node.Children.Take(Things).Select(thing => thing["InputField"])];

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length != AllShown + 1) yield return "27 steps";
        if (problems.Index().Any(p => p.Item._answer != "" != p.Index is >= FirstAsked and < AllShown)) yield return "answers for the steps 18 to 25, and for no others";
        foreach (var lack in base.Lacks().Concat(Node.Children.Take(Things).Without("InputField"))) yield return lack;
    }

    protected override void TellQuestion() => Begin(Tell());

    Steps Tell()
    {
        canClick = false;
        Fields.Select(field => field["img"]).ShowOnly(Lit);
        foreach (var field in Fields) field["answer"].Active = questionNum == AllShown;
        // Who comes back from the end is asked for the last one again.
        GetCardTransform(cardTransList, Current!._answer)?["right"].Hide();
        yield return Narrate(Current._questionText, Current._questionAudio);
        if (Current._extraAudio is not null) yield return Narrate(Current._extraQuestion, Current._extraAudio);
        Fields.Select(field => field["img"]).ShowOnly(-1);
        if (Current._answer == "") Buttons(true);
        else canClick = true;
    }

    // What is found keeps its mark and answers nothing else.
    public override void OnCardClick(CardIdentifier card)
    {
        if (!card.Node["right"].Active) base.OnCardClick(card);
    }

    public override void PreviousQuestion() => Ask(Math.Max(0, questionNum - 1));

    public override void Refresh()
    {
        Buttons(false);
        Ask(questionNum);
    }

    public override void FinishPart() => this.FlyThrough(base.FinishPart);
}

public class C10_L13_V8 : EightInTurn;

/// <summary>A card that has something to say needs no mark: it speaks, and does what it can.</summary>
public class C10_L13_V9 : CardQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        if (t.Get<CardIdentifier>() is not { _rightaudio: not null } card)
        {
            yield return Run(base.ClickedRight(t));
            yield break;
        }
        Close();
        var mine = Round;
        t.Child("found")?.Show();
        yield return Narrate(card._rightdescription, card._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
    }
}

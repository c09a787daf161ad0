namespace Kestova.Camps;

/// <summary>Units are told, and then another activity of the same node begins.</summary>
public abstract class UnitsFirst : ContentModel_12_06
{
    public override void FinishPart()
    {
        ClearCurrentContent(SectionCount - 1);
        PassOn();
    }
}

public class C12_L06_V1 : ContentModel_12_06;

/// <summary>Sections of several lines, and then two cards a question.</summary>
public class C12_L06_V2 : IntroModel
{
    public override void FinishPart()
    {
        Node.Children.Where(c => c.Name == "page").ToList().ForEach(page => page.Hide());
        Node.Get<C12_L06_V2_CardQuiz>()?.backgroundTrans?.Show();
        PassOn();
    }
}

/// <summary>The two cards of a question, in their order.</summary>
public class Answers
{
    public string[] _answer = [];
}

/// <summary>Two cards a question, one after the other. What waits for the second one is in "up", and else in "down".</summary>
public class C12_L06_V2_CardQuiz : CardQuizPart
{
    public Answers[] ansList = [];

    public Clip? wrongClip;
    public string wrongString = "";

    /// <summary>What is said when both are found, for each question.</summary>
    public string[] replies = [];

    public Node? backgroundTrans;

    /// <summary>Which of the two has its turn.</summary>
    int stageNum;

    public override IEnumerable<string> Lacks()
    {
        if (ansList.Length < problems.Length || ansList.Any(a => a._answer.Length != 2)) yield return "two answers for each question";
        if (Node.Child("up") is null || Node.Child("down") is null) yield return "\"up\" and \"down\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    void Wait(int stage)
    {
        stageNum = stage;
        Node["up"].Active = stage == 1;
        Node["down"].Active = stage == 0;
    }

    protected override void TellQuestion()
    {
        backgroundTrans?.Show();
        Wait(0);
        base.TellQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        _audioSource.Stop();
        currentCard = card;
        if (ansList[questionNum]._answer[stageNum] != card._identifier)
        {
            Begin(ClickWrong(card.Node));
            return;
        }
        Run(ShowRightMark(card.Node));
        if (stageNum == 1) Begin(ClickedRight(card.Node));
        else
        {
            Player.PlayRightClickClip();
            Wait(1);
        }
    }

    public virtual Steps ShowRightMark(Node t)
    {
        t["right"].Show();
        yield return .5f;
        t["right"].Hide();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var reply = replies[questionNum];
        yield return Say(reply);
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign2(t["wrong"]);
        yield return Narrate(wrongString, wrongClip);
        Narrate(Current!._questionText, Current._questionAudio);
    }
}

public class C12_L06_V3 : UnitsFirst;

/// <summary>Each question has a picture, and a hint towards its end. Who listens to it may answer.</summary>
public class C12_L06_V3_Quiz : CardQuizPart
{
    const float Hint = .7f;

    public Node[] showTransList = [];

    public override IEnumerable<string> Lacks()
    {
        if (showTransList.Length < problems.Length) yield return "a picture in showTransList for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        canClick = false;
        showTransList.ShowOnly(questionNum);
        Narrate(Current!._questionText, Current._questionAudio);
        Begin(ShowExtraText());
    }

    public Steps ShowExtraText()
    {
        var length = Current!._questionAudio?.Length ?? 0;
        yield return length * Hint;
        Player.ShowDescText(Current._extraQuestion ?? "");
        yield return length * (1 - Hint);
        canClick = true;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        Player.PlayRightClickClip();
        yield return 2;
        t["right"].Hide();
        if (mine == Round) NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign(t["wrong"]);
        yield return Wait.Frame;
    }
}

/// <summary>Units are told, and then things are dragged in two stages: "dragTerm" and "dragTerm2".</summary>
public class C12_L06_V4 : ContentModel_12_06
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("dragTerm")?.Get<C12_L06_V4_CardDrag>() is null || Node.Child("dragTerm2")?.Get<C12_L06_V4_CardDrag1>() is null) yield return "both drags";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void FinishPart()
    {
        Buttons(false);
        ClearCurrentContent(SectionCount - 1);
        Player.ShowDescText("");
        Node["dragTerm"].Show();
    }
}

/// <summary>What belongs on the list goes there, in any order. Then the other stage follows.</summary>
public class C12_L06_V4_CardDrag : CardDragPart
{
    /// <summary>What belongs there.</summary>
    public string[] dragNameList = [];

    public Node? next;

    [NotStored] public int droppedCount;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<C12_L06_V4_DragItemExtend, C12_L06_V4_DragSlotExtend>(cardList, cards, dtype);

    public override void NextQuestion()
    {
        questionNum = 0;
        Run(PlayIntro());
    }

    public Steps PlayIntro()
    {
        canClick = false;
        yield return Narrate(problems[0]._questionText, problems[0]._questionAudio);
        canClick = true;
    }

    public override Steps ClickedRight(Node t)
    {
        Player.PlayRightClickClip();
        if (++droppedCount != dragNameList.Length) yield break;
        canClick = false;
        yield return 1;
        Node.Hide();
        next!.Show();
    }

    public override Steps ClickWrong(Node t)
    {
        Player.PlayWrongClickClip();
        t.Child("wrong").Pulse();
        yield break;
    }
}

/// <summary>What stays at home can't be lifted.</summary>
public sealed class C12_L06_V4_DragItemExtend : CardItem
{
    bool canDrag;

    public override void OnDragBegin(Pointer pointer)
    {
        if (World.Find<C12_L06_V4_CardDrag>() is not { canClick: true } part) return;
        canDrag = part.dragNameList.Contains(Node.Get<CardIdentifier>()!._identifier);
        if (canDrag) base.OnDragBegin(pointer);
        else Run(part.ClickWrong(Node));
    }

    public override void OnDrag(Pointer pointer)
    {
        if (canDrag) base.OnDrag(pointer);
    }
}

public sealed class C12_L06_V4_DragSlotExtend : CardSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) => ((C12_L06_V4_CardDrag)part).dragNameList.Contains(card);
}

/// <summary>The same things are put on, in their order.</summary>
public class C12_L06_V4_CardDrag1 : CardDragPart
{
    public string introText = "";
    public Clip? introAudio;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<C12_L06_V4_DragItemExtend1, C12_L06_V4_DragSlotExtend1>(cardList, cards, dtype);

    protected override Steps BeforeQuestions() => PlayIntro();

    public Steps PlayIntro()
    {
        yield return Narrate(introText, introAudio);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        Player.PlayRightClickClip();
        yield return .7f;
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        Player.PlayWrongClickClip();
        t.Child("wrong").Pulse();
        yield break;
    }
}

public sealed class C12_L06_V4_DragItemExtend1 : DragItemExtend;

public sealed class C12_L06_V4_DragSlotExtend1 : MotionDragSlot;

public class C12_L06_V5 : UnitsFirst;

public class C12_L06_V5_Quiz : CardQuizPart;

public class C12_L06_V6 : UnitsFirst;

public class C12_L06_V6_Quiz : CardQuizPart;

public class C12_L06_V7 : UnitsFirst;

/// <summary>What is unknown turns into its picture when the child finds it.</summary>
public class C12_L06_V7_Quiz : CardQuizPart
{
    /// <summary>For each question what shows before and after its answer.</summary>
    public Node[] unknownTransList = [], knownTransList = [];

    public override IEnumerable<string> Lacks()
    {
        if (Math.Min(unknownTransList.Length, knownTransList.Length) < problems.Length) yield return "a picture for each question, unknown and known";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        knownTransList.ShowOnly(-1);
        unknownTransList.ShowOnly(questionNum);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        unknownTransList[questionNum].Hide();
        knownTransList[questionNum].Show();
        return base.ClickedRight(t);
    }
}

public class C12_L06_V8 : ShipSpellPart
{
    /// <summary>With the last letter somebody helps the ship on.</summary>
    public override Steps ClickRight(Node t, string s)
    {
        if (Current is { } word && curIdx + 1 == word._answer.Length)
        {
            var mine = Round;
            canClick = false;
            t.Hide();
            ansbtns![curIdx].Below<Label>()!.Text = s;
            Node["Main"].Child(questionNum)?["then"].Show();
            yield return 2;
            if (mine != Round) yield break;
        }
        yield return Run(base.ClickRight(t, s));
    }
}

/// <summary>Lies on the ship: with each letter it comes nearer to what the word means.</summary>
public sealed class SailsOn : Component
{
    const float Far = 380;

    float way;

    protected override void OnFrame()
    {
        var part = Node.Above<ShipSpellPart>()!;
        var wanted = part.questionNum < part.problems.Length ? Far * part.curIdx / part.problems[part.questionNum]._answer.Length : Far;
        var step = (wanted - way) * Math.Min(1, 4 * (float)World.Tick);
        way += step;
        foreach (var piece in Node.Children.Where(piece => piece.Name != "buttons")) piece.Position += new Vector2(step, 0);
    }
}

/// <summary>The buttons are words, and the right one is written in the question's "right".</summary>
public class C12_L06_V9 : SelectQuizPart
{
    /// <summary>For each question three words that could stand in its gap, too.</summary>
    public string[][] others = [];

    static string? TextOf(Node? node) => (node?.Get<Label>() ?? node?.Child("text")?.Get<Label>())?.Text;

    protected override bool? IsRight(Node choice) => TextOf(choice) == TextOf(Node["QuizPanel"].Child(questionNum)?["right"]);

    protected override void OnStart()
    {
        foreach (var button in Node["ButtonPanel"].Children) button.Calls(OnButtonClick);
        base.OnStart();
    }

    // The right word and three others lie there, large enough to be read.
    protected override void TellQuestion()
    {
        const float step = 345;
        if (Node["QuizPanel"].Child(questionNum) is not null)
        {
            var all = Node["ButtonPanel"].Children;
            List<Node> now = [.. all.Where(button => others[questionNum].Contains(button.Name))];
            now.Insert(FewAtOnce.PlaceFor(questionNum, 4), all.First(button => IsRight(button) == true));
            foreach (var button in all) button.Active = now.Contains(button);
            foreach (var (i, button) in now.Index()) button.Position = new((i - 1.5f) * step, 0);
        }
        base.TellQuestion();
    }
}

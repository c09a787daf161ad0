namespace Kestova.Camps;

// Things are told one by one, and then the child taps what a line names.

/// <summary>Between the telling and the first question somebody says what is to be done.</summary>
public abstract class InstructedTaps : IntroTapPart
{
    protected abstract (string Line, Clip? Clip) Guide { get; }

    /// <summary>Does the instruction silence what still sounds?</summary>
    protected virtual bool Cuts => true;

    /// <summary>Does it also come when a pointer shows how it is done?</summary>
    protected virtual bool IsForAll => true;

    // What is behind the sections, or beside them, has no turn.
    protected override Node Sections => Node.Child("places") ?? Node;

    /// <summary>Are the buttons there while it is said?</summary>
    protected virtual bool IsOpenBefore => false;

    protected override void BeginQuestions()
    {
        isStart = false;
        Begin(Instruct());
    }

    Steps Instruct()
    {
        if (IsOpenBefore) Reveal();
        if (IsForAll || !isTutorial) yield return Narrate(Guide.Line, Guide.Clip, Cuts);
        if (isTutorial) yield return Run(StartTutorial());
        Reveal();
        NextQuestion();
        yield return Wait.Frame;
    }

    void Reveal()
    {
        if (isButtonGroup) Sections.Child(introSectionCount + 1)?.Show();
    }
}

public class C4_L01_V2 : InstructedTaps
{
    public string clickguide = "";
    public Clip? clickAudio;

    protected override (string, Clip?) Guide => (clickguide, clickAudio);
}

public class C4_L03_V1 : InstructedTaps
{
    public string click_guide_str = "";
    public Clip? clickguide;

    protected override (string, Clip?) Guide => (click_guide_str, clickguide);
    protected override bool Cuts => false;
}

/// <summary>Somebody looks different in each section.</summary>
public class C4_L07_V2 : IntroTapPart
{
    public Picture? zarir_img;
    public Sprite?[] zarir_sd = [];

    // Also on the way back.
    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (zarir_img is not null && order < zarir_sd.Length) zarir_img.Sprite = zarir_sd[order];
    }
}

/// <summary>Who goes back to the first page begins anew.</summary>
public class C4_L07_V3 : IntroNextTapPart
{
    protected override void BackToStart() => Player.RepeatPart();
}

/// <summary>What was tapped rightly is gone at once.</summary>
public class C4_L14_V3 : IntroNextTapPart
{
    /// <summary>What the pointer looks like while the child taps.</summary>
    public Sprite? cursorTexture;
    public Vector2 hotSpot;

    Node? pointer;

    public override void buttonCallBack(Node t)
    {
        pointer ??= PointerPicture.Over(Node, cursorTexture, hotSpot);
        if (!isCanClick) return;
        if (t.Name != answerList.ElementAtOrDefault(answerNum))
        {
            Run(ClickWrong(t));
            return;
        }
        t.ThrowStars();
        Run(ClickRight(t));
        t.Hide();
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (!HasContent) pointer?.Hide();
    }
}

/// <summary>Somebody runs to each place that was tapped rightly.</summary>
public class C4_L14_V4 : IntroNextTapPart
{
    public Node? henryObj;

    /// <summary>For each question, where to.</summary>
    public Node[] targets = [];

    public override void buttonCallBack(Node t)
    {
        if (isCanClick && t.Name == answerList.ElementAtOrDefault(answerNum) && targets.ElementAtOrDefault(answerNum) is { } target) henryObj?.MoveTo(target, 3);
        base.buttonCallBack(t);
    }
}

/// <summary>Two friends answer each question, "pip,panda", and something flies from the first to the second: the child "obj" of the giver's second child.</summary>
public class C4_L06_V4 : IntroNextTwoTap
{
    Delayed? landing;

    public override Steps CorrectedAnswer()
    {
        Give();
        yield return 2.1f;
        Forget();
        NextQuestion();
    }

    void Give()
    {
        // Whoever was touched first: the line says who gives.
        var (giver, taker) = firstObj is { } first && Answer.StartsWith(first.Name) ? (firstObj, secondObj) : (secondObj, firstObj);
        if (GiftOf(giver) is null) (giver, taker) = (taker, giver);
        if (GiftOf(giver) is not { } gift) return;
        // The last one is still with its new owner.
        landing?.Cancel();
        gift.Hide();
        gift.Raised = true;
        var flight = gift.Need<C_MovingObj>();
        (flight.target, flight.interval) = (taker, 2);
        // It flies as soon as it shows, and hidden it is home again.
        gift.Show();
        landing = After(3, gift.Hide);
    }

    static Node? GiftOf(Node? friend) => friend?.Children.ElementAtOrDefault(1)?.Child("obj");
}

/// <summary>Pages of their own come before the statements.</summary>
public class C4_L08_V4 : IntroYesNoPart
{
    protected override void BackToStart() => Player.RepeatPart();
}

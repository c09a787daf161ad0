using System.Globalization;

namespace Kestova.Camps;

/// <summary>In the end something grows over everything, as the night does.</summary>
public class C9_L14_V1 : IntroModel
{
    public Node? disappear_mask;

    public override IEnumerable<string> Lacks()
    {
        if (disappear_mask is null) yield return "disappear_mask";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void FinishPart()
    {
        Buttons(false);
        Player.ShowDescText("");
        // The last page stays below it.
        Node[frames.Length - 1].Show();
        (disappear_mask!.Opacity, disappear_mask.Active) = (0, true);
        disappear_mask.FadeTo(1, 9).Ease(t => 1 - MathF.Exp(-9 * t)).Then(EndPart);
    }
}

/// <summary>With its second line something happens on each page, which stays until that was seen. The first one begins in silence.</summary>
public class C9_L14_V2 : ToldPages<C9_L14_V2_Data>
{
    protected override Node? Look => Page.s_obj;

    protected override float Rest => 2;

    protected override Steps Tell(Node page)
    {
        Player.ShowDescText("");
        yield return L_idx == 0 ? 2 : .5f;
        yield return Run(Narrate(Page.txt[..1], Page.sound[..1]));
        page.GoesOn();
        yield return Run(Narrate(Page.txt[1..], Page.sound[1..]));
    }
}

public class C9_L14_V3 : IntroModel;

/// <summary>Somebody needs help. The questions come with the next button, and a last line closes the part.</summary>
public class C9_L14_V5 : CardDragPart
{
    /// <summary>The opening lines share the first clip.</summary>
    public string[] startTextList = [];
    public Clip?[] startAudioList = [];

    public string endTextList = "";
    public Clip? endAudioList;

    public override IEnumerable<string> Lacks()
    {
        if (startTextList.Length == 0 || startAudioList.Length == 0) yield return "opening lines and their clip";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        Buttons(false);
        yield return Run(Narrate(startTextList, startAudioList[..1], byLetters: true));
        StartQuiz();
    }

    public override void StartQuiz()
    {
        (_score, _clickWrongCount, questionNum, isStart) = (0, 0, -1, true);
        Buttons(true);
    }

    public override void PreviousQuestion() => Begin(Init());

    public override void Refresh() => Begin(Init());

    public override void FinishPart()
    {
        Close();
        Begin(EndScreen());
    }

    Steps EndScreen()
    {
        // First one sees what has come of the last answer.
        yield return 2;
        Node.Child("customer")?.Show();
        yield return Narrate(endTextList, endAudioList);
        base.FinishPart();
    }
}

/// <summary>Scales with a dial: "rotationIndex" is the needle, and "value" tells the weight.</summary>
public sealed class DialScales : Component
{
    // Five kilos are nearly a whole turn.
    const float DegreesPerGram = .06f;

    public void Write(string weight) => Node["value"].Get<Label>()!.Text = weight;

    /// <summary>The needle turns as far as "250 g" or "4 kg" needs.</summary>
    public void Turn(string weight) => Node["rotationIndex"].TurnTo(-DegreesPerGram * Grams(weight), .8f).Ease(Ease.Back);

    public void Rest()
    {
        Write("0");
        Turn("0 g");
    }

    static float Grams(string weight) => weight.Split(' ') is [var number, var unit]
        ? float.Parse(number, CultureInfo.InvariantCulture) * (unit == "kg" ? 1000 : 1)
        : 0;
}

/// <summary>Things are weighed, one after the other. An answer names the thing, the scales and what they show.</summary>
public class C9_L14_V8 : CardDragPart
{
    public BigQuestion[] bigProblems = [];

    protected override int QuestionCount => bigProblems.Length;

    BigQuestion Big => bigProblems[questionNum];

    public override IEnumerable<string> Lacks()
    {
        if (bigProblems.Any(p => p._questionAudio.FirstOrDefault() is null)) yield return "a clip for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void SplitAnswer()
    {
        if (questionNum >= QuestionCount) return;
        qstr = Big._answer.Split(',');
        dragname = qstr[0];
        if (qstr.Length > 1) dropname = qstr[1];
    }

    public override void PreviousQuestion()
    {
        Ask(Math.Max(0, questionNum - 1));
        SplitAnswer();
    }

    public override void Refresh() => Begin(CurrentQuestion());

    protected override void TellQuestion()
    {
        Player.ShowDescText("");
        Begin(CurrentQuestion());
    }

    // Nothing is taken while somebody speaks.
    public override Steps CurrentQuestion()
    {
        canClick = false;
        Buttons(false);
        UpdateQuestion();
        // What has been weighed stays on the scales until its weight has been told.
        yield return Run(Narrate(Big._questionText[..1], Big._questionAudio[..1]));
        ClearScales();
        yield return Run(Narrate(Big._questionText[1..], Big._questionAudio[1..]));
        canClick = Big._answer != "";
        Buttons(!canClick);
    }

    void UpdateQuestion()
    {
        Node.Child("QuizPanel")?.Children.ShowOnly(questionNum);
        Node.Child("ButtonPanel")?.Active = Big._answer != "";
    }

    void ClearScales()
    {
        if (Big._answer == "") return;
        Node["Scale"].Get<DialScales>()!.Rest();
        foreach (var slot in slotItemList) slot.Children.ShowOnly(-1);
        foreach (var thing in dragItemList)
        {
            thing.Show();
            thing.Get<DragItem>()!.PutBack();
        }
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        Player.PlayRightClickClip();
        var scales = t.Above<DialScales>()!;
        scales.Write(qstr[2]);
        scales.Turn(qstr[2]);
        yield return 2;
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        t.Child("wrong").Flash(this, 1);
        yield break;
    }
}

/// <summary>First something is weighed, and then its price is tapped. An answer names the thing, the scales, what they show, and the price.</summary>
public class C9_L14_V9 : CardDragPart
{
    /// <summary>The weight is known, and a price is expected.</summary>
    [NotStored] public bool isPriceState;

    protected override int Points => 125;

    DialScales Scales => Node["Scale"].Get<DialScales>()!;

    protected override bool? IsRight(Node choice) => choice.Parent?.Name == "Buttons" ? isPriceState && choice.Name == qstr[3] : null;

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "Items", "Buttons", "Scale" })
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
        if (problems.Any(p => p._answer.Split(',').Length != 4)) yield return "a thing, a place, a weight and a price for each answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        foreach (var item in Node["Items"].Children)
        {
            item.Show();
            yield return .1f;
        }
        yield return Run(base.Init());
    }

    protected override void TellQuestion()
    {
        Scales.Rest();
        Node["Scale"]["slot"].Children.ShowOnly(-1);
        Node["Items"].Show();
        Node["Buttons"].Hide();
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        var mine = Round;
        canClick = false;
        Log.Info("Click Right");
        Player.PlayRightClickClip();
        Scales.Turn(qstr[2]);
        yield return 1;
        if (mine != Round) yield break;
        Scales.Write(qstr[2]);
        isPriceState = true;
        // Now it's their turn.
        var prices = Node["Buttons"];
        Node["Items"].Hide();
        prices.Show();
        prices.SwellTo(.06f, .2f).Then(() => prices.SwellTo(0, .2f));
    }

    public void OnPriceButtonClick(string str)
    {
        if (!isPriceState) return;
        isPriceState = false;
        if (str == qstr[3])
        {
            Run(CorrectAnswer());
            return;
        }
        Node["Buttons"][str].ShakeHead();
        NextQuestion();
    }
}

/// <summary>What it costs and what it weighs.</summary>
public class C9_L14_V6 : AnswerInSteps<C9_L14_V6_Data>
{
    // Prices are spelled in the end, whatever their buttons show.
    static readonly Dictionary<int, string> spelled = new()
    {
        [0] = "five dollars and fifty cents.",
        [3] = "two dollars and seventy-five cents.",
        [8] = "two dollars and sixty cents.",
    };

    protected override Column Place(int words) => words <= 4 ? new(.62f, .92f, .36f, .12f * words) : new(.62f, .92f, .18f, .76f);

    protected override string LastWord => spelled.GetValueOrDefault(Page.answer[2], base.LastWord);

    protected override Steps AskQuestion()
    {
        Player.ShowDescText("");
        yield return 1;
        yield return Narrate(Page.question, Page.sound);
        Offer(Page.text);
    }

    // What comes of an answer is seen for a while after it was told.
    public override Steps Final()
    {
        for (var telling = base.Final(); telling.MoveNext();)
        {
            yield return telling.Current;
            yield return 1.5f;
        }
    }
}

/// <summary>The last thing stays for good, and in a loop the others take turns beside it.</summary>
public class C9_L14_V2_S : TakesTurns
{
    protected override void Turn(int k)
    {
        if (k > 0) s_objs[k - 1].Hide();
        s_objs[k].Show();
    }
}

/// <summary>The same, and the last thing has a time of its own.</summary>
public sealed class C9_L14_V2_S_run : C9_L14_V2_S
{
    protected override bool LastWaits => true;
}

public sealed class C9_L14_V2_Data : LinedPage;

public sealed class C9_L14_V6_Data : AskedWordRows;

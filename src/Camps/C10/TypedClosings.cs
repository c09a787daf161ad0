namespace Kestova.Camps;

/// <summary>The answer is typed, exactly as it is written, and handed in.</summary>
public abstract class TypedAnswer : CardQuizPart
{
    public InputField? value_input;

    /// <summary>The sign for a wrong answer.</summary>
    public Node? _imgWrong;

    public override IEnumerable<string> Lacks()
    {
        if (value_input is null || _imgWrong is null) yield return "a field, and a wrong sign";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        value_input!.Submitted.Add(_ => Submit());
        base.OnStart();
    }

    protected override void TellQuestion()
    {
        value_input!.Text = "";
        base.TellQuestion();
    }

    protected virtual bool IsRight => value_input!.Text == Current?._answer;

    public abstract void Submit();
}

/// <summary>Two sellers ask five questions each, and what belongs to each of them shows with them. Right and wrong answers have their own lines.</summary>
public class C10_L19_V9 : TypedAnswer
{
    const int Each = 5;

    /// <summary>For each seller the place, the seller, and the button that hands in.</summary>
    public Node[] BtnGroup = [];

    public override IEnumerable<string> Lacks()
    {
        if (BtnGroup.Length != 2) yield return "two sellers";
        if (problems.Any(p => p._extraAudio is null || p._wrongAudio is null)) yield return "two replies for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        BtnGroup.ShowOnly(questionNum / Each);
        value_input!.Text = "";
        Narrate(Current!._questionText, Current._questionAudio);
    }

    public override void Submit() => BtnSubmitClicked();

    // Nobody answers while somebody speaks.
    public void BtnSubmitClicked()
    {
        if (!canClick || _audioSource.IsPlaying || Current is null) return;
        Run(IsRight ? ExtraQuestion() : PlayWrong());
    }

    public override Steps ExtraQuestion()
    {
        Close();
        var mine = Round;
        Player.PlayRightClickClip();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) Run(CorrectAnswer());
    }

    public Steps PlayWrong()
    {
        var mine = Round;
        _imgWrong.Pulse();
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        if (mine != Round) yield break;
        WrongAnswer();
        if (mine == Round) Narrate(Current._questionText, Current._questionAudio);
    }
}

/// <summary>A wrong answer is taken back, as often as it takes.</summary>
public class C10_L21_V9 : TypedAnswer
{
    public override void Submit() => OnButtonClick(0);

    public void OnButtonClick(int _)
    {
        if (!canClick || Current is null) return;
        if (IsRight) Run(CorrectAnswer());
        else WrongAnswer();
    }

    public override Steps CorrectAnswer()
    {
        Player.PlayRightClickClip();
        return base.CorrectAnswer();
    }

    public override void WrongAnswer()
    {
        value_input!.Text = "";
        Player.PlayWrongClickClip();
        _imgWrong.Pulse();
    }
}

static class TypedClosings
{
    public const float Middle = 205;

    /// <summary>Questions with their pictures, and a line to write on.</summary>
    public static Node Of(TypedAnswer part,
        Place place, Grows grows, IEnumerable<Node> around,
        params IReadOnlyList<(Question Asked, Node Page)> questions)
    {
        part.problems = [.. questions.Select(q => q.Asked)];
        var line = TypingLine(out var field, Middle - 140, -215, 860, 14);
        var send = TextButton("send", "OK", Middle + 450, -215, 240, 150, Color.Green, part.Submit).With(WrongSign(150));
        (part.value_input, part._imgWrong) = (field, send["wrong"]);
        return WithCounter(On(place, Scene(part,
        [
            .. around,
            AskedCards.Seen(questions.Select(q => Panel("picture", Middle, 150, 884, 506, Color.White, new Springy(), Photo(q.Page, 0, 0, 860)))),
            line,
            send,
        ])), part, grows);
    }
}

namespace Kestova.Camps;

/// <summary>Each question has a picture and a second line, which is heard again after a wrong card.</summary>
public class C12_L01_V3 : PicturedCards
{
    public override Steps ClickedRight(Node t)
    {
        obj[questionNum].Child("then")?.Show();
        return base.ClickedRight(t);
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign2(t.Child("wrong"));
        yield return 1;
        if (mine != Round) yield break;
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) WrongAnswer();
    }
}

/// <summary>Yes or no, in two groups. Each begins with a line that wants no answer, and every right answer is explained.</summary>
public class C12_L01_V4 : CardQuizPart
{
    const int SecondGroup = 4;

    /// <summary>What each line says.</summary>
    public Node[] obj = [];

    public override IEnumerable<string> Lacks()
    {
        if (obj.Length < problems.Length) yield return "a picture in obj for each line";
        if (Node.Child("yes") is null || Node.Child("no") is null) yield return "\"yes\" and \"no\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        var isTold = questionNum is 0 or SecondGroup;
        foreach (var answer in new[] { "yes", "no" }) Node[answer].Active = !isTold;
        obj.ShowOnly(questionNum);
        if (isTold) Begin(HandleAutoLoad());
        else Narrate(Current!._questionText, Current._questionAudio);
    }

    public Steps HandleAutoLoad()
    {
        canClick = false;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Player.PlayRightClickClip();
        obj[questionNum].Child("then")?.Show();
        return Confirm(t["right"], () => Narrate(Current!._extraQuestion, Current._extraAudio));
    }

    public override Steps ClickWrong(Node t) => Explain(t, (Current!._questionText, Current._questionAudio));
}

/// <summary>
/// Two sentences about each picture. The first one takes a card of the first group, the second one a card of the second; only one group is there at a time.
/// </summary>
public class C12_L01_V7 : CardQuizPart
{
    const int Pair = 2;

    /// <summary>The pictures.</summary>
    public Node[] obj = [];

    Node Blank(int number) => Node["txt"][number * 2 + 1];

    public override IEnumerable<string> Lacks()
    {
        if (obj.Length * Pair < problems.Length) yield return "a picture for each two questions";
        if (Node.Child("btn")?.Children.Count != Pair) yield return "two groups of cards in \"btn\"";
        if (Node.Child("txt")?.Children.Count != 2 * Pair) yield return "two sentences with their blanks in \"txt\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        var now = questionNum % Pair;
        foreach (var (i, group) in Node["btn"].Children.Index()) group.Active = i == now;
        obj.ShowOnly(questionNum / Pair);
        for (var i = now; i < Pair; i++) Write(Blank(i), "");
        Run(lightup(Blank(now)));
        base.TellQuestion();
    }

    static void Write(Node blank, string word)
    {
        blank["txt"].Get<Label>()!.Text = word;
        blank[0].Active = word == "";
        blank[1].Active = word != "";
    }

    public Steps lightup(Node t)
    {
        t["light"].Show();
        yield return .5f;
        t["light"].Hide();
    }

    public override Steps ClickedRight(Node t)
    {
        Write(Blank(questionNum % Pair), t.Get<CardIdentifier>()!._description ?? "");
        if (questionNum % Pair == Pair - 1) obj[questionNum / Pair].Child("then")?.Show();
        return base.ClickedRight(t);
    }
}

/// <summary>Right cards build something together, and in the end it goes. An opening line comes first, and the child goes on when it likes.</summary>
public class C12_L01_V8 : PicturedCards
{
    const float Flight = 3;

    protected override void TellQuestion()
    {
        base.TellQuestion();
        if (questionNum > 0) return;
        canClick = false;
        Begin(Init_Screen());
    }

    public Steps Init_Screen()
    {
        yield return Narrate(Current!._questionText, Current._questionAudio);
        Buttons(true);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        obj[questionNum]["then"].Show();
        var isLast = questionNum == problems.Length - 1;
        if (isLast) foreach (var card in cardTransList) card.Hide();
        yield return Praise(t);
        if (isLast) yield return Flight;
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }
}

/// <summary>The child reads a sentence about each picture, and hears it when its gap is filled.</summary>
public abstract class ReadGaps : GapCards
{
    protected override void TellQuestion()
    {
        Player.ShowDescText("");
        obj.ShowOnly(questionNum);
        Node["txt"].Children.ShowOnly(questionNum);
        Line["gap"]["text"].Get<Label>()!.Text = "";
        Run(lightup(Line["gap"]));
    }

    public Steps lightup(Node t)
    {
        t.Zoom = 1.04f;
        yield return .5f;
        t.Zoom = 1;
    }
}

public class C12_L01_V9 : ReadGaps;

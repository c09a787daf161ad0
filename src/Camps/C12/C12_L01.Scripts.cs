namespace Kestova.Camps;

/// <summary>A grid of pictures, each with a line to write its word on and a button to hand it in. Nothing is asked aloud.</summary>
public class C12_L01_V2 : InputFieldPart
{
    const float Left = .1f, Width = .8f, Top = .8f, Height = .6f;

    public int row, column;

    /// <summary>The pictures, row by row, and the word that each wants.</summary>
    public Node[] obj = [];
    public string[] problems = [];

    /// <summary>What is left of each word, and what is heard when it is whole.</summary>
    public string[] gaps = [];
    public Question[] replies = [];

    /// <summary>Copied for each picture, and where the copies go.</summary>
    public Node? m_btn, m_inputField, s_parent;

    [NotStored] public Node[] submit = [], lineEdit = [];

    /// <summary>How many words are right.</summary>
    [NotStored] public int cnt;

    public override IEnumerable<string> Lacks()
    {
        if (m_btn?.Get<C_Btn_Submit>() is null || m_inputField?.Below<InputField>() is null || s_parent is null) yield return "a button and a line to copy, and a place for them";
        if (new[] { obj.Length, problems.Length, gaps.Length, replies.Length }.Min() < row * column) yield return "a picture, its word, what is left of it and a reply for each place of the grid";
    }

    public override void Init_Screen()
    {
        Player.ShowDescText("");
        Buttons(false);
        (submit, lineEdit) = (new Node[obj.Length], new Node[obj.Length]);
        for (var k = 0; k < row * column; k++)
        {
            var (i, j) = (k / column, k % column);
            var top = Top - Height * i / row;
            Put(obj[k], j, top - .3f / row, top);
            Put(lineEdit[k] = m_inputField!.Copy(s_parent!), j, top - .48f / row, top - .3f / row);
            Put(submit[k] = m_btn!.Copy(s_parent!), j, top - .6f / row, top - .48f / row);
            var field = lineEdit[k].Below<InputField>()!;
            field.Hint = gaps[k];
            var button = submit[k].Get<C_Btn_Submit>()!;
            (button.idx, button.lineEdit) = (k, [field.Node]);
            foreach (var piece in new[] { obj[k], lineEdit[k], submit[k] }) piece.Show();
        }
    }

    void Put(Node piece, int j, float bottom, float top)
    {
        (piece.AnchorMin, piece.AnchorMax) = (new(Left + Width * j / column, bottom), new(Left + Width * (j + 1) / column, top));
        (piece.Position, piece.Size) = (Vector2.Zero, Vector2.Zero);
    }

    protected override string? Expects(InputField field) => problems.ElementAtOrDefault(Array.FindIndex(lineEdit, line => line.Below<InputField>() == field));

    public override void OnClick_Submit_Btn()
    {
        var button = submit[idx];
        // What is right already doesn't count again.
        if (button.Get<Button>() is not { Interactable: true } open) return;
        if (temp[0] != problems[idx])
        {
            button.Get<C_Btn_Submit>()!.Wrong_Disappear();
            return;
        }
        open.Interactable = false;
        lineEdit[idx].Below<InputField>()!.Interactable = false;
        button.Opacity = .4f;
        cnt++;
        Run(Admire(obj[idx], replies[idx]));
    }

    /// <summary>It fills the stage, and somebody in it is glad.</summary>
    Steps Admire(Node cell, Question reply)
    {
        const float seconds = .35f;
        var picture = cell["picture"];
        var (home, size) = (picture.Position, picture.Scale.X);
        cell.ToFront();
        // The lines lie above all pictures.
        s_parent!.Hide();
        picture["page"]["then"].Show();
        picture.ScaleTo(1.04f, seconds).Ease(Ease.InOut);
        picture.MoveWorldTo(new Vector2(World.Width, World.Height) / 2, seconds).Ease(Ease.InOut);
        Narrate(reply._questionText, reply._questionAudio);
        yield return HeardOut(2.5f);
        if (cnt == problems.Length)
        {
            EndPart();
            yield break;
        }
        Player.ShowDescText("");
        picture.ScaleTo(size, seconds).Ease(Ease.InOut);
        yield return picture.MoveTo(home, seconds).Ease(Ease.InOut);
        s_parent.Show();
    }
}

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

/// <summary>Right cards build something together. An opening line comes first, and the child goes on when it likes.</summary>
public class C12_L01_V8 : CardQuizPart
{
    const float Flight = 3;

    /// <summary>How it looks after so many right cards. Its "next", if there is one, comes with the next question.</summary>
    public Node[] obj = [];

    public override IEnumerable<string> Lacks()
    {
        if (obj.Length < problems.Length) yield return "a stage in obj for each question";
        if (Node.Child("rocket") is null) yield return "\"rocket\", which goes in the end";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        if (questionNum > 0)
        {
            Reach(questionNum - 1, isNext: true);
            base.TellQuestion();
            return;
        }
        Reach(0);
        canClick = false;
        Begin(Init_Screen());
    }

    void Reach(int stage, bool isNext = false)
    {
        obj[stage].Child("next")?.Active = isNext;
        obj.ShowOnly(stage);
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
        yield return Praise(t);
        Reach(questionNum);
        if (questionNum == problems.Length - 1)
        {
            Node["rocket"].Hide();
            foreach (var card in cardTransList) card.Hide();
            yield return Flight;
        }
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

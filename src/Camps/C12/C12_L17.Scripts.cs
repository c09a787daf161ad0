namespace Kestova.Camps;

/// <summary>A right answer scores and leads on at once. After a wrong one the question comes again.</summary>
public class C12_L17_V2 : ToldThenButtons
{
    protected override Steps Right(Node t)
    {
        Close();
        t["right"].Show();
        // Long enough to see what they do with it.
        yield return 2.2f;
        t["right"].Hide();
        AddPoints();
        NextQuestion();
    }

    protected override Steps Wrong(Node t)
    {
        canClick = false;
        ShowWrongSign2(t["wrong"]);
        yield return .5f;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        canClick = true;
    }
}

/// <summary>The first questions are about two friends. From the sixth on there are other buttons, and a right answer is only marked.</summary>
public class C12_L17_V7 : TalkThenAskedAgain
{
    const int Others = 5;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("ButtonPanel")?.Children.Count < 3) yield return "two buttons and a group of others in \"ButtonPanel\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdateQuestion()
    {
        base.UpdateQuestion();
        var buttons = Node["ButtonPanel"].Children;
        (buttons[0].Active, buttons[1].Active, buttons[2].Active) = (questionNum < Others, questionNum < Others, questionNum >= Others);
    }

    protected override Steps ClickedRight(Node btn) => questionNum < Others ? base.ClickedRight(btn) : Marked(btn, "right", 2);

    protected override Steps ClickedWrong(Node btn) => questionNum < Others ? base.ClickedWrong(btn) : Marked(btn, "wrong", 1);

    Steps Marked(Node btn, string mark, float seconds)
    {
        btn[mark].Show();
        yield return seconds;
        btn[mark].Hide();
        if (mark == "right") Answered(btn);
        else Missed();
    }
}

/// <summary>Two cards belong to each question, which is only written. When both are found, it is told.</summary>
public class C12_L17_V5 : TwoTapPart
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Questions")?.Children.Count < problems.Length) yield return "something written in \"Questions\" for each of them";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Player.ShowDescText("");
        Node["Questions"].Children.ShowOnly(questionNum);
    }

    protected override void Complete(Node card)
    {
        Close();
        card["right"].Show();
        Run(RightAnswer());
    }

    public Steps RightAnswer()
    {
        // Whoever has waited for them takes both.
        foreach (var takes in Node["Questions"][questionNum].AllBelow<Consequence>().ToArray()) takes.Node.Show();
        yield return Narrate(Current!._questionText, Current._questionAudio);
        Run(CorrectAnswer());
    }
}

/// <summary>What friends tell before the quiz.</summary>
public class C12_L17_V6_Intro : TellsFirst;

/// <summary>Two cards together are the answer, which is then seen and heard. Nothing is scored.</summary>
public class C12_L17_V6 : TwoTapPart
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("answers")?.Children.Count < problems.Length) yield return "a picture of each answer in \"answers\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion() => Narrate(Current!._questionText, Current._questionAudio);

    protected override void Complete(Node card)
    {
        Close();
        card["right"].Show();
        Run(RightAnswer());
    }

    public Steps RightAnswer()
    {
        var shown = Node["answers"][questionNum];
        Player.PlayRightClickClip();
        yield return .8f;
        shown.Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        yield return .5f;
        shown.Hide();
        NextQuestion();
    }
}

/// <summary>A crossword. A word's picture tells its clue and shows where it belongs; letters may come in any order.</summary>
public class C12_L17_V8 : CardDragPart, ISpelling
{
    /// <summary>So many letters are right.</summary>
    public int stat;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(slotItemList.Without("right", "light"));

    protected override bool HasPointer => false;

    public bool Wants(Node card, Node place) => place.Child("right")?.Active == false
        && problems.Any(p => p._answer == $"{card.Get<CardIdentifier>()?._identifier},{place.Get<CardIdentifier>()?._identifier}");

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, FreeDragSlot>(cardList, cards, dtype);

    public override Steps Init()
    {
        isStart = canClick = true;
        yield break;
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        dragt.Show();
        if (dropt["right"].Active) yield break;
        dropt["right"].Show();
        Player.PlayRightClickClip();
        if (++stat < problems.Length) yield break;
        yield return 1.5f;
        FinishPart();
    }

    /// <summary>A word's button shows its picture, its clue and its place.</summary>
    public void buttonCallBack(Node t)
    {
        var word = t.Get<V8_Button>()!;
        t["right"].Flash(this, .25f);
        Node["pictures"].Children.ShowOnly(word.number);
        foreach (var cell in slotItemList) cell["light"].Active = word.cells.Contains(cell);
        Player.Asking.GoOn();
        Narrate(word.clue, word.sound);
    }
}

/// <summary>What a button of the crossword knows about its word.</summary>
public sealed class V8_Button : Component
{
    public int number;
    public Node[] cells = [];
    public string clue = "";
    public Clip? sound;
}

/// <summary>Lies on the picture of a crossword's word. Its boxes are large, and only its letters are there. When all of them are home, the picture goes on, and the next word has its turn.</summary>
public sealed class WordOfCrossword : Component
{
    const float Step = 112, Right = -88;

    public Node? button, next;

    /// <summary>The letters' homes.</summary>
    public Node[] letters = [];

    bool isTold, isWhole;

    protected override void OnFrame()
    {
        var part = Node.Above<C12_L17_V8>()!;
        var mine = button!.Get<V8_Button>()!.cells;
        foreach (var cell in part.slotItemList) (cell.Zoom, cell.Opacity) = mine.Contains(cell) ? (1.04f, 1) : (.94f, .8f);
        Node[] needed = [.. letters.Where(letter => button.Name.Contains(letter[0].Name, StringComparison.Ordinal))];
        foreach (var letter in letters) letter.Active = needed.Contains(letter);
        // Long words have their letters in two columns.
        var rows = needed.Length > 6 ? (needed.Length + 1) / 2 : needed.Length;
        foreach (var (i, letter) in needed.Index()) letter.Position = new(Right - i / rows * Step, ((rows - 1) / 2f - i % rows) * Step + 85);
        // Nobody has chosen the first word.
        if (!isTold && part.isStart)
        {
            isTold = true;
            if (!mine[0]["light"].Active) part.buttonCallBack(button);
        }
        if (isWhole || !mine.All(cell => cell["right"].Active)) return;
        isWhole = true;
        foreach (var then in Node.AllBelow<Consequence>().ToArray()) then.Node.Show();
        part.Run(GoOn(part));
    }

    Steps GoOn(C12_L17_V8 part)
    {
        yield return 2.5f;
        while (part._audioSource.IsPlaying) yield return Wait.Frame;
        if (next is not null && Node.Active) part.buttonCallBack(next);
    }
}

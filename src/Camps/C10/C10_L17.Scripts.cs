namespace Kestova.Camps;

/// <summary>Sections are told first, the children of "Main"; the next button leads through them. Statements follow, which are true or not.</summary>
public class C10_L17_V2 : YesNoTapPart
{
    Node Main => Node["Main"];

    public override IEnumerable<string> Lacks()
    {
        if (contentList.Length == 0 || Node.Child("Main")?.Children.Count != contentList.Length) yield return "a child of \"Main\" for each section";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        Main.Children.ShowOnly(_contentIndex);
        yield return Narrate(contentList[_contentIndex], clipList[_contentIndex]);
        _contentIndex++;
        yield return .3f;
        if (_contentIndex < contentList.Length)
        {
            Buttons(true);
            yield break;
        }
        yield return 1;
        Main.Children.ShowOnly(-1);
        Run(EndTutorial());
    }

    // The next section has its number already while the buttons wait.
    public override void Leaf(int by)
    {
        if (IsAsking)
        {
            AskAgain();
            return;
        }
        Buttons(false);
        _contentIndex = Math.Max(0, _contentIndex + by - 1);
        Begin(StartTutorial());
    }
}

/// <summary>
/// Sentences of three words, which are tapped in their order. "btn" holds the cards for each place, "input" the places, and "pictures" a picture for each card
/// of the last place, to be seen when the sentence is ready.
/// </summary>
public class C10_L17_V3 : CardQuizPart
{
    const int Words = 3;

    /// <summary>The words of the present sentence, and how many of them are there.</summary>
    [NotStored] public string[] qstr = [];
    [NotStored] public int _rightCount;

    protected Node Place(int word) => Node["input"][word];

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "btn", "input" })
            if (Node.Child(name)?.Children.Count != Words) yield return $"a child \"{name}\" with three children";
        if (Node.Child("pictures")?.Children.Count != Node.Child("btn")?.Child(Words - 1)?.Children.Count) yield return "a picture for each last word";
        if (problems.Any(p => p._answer.Split(',').Length != Words)) yield return "three words in each answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        (qstr, _rightCount) = (Current!._answer.Split(','), 0);
        Node["btn"].Children.ShowOnly(0);
        Node["pictures"].Children.ShowOnly(-1);
        for (var word = 0; word < Words; word++) Place(word)["text"].Get<Label>()!.Text = "";
        base.TellQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        if (card._identifier == qstr[_rightCount]) Run(ClickedRight(card.Node));
        else Run(ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        canClick = false;
        var (mine, card) = (Round, t.Get<CardIdentifier>()!);
        Place(_rightCount)["text"].Get<Label>()!.Text = card._identifier;
        if (card._rightaudio is null) Player.PlayRightClickClip();
        else yield return Narrate(card._rightdescription, card._rightaudio);
        if (mine != Round) yield break;
        if (++_rightCount == Words)
        {
            Close();
            Node["pictures"][t.Index].Show();
            yield return Say(string.Join(' ', qstr));
            Run(CorrectAnswer());
            yield break;
        }
        canClick = true;
        Node["btn"].Children.ShowOnly(_rightCount);
        Beckon(Place(_rightCount));
    }

    /// <summary>Shows where the next word goes.</summary>
    protected virtual void Beckon(Node place)
    {
        place.Zoom = .7f;
        place.ScaleTo(1, .25f);
    }

    public override void FinishPart() => this.FlyThrough(base.FinishPart);
}

/// <summary>The stage comes from far away, and each place has a "marker" while it waits for its word.</summary>
public class C10_L17_V4 : C10_L17_V3
{
    public override IEnumerable<string> Lacks() => base.Lacks().Concat((Node.Child("input")?.Children ?? []).Without("marker"));

    protected override void OnStart()
    {
        Node.Zoom = 3;
        Node.ScaleTo(1, 1).Then(base.OnStart);
    }

    protected override void TellQuestion()
    {
        base.TellQuestion();
        Beckon(Place(0));
    }

    protected override void Beckon(Node place) => Node["input"].Children.Select(p => p["marker"]).ShowOnly(place.Index);

    public override Steps ClickedRight(Node t)
    {
        Place(_rightCount)["marker"].Hide();
        return base.ClickedRight(t);
    }
}

/// <summary>
/// Something is built: each right answer brings its next look, while "table" is at work.
/// The last question is a goodbye and wants no answer; before it "rocket" leaves.
/// </summary>
public class C10_L17_V6 : CardQuizPart
{
    const float Goodbye = 8;

    /// <summary>How it looks before each answer, and in the end.</summary>
    public Node[] obj = [];

    bool IsOver => questionNum == problems.Length - 1;

    public override IEnumerable<string> Lacks()
    {
        if (obj.Length < problems.Length) yield return "something in obj for each question";
        if (Node.Child("table") is null || Node.Child("rocket") is null) yield return "\"table\" and \"rocket\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        obj.ShowOnly(questionNum);
        Node["table"].Hide();
        base.TellQuestion();
        if (!IsOver) return;
        Close();
        Begin(Leave());
    }

    Steps Leave()
    {
        yield return Goodbye;
        FinishPart();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        Node["table"].Show();
        yield return Narrate(t.Get<CardIdentifier>()!._rightdescription, t.Get<CardIdentifier>()!._rightaudio);
        t["right"].Hide();
        if (mine != Round) yield break;
        obj.ShowOnly(questionNum + 1);
        if (questionNum == problems.Length - 2)
        {
            Node["rocket"].Show();
            yield return 3;
        }
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>Each question wants two words, which are typed and handed in together. The first one is only told.</summary>
public class C10_L17_V7 : ToldOpenings
{
    /// <summary>What is typed into, and what is pressed when both words are there.</summary>
    public Node[] input_group = [];
    public Node? submit;

    /// <summary>A picture for each question.</summary>
    public Node[] obj = [];

    [NotStored] public string[] answer_values = [];

    protected override string? Expects(InputField field) => Current?._answer.Split(',').ElementAtOrDefault(Array.IndexOf(Fields, field));

    InputField[] Fields => [.. input_group.Select(line => line.Below<InputField>()!)];

    public override IEnumerable<string> Lacks()
    {
        if (input_group.Length != 2 || input_group.Any(line => line.Below<InputField>() is null)) yield return "two lines to type in";
        if (submit?.Child("wrong") is null) yield return "a button to hand in, with a wrong sign";
        if (problems.Skip(1).Any(p => p._answer.Split(',').Length != 2)) yield return "two words in each answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override bool IsTold(int question) => question == 0;

    protected override void TellQuestion()
    {
        obj.ShowOnly(questionNum);
        answer_values = Current!._answer.Split(',');
        // Big and small would fit as well as wide and narrow, so each line tells its first letter.
        foreach (var (field, word) in Fields.Zip(answer_values)) (field.Text, field.Hint, field.Interactable, field.Color) = ("", word is [var first, ..] ? $"{first} …" : "", true, Color.Ink);
        base.TellQuestion();
    }

    /// <summary>The enter key hands in, too, once both lines say something.</summary>
    public void OnEnter(string typed)
    {
        if (Fields.All(field => field.Text.Length > 0)) BtnSubmitClicked();
    }

    public void BtnSubmitClicked()
    {
        if (questionNum < 1 || Current is null) return;
        InputField[] right = [.. Fields.Where((field, i) => field.Text.Trim().Equals(answer_values[i], StringComparison.OrdinalIgnoreCase))];
        if (right.Length == Fields.Length)
        {
            NextQuestion();
            return;
        }
        // A right word stays, and only the other one has to be found.
        foreach (var field in right) (field.Interactable, field.Color) = (false, Color.Green.Darker(.3f));
        Run(ClickWrong(submit!));
    }
}

/// <summary>Words come with their opposites, pair by pair. Then the child chooses a word and taps its opposite, until all are gone.</summary>
public class C10_L17_V8 : CardQuizPart
{
    public const int Pairs = 9;

    /// <summary>Where both meet when the pair is told. They come from where the scene has put them.</summary>
    public Node[] targetPos = [];

    /// <summary>For each pair the word and its opposite, as they are told.</summary>
    public Node[] _objOrgin = [], _objOpposite = [];

    /// <summary>The words to choose, in the order of the pairs, and what the cards with their opposites are called.</summary>
    public Node[] objarray = [];
    public string[] txt_opposite = [];

    [NotStored] public int answerNum = -1, _rightCount;

    readonly Dictionary<Node, Vector2> homes = [];

    public override IEnumerable<string> Lacks()
    {
        if (new[]
        {
            _objOrgin.Length,
            _objOpposite.Length,
            objarray.Length,
            txt_opposite.Length,
        }.Any(count => count != Pairs) || targetPos.Length != 2) yield return "nine pairs, and two places where they meet";
        if (problems.Length != Pairs + 1) yield return "a line for each pair, and one for the child";
        foreach (var lack in base.Lacks().Concat(objarray.Without("right"))) yield return lack;
    }

    protected override void OnStart()
    {
        foreach (var (i, word) in objarray.Index()) word.Calls(OnButtonClicked, i);
        foreach (var card in _objOrgin.Concat(_objOpposite)) homes[card] = card.Position;
        base.OnStart();
    }

    protected override void TellQuestion()
    {
        canClick = false;
        foreach (var (card, home) in homes)
        {
            card.Position = home;
            card.Hide();
        }
        Begin(questionNum < Pairs ? Tell(_objOrgin[questionNum], _objOpposite[questionNum]) : updateCard());
    }

    Steps Tell(Node word, Node opposite)
    {
        word.Show();
        yield return Narrate(Current!._questionText, Current._questionAudio);
        opposite.Show();
        yield return Narrate(Current._extraQuestion, Current._extraAudio);
        word.MoveTo(targetPos[0], .5f);
        opposite.MoveTo(targetPos[1], .5f);
        yield return 1;
        Buttons(true);
    }

    public override void Refresh()
    {
        Buttons(false);
        Ask(questionNum);
    }

    public override void PreviousQuestion() => Ask(Math.Max(0, questionNum - 1));

    public Steps updateCard()
    {
        Node["pairs"].Show();
        yield return Narrate(Current!._questionText, Current._questionAudio);
        canClick = true;
    }

    public void OnButtonClicked(int word)
    {
        if (!canClick) return;
        answerNum = word;
        objarray.Select(item => item["right"]).ShowOnly(word);
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        if (answerNum < 0 || card._identifier != txt_opposite[answerNum])
        {
            Run(ClickWrong(card.Node));
            return;
        }
        Player.PlayRightClickClip();
        card.Node.Hide();
        objarray[answerNum].Hide();
        answerNum = -1;
        if (++_rightCount == Pairs) FinishPart();
    }
}

/// <summary>
/// Each sentence, a child of "txt", has two gaps and a question for each. "btn" holds the cards for first gaps, and "btn1" those for second ones.
/// "pictures" may show what is asked about, and "planet" what it becomes when both words are there.
/// </summary>
public class C10_L17_V9 : CardQuizPart
{
    bool IsFirst => questionNum % 2 == 0;

    Label Gap(int number) => Node["txt"][questionNum / 2].Children.Where(c => c.Name == "gap").ElementAt(number)["text"].Get<Label>()!;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length % 2 > 0 || Node.Child("txt")?.Children.Count * 2 < problems.Length) yield return "two questions for each sentence in \"txt\"";
        if (Node.Child("btn") is null || Node.Child("btn1") is null) yield return "\"btn\" and \"btn1\" with the cards";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Node["txt"].Children.ShowOnly(questionNum / 2);
        Node.Child("pictures")?.Children.ShowOnly(questionNum / 2);
        Node.Child("planet")?.Children.ShowOnly(-1);
        (Node["btn"].Active, Node["btn1"].Active) = (IsFirst, !IsFirst);
        if (IsFirst) Gap(0).Text = Gap(1).Text = "";
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Gap(questionNum % 2).Text = t.Get<CardIdentifier>()!._identifier;
        if (IsFirst)
        {
            NextQuestion();
            yield break;
        }
        Node.Child("planet")?.Children.ShowOnly(questionNum / 2);
        yield return Run(base.ClickedRight(t));
    }

    // A sentence is left as a whole.
    protected override void GiveUp()
    {
        if (IsFirst) questionNum++;
        base.GiveUp();
    }
}

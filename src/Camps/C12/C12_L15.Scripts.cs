namespace Kestova.Camps;

/// <summary>The words on the buttons change with the questions.</summary>
public class C12_L15_V2 : TalkThenAskedAgain;

/// <summary>Each question wants two written words: "silkworm,leaves". One without an answer is only told, and leads on by itself.</summary>
public class C12_L15_V3 : TalkThenAskedAgain, ICounting
{
    /// <summary>What is written now.</summary>
    public string inputText1 = "", inputText2 = "";

    /// <summary>What the question wants.</summary>
    [NotStored] public string ans1 = "", ans2 = "";

    IEnumerable<string> ICounting.Results => [ans1, ans2];

    public void OnChangeInputValue1(string str) => inputText1 = str;

    public void OnChangeInputValue2(string str) => inputText2 = str;

    public override void UpdateQuestion()
    {
        base.UpdateQuestion();
        var words = Current!._answer.Split(',');
        Node["ButtonPanel"].Active = words.Length > 1;
        (ans1, ans2) = (words[0], words[^1]);
    }

    public override Steps CurrentQuestion()
    {
        yield return Run(base.CurrentQuestion());
        if (Current!._answer == "") NextQuestion();
    }

    /// <summary>The enter key hands in, too, once both words are there.</summary>
    public void OnEnter(Node btn)
    {
        if (inputText1 != "" && inputText2 != "") OnSubmit(btn);
    }

    public override void OnSubmit(Node btn)
    {
        if (canClick && Current is not null) Reply((inputText1, inputText2) == (ans1, ans2) ? ClickedRight(btn) : ClickedWrong(btn));
    }

    protected override Steps ClickedWrong(Node btn)
    {
        btn["wrong"].Show();
        yield return 1;
        btn["wrong"].Hide();
        TryAgain();
    }
}

/// <summary>A card lies there with its back up, and turns over when its word is found.</summary>
public class C12_L15_V5 : ToldThenButtons
{
    /// <summary>What is said to each right answer, and to every wrong one.</summary>
    public string[] ansText = [];
    public Clip?[] ansAudio = [];
    public string wrongtxt = "";
    public Clip? wrong_answer;

    Node Card => Panel["cards"][questionNum];

    public override IEnumerable<string> Lacks()
    {
        if (Panel.Child("cards")?.Children.Count < problems.Length) yield return "a card for each question";
        if (ansText.Length < problems.Length || !ansAudio.Suits(ansText)) yield return "a line for each right answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Panel["cards"].Children.ShowOnly(questionNum);
        base.TellQuestion();
    }

    protected override Steps Right(Node t)
    {
        Close();
        t["right"].Show();
        yield return Run(Card.TurnOver(true));
        yield return Narrate(ansText[questionNum], ansAudio.ElementAtOrDefault(questionNum));
        t["right"].Hide();
        NextQuestion();
    }

    protected override Steps Wrong(Node t)
    {
        canClick = false;
        ShowWrongSign2(t["wrong"]);
        yield return Narrate(wrongtxt, wrong_answer);
        canClick = true;
    }
}

/// <summary>Sections, of which the last is a quiz that ends the part.</summary>
public class C12_L15_V4 : StepByStep<my_data>
{
    public override Steps ShowContent()
    {
        Buttons(false);
        data.Select(step => step.s_obj).ShowOnly(L_idx);
        if (OnlyShows) yield break;
        yield return Run(Lines());
        if (Step.storyMode) Next();
        else Buttons(true);
    }
}

/// <summary>What is told in one section.</summary>
public class my_data : IntrodataJ;

/// <summary>Four lines say what something is like, when and where it was invented, and what for.</summary>
public class C12_L15_V4_quiz : CardQuizPart
{
    /// <summary>Each line has a text for every question.</summary>
    public string[] txt1 = [], txt2 = [], txt3 = [], txt4 = [];
    public Label? static_txt_1, static_txt_2, static_txt_3, static_txt_4;

    (Label? Label, string[] Texts)[] Lines => [(static_txt_1, txt1), (static_txt_2, txt2), (static_txt_3, txt3), (static_txt_4, txt4)];

    public override IEnumerable<string> Lacks()
    {
        if (Lines.Any(l => l.Label is null || l.Texts.Length < problems.Length)) yield return "four lines, each with a text for every question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Buttons(false);
        foreach (var (label, texts) in Lines) label!.Text = texts[questionNum];
        base.TellQuestion();
    }
}

/// <summary>Answers are only marked, without a sound.</summary>
public class IntroBtnQuiz_C12_L15 : ToldThenAsked
{
    public IntroBtnQuiz_C12_L15() => isDefaultWrongAudio = false;

    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        t["right"].Show();
        yield return 1.4f;
        t["right"].Hide();
        CorrectAnswer();
    }
}

/// <summary>A right card leads on, and nothing is counted.</summary>
public class C12_L15_V7 : ToldCards
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        t["right"].Show();
        yield return 1;
        t["right"].Hide();
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign(t["wrong"]);
        yield return 1;
        if (mine == Round && t.Get<CardIdentifier>() is { _wrongaudio: not null } card) yield return Narrate(card._wrongdescription, card._wrongaudio);
    }
}

/// <summary>The same on a ship that mistakes damage. So many sink it.</summary>
public class C12_L15_V8 : ToldCards
{
    /// <summary>Heard when the ship sinks.</summary>
    public Clip? shipDownAudio;

    LeakyShip Ship => Node.Below<LeakyShip>()!;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Below<LeakyShip>() is null) yield return "a ship";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        t["right"].Show();
        yield return 1;
        yield return Praise(t, rings: false);
        t["right"].Hide();
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        Player.PlayWrongClickClip();
        ShowWrongSign2(t["wrong"]);
        yield return .5f;
        if (mine == Round) AddWrongCount();
    }

    void AddWrongCount()
    {
        Ship.Hit();
        if (wrongMaxCount == 0 || Ship.hits != wrongMaxCount) return;
        Close();
        Node["Question"]["Btn"].Hide();
        Narrate(Ships.Sunk, shipDownAudio);
        Ship.Sink();
    }
}

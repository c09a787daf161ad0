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

namespace Kestova.Camps;

/// <summary>The plan of a day is told hour by hour; then its pictures answer.</summary>
public class C8_L04_V7() : SectionsThenCards("intro");

/// <summary>A question in several lines, which one clip says.</summary>
public sealed class C8_L04_V8_Question
{
    public string[] _questionText = [];
    public Clip? _questionAudio;
    public string _answer = "";
    public string? _rightText;
    public Clip? _rightAudio;
}

/// <summary>Each line of a question stays for as long as it takes to say it, and answers are taken meanwhile.</summary>
public class C8_L04_V8 : CardQuizPart
{
    public C8_L04_V8_Question[] questions = [];

    protected override int QuestionCount => questions.Length;

    C8_L04_V8_Question? Asked => questions.ElementAtOrDefault(questionNum);

    protected override bool? IsRight(Node choice) => choice.Get<CardIdentifier>() is { } card ? card._identifier == Asked?._answer : null;

    public override IEnumerable<string> Lacks()
    {
        foreach (var question in questions)
            if (!Array.Exists(cards, c => c._identifier == question._answer)) yield return $"a card \"{question._answer}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        yield return Narrate(Asked?._questionText.FirstOrDefault() ?? "", Asked?._questionAudio);
        Run(EndTutorial());
    }

    protected override void TellQuestion() => Begin(CurrentQuestion());

    public override Steps CurrentQuestion() => Narrate(Asked!._questionText, [Asked._questionAudio], byLetters: true);

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick || Asked is null) return;
        currentCard = card;
        // What was still to be said of the question is over.
        if (IsRight(card.Node) == true) Begin(ClickedRight(card.Node));
        else Run(ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Show();
        yield return Narrate(Asked!._rightText, Asked._rightAudio);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Hide();
    }
}

public class C8_L04_V4() : AskedGrid(-1, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15);

/// <summary>What is answered shows in "schedule" while it is confirmed.</summary>
public class C8_L04_V7_quiz : ButtonQuiz
{
    public override IEnumerable<string> Lacks()
    {
        foreach (var question in problems)
            if (Node.Child("schedule")?.Child(question._answer) is null) yield return $"a child \"{question._answer}\" in \"schedule\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps ClickedRight(Node btn)
    {
        Node["schedule"][btn.Name].Show();
        return base.ClickedRight(btn);
    }

    protected override void Answered(Node btn)
    {
        Node["schedule"][btn.Name].Hide();
        base.Answered(btn);
    }
}

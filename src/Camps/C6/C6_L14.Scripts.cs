namespace Kestova.Camps;

/// <summary>
/// A talk; then the answers are typed, right to the last letter. They count once the question has been asked to its end, and after a mistake it is asked again.
/// </summary>
public class C6_L14_V2 : IntroNextSelectPart
{
    public override void NextQuestion()
    {
        // Nobody should have to rub out the last answer first.
        if (Node.AllBelow<InputField>().FirstOrDefault() is { } line) line.Text = "";
        inputText = "";
        base.NextQuestion();
        canClick = false;
    }

    protected override Steps ClickedRight(Node btn)
    {
        yield return Run(Mark(btn.Child("right")));
        yield return 1;
        var mark = QuizMark;
        mark?.Parent?.Child("wrong")?.Hide();
        mark?.Show();
        yield return Run(Answer(commonAnswer ? 0 : int.Parse(btn.Name), 0));
        mark?.Hide();
        NextQuestion();
    }

    protected override Steps ClickedWrong(Node btn)
    {
        yield return Run(Mark(btn.Child("wrong")));
        yield return Run(Answer(commonAnswer ? 1 : int.Parse(btn.Name), .5f));
        Begin(CurrentQuestion());
    }

    Steps Mark(Node? sign)
    {
        sign?.Show();
        yield return .5f;
        sign?.Hide();
        Node.Child("ButtonPanel")?.Hide();
    }
}

/// <summary>Sentences are told; then they give way to a quiz with a script of its own. The last line of contentList only stands for that.</summary>
public class C6_L14_V6 : GapQuizPart
{
    public override IEnumerable<string> Lacks()
    {
        if (introPanel is null || quizPanel is null) yield return "introPanel and quizPanel";
        if (!clipList.Suits(contentList)) yield return "a clip for each line of contentList";
    }

    public override Steps StartQuiz()
    {
        OpenQuiz();
        yield return .5f;
    }
}

/// <summary>
/// What would you do? Every card gets an answer and leads on, and nothing is scored.
/// What happens then is the child "then" of the question's picture in "scenes".
/// </summary>
public class C6_L14_V7 : PromptedCards
{
    // From this question on a border shows in a quiz without answers.
    const int Bordered = 4;

    protected override void TellQuestion()
    {
        if (!isRightAnswer && questionNum == Bordered) Node.Child(0)?.Child("border")?.Show();
        base.TellQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        Run(card._identifier == Current?._answer ? ClickedRight(card.Node) : ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        var mine = Answered();
        t["right"].Show();
        if (isRightAnswer) yield return Narrate(rightText[questionNum], rightText_audio[questionNum]);
        t["right"].Hide();
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Answered();
        yield return 1;
        if (isRightAnswer && mine == Round) yield return Narrate(wrongText[questionNum], wrongText_audio[questionNum]);
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    int Answered()
    {
        Close();
        Node.Child("scenes")?.Child(questionNum)?.Child("then")?.Show();
        return Round;
    }
}

namespace Kestova.Camps;

/// <summary>Buttons answer these questions, mostly after another activity of the same part. The first reply is for right answers, the second for wrong ones.</summary>
public abstract class ButtonQuiz : IntroNextSelectPart
{
    protected ButtonQuiz() => commonAnswer = true;

    public override IEnumerable<string> Lacks() => base.Lacks().Where(lack => lack != "talks");

    public override Steps Init()
    {
        if (talks.Length > 0) yield return Run(base.Init());
        else NextQuestion();
    }
}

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

/// <summary>Each question has a picture in "images", whose second child takes the place of the first one when it is answered.</summary>
public class C8_L08_V2_quiz : ButtonQuiz
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("images")?.Children.Count(i => i.Children.Count >= 2) != problems.Length)
            yield return "a picture with two children in \"images\" for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdateQuestion()
    {
        base.UpdateQuestion();
        Node["images"].Children.ShowOnly(questionNum);
    }

    protected override Steps ClickedRight(Node btn)
    {
        Node["images"][questionNum].Children.ShowOnly(1);
        return base.ClickedRight(btn);
    }
}

public class C8_L12_V2_quiz : ButtonQuiz;

/// <summary>Nobody reads these questions aloud: they are only seen, and can be answered at once.</summary>
public class C8_L09_V2 : IntroNextSelectPart
{
    public override Steps CurrentQuestion()
    {
        UpdateQuestion();
        canClick = true;
        Player.ShowDescText("");
        yield return .1f;
    }
}

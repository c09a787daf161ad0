namespace Kestova.Camps;

/// <summary>After a right answer the child goes on when it likes.</summary>
public class C12_L09_V2 : LookThenTap
{
    protected override Steps ClickRightItem(int itemIdx)
    {
        Open(false);
        Player.PlayRightClickClip();
        var mark = Answers[itemIdx]["right"];
        mark.Show();
        // Whoever was found may talk on meanwhile.
        Run(Reply());
        yield return 1;
        mark.Hide();
        Buttons(true);
    }

    // The same question again can be answered again.
    public override void Refresh()
    {
        if (IsLooking)
        {
            base.Refresh();
            return;
        }
        Buttons(false);
        Depart();
        Ask(questionNum);
    }
}

/// <summary>Every wrong card says something about itself, and the question comes again.</summary>
public class C12_L09_V3 : LookThenTap
{
    public string[] wrongDescriptions = [];
    public Clip?[] wrongAudios = [];

    public C12_L09_V3() => needRepeatQuizQuestion = true;

    public override IEnumerable<string> Lacks()
    {
        if (wrongDescriptions.Length < Answers.Length || wrongAudios.Length < Answers.Length) yield return "a line for each of its cards";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps ReplyToWrong(int itemIdx)
    {
        yield return Narrate(wrongDescriptions[itemIdx], wrongAudios[itemIdx]);
    }
}

public class C12_L09_V4 : LookThenTap;

public class C12_L09_V5 : LookThenTap;

public class C12_L09_V6 : TwoRightCards;

/// <summary>A till shows how much money the right answer means.</summary>
public class C12_L09_V8 : LookThenTap
{
    /// <summary>What the till says after each answer.</summary>
    public string[] amounts = [];
    public Node? till;

    public override IEnumerable<string> Lacks()
    {
        if (till?.Child("amount") is null || amounts.Length < problems.Length - intersectionNo) yield return "a till, and an amount for each answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps ClickRightItem(int itemIdx)
    {
        till!["amount"].Get<Label>()!.Text = amounts[QuizNum];
        till.Shine();
        Player.PlayRightClickClip();
        return base.ClickRightItem(itemIdx);
    }
}

/// <summary>A sentence comes true as soon as its missing word is found.</summary>
public class C12_L09_V9 : GapCards;

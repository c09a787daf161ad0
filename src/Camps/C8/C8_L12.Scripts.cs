namespace Kestova.Camps;

/// <summary>A number to dial, and what is said by whom. The answer is the row of its keys.</summary>
public sealed class C8_L12_V5_Problem : Question
{
    public string _rightText = "", _wrongText = "";
    public Clip? _rightAudio;
}

/// <summary>Numbers are heard and dialled, key by key. The first children are the people who are called: they answer with their "mouth".</summary>
public class C8_L12_V5 : Part, ILetterTaps
{
    public C8_L12_V5_Problem[] problems = [];

    /// <summary>Who is called now.</summary>
    public int sectionNo;

    public override int Present => sectionNo;

    /// <summary>What has been dialled so far.</summary>
    public Label? tmpPhone;

    public Clip? _tapAudio;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length == 0) yield return "problems";
        if (tmpPhone is null) yield return "tmpPhone";
        foreach (var lack in Node.Children.Take(problems.Length).Without("mouth")) yield return lack;
    }

    protected override void OnStart()
    {
        Buttons(false);
        Run(Init());
    }

    public virtual Steps Init()
    {
        yield return 1.5f;
        PlayContent(sectionNo);
        isStart = true;
    }

    public virtual void PlayContent(int order)
    {
        Node.Child(order)?.Show();
        tmpPhone!.Text = "";
        Narrate(problems[order]._questionText, problems[order]._questionAudio);
    }

    // A key is called by what it dials: "5", or "key 5".
    string With(Node key) => tmpPhone!.Text + key.Name[^1];

    bool IsRight(string dialled) => problems[sectionNo]._answer.StartsWith(dialled, StringComparison.Ordinal);

    bool? ILetterTaps.Wants(Node tapped) => isStart && tapped.Get<Button>() is not null ? IsRight(With(tapped)) : null;

    /// <summary>Only when nobody speaks.</summary>
    public void OnButtonTapped(Node btn)
    {
        if (!isStart || _audioSource.IsPlaying) return;
        var dialled = With(btn);
        Run(IsRight(dialled) ? ClickedRight(btn, dialled) : ClickedWrong(btn));
    }

    Steps ClickedRight(Node btn, string dialled)
    {
        tmpPhone!.Text = dialled;
        btn.Child("right")?.Show();
        World.Play(_tapAudio);
        yield return _tapAudio;
        btn.Child("right")?.Hide();
        var problem = problems[sectionNo];
        if (dialled != problem._answer) yield break;
        isStart = false;
        Node.Child(sectionNo)?.Child("mouth")?.Show();
        yield return Narrate(problem._rightText, problem._rightAudio);
        isStart = true;
        Next();
    }

    Steps ClickedWrong(Node btn)
    {
        tmpPhone!.Text = "";
        btn.Child("wrong")?.Show();
        yield return Narrate(problems[sectionNo]._wrongText, problems[sectionNo]._wrongAudio);
        btn.Child("wrong")?.Hide();
    }

    /// <summary>The player's own button doesn't lead to the next number: only a call does.</summary>
    public new void Next()
    {
        Node.Child(sectionNo)?.Hide();
        if (++sectionNo < problems.Length) PlayContent(sectionNo);
        else
        {
            isStart = false;
            FinishPart();
        }
    }
}

public class C8_L12_V4() : AskedGrid(-1, 8, 10, 1, 2, 5, 4, 7, 12, 0, 3, 18, 17, 9, 19, 6, 14, 15, 13, 11, 16);

/// <summary>Each question has buttons of its own.</summary>
public class C8_L12_V2_quiz : ButtonQuiz
{
    public override void UpdateQuestion()
    {
        base.UpdateQuestion();
        Node["ButtonPanel"].Children.ShowOnly(questionNum);
    }
}

/// <summary>What has been brought lies there again with the next question, so there is always something to choose.</summary>
public abstract class KeepsThings : QuestionDrags
{
    protected override void TellQuestion()
    {
        foreach (var card in dragItemList)
        {
            card.Show();
            card.Get<CardItem>()?.GotoInitPos();
        }
        foreach (var place in slotItemList) place.Child("right")?.Hide();
        base.TellQuestion();
    }
}

/// <summary>What is brought shows in its place while it answers. Places have a child for each thing that belongs there, called like its card.</summary>
public class C8_L12_V3_quiz : KeepsThings
{
    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var mine = Round;
        var thing = dropt.Child(dragt.Name);
        thing?.Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        thing?.Hide();
        if (mine == Round) Run(CorrectAnswer());
    }

    public override void FinishPart()
    {
        Player.ShowDescText("");
        Node["all three"].Show();
        base.FinishPart();
    }
}

/// <summary>What is brought is seen at work while it is told: its place shows the mark "right", and the child that is called like the card.</summary>
public class C8_L12_V8 : KeepsThings
{
    public override IEnumerable<string> Lacks() => base.Lacks().Concat(slotItemList.Without("right"));

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var mine = Round;
        dropt.Child(dragt.Name)?.Show();
        // The second thing is as welcome as the first.
        dropt["right"].Hide();
        dropt["right"].Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        dropt.Child(dragt.Name)?.Hide();
        if (mine == Round) Run(CorrectAnswer());
    }
}

public class C8_L12_V2() : GridThenCards(4);

/// <summary>Holds a page that is told, and what has come of it when a question finds it.</summary>
public sealed class FirstTold : Component
{
    protected override void OnFrame()
    {
        var part = Node.Above<SectionsThenCards>()!;
        Node.Children.ShowOnly(part.sectionNo < part.contentList.Length ? 0 : 1);
    }
}

namespace Kestova.Camps;

/// <summary>A number to dial, and what is said by whom. The answer is the row of its keys.</summary>
public sealed class C8_L12_V5_Problem : Question
{
    public string _rightText = "", _wrongText = "";
    public Clip? _rightAudio;
}

/// <summary>Numbers are heard and dialled, key by key. The first children are the people who are called: they answer with their "mouth".</summary>
public class C8_L12_V5 : Part
{
    public C8_L12_V5_Problem[] problems = [];

    /// <summary>Who is called now.</summary>
    public int sectionNo;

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

    /// <summary>One key at a time, and only when nobody speaks.</summary>
    public void OnButtonTapped(Node btn)
    {
        if (!isStart || _audioSource.IsPlaying) return;
        // A key is called by what it dials: "5", or "key 5".
        var dialled = tmpPhone!.Text + btn.Name[^1];
        Run(problems[sectionNo]._answer.StartsWith(dialled, StringComparison.Ordinal) ? ClickedRight(btn, dialled) : ClickedWrong(btn));
    }

    Steps ClickedRight(Node btn, string dialled)
    {
        tmpPhone!.Text = dialled;
        btn.Child("right")?.Show();
        yield return Narrate(null, _tapAudio);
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

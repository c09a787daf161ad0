namespace Kestova.Camps;

/// <summary>The answer is a number, to be typed. Nothing is counted, and a wrong number only gets a hint.</summary>
public class C10_L18_V7 : QuizPart
{
    /// <summary>Where it is typed.</summary>
    public InputField? value;

    /// <summary>What is said about each right number.</summary>
    public string[] ansText = [];
    public Clip?[] ansAudio = [];

    /// <summary>What is seen while each question is asked.</summary>
    public Node[] obj = [];

    /// <summary>What is seen when the number is right.</summary>
    public Node[] won = [];

    [NotStored] public string submitValue = "";

    public override IEnumerable<string> Lacks()
    {
        if (value is null) yield return "a field for the number";
        if (new[] { ansText.Length, ansAudio.Length, obj.Length, won.Length }.Any(count => count != problems.Length)) yield return "a picture and a reply for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        obj.ShowOnly(questionNum);
        won.ShowOnly(-1);
        value!.Text = "";
        base.TellQuestion();
    }

    /// <summary>The enter key hands in, too.</summary>
    public void OnEnter(string typed) => BtnSubmitClicked();

    // An impatient finger presses again while the reply is heard.
    public void BtnSubmitClicked()
    {
        if (!canClick || Current is null) return;
        submitValue = value!.Text;
        Begin(submitValue == Current._answer ? PlayRightSound() : PlayWrongSound());
    }

    public Steps PlayRightSound()
    {
        Close();
        won[questionNum].Show();
        yield return Narrate(ansText[questionNum], ansAudio[questionNum]);
        NextQuestion();
    }

    public Steps PlayWrongSound()
    {
        canClick = false;
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        value!.Text = "";
        yield return Run(CurrentQuestion());
    }
}

namespace Kestova.Lessons;

/// <summary>Narrated sections, whose "right" marks light up in turn, and then questions answered by tapping buttons.</summary>
public class IntroTapPart : IntroPart
{
    /// <summary>The last section before the questions.</summary>
    public int introSectionCount;

    /// <summary>The name of the right button for each question.</summary>
    public string[] answerList = [];

    public bool isTutorial;

    /// <summary>The child after the last section holds the buttons and shows when the questions begin.</summary>
    public bool isButtonGroup;

    public Clip? wrongAudio, rightAudio;
    public bool isDefaultRightAudio = true, isDefaultWrongAudio = true;

    /// <summary>Do taps on the buttons count now?</summary>
    public bool isCanClick;

    /// <summary>Which answer has its turn, and what the child has reached.</summary>
    public int answerNum, _score, _clickWrongCount;

    // A right answer is on its way to the next question; no late step opens the gate meanwhile.
    bool isAnswered;

    /// <summary>What holds the sections.</summary>
    protected virtual Node Sections => Node;

    protected override Node? Section => Sections.Child(sectionNo);

    /// <summary>What shows that the present section is told.</summary>
    protected virtual Node? Light => Section?.Child("right");

    protected virtual int LastSection => introSectionCount;

    /// <summary>The sections are over. Until the end the buttons are away, and whoever calls them hears the question again.</summary>
    protected virtual bool IsAsking => sectionNo > LastSection;

    protected virtual bool HasContent => sectionNo < contentList.Length || sectionNo < problems.Length;

    public override IEnumerable<string> Lacks()
    {
        if (isButtonGroup && Sections.Child(introSectionCount + 1) is null) yield return "a child with the buttons after its last section";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void Leaf(int by)
    {
        if (IsAsking) AskAgain();
        else if (by == 0) base.Leaf(by);
        else
        {
            Buttons(false);
            Light?.Hide();
            if (by > 0 && sectionNo == LastSection) BeginQuestions();
            else if (sectionNo + by > 0) LightUp(sectionNo + by);
            else BackToStart();
        }
    }

    protected override void Told()
    {
        if (!IsAsking) Buttons(true);
    }

    protected void LightUp(int section)
    {
        sectionNo = section;
        Light?.Show();
        BeginSection();
    }

    /// <summary>The first section again.</summary>
    protected virtual void BackToStart() => Player.RepeatPart();

    /// <summary>The questions follow, or a demonstration that goes on to them by itself.</summary>
    protected virtual void BeginQuestions()
    {
        if (isTutorial)
        {
            Run(StartTutorial());
            return;
        }
        if (isButtonGroup) Sections.Child(sectionNo + 1)?.Show();
        NextQuestion();
    }

    public override void AskAgain()
    {
        if (isCanClick) base.AskAgain();
    }

    /// <summary>Says the section's line again.</summary>
    public override void Repeat()
    {
        Run(AppearRepeatButton());
        Narrate(null, problems.Length > 0 ? problems.ElementAtOrDefault(sectionNo)?._questionAudio : clipList.ElementAtOrDefault(sectionNo));
    }

    public virtual Steps StartTutorial()
    {
        yield return 1;
    }

    public virtual Steps EndTutorial()
    {
        yield return .5f;
    }

    public virtual void buttonCallBack(Node t)
    {
        if (isCanClick) Run(t.Name == answerList.ElementAtOrDefault(answerNum) ? ClickRight(t) : ClickWrong(t));
    }

    public virtual Steps ClickRight(Node t)
    {
        yield return Run(MarkRight(t));
        yield return StageFree;
        isAnswered = false;
        CorrectAnswer();
    }

    /// <summary>The right answer is marked for a second.</summary>
    /// <param name="cut">Its sound ends the line that is being said.</param>
    protected Steps MarkRight(Node t, bool cut = true)
    {
        Close();
        if (rightAudio is not null) Narrate(null, rightAudio, cut: cut);
        t.Child("right")?.Show();
        yield return 1;
        t.Child("right")?.Hide();
    }

    /// <summary>The question is answered: no further tap counts for it.</summary>
    protected void Close() => (isCanClick, isAnswered) = (false, true);

    public virtual void CorrectAnswer()
    {
        _score += 100;
        answerNum++;
        NextQuestion();
    }

    /// <summary>Does the wrong sound end the line that is being said?</summary>
    protected virtual bool CutsWhenWrong => true;

    public virtual Steps ClickWrong(Node t)
    {
        _clickWrongCount++;
        if (wrongAudio is not null) Narrate(null, wrongAudio, cut: CutsWhenWrong);
        ShowWrongSign(t.Child("wrong"));
        yield return Wait.Frame;
        if (!isAnswered) isCanClick = true;
    }

    public virtual void ShowWrongSign(Node? wrongSign)
    {
        if (isDefaultWrongAudio) Player.PlayWrongClickClip();
        wrongSign.Pulse();
    }

    // Never back among the sections: they have no answers.
    public virtual void PreviousQuestion() => Ask(Math.Max(introSectionCount + 1, sectionNo - 1));

    public virtual void NextQuestion() => Ask(sectionNo + 1);

    void Ask(int section)
    {
        _audioSource.Stop();
        _clickWrongCount = 0;
        sectionNo = section;
        (isCanClick, isAnswered) = (HasContent, !HasContent);
        if (HasContent) PlayContent(sectionNo);
        else EndPart();
    }

    public virtual Steps AppearRepeatButton()
    {
        if ((Sections.Child("repeat") ?? Node.Child("repeat")) is not { } button) yield break;
        button.Hide();
        yield return 2;
        button.Show();
    }
}

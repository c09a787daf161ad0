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

    public override IEnumerable<string> Lacks()
    {
        if (isButtonGroup && Node.Child(introSectionCount + 1) is null) yield return "a child with the buttons after its last section";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void Next() => Step(1, NextQuestion);

    public override void Previous() => Step(-1, PreviousQuestion);

    void Step(int by, Action ask)
    {
        Buttons(false);
        Section?.Child("right")?.Hide();
        if (sectionNo == introSectionCount)
        {
            BeginQuestions(ask);
            return;
        }
        sectionNo = Math.Max(0, sectionNo + by);
        if (sectionNo == 0)
        {
            Player.RepeatPart();
            return;
        }
        Section?.Child("right")?.Show();
        PlayContent(sectionNo);
        isStart = true;
    }

    void BeginQuestions(Action ask)
    {
        // A tutorial goes on to the questions by itself.
        if (isTutorial)
        {
            Run(StartTutorial());
            return;
        }
        if (isButtonGroup) Node.Child(sectionNo + 1)?.Show();
        ask();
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
        isCanClick = false;
        isAnswered = true;
        if (rightAudio is not null) Narrate(null, rightAudio);
        t.Child("right")?.Show();
        yield return 1;
        t.Child("right")?.Hide();
        isAnswered = false;
        CorrectAnswer();
    }

    public virtual void CorrectAnswer()
    {
        _score += 100;
        answerNum++;
        NextQuestion();
    }

    public virtual Steps ClickWrong(Node t)
    {
        _clickWrongCount++;
        if (wrongAudio is not null) Narrate(null, wrongAudio);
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
        isCanClick = true;
        _clickWrongCount = 0;
        sectionNo = section;
        if (sectionNo < contentList.Length || sectionNo < problems.Length) PlayContent(sectionNo);
        else EndPart();
    }

    public virtual Steps AppearRepeatButton()
    {
        if (Node.Child("repeat") is not { } button) yield break;
        button.Hide();
        yield return 2;
        button.Show();
    }
}

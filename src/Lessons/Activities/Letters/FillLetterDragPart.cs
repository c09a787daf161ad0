namespace Kestova.Lessons;

/// <summary>Letters to drag into the gaps of words, one a section, while a ship sinks with every wrong one. Each fifth section passes by itself.</summary>
public class FillLetterDragPart : IntroDragPart
{
    /// <summary>The ship: first whole, then after each wrong letter. It comes from where the first one lies to the second one's place.</summary>
    public Node[] StatePane = [];

    [NotStored] public int wrong_count;

    /// <summary>Shows when the ship has sunk.</summary>
    public Node? m_EndPanel;

    public Clip? m_ShipSound;

    const int Sunk = 10;

    /// <summary>What shows a section. Several may share it.</summary>
    protected virtual Node? SectionAt(int section) => Node.Child(section);

    protected override Node? Section => SectionAt(sectionNo);

    /// <summary>Does this section pass by itself when its line is over?</summary>
    protected virtual bool Passes(int section) => section % 5 == 0;

    Delayed? passing;

    public override IEnumerable<string> Lacks()
    {
        if (StatePane.Length < Sunk) yield return $"{Sunk} pictures of its ship";
        if (m_EndPanel is null) yield return "m_EndPanel for when the ship has sunk";
        if (!clipList.Suits(contentList)) yield return "a clip for each line of contentList";
    }

    protected override void OnStart()
    {
        StatePane.ShowOnly(0);
        _audioSource.PlayOnce(m_ShipSound);
        if (StatePane.Length > 1) StatePane[0].MoveTo(StatePane[1], 1);
        Run(Begin());
    }

    Steps Begin()
    {
        yield return m_ShipSound;
        base.OnStart();
    }

    public override void Leaf(int by)
    {
        if (by <= 0 || sectionNo > introSectionCount)
        {
            base.Leaf(0);
            return;
        }
        Buttons(false);
        Section?.Hide();
        if (sectionNo == introSectionCount)
        {
            isStart = false;
            Player.ShowDescText("");
            NextQuestion();
            return;
        }
        sectionNo++;
        Section?.Show();
        Narrate(contentList.ElementAtOrDefault(sectionNo), clipList.ElementAtOrDefault(sectionNo));
        isStart = true;
    }

    public override void NextQuestion()
    {
        passing?.Cancel();
        var next = sectionNo + 1 < Math.Max(contentList.Length, problems.Length) ? SectionAt(sectionNo + 1) : null;
        if (next != Section) Section?.Hide();
        next?.Show();
        base.NextQuestion();
    }

    public override void PlayContent(int order)
    {
        passing?.Cancel();
        var clip = problems.ElementAtOrDefault(sectionNo)?._questionAudio;
        if (clip is not null) base.PlayContent(sectionNo);
        if (sectionNo <= introSectionCount)
        {
            if (clip is null) Narrate(contentList.ElementAtOrDefault(sectionNo), clipList.ElementAtOrDefault(sectionNo));
        }
        else if (Passes(sectionNo))
        {
            // Whatever leads on meanwhile, the next section isn't skipped.
            var mine = sectionNo;
            passing = After(clip?.Length ?? 2, () => { if (mine == sectionNo) NextQuestion(); });
        }
    }

    public override Steps ClickWrong(Node t)
    {
        // Between two words nothing counts.
        if (!isCanClick) yield break;
        _clickWrongCount++;
        if (wrongAudio is not null) Narrate(null, wrongAudio);
        yield return Wait.Frame;
        OnWrong();
        isCanClick = wrong_count < Sunk;
    }

    protected void OnWrong()
    {
        if (wrong_count >= Sunk) return;
        wrong_count++;
        StatePane.ShowOnly(wrong_count < Sunk ? wrong_count : -1);
        if (wrong_count < Sunk) return;
        passing?.Cancel();
        Section?.Hide();
        Buttons(false);
        Player.ShowDescText("");
        m_EndPanel?.Show();
    }

    // For buttons of the end panel.

    public virtual void ReplayLesson() => Player.ReplayLesson();

    public virtual void ReplayQuiz() => Player.ReplayQuiz();
}

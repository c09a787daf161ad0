/*
 * Walks through questions by one index, idx, which picks the texts, the clips and the objects on
 * show. Telling a question switches the control buttons off; a choice locks the three answers,
 * tells its own line and only then switches the controls on. Leaf unlocks the answers and moves
 * idx, until it runs past the data and the part finishes.
 */
namespace Kestova.Lessons;

/// <summary>A question, and three answers that are all welcome.</summary>
public class ThreeAnswerData
{
    public string q_str = "";
    public Clip? q_clip;
    public string a_str_1 = "";
    public Clip? a_clip_1;
    public string a_str_2 = "";
    public Clip? a_clip_2;
    public string a_str_3 = "";
    public Clip? a_clip_3;
}

/// <summary>Asks what the child thinks. Whatever it chooses is said, and then it goes on.</summary>
public class ThreeAnswerSelectionPart : Part
{
    public ThreeAnswerData[] data = [];
    public int idx;

    /// <summary>What shows with each question.</summary>
    public Node[] q_objs = [];

    public Button? btn_1, btn_2, btn_3;

    public override IEnumerable<string> Lacks()
    {
        // Entries are matched by index, so q_objs may be longer than data but not shorter.
        if (q_objs.Length < data.Length) yield return "an entry of q_objs for each question";
        if (btn_1 is null || btn_2 is null || btn_3 is null) yield return "three buttons";
    }

    protected override void OnStart()
    {
        PlayQuestion();
        btn_1?.Clicked.Add(ClickBtn_1);
        btn_2?.Clicked.Add(ClickBtn_2);
        btn_3?.Clicked.Add(ClickBtn_3);
    }

    public virtual void PlayQuestion()
    {
        Buttons(false);
        q_objs.ShowOnly(idx);
        Begin(Told(data[idx].q_str, data[idx].q_clip));
    }

    public virtual void ClickBtn_1() => Answer(data[idx].a_str_1, data[idx].a_clip_1);
    public virtual void ClickBtn_2() => Answer(data[idx].a_str_2, data[idx].a_clip_2);
    public virtual void ClickBtn_3() => Answer(data[idx].a_str_3, data[idx].a_clip_3);

    void Answer(string line, Clip? clip)
    {
        // Locked before the line begins, so that a second tap can't start another answer; only
        // Leaf unlocks them.
        Btns_Disable();
        Begin(Told(line, clip, ShowControlBtns));
    }

    /// <summary>
    /// The follow-up runs once the narration has been waited for. A question passes none, so the
    /// controls stay off until an answer is over.
    /// </summary>
    Steps Told(string line, Clip? clip, Action? then = null)
    {
        yield return Narrate(line, clip);
        then?.Invoke();
    }

    public virtual void ShowControlBtns() => Buttons(true);

    public virtual void Btns_Enable() => Enable(true);

    public virtual void Btns_Disable() => Enable(false);

    void Enable(bool on)
    {
        foreach (var button in new[] { btn_1, btn_2, btn_3 })
            if (button is not null) button.Interactable = on;
    }

    public override void Leaf(int by)
    {
        Btns_Enable();
        // Before the first question there is none: its answer stays.
        if (idx + by < 0) return;
        idx += by;
        // With three questions, a step of 1 from idx 2 gives 3, which ends the part.
        if (idx < data.Length) PlayQuestion();
        else FinishPart();
    }
}

using System.Globalization;

namespace Kestova.Camps;

/// <summary>From one section on each picture, child 0, turns into another one, child 1, while it is told.</summary>
public class C11_L04_V2 : IntroPart
{
    const float Turns = 3;

    public int doubleStart;

    public override IEnumerable<string> Lacks()
    {
        foreach (var section in Node.Children.Take(contentList.Length).Skip(doubleStart))
            if (section.Children.Count < 2) yield return $"two pictures in \"{section.Name}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (problems.Length > 0 || order < doubleStart) return;
        var section = Node[order];
        After(Turns, () =>
        {
            section[0].Hide();
            section[1].Show();
        });
    }
}

public class C11_L04_V3 : PictureTale;

/// <summary>A right answer is told, and its mark stays. A wrong one is explained without asking again.</summary>
public class C11_L04_V4 : ToldThenAsked
{
    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        if (rightAudioList.ElementAtOrDefault(answerNum) is { } clip) yield return Narrate(rightStringList.ElementAtOrDefault(answerNum), clip);
        t.Child("right")?.Show();
        yield return .5f;
        CorrectAnswer();
    }

    public override Steps ClickWrong(Node t)
    {
        if (Asked?._wrongAudio is { } clip)
        {
            ShowWrongSign(t.Child("wrong"));
            var hint = Narrate(string.IsNullOrEmpty(Asked._wrongDescription) ? null : Asked._wrongDescription, clip);
            if (!string.IsNullOrEmpty(Asked._wrongDescription)) yield return hint;
        }
        yield return Wait.Frame;
        isCanClick = true;
    }
}

/// <summary>
/// A hand shows on child 0 how things are sorted into two places. Then, on child 1, the child does it.
/// Every drop uses its thing up, right or wrong, and a board counts both.
/// </summary>
public class C11_L04_V6 : IntroDragPart
{
    /// <summary>What the hand carries, to firstObj and secondObj in turn.</summary>
    public Node[] movingObjs = [];

    /// <summary>The board's two numbers.</summary>
    public Node? correct_text, wrong_text;

    /// <summary>They come one at a time.</summary>
    public Node[] things = [];
    public string[] questions = [];
    public Clip?[] questionClips = [];

    /// <summary>What each kind of thing ends in while its line is told: after a right drop, and after a wrong one.</summary>
    public Node[] kept = [], spatOut = [];

    [NotStored] public int right_count, wrong_count;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < 2) yield return "a child with the demonstration, and one with the exercise";
        if (cursorObj is null || firstObj is null || secondObj is null) yield return "cursorObj, firstObj and secondObj for its demonstration";
        if (correct_text?.Get<Label>() is null || wrong_text?.Get<Label>() is null) yield return "a board with correct_text and wrong_text";
        if (clipList.Length != contentList.Length) yield return "a clip for each kind of thing";
    }

    protected override void OnStart() => Run(StartTutorial());

    // The buttons stay away: every drop leads on.
    public override void Next() { }
    public override void Previous() { }
    public override void Refresh() { }

    public override Steps StartTutorial()
    {
        Node[0].Show();
        yield return 1;
        var copies = new List<Node>();
        foreach (var (i, thing) in movingObjs.Index())
        {
            yield return Run(cursorObj!.Demonstrate(thing, (i % 2 == 0 ? firstObj : secondObj)!, true, copies.Add, carries: 1));
            cursorObj!.MoveUnder(Node, keepPlace: true);
            copies[^1].Hide();
        }
        yield return Run(EndTutorial(copies));
    }

    Steps EndTutorial(List<Node> copies)
    {
        yield return 1;
        foreach (var copy in copies) copy.Destroy();
        cursorObj!.Hide();
        Node[0].Hide();
        Node[1].Show();
        Ask();
    }

    void Ask()
    {
        things.ElementAtOrDefault(sectionNo)?.Show();
        isCanClick = true;
        Narrate(questions.ElementAtOrDefault(sectionNo), questionClips.ElementAtOrDefault(sectionNo));
    }

    public void ClickRight(int type) => Run(Note(type, correct_text!, ++right_count, kept));

    public void ClickWrong(int type) => Run(Note(type, wrong_text!, ++wrong_count, spatOut));

    Steps Note(int type, Node number, int count, Node[] ends)
    {
        isCanClick = false;
        number.Get<Label>()!.Text = $"{count}";
        var end = ends.ElementAtOrDefault(type - 1);
        end?.Show();
        yield return Narrate(contentList[type - 1], clipList[type - 1]);
        yield return 1.5f;
        if (++sectionNo == contentList.Length)
        {
            EndPart();
            yield break;
        }
        end?.Hide();
        Ask();
    }
}

/// <summary>Vanishes in the first panel that it touches.</summary>
public class Item_C11_L04 : Item
{
    protected override float Reach => 50;

    public override void CheckPlacement()
    {
        if (Node.Above<C11_L04_V6>() is not { isCanClick: true } part
            || World.Overlapping(Node.WorldPosition, Reach).Select(box => box.Node.Get<SlotPanel>()).FirstOrDefault(p => p is not null) is not { } panel)
        {
            PutBack();
            return;
        }
        (isCorrectlyPlaced, isDraggable) = (true, false);
        Node.Hide();
        panel.Node.Shine();
        if (panel.AcceptsItem(itemType)) part.ClickRight((int)itemType);
        else part.ClickWrong((int)itemType);
    }
}

/// <summary>After the told sections mistakes are found by touching them. Then the child writes their number, and the score out of a hundred.</summary>
public class C11_L04_V7 : IntroPart, ICounting
{
    public Clip? RightClip, WrongClip, ScoreClip, QuestionClip;
    public string RightString = "", QuestionString = "", WrongString = "", ScoreString = "";

    /// <summary>How many mistakes there are among how many things.</summary>
    public int right_count, total_count;

    /// <summary>The mistakes by their names, and which of them are found.</summary>
    public List<string> answers = [];
    [NotStored] public List<string> sel_answers = [];

    /// <summary>All are found, and the numbers count.</summary>
    [NotStored] public bool canClick;

    /// <summary>What is written in the two fields.</summary>
    [NotStored] public string mistakes = "", score = "";

    /// <summary>Shows with the question.</summary>
    public Node? m_SubmitBtn;

    /// <summary>Who has sorted it: before any mistake is found, after the first one …</summary>
    public Node[] faces = [];

    string Right => right_count.ToString(CultureInfo.InvariantCulture);

    string Score => (total_count == 0 ? 0 : right_count * 100 / total_count).ToString(CultureInfo.InvariantCulture);

    IEnumerable<string> ICounting.Results => [Right, Score];

    bool IsSearching => sectionNo >= contentList.Length - 1;

    // Everything happens on one picture.
    protected override Node? Section => null;

    public override IEnumerable<string> Lacks()
    {
        if (m_SubmitBtn is null) yield return "m_SubmitBtn to hand the numbers in";
        if (answers.Count < right_count) yield return "a name in answers for each mistake";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void Told()
    {
        if (!IsSearching) base.Told();
    }

    public override void Next()
    {
        if (!IsSearching) base.Next();
    }

    public void btn_Click(Node trans)
    {
        if (!IsSearching) return;
        if (!answers.Contains(trans.Name))
        {
            trans.Child("wrong").Pulse();
            Narrate(WrongString, WrongClip);
            return;
        }
        trans.Child("right")?.Show();
        if (!sel_answers.Contains(trans.Name)) sel_answers.Add(trans.Name);
        foreach (var (i, face) in faces.Index()) face.Active = i == sel_answers.Count;
        Narrate(RightString, RightClip);
        if (sel_answers.Count < right_count) return;
        canClick = true;
        Begin(StartQuestion());
    }

    Steps StartQuestion()
    {
        yield return RightClip;
        // Somebody may go on touching things.
        while (_audioSource.IsPlaying) yield return Wait.Frame;
        m_SubmitBtn!.Show();
        yield return Narrate(QuestionString, QuestionClip);
    }

    public void onChangeMistakes(string text) => mistakes = text;

    public void onChangeScore(string text) => score = text;

    public void onSubmit(Node trans)
    {
        if (!canClick) return;
        if ((mistakes == "" ? "0" : mistakes) != Right) trans.Child("wrong").Pulse();
        else if ((score == "" ? "0" : score) == Score) FinishPart();
        else Narrate(ScoreString, ScoreClip);
    }
}

namespace Kestova.Camps;

/// <summary>With the right thing its question's "answer" shows, and a line follows.</summary>
public class C11_L25_V1 : TestOneTapPart3
{
    protected override void Solved()
    {
        if (isRelated) ShowAnswer(sectionNo);
        base.Solved();
    }

    public virtual void ShowAnswer(int index) => _relatedParent!.Children.Select(question => question["answer"]).ShowOnly(index);
}

/// <summary>A question and then its answer: each fills a place, and the second one is followed by a line.</summary>
public class C11_L25_V10 : TestTwoTapPart
{
    /// <summary>The two places of each question: "rect" shows which one is next, "right" what lies there.</summary>
    public Node[] _firstInput = [], _secondInput = [];

    /// <summary>For each question the cards with questions, and those with answers, which come when the first one is found.</summary>
    public Node[] _firstCards = [], _secondCards = [];

    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    protected override bool IsInOrder => true;

    public override IEnumerable<string> Lacks()
    {
        if (Math.Min(_firstInput.Length, _secondInput.Length) < contentList.Length) yield return "two places for each question";
        foreach (var lack in base.Lacks().Concat(_firstInput.Concat(_secondInput).Without("rect", "right"))) yield return lack;
    }

    public override void LoadQuestion(int index)
    {
        base.LoadQuestion(index);
        // Also when a test is looked at once more.
        this.SceneAfter(index)?.Hide();
        foreach (var place in new[] { _firstInput[index], _secondInput[index] }) place["right"].Hide();
        _firstInput[index]["rect"].Show();
        _secondInput[index]["rect"].Hide();
        Offer(index, answers: false);
    }

    void Offer(int index, bool answers) => new[] { _firstCards.ElementAtOrDefault(index), _secondCards.ElementAtOrDefault(index) }.ShowOnly(answers ? 1 : 0);

    protected override void Picked(int pick, Node card)
    {
        var place = (pick == 0 ? _firstInput : _secondInput)[sectionNo];
        place["right"].Show();
        place["rect"].Hide();
        if (pick == 0)
        {
            _secondInput[sectionNo]["rect"].Show();
            Offer(sectionNo, answers: true);
        }
        card.Get<Button>()?.Interactable = false;
    }

    protected override void Solved()
    {
        Close();
        Run(DisplayContent2(sectionNo));
    }

    public virtual Steps DisplayContent2(int index)
    {
        var scene = this.SceneAfter(index);
        scene?.Show();
        yield return Run(Comment(contentList2, clipList2, index));
        if (scene is not null) yield return .8f;
        Succeed();
    }
}

/// <summary>Yes or no? The truth is told in either case, and meanwhile only the right button is lit.</summary>
public class C11_L25_V6 : TestYesNoPart
{
    public override Steps ClickedRight(Node? t)
    {
        Close();
        LeadOn();
        if (_isRightSound) Player.PlayRightClickClip();
        Light(t);
        yield return Narrate(problems[sectionNo]._wrongDescription ?? "", problems[sectionNo]._wrongAudio);
        Run(NextStep(true, correctDelay));
    }

    public override void LoadQuestion(int index)
    {
        base.LoadQuestion(index);
        Light(null);
    }

    void Light(Node? answer)
    {
        foreach (var button in new[] { Node["yes"], Node["no"] })
        {
            button["right"].Active = button == answer;
            button.Opacity = answer is null || button == answer ? 1 : .3f;
        }
    }
}

/// <summary>Several things in their order. Each fills the next place, and the last one is followed by a line.</summary>
public abstract class PlacesInOrder(int picks) : TestNamesPart(picks)
{
    /// <summary>The first place of each question, the second one, and so on; "right" shows what lies there.</summary>
    public Node[] _Input1 = [], _Input2 = [], _Input3 = [], _Input4 = [], _Input5 = [];

    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    Node[] Places(int pick) => pick switch { 0 => _Input1, 1 => _Input2, 2 => _Input3, 3 => _Input4, _ => _Input5 };

    public override IEnumerable<string> Lacks()
    {
        if (Enumerable.Range(0, isAnswer.Length).Any(pick => Places(pick).Length < contentList.Length))
            yield return $"{isAnswer.Length} places for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void LoadQuestion(int index)
    {
        for (var pick = 0; pick < isAnswer.Length; pick++) Places(pick)[index]["right"].Hide();
        foreach (var card in CardList) card.Show();
        this.SceneAfter(index)?.Hide();
        base.LoadQuestion(index);
    }

    protected override void Picked(int pick, Node card)
    {
        base.Picked(pick, card);
        Places(pick)[sectionNo]["right"].Show();
        card.Hide();
    }

    protected override void Solved()
    {
        Close();
        Run(DisplayContent2(sectionNo));
    }

    public virtual Steps DisplayContent2(int index)
    {
        var scene = this.SceneAfter(index);
        scene?.Show();
        yield return Run(Comment(contentList2, clipList2, index));
        if (scene is not null) yield return .8f;
        Succeed();
    }
}

public class C11_L25_V11_4() : PlacesInOrder(4);
public class C11_L25_V11_5() : PlacesInOrder(5);

static class ScenesAfterAnswers
{
    /// <summary>What a question's right answer leads to is its child "then"; not every question has one.</summary>
    public static Node? SceneAfter(this TestPart part, int index) => part._relatedParent?.Children.ElementAtOrDefault(index)?.Child("then");
}

/// <summary>
/// Lies on something to choose and says what it means: in its turn when the question has been asked, and whenever a finger or the mouse comes to it.
/// </summary>
public sealed class SaysItself : Component, IHover
{
    public Clip? clip;

    /// <summary>What is written shows while it is said.</summary>
    public Node? written;

    TestPart Part => Node.Above<TestPart>()!;

    protected override void OnShown() => Run(InTurn());

    // Whoever sees first that it is quiet speaks, and the others wait.
    Steps InTurn()
    {
        yield return .4f;
        while (Part._audioSource.IsPlaying) yield return Wait.Frame;
        yield return Run(Say());
    }

    Steps Say()
    {
        if (!Part.IsOpen || Part._audioSource.IsPlaying) yield break;
        Part._audioSource.PlayOnce(clip);
        Node.Zoom = 1.1f;
        Node.ScaleTo(1, .5f);
        written?.Show();
        yield return clip;
        written?.Hide();
    }

    public void OnEnter(Pointer pointer) => Run(Say());

    public void OnExit(Pointer pointer) { }

    // Whatever comes of the answer isn't written upon.
    protected override void OnFrame()
    {
        if (!Part.IsOpen) written?.Hide();
    }

    protected override void OnHidden() => written?.Hide();
}

/// <summary>
/// Large letters for a word that is typed. The first one stands there from the beginning, and who can't type yet pushes the others; those that are written are pale.
/// </summary>
public sealed class LetterKeys : Component
{
    public const float Size = 92, Edge = 44;

    string? seen;

    TestInputPart Part => Node.Above<TestInputPart>()!;

    // So much of the word stands there.
    static string Begun(string text, string word) => text != "" && word.StartsWith(text, StringComparison.OrdinalIgnoreCase) ? word[..text.Length] : word[..1];

    protected override void OnFrame()
    {
        var (field, word) = (Part._Inputs[0], Part._Answers[Part.sectionNo]);
        if (Part.IsOpen && field.Text == "" && !field.HasFocus) field.Text = word[..1];
        if (field.Text == seen) return;
        seen = field.Text;
        var begun = Begun(seen, word);
        if (begun.Length == seen.Length && begun != word && !Part._audioSource.IsPlaying) Part._audioSource.PlayOnce(Kit.Spoken(begun[^1..].ToUpperInvariant(), "robot"));
        List<char> written = [.. begun.Skip(1)];
        foreach (var key in Node.Children) key.Opacity = written.Remove(key.Name[0]) ? .3f : 1;
        // So many are missing.
        var gaps = field.Node.Parent!["text"];
        gaps.Get<Label>()!.Text = string.Concat(Enumerable.Repeat(" _", Math.Max(0, word.Length - seen.Length)));
        gaps.Position = new(Edge + new Label(seen, Size) { Weight = 600 }.Measure().X + (gaps.Width - field.Node.Parent.Width) / 2, 0);
    }

    public void Push(Node key)
    {
        if (!Part.IsOpen || key.Opacity < 1) return;
        var (field, word) = (Part._Inputs[0], Part._Answers[Part.sectionNo]);
        var begun = Begun(field.Text, word);
        if (word[begun.Length] != key.Name[0])
        {
            key["wrong"].Pulse();
            return;
        }
        field.Text = begun + key.Name;
        if (field.Text == word) Part.SubmitButtonClick();
    }
}

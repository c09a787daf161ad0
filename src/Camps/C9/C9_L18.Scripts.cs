namespace Kestova.Camps;

public class C9_L18_V1_intro : IntroModel;

/// <summary>The lines of a question, and what is said to a wrong line or card, and to a wrong word.</summary>
public class QuestionModel
{
    public string[] _questionText = [];
    public Clip? _questionAudio;
    public string[] _wrongText = [];
    public Clip?[] _wrongAudio = [];
}

/// <summary>
/// First words are typed into the numbered lines of "Rows", each into its own; then "Cards" come and are tapped.
/// A mistake costs nothing, and the question is heard again.
/// </summary>
public class C9_L18_V3 : QuizPart
{
    const int Typed = 6;

    public Card[] cards = [];
    public Node[] cardTransList = [];
    public QuestionModel[] questions = [];

    QuestionModel Asked => questions[questionNum];

    public override IEnumerable<string> Lacks()
    {
        if (questions.Length != problems.Length || problems.Length <= Typed) yield return $"lines for each question, of which {Typed} are typed";
        if (questions.Any(q => q._wrongText.Length < 2 || q._wrongAudio.Length < 2)) yield return "two replies to mistakes";
        if (Node.Child("Rows")?.Children.Count != Typed || Node.Child("Cards") is null) yield return $"\"Cards\", and \"Rows\" with {Typed} lines";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        cardTransList.Equip(cards, OnCardClick);
        Node["Cards"].Hide();
        base.OnStart();
    }

    protected override void TellQuestion()
    {
        // Only the line that has its turn can be written on.
        foreach (var row in Node["Rows"].Children) row.Below<InputField>()!.Interactable = row.Index == questionNum;
        if (questionNum == Typed) Node["Cards"].Show();
        Begin(PlayQuestion());
    }

    // One clip for all lines.
    Steps PlayQuestion() => Narrate(Asked._questionText, [Asked._questionAudio], byLetters: true);

    /// <summary>A word was handed in on a line, whose name is its number.</summary>
    public virtual void buttonCallBack(Node t, string inputText)
    {
        if (!canClick || questionNum >= Typed || !int.TryParse(t.Name, out var row)) return;
        if (row != questionNum) Begin(ClickWrong(t, 0));
        else if (inputText != Current!._answer) Begin(ClickWrong(t, 1));
        else Begin(ClickedRight(t));
    }

    public virtual void OnCardClick(CardIdentifier card)
    {
        if (!canClick || questionNum < Typed) return;
        Begin(card._identifier == Current!._answer ? ClickedRight(card.Node) : ClickWrong(card.Node, 0));
    }

    public virtual Steps ClickedRight(Node t)
    {
        Close();
        // Who knows it needn't hear the question to its end.
        _audioSource.Stop();
        Player.PlayRightClickClip();
        t.Shine();
        if (questionNum < Typed)
        {
            // What the word means was below it.
            yield return .4f;
            t.Hide();
        }
        else t.Child("right")?.Show();
        Run(CorrectAnswer());
        yield return 1.2f;
        t.Child("right")?.Hide();
    }

    Steps ClickWrong(Node t, int reply)
    {
        t.Child("wrong").Flash(this, 1);
        yield return Narrate(Asked._wrongText[reply], Asked._wrongAudio[reply]);
        yield return Run(PlayQuestion());
    }
}

/// <summary>Hands in what was typed on its line, "s_parent".</summary>
public sealed class C_Btn_Sel_C9_L18_V3 : Component
{
    public Node? s_parent;
    public string inputText = "";

    protected override void OnStart() => Node.Need<Button>().Clicked.Add(TaskOnClick);

    public void TaskOnClick() => World.Find<C9_L18_V3>()?.buttonCallBack(s_parent!, inputText);

    public void OnChangeInputValue(string t) => inputText = t;

    public void OnEnter(string typed) => TaskOnClick();
}

/// <summary>
/// Who can't type yet pushes two words into the machine, and it writes them as one. Whatever nobody has heard of comes out, too: a snowfish, or a cupsock.
/// </summary>
public sealed class PushedWords : Component
{
    const float InFunnel = .35f;

    public InputField? Line;
    public C_Btn_Sel_C9_L18_V3? Send;
    public string Word = "";
    public Node? Funnel, Mixed;

    Node? first;

    public void Push(Node word)
    {
        if (Node.Above<C9_L18_V3>() is not { canClick: true } part || Mixed!.Active || word == first) return;
        if (!part._audioSource.IsPlaying) part._audioSource.PlayOnce(Kit.Spoken(word.Name, "robot"));
        word[0].MoveTo(Funnel!, .4f);
        word[0].ScaleTo(InFunnel, .4f);
        Line!.Text = first?.Name + word.Name;
        if (Line.Text == Word) Send!.TaskOnClick();
        else if (first is not null) part.Run(Mix(part, first, word));
        first = word;
    }

    Steps Mix(C9_L18_V3 part, Node one, Node other)
    {
        foreach (var (at, word) in new[] { other, one }.Index()) Mixed!.Children[^(at + 1)].Get<Picture>()!.Sprite = word[0].Get<Picture>()!.Sprite;
        Mixed!.Show();
        yield return .5f;
        while (part._audioSource.IsPlaying) yield return Wait.Frame;
        part._audioSource.PlayOnce(Kit.Spoken($"A {Line!.Text}? Try again!", "robot"));
        yield return 1.9f;
        Mixed.Hide();
        foreach (var word in new[] { one, other }) (word[0].Position, word[0].Zoom) = (new(0, 46), 1);
        (first, Line.Text) = (null, "");
    }
}

/// <summary>The last section asks for cards; from there a button leads back to the beginning.</summary>
public class C9_L18_V7 : IntroPart
{
    bool IsLast => sectionNo == contentList.Length - 1;

    // The cards speak for themselves.
    public override void PlayContent(int order)
    {
        if (!IsLast) base.PlayContent(order);
    }

    protected override void Told()
    {
        if (IsLast) Player.ControlNextPanel(true, false, false);
        else Buttons(true);
    }

    public override void Previous()
    {
        if (!IsLast)
        {
            base.Previous();
            return;
        }
        Buttons(false);
        EndSection();
        sectionNo = 0;
        BeginSection();
    }
}

/// <summary>Each right card brings the picture of the next question.</summary>
public class C9_L18_V7_card : CardQuizPart
{
    /// <summary>Holds the present picture, of which there is one for each question.</summary>
    public Node? s_parent;
    public Node[] s_obj = [];

    /// <summary>Said before the first question.</summary>
    public string opening = "";

    protected override bool KeepsMarks => true;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || s_obj.Length < problems.Length) yield return "s_parent, and a picture in s_obj for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps BeforeQuestions()
    {
        yield return Say(opening);
    }

    protected override void TellQuestion()
    {
        s_parent!.DestroyChildren();
        s_parent.Brings(s_obj[questionNum]);
        base.TellQuestion();
    }

    bool hasBegun;

    protected override void OnStart()
    {
        hasBegun = true;
        base.OnStart();
    }

    // Who has been back at the beginning hears the question again, or what is said before it.
    protected override void OnShown()
    {
        base.OnShown();
        if (!hasBegun) return;
        // Nothing has been found just now.
        foreach (var mark in cardTransList.Select(card => card["right"]))
        {
            mark.Hide();
            mark.Get<OpensPage>()?.Page!.Hide();
        }
        if (!isStart) Run(EndTutorial());
        else if (questionNum < QuestionCount) Ask(questionNum);
    }
}

/// <summary>Lies on the mark of a card: it flies into the funnel, and lies in its place again when the next question comes.</summary>
public sealed class FliesIntoFunnel : Component
{
    public Node? Funnel;

    protected override void OnShown() => Node.Above<QuizPart>()?.Run(Fly(Node.Above<QuizPart>()!));

    Steps Fly(QuizPart quiz)
    {
        var asked = quiz.questionNum;
        Node.MoveTo(Funnel!, .5f);
        Node.ScaleTo(.35f, .5f);
        while (quiz.questionNum == asked) yield return Wait.Frame;
        Node.Hide();
        (Node.Position, Node.Zoom) = (Vector2.Zero, 1);
    }
}

/// <summary>A picture and a sentence that lacks its last word. The right card writes it.</summary>
public class C9_L18_V9 : CardQuizPart
{
    /// <summary>Holds the present picture, of which there is one for each question.</summary>
    public Node? topImg;
    public Node[] objarray = [];

    /// <summary>The sentence's two lines, and where its last word comes.</summary>
    public Label? _pro, _blem, _proanswer;
    public string[] txt_pro = [], txt_blem = [];

    public override IEnumerable<string> Lacks()
    {
        if (topImg is null || _pro is null || _blem is null || _proanswer is null) yield return "topImg, _pro, _blem and _proanswer";
        if (new[] { objarray.Length, txt_pro.Length, txt_blem.Length }.Any(count => count < problems.Length))
            yield return "a picture and two lines for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        topImg!.DestroyChildren();
        topImg.Brings(objarray[questionNum]);
        (_pro!.Text, _blem!.Text, _proanswer!.Text) = (txt_pro[questionNum], txt_blem[questionNum], "");
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        _proanswer!.Text = t.Get<CardIdentifier>()!._description ?? "";
        return base.ClickedRight(t);
    }
}

/// <summary>
/// Every slot keeps a copy of its card, and its own line answers; the card goes home. A slot's number, 0 to 7, is its card's description.
/// </summary>
public class C9_L18_V8 : CardDragPart
{
    /// <summary>1 for each slot that is filled.</summary>
    [NotStored] public int[] issel = new int[8];

    /// <summary>The slot that was filled last.</summary>
    [NotStored] public int sel;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, FreeDragSlot>(cardList, cards, dtype);

    protected override void TellQuestion()
    {
        if (Current?._questionAudio is not null) base.TellQuestion();
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        if (!int.TryParse(dropt.Get<CardIdentifier>()?._description, out var slot) || slot < 0 || slot >= issel.Length || issel[slot] == 1) yield break;
        (issel[slot], sel) = (1, slot);
        Log.Info($"{slot}");
        Run(setview(dragt, dropt));
        Run(CorrectAnswer());
        yield return 1;
    }

    public Steps setview(Node dragt, Node dropt)
    {
        var copy = dragt.Copy(dropt);
        copy.Fill();
        copy.Touchable = false;
        // What was copied on its way is no longer in anybody's hand.
        copy.Opacity = 1;
        // Both halves become one thing.
        dropt.Parent?.Child("whole")?.Show();
        var slot = dropt.Get<CardIdentifier>()!;
        yield return Narrate(slot._rightdescription, slot._rightaudio);
        NextQuestion();
    }

    public override Steps CorrectAnswer()
    {
        Pass();
        yield return .5f;
        AddPoints();
    }
}

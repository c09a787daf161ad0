namespace Kestova.Camps;

/// <summary>The part's first children are the sections; its child "button_group" holds the cards.</summary>
public class C6_L06_V3 : ToldCards
{
    protected override void Light(int section, bool isTold) => Node[section].Active = isTold;

    public override void QuestionStart()
    {
        Node["button_group"].Show();
        base.QuestionStart();
    }
}

/// <summary>A sign on every door, and two streets of them. Two doors are seen at a time.</summary>
public class C6_L06_V4 : TwoPageDrag
{
    protected override int SecondPage => 4;

    protected override void TellQuestion()
    {
        foreach (var (i, place) in slotItemList.Index()) place.Active = i / 2 == questionNum / 2;
        base.TellQuestion();
    }
}

/// <summary>
/// The pictures are told twice, each from close by, through the child "lens".
/// The second time each gets its word covered, by its child "textback", and then the child finds it again.
/// Three of them at a time stand in one of the "rooms".
/// </summary>
public class C6_L06_V5 : ToldCards
{
    int Half => contentList.Length / 2;

    Node Picture(int section) => Node["pictures"][section % Half];

    void EnterRoomOf(int picture)
    {
        foreach (var (i, other) in Node["pictures"].Children.Index()) other.Active = i / 3 == picture / 3;
        Node["rooms"].Children.ShowOnly(picture / 3);
    }

    public override Steps PlayContent(int order)
    {
        var picture = Picture(order);
        EnterRoomOf(order % Half);
        picture.Child("textback")?.Hide();
        Node.Child("lens").At(picture);
        yield return Narrate(contentList[order % Half], clipList[order % Half], cut: false);
        yield return .5f;
        if (order >= Half) picture.Child("textback")?.Show();
    }

    protected override void Light(int section, bool isTold)
    {
        Picture(section).Child("word")?.Active = isTold;
        if (!isTold) Node.Child("lens")?.Hide();
    }

    public override void QuestionStart()
    {
        foreach (var picture in Node["pictures"].Children) picture.Child("word")?.Show();
        base.QuestionStart();
    }

    // The question can be heard again at any time.
    protected override void TellQuestion()
    {
        Player.ControlNextPanel(false, false, true);
        // What has been found hides its word again, so nobody sees which ones are left.
        foreach (var picture in Node["pictures"].Children) picture.Child("textback")?.Show();
        EnterRoomOf(Array.FindIndex(cards, card => card._identifier == Current?._answer));
        base.TellQuestion();
    }

    public override void Refresh()
    {
        if (IsAsking) Narrate(null, Current?._questionAudio);
        else base.Refresh();
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("textback")?.Hide();
        return base.ClickedRight(t);
    }
}

/// <summary>
/// The sections of the child "sections" are told, of which the first leads on by itself.
/// Then "Question" shows a picture for each question, and a card is dragged to its place.
/// The right answer shows the next child of "target", and the question's second line tells more.
/// </summary>
public class C6_L06_V6 : CardDragPart
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The present section; there is none any more when the quiz runs.</summary>
    public int sectionNo { get => ToldFirst.Page; set => ToldFirst.Page = value; }

    /// <summary>A section that is told also shows its picture.</summary>
    public bool isAutoLoad;

    protected override ToldFirst ToldFirst => field ??= new(this, () => contentList.Length, Tell, Ask) { Leaves = section => Node["sections"][section].Hide(), Greets = true };

    Node Panel(string name) => Node["Question"]["whitepanel"][name];

    protected override void OnStart() => Run(InitStart());

    public virtual Steps InitStart()
    {
        yield return 1.5f;
        ToldFirst.Tell();
    }

    Steps Tell(int section)
    {
        Node["sections"][section].Show();
        PlayContent(section);
        yield break;
    }

    void Ask()
    {
        Node["Question"].Show();
        // The first picture is there a moment before its question.
        Panel("pictures").Children.ShowOnly(0);
        base.OnStart();
    }

    public virtual void PlayContent(int order)
    {
        if (isAutoLoad) Node["sections"][order].Show();
        Narrate(contentList[order], clipList[order]);
    }

    // A question stays until it is answered.
    public override void Leaf(int by) { }

    protected override void TellQuestion()
    {
        Panel("pictures").Children.ShowOnly(questionNum);
        Panel("target").Children.ShowOnly(-1);
        Narrate(Current?._questionText, Current?._questionAudio);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        Panel("target").Child(questionNum + 1)?.Show();
        t.Child("right")?.Show();
        yield return Narrate(Current?._extraQuestion, Current?._extraAudio);
        yield return .5f;
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>
/// Written words light up while they are told, and the theatre's "views" show them. Then the curtain is closed:
/// they are only heard, and it opens when the child finds them. Another quiz follows.
/// </summary>
public class C6_L06_V7 : ToldCards
{
    public Node? nextquiz;

    // Who sees a word needn't hear it.
    const string Unseen = "***";

    protected override float Opening => 1;

    protected override void Light(int section, bool isTold)
    {
        if (Node["word_panel"]["buttons"].Child(section)?.Child("yellow") is { } light) light.Active = isTold;
        if (isTold) Views.ShowOnly(section);
    }

    IReadOnlyList<Node> Views => Node["word_panel"]["theatre"]["views"].Children;

    protected override void TellQuestion()
    {
        Views.ShowOnly(-1);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Views.ShowOnly(Array.IndexOf(contentList, t.Name));
        return base.ClickedRight(t);
    }

    // The first question is introduced, and its word is the second line.
    public override Steps ClickWrong(Node t) => HearAgain(t, Unseen, questionNum == 0 ? Current?._extraAudio : Current?._questionAudio);

    public override void FinishPart()
    {
        Depart();
        Player.ShowDescText("");
        Node["word_panel"].Hide();
        nextquiz!.Show();
    }
}

/// <summary>Two cards make a sentence about each picture: first "is" or "are", then another word, "is,full". The question's second line says it all.</summary>
public class C6_L06_V7_twocardpart : TwoTapPart
{
    /// <summary>Holds a picture for each question.</summary>
    public Node? pictures;

    protected override void TellQuestion()
    {
        pictures?.Children.ShowOnly(questionNum);
        Narrate(Current?._questionText, Current?._questionAudio);
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        if (card._identifier == Current!._answer.Split(',')[isfirstAnswer ? 1 : 0]) Find(card);
        // Behind one of them the other is no answer at all.
        else if (!isfirstAnswer || card._identifier is not ("is" or "are")) Run(ClickWrong(card.Node));
    }

    public override Steps CorrectAnswer()
    {
        var mine = Round;
        pictures?[questionNum].Child("then")?.Show();
        yield return Narrate(Current?._extraQuestion, Current?._extraAudio, cut: false);
        if (mine == Round) yield return Run(base.CorrectAnswer());
    }

    public override Steps ClickWrong(Node t) => HearAgain(t, Current?._questionText, Current?._questionAudio);
}

/// <summary>Each question has a picture in "image_panel" and a sentence in "word_panel"; its second line is heard when it is answered.</summary>
public class C6_L06_V8 : CardQuizPart
{
    protected override void TellQuestion()
    {
        foreach (var panel in new[] { "image_panel", "word_panel" }) Node[panel].Children.ShowOnly(questionNum);
        Narrate(Current?._questionText, Current?._questionAudio);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Show();
        Node["image_panel"][questionNum].Child("then")?.Show();
        if (Current?._extraAudio is null) Player.PlayRightClickClip();
        else yield return Narrate(Current._extraQuestion ?? "", Current._extraAudio);
        if (mine != Round) yield break;
        Run(CorrectAnswer());
        t.Child("right")?.Hide();
    }

    public override Steps ClickWrong(Node t) => HearAgain(t, Current?._questionText, Current?._questionAudio);
}

/// <summary>Looks pressed, by its child "onClick", while a finger is on it.</summary>
public class C6_L06_V4_onClick : Component, IPress, IRelease
{
    public void OnPress(Pointer pointer) => Node["onClick"].Show();

    public void OnRelease(Pointer pointer) => Node["onClick"].Hide();
}

namespace Kestova.Camps;

/// <summary>
/// A dialogue in scenes that goes on by itself. Then the lights go out, a demonstration is watched, and each question has a scene of its own, too;
/// "Cards" comes with the first.
/// A right card is answered by _wrongDescription and _extraAudio.
/// </summary>
public class C6_L20_V1 : CardDragPart
{
    /// <summary>The present scene, and the one in which the lights go out.</summary>
    public int sectionNo, introEndNo;

    public TalkModel[] talks = [];

    Node? Scene => Node["scenes"].Child(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (talks.Length != introEndNo || talks.Any(t => !t.keepPlaying)) yield return "a talk that goes on by itself for each scene of the dialogue";
        if (Node["scenes"].Children.Count < introEndNo + 2 + problems.Length) yield return "a scene for each talk, two more, and one for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        isStart = true;
        questionNum = -1;
        Begin(PlayTalk(sectionNo));
        yield break;
    }

    public Steps PlayTalk(int order)
    {
        yield return Run(Narrate(talks[order].contentList, talks[order].clipList));
        if (talks[order].keepPlaying) Next();
    }

    public override void Next()
    {
        Buttons(false);
        if (questionNum == problems.Length - 1)
        {
            FinishPart();
            return;
        }
        Scene?.Hide();
        sectionNo++;
        Scene?.Show();
        if (sectionNo < introEndNo) Begin(PlayTalk(sectionNo));
        else if (sectionNo == introEndNo) Begin(Watch(2));
        else if (sectionNo == introEndNo + 1) Begin(Watch(4));
        else
        {
            Node["Cards"].Show();
            NextQuestion();
        }
    }

    Steps Watch(float seconds)
    {
        Player.ShowDescText("");
        yield return seconds;
        Next();
    }

    public override void Refresh()
    {
        if (sectionNo >= introEndNo) return;
        Buttons(false);
        Scene?.Hide();
        Scene?.Show();
        Begin(PlayTalk(sectionNo));
    }

    protected override void TellQuestion() => Narrate(Current!._questionText, Current._questionAudio);

    public override Steps ClickedRight(Node t)
    {
        Close();
        t.Mark(true);
        yield return Narrate(Current!._wrongDescription, Current._extraAudio);
        Next();
    }

    public override void FinishPart() => Begin(ShowEndFrame());

    public Steps ShowEndFrame()
    {
        Node.Child("EndFrame")?.Show();
        yield return 1.5f;
        base.FinishPart();
    }
}

/// <summary>Each question has a picture without a name: its place appears, and a card goes there. Then somebody may say more.</summary>
public abstract class NamelessPictures : CardDragPart
{
    protected override void TellQuestion()
    {
        ShowPicture();
        foreach (var card in dragItemList) card.Show();
        Narrate(Current!._questionText, Current._questionAudio);
    }

    protected abstract void ShowPicture();

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        dropt.Mark(true);
        if (Current!._extraAudio is not null) yield return Narrate(Current._extraQuestion, Current._extraAudio);
        Run(CorrectAnswer());
    }
}

/// <summary>All pictures hang on the wall, and a red frame is around the one that is asked for.</summary>
public class C6_L20_V2 : NamelessPictures
{
    protected override void ShowPicture()
    {
        // What has its name keeps it.
        slotItemList[questionNum].Show();
        Node["pictures_panel"].Children.Select(p => p.Child("redboundary")).ShowOnly(questionNum);
    }
}

/// <summary>One picture after the other.</summary>
public class C6_L20_V8 : NamelessPictures
{
    protected override void ShowPicture()
    {
        slotItemList.ShowOnly(questionNum);
        Node["slot_image"].Children.ShowOnly(questionNum);
    }
}

public class C6_L20_V3_Talk : TalkPart;

/// <summary>A picture that moves: one list of sprites, a rest, and another one that ends with the look it keeps.</summary>
public sealed class C6_L20_V3 : SpriteAnimation
{
    public List<Sprite?> charSprites1 = [], charSprites2 = [];
    public float anim_interval = .3f, anim_stop_time;

    /// <summary>Passes over the first list.</summary>
    public bool isStop;

    /// <summary>How often each list plays.</summary>
    public int loop_num = 1, loop_num2 = 1;

    protected override void OnShown()
    {
        if (charSprites1.Count > 1) Run(AnimSprite());
    }

    public Steps AnimSprite() => Only(Flip());

    Steps Flip()
    {
        foreach (var sprite in isStop ? [] : Enumerable.Repeat(charSprites1, loop_num).SelectMany(s => s))
        {
            Show(sprite);
            yield return anim_interval;
        }
        yield return anim_stop_time;
        foreach (var sprite in Enumerable.Repeat(charSprites2, loop_num2).SelectMany(s => s))
        {
            Show(sprite);
            yield return anim_interval;
        }
    }
}

/// <summary>
/// Friends go through an exhibition: each scene has a "thing", whose first child is an empty label, and whose last one is its name.
/// Then the child finds all things by touching them: each gets its word, "Text", and from a certain question on the words go again.
/// </summary>
public class C6_L20_V4 : IntroNextSelectPart
{
    const int WordsGoFrom = 9;

    /// <summary>What is written between the talk and the questions.</summary>
    public string abc = "";

    /// <summary>1 while right answers get their words, 2 while these go.</summary>
    public int STEP = 1;

    protected override bool IsQuick => false;

    public override Steps PlayTalk(int order)
    {
        yield return Run(Narrate(talks[order].contentList, talks[order].clipList));
        if (Node.Child(order)?.Child("thing") is { } thing)
        {
            thing[0].Hide();
            thing.Children[^1].Show();
        }
        yield return .5f;
        if (talks[order].keepPlaying) Next();
        else Buttons(true);
    }

    public override void Next()
    {
        if (sectionNo != talks.Length - 1)
        {
            base.Next();
            return;
        }
        Section?.Hide();
        sectionNo++;
        Section?.Show();
        Begin(PlayTutorial());
    }

    Steps PlayTutorial()
    {
        Buttons(false);
        Player.ShowDescText(abc);
        yield return 2;
        Buttons(true);
    }

    public override void Refresh()
    {
        if (questionNum < 0 && sectionNo == talks.Length) Begin(PlayTutorial());
        else base.Refresh();
    }

    public override void NextQuestion()
    {
        if (questionNum + 1 >= WordsGoFrom) STEP = 2;
        base.NextQuestion();
    }

    protected override Steps ClickedRight(Node btn)
    {
        if (btn.Child("Text") is { } word) word.Active = STEP == 1;
        btn.Mark(true);
        QuizMark?.Show();
        yield return 1;
        btn.Mark(false);
        NextQuestion();
    }

    protected override Steps ClickedWrong(Node btn)
    {
        btn.Child("wrong")?.Show();
        yield return .5f;
        btn.Child("wrong")?.Hide();
        Begin(CurrentQuestion());
    }
}

/// <summary>Pairs in any order, each with its own words. The first and the last entry of problems belong to no pair: they are told before and after.</summary>
public class C6_L20_V5 : CardDragPart
{
    /// <summary>How many pairs are found.</summary>
    public int stat;

    int Pairs => problems.Length - 2;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, FreeDragSlot>(cardList, cards, dtype);

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        if (dropt.Child("right") is not { Active: false }) yield break;
        dragt.Hide();
        dropt.Mark(true);
        stat++;
        Begin(Tell(Array.Find(problems, p => p._answer == $"{dragt.Name},{dropt.Name}")!));
    }

    Steps Tell(Question pair)
    {
        yield return Narrate(pair._questionText, pair._questionAudio);
        if (stat < Pairs) yield break;
        yield return Narrate(problems[^1]._questionText, problems[^1]._questionAudio);
        FinishPart();
    }
}

/// <summary>Somebody tells first, and the first section leads on by itself; then sentences want their words.</summary>
public class C6_L20_V06 : SentenceDrags
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The present section, a child of "sections".</summary>
    public int sectionNo { get => ToldFirst.Page; set => ToldFirst.Page = value; }

    protected override ToldFirst ToldFirst => field ??= new(this, () => contentList.Length, Play, QuestionStart) { Leaves = section => Node["sections"][section].Hide(), Greets = true };

    protected override void OnStart() => Run(InitStart());

    public Steps InitStart()
    {
        yield return 1.5f;
        ToldFirst.Tell();
    }

    public Steps Play(int order)
    {
        Node["sections"][order].Show();
        yield return Narrate(contentList[order], clipList[order]);
    }

    // A question stays until it is answered.
    public override void Leaf(int by) { }

    public void QuestionStart()
    {
        Node["Question"].Show();
        base.OnStart();
    }

    public override void FinishPart()
    {
        Player.ShowDescText("");
        Run(ShowEndFrame());
    }

    public Steps ShowEndFrame()
    {
        Node.Child("EndFrame")?.Show();
        yield return 1.5f;
        base.FinishPart();
    }
}

/// <summary>
/// Words are hidden among letters. Each letter of a word is called like the word, and what is found stays marked.
/// "scenes" holds a picture for each question.
/// </summary>
public class C6_L20_V07 : IntroPart
{
    /// <summary>The present question, and how many letters of its word are found.</summary>
    public int questionNum, numb;

    public bool isCanClick;

    public override int Present => questionNum;

    /// <summary>The first one is heard when a word is complete.</summary>
    public Clip?[] rightAudioList = [];

    IReadOnlyList<Node> Letters => Node["letterArray"].Children;

    Question Asked => problems[questionNum];

    public override IEnumerable<string> Lacks()
    {
        foreach (var word in problems.Select(p => p._answer))
            if (Letters.Count(l => l.Name == word) != word.Length) yield return $"the letters of \"{word}\"";
        foreach (var lack in Letters.Without("right", "wrong")) yield return lack;
    }

    public override Steps Init()
    {
        yield return .5f;
        Begin(Ask());
    }

    // Letters are all that counts here: no buttons come.
    protected override void OnFrame() { }
    public override void Leaf(int by) { }

    Steps Ask()
    {
        numb = 0;
        isCanClick = true;
        Node["scenes"].Children.ShowOnly(questionNum);
        yield return Narrate(Asked._questionText, Asked._questionAudio);
    }

    public void buttonCallBack(Node t)
    {
        if (!isCanClick) return;
        if (t.Name != Asked._answer)
        {
            t["wrong"].Pulse();
            Begin(Explain());
            return;
        }
        t["right"].Show();
        t.Get<Button>()!.Interactable = false;
        if (++numb == Asked._answer.Length) Begin(NextQuestion());
    }

    Steps Explain()
    {
        yield return Narrate(Asked._wrongDescription, Asked._wrongAudio);
        yield return Narrate(Asked._questionText, Asked._questionAudio);
    }

    Steps NextQuestion()
    {
        isCanClick = false;
        if (rightAudioList.Length > 0) yield return Narrate(Asked._extraQuestion, rightAudioList[0]);
        if (++questionNum < problems.Length)
        {
            yield return Run(Ask());
            yield break;
        }
        Player.ControlDescPanel(false);
        Node.Child("EndFrame")?.Show();
        yield return 1.5f;
        EndPart();
    }

    /// <summary>Says the question again; its button rests meanwhile.</summary>
    public override void Repeat()
    {
        Run(AppearRepeatButton());
        if (isCanClick) Narrate(null, Asked._questionAudio);
    }

    public Steps AppearRepeatButton()
    {
        if (Node.Child("repeat") is not { } button) yield break;
        button.Hide();
        yield return 2;
        button.Show();
    }
}

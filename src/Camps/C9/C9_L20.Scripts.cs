namespace Kestova.Camps;

/// <summary>The first two pages, and the last one, begin with a pause in which something is only seen.</summary>
public class C9_L20_V1 : IntroModel
{
    public override Steps ShowContent(int order)
    {
        Player.ShowDescText("");
        yield return order switch { 0 => 1.5f, 1 or 10 => 2.5f, _ => 0 };
        yield return Run(base.ShowContent(order));
    }
}

/// <summary>Three pictures, of which the last one stays.</summary>
public sealed class C9_L20_V1_S2 : TakesTurns
{
    protected override void Turn(int k) => s_objs.ShowOnly(k);
}

/// <summary>Two lines a page. "mouth" takes the place of "mother" while she speaks: at first with the second line, later with both.</summary>
public class C9_L20_V2 : IntroModel
{
    public override IEnumerable<string> Lacks()
    {
        if (frames.Any(frame => frame.contentList.Length != 2)) yield return "two lines a page";
        foreach (var lack in base.Lacks().Concat(new[] { Node }.Without("mouth", "mother"))) yield return lack;
    }

    bool Speaks(int order, int line) => frames[order].clipList.Length == 1 ? order >= 9 : order >= 6 || order <= 4 && line == 1;

    public override Steps ShowContent(int order)
    {
        yield return Run(Narrate(frames[order].contentList, frames[order].clipList, each: line => ShowMouth(Speaks(order, line))));
        ShowMouth(false);
        if (isAutoLoad) Next();
        else Buttons(true);
    }

    protected override void BeginSection()
    {
        ShowMouth(false);
        base.BeginSection();
    }

    void ShowMouth(bool speaks) => (Node["mouth"].Active, Node["mother"].Active) = (speaks, !speaks);
}

/// <summary>Of its node's children the one shows that belongs to the present section.</summary>
public sealed class TurnsWithSections : Component
{
    protected override void OnShown() => Show();

    protected override void OnFrame() => Show();

    void Show() => Node.Children.ShowOnly(Node.Above<IntroPart>()!.sectionNo);
}

/// <summary>
/// Two drags make a sentence. The first card leaves a copy in its slot; after the second one the sentence is heard. Of the part's children the second and the
/// third show at first; the first drop takes the third one away for the two that follow, and the second drop clears all.
/// </summary>
public class C9_L20_V3_Drag : CardDragPart
{
    /// <summary>Holds the present picture; and the slot that keeps a copy.</summary>
    public Node? s_parent, s_slot;

    /// <summary>For each sentence its words, its clip and its picture.</summary>
    public string[] txt = [];
    public Clip?[] sound = [];
    public Node[] s_obj = [];

    public int L_idx;

    /// <summary>The sentence has its first word.</summary>
    [NotStored] public bool state_q;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length != txt.Length * 2 || sound.Length != txt.Length || s_obj.Length != txt.Length)
            yield return "two questions, a clip and a picture for each sentence";
        if (s_parent is null || s_slot is null) yield return "s_parent and s_slot";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    void ShowPieces(params int[] shown)
    {
        for (var i = 1; i <= 4; i++) Node[i].Active = shown.Contains(i);
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        Run(setview(dragt, dropt));
        Run(CorrectAnswer());
        yield return 1;
    }

    public Steps setview(Node dragt, Node dropt)
    {
        yield return Wait.Frame;
        state_q = !state_q;
        if (state_q)
        {
            var copy = dragt.Copy(dropt);
            copy.Fill();
            copy.Touchable = false;
            ShowPieces(1, 3, 4);
            yield break;
        }
        ShowPieces();
        // Now both are seen.
        s_parent!.Children[0].Child("right")?.Show();
        yield return Narrate(txt[L_idx], sound[L_idx]);
        Buttons(true);
    }

    public override Steps CorrectAnswer()
    {
        var mine = Round;
        yield return .5f;
        AddPoints();
        if (partType == Type.quiz) yield return 5.5f;
        yield return 1;
        if (state_q && mine == Round) NextQuestion();
    }

    public override void Next()
    {
        if (L_idx + 1 < txt.Length) Go(L_idx + 1);
        else FinishPart();
    }

    public override void Previous() => Go(Math.Max(0, L_idx - 1));

    public override void Refresh() => Go(L_idx);

    void Go(int sentence)
    {
        (L_idx, questionNum, state_q) = (sentence, sentence * 2 - 1, false);
        NextQuestion();
        Begin(showcontent());
    }

    public Steps showcontent()
    {
        Buttons(false);
        ShowPieces(1, 2);
        s_parent!.DestroyChildren();
        s_slot!.DestroyChildren();
        yield return .5f;
        s_obj[L_idx].Copy(s_parent).Show();
    }
}

/// <summary>The present thing begins anew, and its line is heard again.</summary>
public class C9_L20_V4 : IntroMultiPart
{
    public override void Refresh()
    {
        Buttons(false);
        Section?.Hide();
        Section?.Show();
        PlayContent(sectionNo);
        isStart = true;
    }
}

public class C9_L20_V6 : IntroModel;

/// <summary>Screens with a drag each, one after the other.</summary>
public class C9_L20_V7 : C2_Level
{
    public int L_idx;

    public override int Present => L_idx;

    public Node[] obj = [];
    public Node? s_parent;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || obj.Length == 0 || obj.Any(screen => screen.Get<C9_L20_V7_Drag>() is null))
            yield return "s_parent, and screens with a drag each";
    }

    protected override void OnStart() => Begin(ShowContent());

    public Steps ShowContent()
    {
        Buttons(false);
        s_parent!.DestroyChildren();
        obj[L_idx].Copy(s_parent).Show();
        Player.ShowDescText("");
        yield return .2f;
    }

    public override void Next()
    {
        if (L_idx + 1 >= obj.Length) FinishPart();
        else Go(L_idx + 1);
    }

    public override void Previous() => Go(Math.Max(0, L_idx - 1));

    public override void Refresh() => Go(L_idx);

    void Go(int screen)
    {
        L_idx = screen;
        Begin(ShowContent());
    }
}

/// <summary>What is dropped rightly speaks for itself, and then the player's buttons lead on. Its third child goes meanwhile.</summary>
public class C9_L20_V7_Drag : CardDragPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        t.Child("right")?.Show();
        Run(CorrectAnswer());
        yield return 1;
    }

    public override Steps CorrectAnswer()
    {
        yield return .5f;
        AddPoints();
        if (partType == Type.quiz) yield return 6.5f;
    }

    public override Steps DragItem_Right(Node dragitem)
    {
        yield return Wait.Frame;
        Node[2].Hide();
        dragitem.Child("right")?.Show();
        // It stays there.
        dragitem.Touchable = false;
        var card = dragitem.Get<CardIdentifier>()!;
        yield return Narrate(card._description, card._audio);
        yield return Narrate(card._rightdescription, card._rightaudio);
        Buttons(true);
    }
}

/// <summary>The closing quiz as a memory game: a hand turns the first pair, each pair scores, and after too many misses it is over.</summary>
public class C9_L20_V9 : CardPartA
{
    const int Whole = 1000;

    public Node? counterTargetPos;

    /// <summary>So many misses are forgiven.</summary>
    public int wrongcount;

    /// <summary>The hand, and the word and the picture that it turns.</summary>
    public Node? cursorObj, firstObj, secondObj;

    /// <summary>Lies over the first card until it has been turned.</summary>
    public Node? clone_fObj;
    public bool isTutorial;

    [NotStored] public int score, wcount;

    double miss;

    public override IEnumerable<string> Lacks()
    {
        if (cursorObj is null || firstObj is null || secondObj is null) yield return "cursorObj, firstObj and secondObj for its demonstration";
        if (counterTargetPos is null) yield return "counterTargetPos for the counter";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        UpdatePanel(cardTextItems, textCardList);
        UpdatePanel(cardImageItems, imageCardList);
        Run(AnswerDisplay());
    }

    void CloseSets()
    {
        canClickTextCard = canClickImageCard = false;
        ShowOpen();
    }

    public Steps AnswerDisplay()
    {
        yield return Run(LookAtAll());
        if (Player.Counter is { } counter)
        {
            counter.targetVec = counterTargetPos!.LocalPosition;
            counter.ResetAnimation();
        }
        _isStarted = true;
        yield return Run(StartTutorial());
    }

    // Those that come later are seen first, too.
    Steps LookAtAll()
    {
        CloseSets();
        Node[] now = [.. Items.Where(item => item.Active)];
        foreach (var (up, seconds) in new[] { (false, 1), (true, 5), (false, 0) })
        {
            foreach (var item in now) item.ShowSide(up);
            yield return seconds;
        }
    }

    public virtual Steps StartTutorial()
    {
        CloseSets();
        yield return 1;
        var home = cursorObj!.WorldPosition;
        cursorObj.Show();
        Run(EndTutorial());
        yield return cursorObj.MoveTo(firstObj!, 1.3f);
        canClickTextCard = true;
        OnCardClick(firstObj!);
        yield return cursorObj.MoveTo(secondObj!, 2.3f);
        canClickImageCard = true;
        OnCardClick(secondObj!);
        yield return cursorObj.MoveLocalTo(cursorObj.LocalPosition + home - cursorObj.WorldPosition, 1.3f);
        cursorObj.Hide();
    }

    public virtual Steps EndTutorial()
    {
        yield return 2;
        Player.ShowDescText("");
        if (!isTutorial) yield break;
        clone_fObj?.Destroy();
        firstObj!.Show();
    }

    public override void CheckMatch() => Run(Judge());

    Steps Judge()
    {
        yield return .5f;
        Player.ShowDescText("");
        if (IsPair(selectedCard1!, selectedCard2!))
        {
            Found();
            // Pairs that were found by drumming on all cards bring nothing.
            if (wcount == 0 || World.HasRestedSince(miss)) score += Whole / cardTextItems.Length;
            Player.Counter?.Show(score);
            if (IsUsed(cardTextItems))
            {
                End();
                yield break;
            }
            if (IsUsed([.. Items.Where(item => item.Active)]))
            {
                CloseSets();
                yield return PagesOfPairs.Seen;
                yield return Run(LookAtAll());
            }
            OpenSets();
            yield break;
        }
        miss = World.LastTouch;
        yield return Run(PutBack());
        OpenSets();
        if (++wcount <= wrongcount) yield break;
        End();
        wcount = 0;
    }

    void End() => EndQuiz(score / 10);
}

/// <summary>Whoever is found fills the stage for a moment, or until the next card is turned, and is as people say. From then on he wears his word.</summary>
public sealed class PagesOfPairs : Component
{
    public const float Seen = 2.4f;

    public Node[] Pictures = [];

    readonly HashSet<Node> shown = [];

    protected override void OnFrame()
    {
        if (Node.Above<CardPartA>()!.selectedCard1 is not null)
            foreach (var page in Node.Children) page.Hide();
        foreach (var card in Pictures)
            if (card.Get<Button>() is { Interactable: false } && shown.Add(card) && Node.Child(card.Get<CardIdentifier>()!._identifier) is { } page)
            {
                page.Show();
                After(Seen, page.Hide);
                var part = Node.Above<CardPartA>()!;
                var word = part.cardTextItems.First(word => part.cardMachtings.Any(pair => pair.match1 == word.Get<CardIdentifier>()!._identifier && pair.match2 == page.Name));
                word.WorldPosition = card.WorldPosition - new Vector2(0, 300);
                word.Zoom = .7f;
            }
    }
}

/// <summary>When the sentence is whole it is heard and read below, and those whom it is about come nearer.</summary>
public sealed class GoesWhenAsked : Component
{
    protected override void OnFrame()
    {
        var part = Node.Above<C9_L20_V8>()!;
        if (part.YesBtn is not { Shown: true } || part.input is not [var word]) return;
        word.Hide();
        var picture = Node.Parent!["picture"];
        (picture.Zoom, picture.LocalPosition) = (1.15f, new(90, -80));
        Node.Hide();
    }
}

public sealed class C9_L20_V8_Idx : NumberedTile;

public sealed class C9_L20_V8_Drag_Slot : TileSlot<C9_L20_V8, C9_L20_V8_Data>;

public sealed class C9_L20_V8_Data : GappedScreen
{
    /// <summary>0 if the sentence is true.</summary>
    public int sel_num = -1;
}

/// <summary>The whole sentence is heard, and then the child says whether it is true.</summary>
public class C9_L20_V8 : WordTiles<C9_L20_V8_Data>
{
    /// <summary>Copied when the sentence is whole. Yes has the number 0.</summary>
    public Node? m_yesBtn, m_noBtn;

    [NotStored] public Node? YesBtn, NoBtn;

    // While a reply is heard no further answer counts.
    bool isAsking;

    protected override void Clear()
    {
        base.Clear();
        foreach (var old in new[] { YesBtn, NoBtn }) old?.Destroy();
        isAsking = false;
    }

    protected override Steps rightClicked()
    {
        Narrate(Screen.txt, Screen.sound);
        (YesBtn, NoBtn) = (m_yesBtn!.Copy(s_parent!), m_noBtn!.Copy(s_parent!));
        foreach (var button in new[] { YesBtn, NoBtn }) button.Show();
        isAsking = true;
        yield break;
    }

    public override void OnClick_Sel_Btn()
    {
        if (isAsking) Begin(ShowContent());
    }

    public Steps ShowContent()
    {
        isAsking = false;
        var tapped = (sel_Idx == 0 ? YesBtn : NoBtn)!.Get<C_Btn_Sel>()!;
        var isRight = sel_Idx == Screen.sel_num;
        if (isRight)
        {
            tapped.Right_Disappear();
            obj!.Child("picture")?.Child("right")?.Show();
        }
        else tapped.Wrong_Disappear();
        yield return isRight ? Narrate(Screen.right_answer, Screen.right_sound) : Narrate(Screen.wrong_answer, Screen.wrong_sound);
        if (isRight) Buttons(true);
        else
        {
            isAsking = true;
            Narrate(Screen.txt, Screen.sound);
        }
    }

    public override void Previous()
    {
        if (L_idx > 1) Go(L_idx - 1);
        else Refresh();
    }

    public override void Refresh() => Go(0);
}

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
        _score += 100;
        if (partType == Type.quiz)
        {
            Player.Counter?.Show(_score);
            yield return 5.5f;
        }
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
        _score += 100;
        if (partType != Type.quiz) yield break;
        Player.Counter?.Show(_score);
        yield return 6.5f;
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

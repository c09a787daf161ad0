namespace Kestova.Camps;

public class C6_L08_V2data : IntrodataJ
{
    /// <summary>There is nothing new to see.</summary>
    public bool updateDisplay;
}

/// <summary>Pages with several lines each; they stay until the child turns them.</summary>
public class C6_L08_V2 : StepByStep<C6_L08_V2data>
{
    public override Steps ShowContent()
    {
        Buttons(false);
        if (OnlyShows)
        {
            Step.s_obj!.Show();
            if (!Step.displayButton) Buttons(true);
            yield break;
        }
        if (Step.displayButton)
        {
            Step.s_obj!.Show();
            Player.ShowDescText("");
            yield return 1;
            Next();
            yield break;
        }
        if (!Step.updateDisplay)
        {
            yield return .1f;
            Step.s_obj!.Show();
        }
        yield return Run(Lines());
        Buttons(true);
    }

    protected override void Leave() => Step.s_obj!.Hide();
}

/// <summary>Questions on pages. Who has found the answer looks at it as long as it likes, and goes on with the next button.</summary>
public class C6_L08_V4 : CardQuizPart
{
    /// <summary>For each question its page.</summary>
    public Node[] data = [];

    /// <summary>Does going back take the question's page away, and going on bring a new one?</summary>
    public bool[] prevupdate = [], nextupdate = [];

    protected override int QuestionCount => Math.Min(problems.Length, nextupdate.Length);

    protected override bool KeepsMarks => true;

    public override void NextQuestion()
    {
        var next = questionNum + 1;
        if (next < QuestionCount && nextupdate[next])
        {
            if (questionNum >= 0) data[questionNum].Hide();
            data[next].Show();
            Buttons(false);
        }
        base.NextQuestion();
    }

    public override void PreviousQuestion()
    {
        if (questionNum > 0)
        {
            if (prevupdate[questionNum]) data[questionNum].Hide();
            data[questionNum - 1].Show();
        }
        Ask(Math.Max(0, questionNum - 1));
    }

    protected override void Scored() => Buttons(true);

    // The thing itself says what it is, and that's all.
    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        if (t.Get<CardIdentifier>() is { _wrongaudio: not null } card) yield return Narrate(card._wrongdescription ?? "", card._wrongaudio);
        if (mine == Round) WrongAnswer();
    }
}

/// <summary>
/// A shopping list of pictures, the children of "Descript Img". Whatever comes into the trolley is followed by a line and the next picture.
/// With the last line the part ends.
/// </summary>
public class C6_L08_V6 : IntroDragPart
{
    public override void CorrectAnswer()
    {
        Player.PlayRightClickClip();
        answerNum++;
        Begin(Comment());
    }

    Steps Comment()
    {
        sectionNo++;
        if (answerNum < answerTypeList.Length) Node["excercise"]["Descript Img"].Children.ShowOnly(answerNum);
        yield return Narrate(contentList[sectionNo], clipList[sectionNo]);
        if (answerNum == answerTypeList.Length) FinishPart();
    }
}

public class Item_C6_L08_V6 : Item_C6_L08_V7
{
    // On its way it lies over all the others.
    public override void OnDragBegin(Pointer pointer)
    {
        base.OnDragBegin(pointer);
        if (isDraggable) Node.Parent!.Index = int.MaxValue;
    }
}

public class Slot_C6_L08_V6 : Slot;

/// <summary>Of all goods only the one that is on the list now and two others stand on the shelf, from near.</summary>
public sealed class ThreeGoods : Component
{
    public Node[] Goods = [];

    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<C6_L08_V6>() is not { } part || part.answerNum == shown || part.answerNum >= part.answerTypeList.Length) return;
        // They were mixed before they came.
        if (shown < 0) Goods = [.. Goods.OrderBy(home => home.Below<Item>() is { itemType: not Item.ItemType.None } item ? Array.IndexOf(part.answerTypeList, item.itemType) : int.MaxValue)];
        shown = part.answerNum;
        var later = Goods.Length - shown - 1;
        int[] there = [shown, shown + 1 + shown * 3 % later, shown + 1 + (shown * 3 + 2) % later];
        foreach (var (i, thing) in Goods.Index())
        {
            var place = Array.IndexOf(there, i);
            thing.Active = place >= 0;
            if (place >= 0) (thing.Position, thing.Zoom) = (new(-700 + (place + shown * 2) % 3 * 440, 10), 1.85f);
        }
    }
}

/// <summary>Customers, the children of "excercise". Each wants three things, uses them as its child "then" shows, and then the next one comes.</summary>
public class introDrag3Answerpart : IntroDragPart
{
    const int Wishes = 3;

    public override void CorrectAnswer()
    {
        Player.PlayRightClickClip();
        if (++answerNum % Wishes != 0) return;
        After(.8f, Node["excercise"][answerNum / Wishes - 1]["then"].Show);
        After(3.8f, Serve);
    }

    void Serve()
    {
        if (answerNum < answerTypeList.Length) Node["excercise"].Children.ShowOnly(answerNum / Wishes);
        NextQuestion();
    }
}

/// <summary>Needn't be let go exactly over its place.</summary>
public class Item_C6_L08_V7 : PackedItem
{
    protected override float Reach => 50;
}

public class Slot_C6_L08_V7 : Slot;

using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>A drag quiz that is glad about every right drop: with a sound, and a shake of whatever got the card.</summary>
public class GladDragPart : CardDragPart
{
    // Among a lesson's words one may hide in another: an egg is no eggplant.
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, MotionDragSlot>(cardList, cards, dtype);

    /// <summary>What is said after the right answer to each question, if anything.</summary>
    public string[] replies = [];
    public Clip?[] replyClips = [];

    /// <summary>What lies in its place can't be taken to the next one.</summary>
    public bool holdsFast;

    public override Steps ClickedRight(Node t)
    {
        // The drag has to end first.
        if (holdsFast) After(0, () => { foreach (var card in t.Children.Where(c => c.Get<CardItem>() is not null)) card.Touchable = false; });
        return Glad(t, base.ClickedRight(t));
    }

    public override Steps ClickedRight1(Node t) => Glad(t, base.ClickedRight1(t));
    public override Steps ClickedRight(Node dragt, Node dropt) => Glad(dropt, base.ClickedRight(dragt, dropt));

    public override Steps CorrectAnswer()
    {
        if (Praise() is { } praise)
        {
            Close();
            var mine = Round;
            yield return Run(praise);
            if (mine != Round) yield break;
        }
        // A row would hold its places fast.
        if (questionNum == problems.Length - 1) After(.7f, () => slotItemList.SelectMany(s => s.Parent?.Get<Layout>() is null ? [s] : s.Children.ToArray()).JumpTogether());
        yield return Run(base.CorrectAnswer());
    }

    /// <summary>Before the next question comes.</summary>
    Steps? Praise() => replies.ElementAtOrDefault(questionNum) is { Length: > 0 } reply ? Reply(reply, replyClips.ElementAtOrDefault(questionNum)) : null;

    Steps Reply(string text, Clip? clip)
    {
        yield return Narrate(text, clip);
    }

    static Steps Glad(Node about, Steps right)
    {
        Player.PlayRightClickClip();
        about.Shine();
        return right;
    }
}

/// <summary>A word to spell, after which the next one comes. Who can't go on sees the right letter hop.</summary>
public class SpellPart : GladDragPart
{
    public Node? next;

    /// <summary>What happens with the word, as large as the stage.</summary>
    public Node? alive;

    bool isLeaving;

    // What those who look on do with each letter.
    static readonly (Pose, Feeling)[] excited = [(Pose.Mouth, Feeling.Surprised), (Pose.Clap, Feeling.Happy), (Pose.Laugh, Feeling.Laughs), (Pose.Cheer, Feeling.Happy)];

    public override Steps CorrectAnswer()
    {
        if (Node.Child("thing") is { } thing)
        {
            var done = questionNum + 1;
            if (done == problems.Length && alive is not null) Happen(alive);
            else
            {
                thing.ScaleTo(1 + .22f * done / (problems.Length - 1), .5f);
                Antics.Begin(thing);
                foreach (var (i, friend) in (Node.Child("friends")?.Children ?? []).Index())
                {
                    friend.Show();
                    (friend.Get<Actor>()!.Pose, friend.Get<Actor>()!.Feeling) = excited[(done - 1 + i) % excited.Length];
                }
            }
        }
        // A second C doesn't take the first one's place.
        foreach (var card in dragItemList)
            if (slotItemList.Contains(card.Parent)) card.Touchable = false;
        return base.CorrectAnswer();
    }

    // The letters go down.
    void Happen(Node page) => After(.8f, () =>
    {
        page.Show();
        World.Play("fx:whoosh", .3f);
        foreach (var piece in Node.Children.Skip(page.Index + 1)) piece.MoveTo(piece.Position - new Vector2(0, 420), .7f).Ease(Ease.In);
    });

    protected override void OnFrame()
    {
        if (canClick) Shared.Beckon(() => dragItemList.FirstOrDefault(card => card.Shown && card.Get<CardIdentifier>()?._identifier == dragname));
    }

    // Of two equal letters the one that has found its place stays there.
    public override Steps ClickedRight(Node t)
    {
        After(.1f, () =>
        {
            foreach (var letter in t.Children) letter.Touchable = false;
        });
        return base.ClickedRight(t);
    }

    public override void FinishPart()
    {
        Close();
        if (isLeaving) return;
        isLeaving = true;
        Run(Leave());
    }

    // The last one stays: nobody likes an empty place.
    Steps Leave()
    {
        yield return 2;
        if (next is null) EndPart();
        else EndOnce(() =>
        {
            Node.Hide();
            Player.ShowDescText("");
            next.Show();
        });
    }
}

/// <summary>A segment of a quiz with a sound and a moment of joy after every right drop.</summary>
public class GladSegmentPart : IntroDragQuizPartNext
{
    public override void CorrectAnswer()
    {
        Player.PlayRightClickClip();
        After(1.2f, base.CorrectAnswer);
    }
}

/// <summary>Is glad about its card with a sound and a shake.</summary>
public class GladDragSlot : MotionDragSlot
{
    protected override void Take(CardDragPart part, CardItem item)
    {
        base.Take(part, item);
        GameManager.instance.PlayRightClickClip();
        Node.Shine();
    }
}

/// <summary>Two glad cards to each question.</summary>
public class GladTwoDragPart : TwoDragPart
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, GladDragSlot>(cardList, cards, dtype);
}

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
    protected virtual Steps? Praise() => replies.ElementAtOrDefault(questionNum) is { Length: > 0 } reply ? Reply(reply, replyClips.ElementAtOrDefault(questionNum)) : null;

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

    /// <summary>One of them sits down on each letter that has found its place.</summary>
    public Sprite? passenger;

    // What the word means, out of the engine and on its letters.
    Node? rider;

    bool isLeaving;

    protected override void OnStart()
    {
        base.OnStart();
        if (alive is not null || Node.Child("places") is not { } train) return;
        // The rider needs the room above.
        foreach (var piece in new[] { train, Node["bridge"] }) piece.Position -= new Vector2(0, Lower);
    }

    // A strip of the curtain goes up.
    void Open()
    {
        if (Node.Child("window")?["curtain"].Children is not { } strips || strips.ElementAtOrDefault(questionNum) is not { } strip) return;
        // What is behind it is seen now, and not twice.
        foreach (var other in strips) other.Child("clue")?.Hide();
        strip.MoveTo(strip.Position + new Vector2(0, strip.Height), .7f).Ease(Ease.In);
    }

    const float Lower = 155, Smallest = 190, Largest = 345;

    // With each letter it hops on to that and grows, and with the last one it comes alive.
    void Ride()
    {
        if (alive is not null || Node.Child("places")?.Child("picture") is not { } engine) return;
        if (rider is null)
        {
            var seat = engine.Children.First(c => c.Get<Picture>() is not null);
            rider = Node.Add(Kit.Named("rider", Pic(seat.Get<Picture>()!.Sprite!, 0, 0, Largest).Floating()));
            (rider.Pivot, rider.Zoom, rider.WorldPosition) = (new(.5f, 0), seat.Width / Largest, seat.Middle - new Vector2(0, seat.Height / 2));
            seat.Get<Picture>()!.Sprite = Kit.Doing("mouse", Pose.Cheer);
        }
        var (letters, isWhole) = (slotItemList, questionNum == problems.Length - 1);
        var letter = letters[questionNum];
        var top = letter.Middle + new Vector2(0, letter.Height / 2 - 8);
        if (isWhole) top.X = (letters[0].Middle.X + letters[^1].Middle.X) / 2;
        rider.JumpTo(top, .5f, to: (Smallest + (Largest - Smallest) * (questionNum + 1) / problems.Length) / Largest);
        if (isWhole) After(.6f, () => Antics.Begin(rider));
    }

    public override Steps CorrectAnswer()
    {
        Ride();
        Open();
        // A second C doesn't take the first one's place.
        foreach (var card in dragItemList)
            if (slotItemList.Contains(card.Parent)) card.Touchable = false;
        return base.CorrectAnswer();
    }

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
            if (passenger is not null && t.Child("passenger") is null) t.Add(Kit.Named("passenger", Make.Pic(passenger, 0, t.Height / 2 + 62, 150, new PopUp())));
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

    // The train of letters drives away with its word, and the next one stands there.
    Steps Leave()
    {
        // The last one stays: nobody likes an empty place.
        if (next is null && alive is null) yield return 1;
        else if (Node.Child("places") is { } train)
        {
            yield return .6f;
            if (alive is not null)
            {
                foreach (var piece in new[] { "cards", "window" }) Node[piece].Hide();
                alive.Show();
            }
            World.Play("fx:whoosh", .3f);
            foreach (var piece in new[] { train, rider }) piece?.MoveTo(piece.Position + new Vector2(World.Width, 0), 1.2f).Ease(Ease.In);
            yield return alive is null ? 1.2f : 3;
        }
        if (next is null) EndPart();
        else EndOnce(() =>
        {
            Node.Hide();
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

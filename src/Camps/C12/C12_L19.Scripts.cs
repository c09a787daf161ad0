namespace Kestova.Camps;

/// <summary>A note is read, and two cards belong to it. A mistake may take the first one back.</summary>
public class TwoSelectPart : RepliedPairs
{
    public bool _isReset = true;

    /// <summary>In the end the parcel is closed.</summary>
    protected override void Reveal()
    {
        if (questionNum == problems.Length - 1) Node["packed"].Show();
    }

    public override Steps ClickWrong(Node t)
    {
        if (_isReset && isfirstAnswer) ResetQuestion();
        return base.ClickWrong(t);
    }
}

/// <summary>Four things at a time lie on the shelf, in the order of the scene: two new ones come for two that have been packed. What is asked for is one of the new ones, and one that has lain there before.</summary>
public sealed class FourOnTheShelf : Component
{
    protected override void OnFrame()
    {
        var part = Node.Get<TwoSelectPart>()!;
        foreach (var (i, thing) in part.cardTransList.Index())
        {
            thing.Active = i < 4 + 2 * Math.Max(0, part.questionNum);
            // Its place belongs to the next thing.
            if (thing["found"].Active) thing.Touchable = thing.Get<Button>()!.Interactable = false;
        }
    }
}

/// <summary>Two sentences about a picture, each with a gap.</summary>
public class TwoInputFieldPart : WrittenSentences;

/// <summary>Two cards that belong together dry in the sun, and their line is written in "letter". Before the last question some hang there again. Every mistake is a wave.</summary>
public class ultiTwoTapPart : TwoTapPart
{
    protected override void Complete(Node card)
    {
        Node?[] both = [firstObj, card];
        var (line, isNextTheLast) = (Node["letter"][questionNum], questionNum == problems.Length - 2);
        base.Complete(card);
        After(.6f, line.Show);
        After(1.2f, () =>
        {
            foreach (var dry in both) dry?.Hide();
            if (isNextTheLast) foreach (var again in cardTransList.Take(3)) again.Show();
        });
    }

    public override Steps ClickWrong(Node t)
    {
        this.HitShip();
        return base.ClickWrong(t);
    }
}

/// <summary>The right card writes its word into the sentence.</summary>
public class GapFieldPart : GapCards;

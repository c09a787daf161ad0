namespace Kestova.Lessons;

/// <summary>
/// Letters to write, one after the other: a friend shows how while he tells it, the child's finger follows, and the letter's picture comes as a reward.
/// Who has tried often may go on without it.
/// </summary>
public class TracePart : Part
{
    /// <summary>The identifier is written; the description is said before, the right description afterwards.</summary>
    public Card[] cards = [];

    public WritePen? pen;
    public LetterGuide? guide;

    public ShowsHow? friend;

    /// <summary>Shows the card's picture when its letter is done.</summary>
    public Node? reward;

    /// <summary>The letter itself, which then comes alive and leaves its paper.</summary>
    public Node? alive, paper;

    /// <summary>After so many strokes the next button shows.</summary>
    public int patience = 8;

    /// <summary>So many letters are written, or left behind.</summary>
    [NotStored] public int written;

    int strokes;
    bool wasPainting, goesOn;

    public override IEnumerable<string> Lacks()
    {
        if (pen is null) yield return "a pen";
        if (guide is null) yield return "a guide";
        if (friend is null) yield return "a friend who shows how";
        if (cards.FirstOrDefault(c => c._identifier.Length == 0 || !c._identifier.All(Letters.Has)) is { } card) yield return $"strokes for \"{card._identifier}\"";
    }

    protected override void OnStart()
    {
        Buttons(false);
        Run(WriteAll());
    }

    Steps WriteAll()
    {
        pen!.Enabled = false;
        written = 0;
        yield return 1;
        for (; written < cards.Length; written++)
        {
            var card = cards[written];
            pen.ClearTexture();
            (strokes, goesOn) = (0, false);
            friend!.Bring(card._identifier);
            Narrate(card._description, card._audio);
            // Whoever has seen how needn't listen to the end.
            yield return Wait.Until(() => !friend.IsWriting);
            pen.Enabled = true;
            yield return Wait.Until(() => !pen.IsInFocus && guide!.IsDone || goesOn);
            pen.Enabled = false;
            Buttons(false);
            if (goesOn) continue;
            yield return 1;
            // What was scribbled beside the letter goes, and the letter stays.
            pen.ClearTexture();
            Reward(card);
            yield return Narrate(card._rightdescription, card._rightaudio);
            yield return 1.2f;
            reward?.Hide();
            alive?.Hide();
            paper?.Opacity = 1;
        }
        FinishPart();
    }

    public override void Next() => goesOn = true;

    void Reward(Card card)
    {
        if (alive is not null && paper is not null)
        {
            alive.Below<Picture>()!.Sprite = $"clay letter/{card._identifier}/cheers/right/{pen!.penColour}";
            (alive.Position, alive.Scale) = (alive.Position with { X = alive.Parent!.FromWorld(paper.Middle).X + 15 }, new(Math.Min(1, paper.Width / 760)));
            alive.Restart();
            foreach (var written in new[] { paper, pen.Node.Child(card._identifier) }) written?.FadeTo(0, .3f);
        }
        if (reward is null) return;
        if (reward.Below<Picture>() is { } picture) picture.Sprite = card._sprite;
        reward.Restart();
    }

    protected override void OnFrame()
    {
        if (pen is null || guide is null) return;
        if (!pen.IsInFocus && wasPainting && ++strokes == patience && !guide.IsDone) Player.ControlNextPanel(false, true, false);
        wasPainting = pen.IsInFocus;
    }
}

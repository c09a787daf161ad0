namespace Kestova.Lessons;

/// <summary>
/// Letters to write, one after the other: the pen shows how, the child's finger follows, and the letter's picture comes as a reward.
/// A crooked line is good enough, and so is a child who has tried often.
/// </summary>
public class TracePart : Part
{
    /// <summary>The identifier is written; the description is said before, the right description afterwards.</summary>
    public Card[] cards = [];

    public WritePen? pen;
    public LetterGuide? guide;

    /// <summary>Shows the card's picture when its letter is done.</summary>
    public Node? reward;

    /// <summary>How far beside the letter the finger may be.</summary>
    public float reach = 60;

    /// <summary>After so many strokes a letter counts as written.</summary>
    public int patience = 8;

    int strokes;
    bool wasPainting;

    public override IEnumerable<string> Lacks()
    {
        if (pen is null) yield return "a pen";
        if (guide is null) yield return "a guide";
        if (cards.FirstOrDefault(c => c._identifier.Length == 0 || c._identifier.Any(l => Letters.Strokes(l).Count == 0)) is { } card) yield return $"strokes for \"{card._identifier}\"";
    }

    protected override void OnStart()
    {
        Buttons(false);
        Run(WriteAll());
    }

    Steps WriteAll()
    {
        pen!.Enabled = false;
        yield return 1;
        foreach (var card in cards)
        {
            guide!.Text = card._identifier;
            pen.ClearTexture();
            yield return Narrate(card._description, card._audio);
            yield return Run(Demonstrate());
            strokes = 0;
            pen.Enabled = true;
            yield return Wait.Until(() => !pen.IsInFocus && (guide.Traced > .85f || strokes >= patience));
            pen.Enabled = false;
            guide.Finish();
            Player.PlayRightClickClip();
            Reward(card);
            yield return .6f;
            yield return Narrate(card._rightdescription, card._rightaudio);
            yield return 1.2f;
            reward?.Hide();
        }
        FinishPart();
    }

    Steps Demonstrate()
    {
        pen!.TogglePenPointerVisibility(true);
        foreach (var stroke in guide!.Strokes)
        {
            // The pen takes every fourth point, and the last.
            pen.posList = [.. stroke.Where((_, i) => i % 4 == 0), stroke[^1]];
            yield return Run(pen.ShowAutoDraw());
        }
        yield return .6f;
        pen.TogglePenPointerVisibility(false);
        pen.ClearTexture();
    }

    void Reward(Card card)
    {
        if (reward is null) return;
        if (reward.Below<Picture>() is { } picture) picture.Sprite = card._sprite;
        reward.Restart();
    }

    protected override void OnFrame()
    {
        if (pen is null || guide is null) return;
        if (pen.IsInFocus) guide.Trace(World.Pointer.Position, reach);
        else if (wasPainting) strokes++;
        wasPainting = pen.IsInFocus;
    }
}

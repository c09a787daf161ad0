namespace Kestova.Camps;

/// <summary>Three things fill a bag, and each has its own place, which shines when it is due. The line that answers a drop asks for the next thing, and the last one tells what they are used for.</summary>
public class C7_L03_V5 : C7_L01_V5
{
    public string[] uses = [];
    public Clip?[] usesClips = [];

    protected override int Drops => 3;

    // From now on the next thing is asked for.
    protected override void ChangePicture(string state) => Player.Asking.GoOn();

    protected override (string Line, Clip? Clip) LineOf(int drop) => drop switch
    {
        0 => (Current!._extraQuestion ?? "", Current._extraAudio),
        1 => (Current!._wrongDescription ?? "", Current._wrongAudio),
        _ => (uses[QuizNum], usesClips[QuizNum]),
    };
}

/// <summary>The light in a place that is due: it is empty, and the place before it isn't any more.</summary>
public sealed class ShinesWhenDue : Component
{
    public string? after;

    protected override void OnFrame()
    {
        var place = Node.Parent!;
        var isDue = !place["right"].Active && (after is null || place.Parent![after]["right"].Active);
        Node.Opacity = isDue ? 1 : 0;
    }
}

/// <summary>Lies there as soon as this thing has come to its place.</summary>
public sealed class OnceTaken : Component
{
    public string Thing = "";

    protected override void OnShown() => OnFrame();

    protected override void OnFrame()
    {
        var isTaken = Node.Parent![Thing]["right"].Active;
        (Node.Opacity, Node.Touchable) = (isTaken ? 1 : 0, isTaken);
    }
}

/// <summary>A word to touch, and the places that belong to it.</summary>
public sealed class WordInfo
{
    /// <summary>Its button, with a child "right" that shows when it is chosen.</summary>
    public Node? wordItem;

    public string wordContent = "";
    public Clip? wordClip;
    public int[] wordSlots = [];
}

/// <summary>Touch a word, and its places light up; then bring there what belongs there. A place's child "hi" is its light.</summary>
public class C7_L03_V7 : LookThenDragAll, ISpelling
{
    public WordInfo[] words = [];

    /// <summary>What is said in each place when the right thing has come.</summary>
    public string[] jokes = [];
    public Clip?[] jokesClips = [];

    [NotStored] public int selectedWordIdx = -1;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(slotItemsList.Without("hi")).Concat(words.Select(w => w.wordItem).Without("right"));

    // Of sixty ways to bring things six are right, each after its word.
    bool ISpelling.Wants(Node card, Node place) => base.CheckAnswer(Array.IndexOf(dragItemsList, card), Array.IndexOf(slotItemsList, place));

    public void ClickWordItem(int idx)
    {
        selectedWordIdx = idx;
        foreach (var (i, word) in words.Index()) word.wordItem!["right"].Active = i == idx;
        foreach (var (i, slot) in slotItemsList.Index()) slot!["hi"].Active = words[idx].wordSlots.Contains(i);
        Player.Asking.GoOn();
        Narrate(words[idx].wordContent, words[idx].wordClip);
    }

    protected override bool CheckAnswer(int itemIdx, int slotIdx) =>
        selectedWordIdx >= 0 && words[selectedWordIdx].wordSlots.Contains(slotIdx) && base.CheckAnswer(itemIdx, slotIdx);

    protected override Steps DroppedRightItem(int itemIdx, int slotIdx)
    {
        yield return Run(base.DroppedRightItem(itemIdx, slotIdx));
        yield return Narrate(jokes[slotIdx], jokesClips[slotIdx]);
    }

    // The last joke is heard out.
    public override void FinishPart() => Run(HearAndFinish());

    Steps HearAndFinish()
    {
        yield return HeardOut(0);
        base.FinishPart();
    }
}

/// <summary>Shows for three seconds, and then gives way to what is below.</summary>
public sealed class ForAMoment : Component
{
    float seen;

    protected override void OnShown() => seen = 0;

    protected override void OnFrame()
    {
        if ((seen += (float)World.Tick) > 3) Node.Hide();
    }
}

/// <summary>The word that was touched last has the stage to itself, with the places that belong to it.</summary>
public sealed class PageOfTheWord : Component
{
    public Node? Start;
    public C7_L03_V7? Part;
    public Node[] Pages = [], Places = [];

    /// <summary>For each word two pictures of what could be meant instead.</summary>
    public Sprite[][] Others = [];

    readonly Node?[] homes = new Node?[5];
    Sprite?[]? own;

    protected override void OnFrame()
    {
        var part = Part!;
        var chosen = part.selectedWordIdx;
        Start!.Active = chosen < 0;
        foreach (var (i, page) in Pages.Index()) page.Active = i == chosen;
        foreach (var (i, place) in Places.Index()) place.Active = chosen >= 0 && part.words[chosen].wordSlots.Contains(i);
        // The day that is asked stands alone until Fox has everything. Then the others come back.
        bool IsDone(int word) => part.words[word].wordSlots.All(slot => Places[slot]["right"].Active);
        var asksOne = chosen >= 0 && !IsDone(chosen);
        foreach (var (i, word) in part.words.Index())
        {
            var button = word.wordItem!;
            button.Active = asksOne ? i == chosen : !IsDone(i);
            (button.Position, button.Zoom) = asksOne ? (new Vector2(-60, 440), 1.3f) : (new Vector2((i - 2) * 275 + 90, 455), 1);
        }
        // Three things are there: his, and two that could be meant on that day, too.
        var count = part.dragItemsList.Length;
        own ??= [.. part.dragItemsList.Select(thing => Seen(thing).Sprite)];
        foreach (var (i, thing) in part.dragItemsList.Index())
        {
            var at = chosen < 0 ? -1 : Array.IndexOf([chosen, (chosen + 1) % count, (chosen + 3) % count], i);
            var home = homes[i] ??= thing.Parent!;
            home.Active = at >= 0;
            if (at < 0) continue;
            (home.Position, home.Scale) = (new(805, 270 - (at + chosen) % 3 * 290), new(1.35f));
            Seen(thing).Sprite = at == 0 ? own[i] : Others[chosen][at - 1];
        }
    }

    static Picture Seen(Node thing) => thing.AllBelow<Picture>().First();
}

namespace Kestova.Camps;

/// <summary>What is said with the lines of a phrase.</summary>
public class PhraseAudio
{
    public int sectionIdx;
    public Clip? audioClip;
}

/// <summary>A section's letter, and what is said when the child has written it.</summary>
public class LetterToWrite
{
    public string letter = "", praise = "";
    public Clip? praiseClip;

    /// <summary>The friend writes it, and nobody else.</summary>
    public bool isOnlyShown;
}

/// <summary>Sections with something to draw: a line first, then the picture, and more lines while the child draws. Whatever is under way ends with its section.</summary>
public abstract class DrawAlong : IntroPart
{
    /// <summary>What shows in each section.</summary>
    public Node[] itemsList = [];

    public SeparatePhrase[] phrases = [];

    /// <summary>One for each phrase.</summary>
    public PhraseAudio[] phraseAudios = [];

    public MouseDraw? mouseDraw;

    /// <summary>One for each section, and who writes them first on the sheet that lies there all the time.</summary>
    public LetterToWrite[] letters = [];
    public ShowsHow? friend;

    readonly List<Routine> running = [];

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo);

    /// <summary>How long a section talks before its picture comes.</summary>
    protected virtual float PictureDelay => 2.5f;

    protected void Go(Steps steps) => running.Add(Run(steps));

    protected override void EndSection()
    {
        foreach (var steps in running) steps.Stop();
        running.Clear();
        base.EndSection();
    }

    protected override void BeginSection()
    {
        FreshPaper();
        PlayContent(sectionNo);
        isStart = true;
        Go(ShowOtherCharacter());
        Go(SeparateContent());
    }

    public override void PlayContent(int order)
    {
        BringLetter();
        base.PlayContent(order);
    }

    /// <summary>The friend writes while the line is said, unless that letter was shown just before.</summary>
    protected void BringLetter()
    {
        if (letters.ElementAtOrDefault(sectionNo) is not { } now || friend is null) return;
        Section.Mark(false);
        (friend.sheet!.praise, friend.sheet.praiseClip) = (now.praise, now.praiseClip);
        friend.Bring(now.letter, shows: letters.ElementAtOrDefault(sectionNo - 1)?.letter != now.letter, now.isOnlyShown);
    }

    /// <summary>The letter is written: now its thing has its moment.</summary>
    public void Written() => Section.Mark(true);

    protected void FreshPaper()
    {
        mouseDraw!.Node.Show();
        mouseDraw.ClearTexture();
    }

    public Steps ShowOtherCharacter()
    {
        yield return PictureDelay;
        Section?.Show();
    }

    public Steps SeparateContent()
    {
        foreach (var (i, phrase) in phrases.Index())
        {
            if (phrase.sectionIdx != sectionNo) continue;
            for (var line = 0; line < phrase.delay.Length; line++)
            {
                yield return phrase.delay[line];
                yield return Say(phrase.content[line], phraseAudios.ElementAtOrDefault(i)?.audioClip);
                LineIsOver();
            }
        }
    }

    /// <summary>One line of a phrase; the next one waits for the result.</summary>
    protected abstract Wait Say(string line, Clip? clip);

    protected virtual void LineIsOver() { }

    /// <summary>
    /// Letters on a board that leaves room beside it: the friend writes each one first, then the child, as in <c>("h", "hat", "Down. Up, over and down.")</c>.
    /// What happens when it is written is added to the mark "right" of its item.
    /// </summary>
    /// <param name="tries">With the first line, too, the child writes.</param>
    public Node Papers(Place place, Node friend, bool tries, params IReadOnlyList<(string Letter, string Thing, string How)> pages)
    {
        var first = pages[0];
        Tell(this, [$"Watch me write a small {first.Letter}.", .. pages.Select(l => $"{l.Letter}, {l.Letter}, {l.Thing}. Now write a small {l.Letter}.")]);
        string[] how = [tries ? $"Now you! {first.How}" : first.How, .. pages.Select(l => l.How)];
        // How it goes is told right after the line. The friend needs his time.
        phrases = [.. how.Select((line, i) => new SeparatePhrase { sectionIdx = i, delay = [Math.Max(i == 0 ? 3 : 0, clipList[i]!.Length - .05f)], content = [line] })];
        phraseAudios = [.. how.Select((line, i) => new PhraseAudio { sectionIdx = i, audioClip = Spoken(line) })];
        letters =
        [
            new() { letter = first.Letter, praise = "Well done!", praiseClip = Spoken("Well done!"), isOnlyShown = !tries },
            .. pages.Select(l => $"{char.ToUpperInvariant(l.Thing[0])}{l.Thing[1..]}!").Zip(pages, (praise, l) => new LetterToWrite { letter = l.Letter, praise = praise, praiseClip = Spoken(praise) }),
        ];
        Node[] things = [.. pages.Select(l => Later(Playing(l.Thing, BesideTheLetter, 90, 430, 430, AsOne(), AsOne())))];
        // The letter shines already. A thing that swells wouldn't land where it flies to.
        foreach (var mark in things.Select(t => t["right"])) mark.Remove(mark.Get<Sparkling>()!);
        itemsList = [things[0], .. things];
        var canvas = Later(ChalkCanvas());
        mouseDraw = canvas.Get<MouseDraw>();
        var sheet = new LetterGuide { Text = first.Letter };
        sheet.Done.Add(Written);
        this.friend = new() { sheet = sheet, pen = "chalk" };
        var board = Blackboard(sheet);
        (board.Size, board.Position) = (new(620, 690), new(-200, 105));
        (board["paper"].Size, board["paper"].Position) = (new(580, 650), default);
        return On(place, Scene(this, [board, friend.With(this.friend), .. things, canvas]));
    }
}

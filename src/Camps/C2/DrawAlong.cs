namespace Kestova.Camps;

/// <summary>What is said with the lines of a phrase.</summary>
public class PhraseAudio
{
    public int sectionIdx;
    public Clip? audioClip;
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

    /// <summary>The first letter writes itself on the blackboard; then each has its paper, and its thing is glad when it is written: <c>("h", "hat", "🎩", "Down. Up, over and down.")</c>.</summary>
    /// <param name="tries">Beside the blackboard, too, there is a paper.</param>
    public Node Papers(Place place, Node friend, bool tries, params IReadOnlyList<(string Letter, string Thing, Sprite Picture, string How)> letters)
    {
        static Node Thing(Sprite picture) => Big(picture, 660, 90, 430);
        var first = letters[0];
        Tell(this, [$"Watch me! I write a small {first.Letter}.", .. letters.Select(l => $"{l.Letter}, {l.Letter}, {l.Thing}. Now write a small {l.Letter}.")]);
        string[] how = [tries ? $"Now you! {first.How}" : first.How, .. letters.Select(l => l.How)];
        // How it goes is told right after the line. The blackboard needs its time.
        phrases = [.. how.Select((line, i) => new SeparatePhrase { sectionIdx = i, delay = [Math.Max(i == 0 ? 3 : 0, clipList[i]!.Length - .05f)], content = [line] })];
        phraseAudios = [.. how.Select((line, i) => new PhraseAudio { sectionIdx = i, audioClip = Spoken(line) })];
        var board = Panel("board", tries ? -270 : -70, 90, tries ? 600 : 860, 790, "#2F7D5C", new Node("letter") { With = { new LetterGuide { Text = first.Letter, Pace = 45, Tint = "#4F9677", Ink = Color.White } } }.Fill(30));
        itemsList =
        [
            Later(Group("shown", 0, 0, World.Width, World.Height, board, tries ? OnPaper(460, 90, 800, 790, ToWrite(first.Letter, "Well done!", board)) : Thing(first.Picture))),
            .. letters.Select(l =>
            {
                var thing = Thing(l.Picture);
                return Later(Group(l.Letter, 0, 0, World.Width, World.Height, OnPaper(-70, 90, 860, 790, ToWrite(l.Letter, $"{char.ToUpperInvariant(l.Thing[0])}{l.Thing[1..]}!", thing)), thing));
            }),
        ];
        var canvas = Later(Canvas(Color.Orange, 16));
        mouseDraw = canvas.Get<MouseDraw>();
        return On(place, Scene(this, [friend, .. itemsList, canvas]));
    }
}

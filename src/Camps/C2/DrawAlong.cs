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
            }
        }
    }

    /// <summary>One line of a phrase; the next one waits for the result.</summary>
    protected abstract Wait Say(string line, Clip? clip);
}

namespace Kestova.Camps;

/// <summary>
/// A song. The words and the dancers follow tables of their own from the moment the music starts, and the part ends with the music.
/// The music is the part's own clip; the words are spoken over it.
/// </summary>
public abstract class Song : IntroPart
{
    Speaker? singer;
    Node? dancer;

    /// <summary>How long the music plays alone at first.</summary>
    protected abstract float Opening { get; }

    /// <summary>Each line with its time. The last one stays.</summary>
    protected abstract IEnumerable<(string Line, float Seconds)> Words { get; }

    /// <summary>Each figure with its time. The last one stays.</summary>
    protected abstract IEnumerable<(Node? Figure, float Seconds)> Dance { get; }

    protected abstract Tween Enter();

    public override Steps Init()
    {
        yield return 1.5f;
        yield return Enter();
        _audioSource.Play();
        isStart = true;
        Run(ChangeContentText());
        Run(ChangePictures());
    }

    protected override void Told() => EndPart();

    Steps ChangeContentText()
    {
        yield return Opening;
        foreach (var (line, seconds) in Words)
        {
            Player.ShowDescText(line);
            // Over the music, which is softer.
            if (line != "") (singer ??= Node.Add(new Speaker())).PlayOnce(Spoken(line, voice));
            yield return seconds;
        }
    }

    Steps ChangePictures()
    {
        yield return Opening;
        foreach (var (figure, seconds) in Dance)
        {
            dancer?.Hide();
            dancer = figure;
            dancer?.Show();
            yield return seconds;
        }
    }
}

static class Music
{
    /// <summary>Notes of the same length; "-" is a rest, and what is joined by "+" sounds together.</summary>
    public static Speaker Tune(float each, params string[] lines) =>
        new() { Clip = "tune@marimba:" + string.Join(' ', string.Join(' ', lines).Split(' ').Select(note => FormattableString.Invariant($"{note}:{each}"))), Volume = .35f };
}

namespace Kestova.Camps;

/// <summary>Sections of several lines. After the last one "Question" shows, and cards are asked for.</summary>
public abstract class ToldCards : CardQuizPart
{
    public Data[] data = [];

    /// <summary>The present section.</summary>
    public int idx { get => ToldFirst.Page; set => ToldFirst.Page = value; }

    protected override ToldFirst ToldFirst => field ??= new(this, () => data.Length, ShowContent, QuestionStart) { LeadsOn = section => data[section].isAutoLoad };

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Question") is null) yield return "\"Question\" with its cards";
        if (data.Any(d => d.txt.Length > 0 && d.sound.Length == 0)) yield return "a clip for each line of a section, or one for all";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => ToldFirst.Tell();

    Steps ShowContent(int section)
    {
        data.Select(d => d.obj).ShowOnly(section);
        if (section == 0) yield return 1;
        yield return Run(Narrate(data[section].txt, data[section].sound, gap: .5f, byLetters: true));
    }

    // A question stays until it is answered.
    public override void Leaf(int by) { }

    void QuestionStart()
    {
        Player.ShowDescText("");
        data.Select(d => d.obj).ShowOnly(-1);
        Node["Question"].Show();
        base.OnStart();
    }
}

static class ToldScenes
{
    /// <summary>Pages of one or several lines, for whatever tells them in sections.</summary>
    public static Data[] Sections(params IReadOnlyList<(string Who, string[] Lines, Node Page)> pages) =>
        [.. pages.Select((p, i) => new Data { obj = i == 0 ? p.Page : Later(p.Page), txt = p.Lines, sound = Spoken(p.Lines, p.Who) })];

    /// <summary>The questions as pages, whose answers stand on them.</summary>
    public static Node OnPages(this ToldCards part, params IReadOnlyList<QuestionPage> pages)
    {
        // Somebody may be the answer on one page and only stand about on another: the answers come first.
        var spots = pages.SelectMany(page => page.Spots.Select(spot => (Spot: spot, Reply: spot.Name == page.Answer ? page.Reply : null, IsOther: spot.Name != page.Answer))).OrderBy(s => s.IsOther).ToArray();
        part.cards = [.. spots.Select(s => new Card { _identifier = s.Spot.Name, _rightdescription = s.Reply, _rightaudio = s.Reply is null ? null : Spoken(s.Reply) })];
        part.cardTransList = [.. spots.Select(s => s.Spot)];
        part.problems = [.. pages.Select(page => Ask(page.Line, page.Answer))];
        return WithEachQuestion(pages.Select(page => page.Page)).Fill();
    }
}

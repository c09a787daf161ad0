namespace Kestova.Camps;

/// <summary>
/// A book that the child helps to write: its first pages lack a word each, any of a few pictures fills the gap, and the book is read with just these.
/// Frame 0 leads in; then come the pages to make, and after one more frame the same pages to read.
/// </summary>
public class C5_L24_V1 : IntroModel
{
    /// <summary>How each page begins, and who reads it in the end.</summary>
    public string[] beginnings = [], readers = [];

    /// <summary>What there is to choose from, so many for each page, one page after the other.</summary>
    public string[] endings = [];
    public Sprite?[] pictures = [];

    /// <summary>The picture and the sentence of each page: first of those to make, then of those to read.</summary>
    public Picture[] drawn = [];
    public Label[] written = [];

    /// <summary>What was chosen for each page; -1 while there is nothing.</summary>
    [NotStored] public int[] chosen = [];

    int EndingsEach => endings.Length / beginnings.Length;

    // Which page does a frame make, or read?
    int Made(int frame) => frame >= 1 && frame <= beginnings.Length ? frame - 1 : -1;
    int Told(int frame) => frame - 2 - beginnings.Length is var page && page >= 0 && page < beginnings.Length ? page : -1;

    string Sentence(int page) => $"{beginnings[page]} {endings[page * EndingsEach + Math.Max(0, chosen[page])]}.";

    public override IEnumerable<string> Lacks()
    {
        if (beginnings.Length == 0 || readers.Length < beginnings.Length || endings.Length % Math.Max(1, beginnings.Length) != 0 || pictures.Length < endings.Length) yield return "beginnings, a reader for each, and as many endings with pictures for each";
        if (drawn.Length < beginnings.Length * 2 || written.Length < beginnings.Length * 2) yield return "a picture and a text for each page, to make and to read";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        chosen = [.. beginnings.Select(_ => -1)];
    }

    public override Steps ShowContent(int order)
    {
        if (Told(order) is >= 0 and var page)
        {
            Fill(page, page + beginnings.Length);
            yield return Narrate(Sentence(page), Kit.Spoken(Sentence(page), readers[page]));
        }
        else yield return Run(Narrate(frames[order].contentList, frames[order].clipList));
        Told();
    }

    // A page that lacks its word waits for it.
    protected override void Told()
    {
        if (Made(sectionNo) is var page && (page < 0 || chosen[page] >= 0)) Buttons(true);
    }

    /// <summary>On this page somebody is met who is on all later ones, too.</summary>
    public int meets = int.MaxValue;

    void Fill(int page, int at)
    {
        var picture = pictures[page * EndingsEach + Math.Max(0, chosen[page])];
        drawn[at].Sprite = page > meets ? $"{picture!.Name}, {endings[meets * EndingsEach + Math.Max(0, chosen[meets])]}" : picture;
        drawn[at].Node.Show();
        written[at].Text = Sentence(page);
    }

    /// <summary>This one, counted from 0, goes onto the page. The child may still think better of it.</summary>
    public void Choose(int number)
    {
        if (Made(sectionNo) is not (>= 0 and var page)) return;
        Buttons(false);
        chosen[page] = number;
        Fill(page, page);
        Begin(Glue(page));
    }

    Steps Glue(int page)
    {
        var picture = drawn[page].Node;
        World.Play("fx:whoosh");
        picture.PointAt(World.Pointer.Position);
        picture.MoveTo(picture.Parent!, .5f);
        yield return Say(Sentence(page));
        Buttons(true);
    }
}

/// <summary>With each question three large words lie there, also such as have been used.</summary>
public sealed class WordsOfTheBook : OnEachQuestion<GladDragPart>
{
    /// <summary>Where each word lies.</summary>
    public Node[] Homes = [];

    protected override void SetOut(GladDragPart quiz, int asked)
    {
        var words = quiz.dragItemList;
        var right = Array.FindIndex(words, word => word.Name == quiz.problems[asked]._answer.Split(',')[0]);
        foreach (var home in Homes) home.Hide();
        for (var i = 0; i < 3; i++)
        {
            var word = (right + i * 2 - (i > 0 ? asked % 2 : 0)) % words.Length;
            words[word].Fill();
            words[word].Show();
            (Homes[word].Position, Homes[word].Zoom) = (new(((i + FewAtOnce.PlaceFor(asked, 3)) % 3 - 1) * 480, -302), 1.2f);
            Homes[word].Show();
        }
    }
}

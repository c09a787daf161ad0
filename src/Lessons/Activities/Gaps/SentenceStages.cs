using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Written sentences on pictures that fill the stage. What a sentence says happens there as soon as its word is found.</summary>
public static class SentenceStages
{
    const float Up = 115;

    /// <summary>A place with room for a sentence and its words below. All is placed as on any other page, and stands that much higher.</summary>
    public static Node AboveWords(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.25f, 0, 135, Group("there", 0, Up, 0, 0, there));

    /// <summary>Each sentence lacks the word in brackets, and has its own words to choose from: the missing one and these others, "fly, swim".</summary>
    public static Node OnPages(this GapCards part, Place place, params IReadOnlyList<(string Sentence, string Others, Node Waits, Node Then)> asked)
    {
        var book = SentenceBook.Whole;
        var (seen, lines) = book.Written([.. asked.Select(a => (a.Sentence, Lowered(a.Waits)))]);
        Node[][] sets = [.. asked.Select((a, i) => Cards(book, SentenceScenes.Found(a.Sentence), a.Others.Split(", "), i))];
        part.cardTransList = [.. sets.SelectMany(set => set)];
        part.cards = [.. asked.Zip(sets).SelectMany(a => a.Second.Select(card => new Card
        {
            _identifier = card.Name,
            _description = card.Name,
            _rightdescription = "",
            _rightaudio = Spoken(SentenceScenes.Whole(a.First.Sentence)),
        }))];
        part.problems = [.. asked.Select(a => new Question { _questionText = "", _questionAudio = Spoken(SentenceScenes.Heard(a.Sentence)), _answer = SentenceScenes.Found(a.Sentence) })];
        part.obj = [.. asked.Zip(sets, seen).Select(a =>
        {
            var (waits, then) = (Shown(a.Third), Later(book.Picture(Lowered(a.First.Then))));
            a.Second.First(card => card.Name == SentenceScenes.Found(a.First.Sentence))["right"].Add(new ComesAlive { Waits = waits, Does = then });
            // The sentence is whole, and has the stage to itself.
            foreach (var card in a.Second) then.Add(new Instead { of = card });
            return Later(new Node("page") { With = { waits, then } }.Fill());
        })];
        return On(place, Scene(part, [new Approach { Enough = 0 }, .. part.obj, Group("txt", 0, 0, 0, 0, lines), WithEachQuestion(sets.Select(set => Group("words", 0, 0, 0, 0, set)))]));
    }

    // There the words lie at the edge: feet stand as low as anywhere else, and all is larger.
    static Node Lowered(Node page)
    {
        const float larger = 1.15f, middle = 215;
        foreach (var piece in page.Children) piece.Position -= new Vector2(0, Up);
        if (page.Child("there") is { } there) (there.Scale, there.Position) = (new(larger), new Vector2(middle, Ground) * (1 - larger));
        return page;
    }

    // The missing word lies in another place each time.
    static Node[] Cards(SentenceBook book, string found, IReadOnlyList<string> others, int question) => book.Cards(Kit.Among(found, question, others), others.Count + 1);
}

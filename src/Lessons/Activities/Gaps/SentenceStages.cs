using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Written sentences on pictures that fill the stage. What a sentence says happens there as soon as its word is found.</summary>
public static class SentenceStages
{
    // What grows in a closing quiz stands to the left of all.
    const float Middle = 215, Wide = 1430, Line = -305, Words = -448, Letters = 58, Up = 115;

    /// <summary>A place with room for a sentence and its words below. All is placed as on any other page, and stands that much higher.</summary>
    public static Node AboveWords(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.25f, 0, 135, Group("there", 0, Up, 0, 0, there));

    /// <summary>Each sentence lacks the word in brackets, and has its own words to choose from: the missing one and these others, "fly, swim".</summary>
    public static Node OnPages(this GapCards part, Place place, params IReadOnlyList<(string Sentence, string Others, Node Waits, Node Then)> asked)
    {
        var gap = asked.Max(a => new Label(SentenceScenes.Found(a.Sentence), Letters) { Weight = 800 }.Measure().X) + 50;
        Node[] lines = [.. asked.Select(a =>
        {
            var line = Gapped(a.Sentence, Letters, gap, Wide).At(Middle, Line);
            line["gap"].Add(Text("", Letters, 0, 0, gap, color: Color.Green.Darker(.3f), weight: 800));
            return Later(line);
        })];
        Node[][] sets = [.. asked.Select((a, i) => Cards(SentenceScenes.Found(a.Sentence), a.Others.Split(", "), i))];
        part.cardTransList = [.. sets.SelectMany(set => set)];
        part.cards = [.. asked.Zip(sets).SelectMany(a => a.Second.Select(card => new Card
        {
            _identifier = card.Name,
            _description = card.Name,
            _rightdescription = "",
            _rightaudio = Spoken(SentenceScenes.Whole(a.First.Sentence)),
        }))];
        part.problems = [.. asked.Select(a => new Question { _questionText = "", _questionAudio = Spoken(SentenceScenes.Heard(a.Sentence)), _answer = SentenceScenes.Found(a.Sentence) })];
        part.obj = [.. asked.Zip(sets).Select(a =>
        {
            var then = Later(a.First.Then);
            a.Second.First(card => card.Name == SentenceScenes.Found(a.First.Sentence))["right"].Add(new ComesAlive { Waits = a.First.Waits, Does = then });
            return Later(new Node("page") { With = { a.First.Waits, then } }.Fill());
        })];
        return On(place, Scene(part,
        [
            new Approach { Enough = 0 },
            .. part.obj,
            Panel("paper", Middle, Line, Wide, 112, "#FFFDF5"),
            Group("txt", 0, 0, 0, 0, lines),
            WithEachQuestion(sets.Select(set => Group("words", 0, 0, 0, 0, set))),
        ]));
    }

    // The missing word lies in another place each time.
    static Node[] Cards(string found, IReadOnlyList<string> others, int question)
    {
        List<string> words = [.. others];
        words.Insert((question * 2 + 1) % (others.Count + 1), found);
        var width = Math.Min(440, Wide / words.Count - 24);
        var letters = OneSize(words, width - 40, 66);
        return [.. words.Zip(SideBySide(words.Count, width + 24), (word, x) =>
        {
            var card = CardNode(word, width, 128, Middle + x, Words);
            card["face"]["text"].Get<Label>()!.FontSize = letters;
            return card;
        })];
    }
}

using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Scenes with written sentences: a picture, the sentence, and words for it. A word to be found stands in brackets: "Who will [help] us?"</summary>
public static class SentenceScenes
{
    // What grows in a closing quiz stands to the left of all.
    const float Middle = 215;

    public static string Whole(string sentence) => sentence.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal);
    public static string Found(string sentence) => sentence[(sentence.IndexOf('[') + 1)..sentence.IndexOf(']')];

    /// <summary>All words that are missing in a sentence.</summary>
    public static string[] Missing(string sentence) => [.. sentence.Split('[').Skip(1).Select(rest => rest[..rest.IndexOf(']')])];

    /// <summary>Words in rows around this height, where that much is free: where each lies, and how large all of them are.</summary>
    static (Vector2[] At, float Width, float Height, float Letters) Rows(IReadOnlyList<string> words, float y, float room)
    {
        var (columns, card, letters) = LargestWords(words, room);
        return ([.. InRows(words.Count, columns, card.X + 20, card.Y + 14, Middle, y)], card.X, card.Y, letters);
    }

    static Node Card(string word, Vector2 at, float width, float height, float letters)
    {
        var card = CardNode(word, width, height, at.X, at.Y);
        card["face"]["text"].Get<Label>()!.FontSize = letters;
        return card;
    }

    /// <summary>Cards with words, as large as the room around this height lets them be.</summary>
    public static Node[] Cards(IReadOnlyList<string> words, float y, float room = 240)
    {
        var (at, width, height, letters) = Rows(words, y, room);
        return [.. words.Zip(at, (word, place) => Card(word, place, width, height, letters))];
    }

    /// <summary>The right card writes its word into the sentence, which is then read out. Four words lie there with each.</summary>
    /// <param name="others">Words that belong nowhere.</param>
    public static Node Gaps(GapCards part, Place place, IReadOnlyList<(string Sentence, Node Page)> asked, params IReadOnlyList<string> others) => Gaps(part, place, SentenceBook.Whole, asked, others);

    /// <summary>The same where somebody also says something.</summary>
    public static Node Gaps(GapCards part, Place place, SentenceBook book, IReadOnlyList<(string Sentence, Node Page)> asked, params IReadOnlyList<string> others)
    {
        string[] words = [.. asked.Select(a => Found(a.Sentence)).Concat(others).OrderBy(w => w, StringComparer.OrdinalIgnoreCase)];
        var (seen, lines) = book.Written(asked);
        part.obj = seen;
        part.cards = [.. words.Select(word => new Card { _identifier = word, _description = word })];
        foreach (var (sentence, _) in asked)
        {
            var card = part.cards.First(c => c._identifier == Found(sentence));
            // It is written there already, and a subtitle would hide the words.
            (card._rightdescription, card._rightaudio) = ("", Spoken(Whole(sentence)));
        }
        part.cardTransList = book.Cards(words);
        part.problems = [.. asked.Select(a => Ask("", Found(a.Sentence)))];
        foreach (var (problem, (sentence, _)) in part.problems.Zip(asked))
            problem._questionAudio = Spoken(part.HearsWhole ? Whole(sentence) : Heard(sentence));
        return On(place, Scene(part, [.. seen, FewAtOnce.Of(part.cardTransList), Group("txt", 0, 0, 0, 0, lines), .. part.cardTransList]));
    }

    /// <summary>Something is told about each picture; then the child finds the word that is missing in its sentence.</summary>
    public static Node Told(ToldGapCards part, Place place, IReadOnlyList<(string Line, string Sentence, string Reply, Node Page)> asked, params IReadOnlyList<string> others)
    {
        var scene = Gaps(part, place, SentenceBook.Subtitled, [.. asked.Select(a => (a.Sentence, a.Page))], others);
        foreach (var (problem, a) in part.problems.Zip(asked))
        {
            (problem._questionText, problem._questionAudio) = (a.Line, Spoken(a.Line));
            var card = part.cards.First(c => c._identifier == problem._answer);
            // The sentence itself is written above.
            (card._rightdescription, card._rightaudio) = (a.Reply, Spoken($"{Whole(a.Sentence)} {a.Reply}"));
        }
        return scene;
    }

    // What is missing is a short silence.
    public static string Heard(string sentence) => sentence.Replace($"[{Found(sentence)}]", "…", StringComparison.Ordinal);

    /// <summary>The words are dragged into their sentences.</summary>
    public static Node Drags(DraggedWords part, Place place, string task, params IReadOnlyList<(string Sentence, Node Page, string Who, string Reply)> asked)
    {
        string[] words = [.. asked.Select(a => Found(a.Sentence)).OrderBy(w => w, StringComparer.OrdinalIgnoreCase)];
        var book = asked.Any(a => a.Reply != "") ? SentenceBook.Subtitled : SentenceBook.Whole;
        var (seen, lines) = book.Written([.. asked.Select(a => (a.Sentence, a.Page))], () => new InventorySlot());
        const int atOnce = 4;
        var letters = OneSize(words, SentenceBook.WordWidth - 50, 66);
        var (at, height) = book.Words(atOnce);
        (part.firstText, part.firstAudio) = (task, Spoken(task));
        part.problems = [.. asked.Select(a => new Question
        {
            _questionAudio = Spoken(Whole(a.Sentence)),
            _extraQuestion = a.Reply,
            _extraAudio = a.Reply == "" ? null : Spoken(a.Reply, a.Who),
        })];
        part.correctAnswerList = [.. asked.Select(a => Array.IndexOf(words, Found(a.Sentence)) + 1)];
        part.quizItemsList = [.. lines];
        part.dragItemsList = [.. words.Select((word, i) => Group(word, 0, 0, SentenceBook.WordWidth, height,
            new Shape { Radius = 44, Shadow = 8 },
            new DraggableItem { itemIdx = i + 1 },
            Text(word, letters, 0, 0, SentenceBook.WordWidth - 20, weight: 800),
            WrongSign(70)))];
        Node[] homes = [.. part.dragItemsList.Select((item, i) => Home(item, at[i % atOnce].X, at[i % atOnce].Y))];
        part.quizPanel = Later(new Node("quiz")
        {
            With =
        {
            Group("pictures", 0, 0, 0, 0, [new TurnsWithQuestions(), .. seen]),
            FewAtOnce.Of(part.dragItemsList, homes),
            lines,
            homes,
        }
        }.Fill());
        var scene = Scene(part, part.quizPanel);
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return On(place, scene);
    }

    /// <summary>
    /// Sentences to build: "What / are you / going to do?" Behind a bar stand words that don't belong there: "She / has / slept. | have".
    /// What a sentence says happens as soon as it is whole: the second page takes the place of the first.
    /// </summary>
    public static Node Builds(BuiltByTaps part, Place place, SentenceBook book, params IReadOnlyList<(string Sentence, Node Page, Node Then)> asked)
    {
        string[] sentences = [.. asked.Select(a => RichText.Plain(a.Sentence))];
        string[][] pieces = [.. sentences.Select(sentence => sentence.Split(" | ")[0].Split(" / "))];
        string[][] all = [.. sentences.Select(sentence => sentence.Split([" / ", " | "], StringSplitOptions.None))];
        part.objarray = [.. asked.Select(a => Group("picture", 0, 0, 0, 0, book.Picture(a.Page), Later("then", book.Picture(a.Then)))).Select((picture, i) => i == 0 ? picture : Later(picture))];
        List<Node> cards = [];
        foreach (var (page, words) in all.Index())
        {
            var letters = OneSize(words, SentenceBook.WordWidth - 50, 66);
            var (at, height) = book.Words(words.Length);
            // Nobody finds them in their order.
            int[] places = [.. Enumerable.Range(0, words.Length).OrderBy(i => (words[i].Length * 5 + page * 3 + i * 7) % 11)];
            if (places.SequenceEqual(places.Order())) Array.Reverse(places);
            cards.AddRange(words.Select((word, i) => Card(word, at[Array.IndexOf(places, i)], SentenceBook.WordWidth, height, letters)));
        }
        var first = 0;
        part.cardObjarray = [.. all.Select(words => Later(Group("words", 0, 0, 0, 0, cards.Slice((first += words.Length) - words.Length, words.Length).OrderByDescending(card => card.Position.Y))))];
        part.cardTransList = [.. cards];
        part.cards = [.. all.Zip(pieces).SelectMany(a => a.First.Select((word, i) => new Card { _identifier = word + (i < a.Second.Length - 1 ? " " : "") }))];
        var before = 0;
        part.problems = [.. all.Zip(pieces).SelectMany(a =>
        {
            var begin = before;
            before += a.First.Length;
            return a.Second.Select((_, i) => new Question { _answer = part.cards[begin + i]._identifier, _extraQuestion = $"{begin + i}", _questionText = "" });
        })];
        var last = -1;
        foreach (var (words, a) in pieces.Zip(asked))
        {
            last += words.Length;
            (part.problems[last]._questionText, part.problems[last]._questionAudio) = (BuiltByTaps.Last, Spoken(string.Join(' ', words), RichText.Speaker(a.Sentence)));
        }
        var answer = Text("", SentenceBook.Letters, 0, book.Line, SentenceBook.Widest, weight: 800);
        part._proanswer = answer.Get<Label>();
        return On(place, Scene(part, [.. part.objarray, book.Paper(), answer, .. part.cardObjarray]));
    }

    /// <summary>Somebody says a line about each of these pictures, before its sentence is built.</summary>
    public static Node Telling(this Node sentences, string who, params IReadOnlyList<string> lines)
    {
        var words = sentences.Get<BuiltByTaps>()!.problems;
        var first = 0;
        foreach (var line in lines)
        {
            (words[first]._questionText, words[first]._questionAudio) = (line, Spoken(line, who));
            first = Array.FindIndex(words, first, word => word._questionText == BuiltByTaps.Last) + 1;
        }
        return sentences;
    }
}

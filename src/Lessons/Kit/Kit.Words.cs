using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Whole parts from a lesson's words: one line makes one part.
public static partial class Kit
{
    static readonly ConcurrentDictionary<string, Word[]> taught = new();

    /// <summary>One of the lesson's words with lines of a part's own: <c>Taught("hill", "What a high hill!")</c>. The lesson is the one in whose file this stands.</summary>
    public static Word Taught(string word, string sentence = "", string question = "", [CallerFilePath] string file = "")
    {
        var lesson = Path.GetFileName(file).Split('.')[0];
        var words = taught.GetOrAdd(lesson, name => ((Lesson)Activator.CreateInstance(Type.GetType($"Kestova.Camps.{name}, Kestova.Camps.{name.Split('_')[0]}", throwOnError: true)!)!).Words);
        return (words.FirstOrDefault(w => w.Text == word) ?? throw new SceneException($"{lesson} teaches no \"{word}\"")) with { Sentence = sentence, Question = question };
    }

    /// <summary>The picture that the lesson's <see cref="Lesson.Words"/> give to a word.</summary>
    public static Sprite PictureOf(string word, [CallerFilePath] string file = "") => Taught(word, file: file).Picture;

    /// <summary>For parts that need no lines of the words.</summary>
    public static (string Name, Sprite Picture)[] Pictured(this IEnumerable<Word> words) => [.. words.Select(w => (w.Text, w.Picture))];

    /// <summary>The same words with sentences of a part's own, in their order. Empty ones stay as they are.</summary>
    public static Word[] Retold(this IReadOnlyList<Word> words, params IReadOnlyList<string> sentences) => words.Retold([.. sentences.Select(s => (s, ""))]);

    /// <summary>The same with questions, too.</summary>
    public static Word[] Retold(this IReadOnlyList<Word> words, params IReadOnlyList<(string Sentence, string Question)> lines) =>
        [.. words.Zip(lines, (word, line) => word with
        {
            Sentence = line.Sentence == "" ? word.Sentence : line.Sentence,
            Question = line.Question == "" ? word.Question : line.Question,
        })];

    static readonly Pose[] deeds = [Pose.TakeAPhoto, Pose.Clap, Pose.Draw, Pose.Think, Pose.Cheer];

    /// <summary>The thing stands large in its place, with its word on a sign. One friend tells about it, and another one takes a photo of it, draws it, claps …</summary>
    public static Node TellPage(Word word, int i = 0) => Group("page", 0, 0, World.Width, World.Height,
        Standing(word.Picture, 0, -110, 460),
        Sign(word.Text, 0, 255, OneSize([word.Text], 900, 100)),
        Host(),
        Friend(Lesson.Guest, 730, deeds[i % deeds.Length]));

    /// <summary>These words in another order and with other sentences, for another part: <c>words.Saying(("hill", "What a high hill!"), …)</c>.</summary>
    public static Word[] Saying(this IReadOnlyList<Word> words, params IEnumerable<(string Word, string Sentence)> lines) =>
        [.. lines.Select(l => words.First(w => w.Text == l.Word) with { Sentence = l.Sentence })];

    /// <summary>The same words with other questions: <c>words.Asking(("hill", "It's green and high."), …)</c>.</summary>
    public static Word[] Asking(this IReadOnlyList<Word> words, params IReadOnlyList<(string Word, string Question)> lines) =>
        [.. words.Select(w => w with { Question = lines.First(l => l.Word == w.Text).Question })];

    /// <summary>The size at which all texts fit the width. Where one of them is so long that all would get too small, it shrinks alone.</summary>
    public static float OneSize(IEnumerable<string> texts, float width, float atMost) =>
        Math.Clamp(texts.Min(text => atMost * width * .99f / new Label(text, atMost) { Weight = 800 }.Measure().X), 46, atMost);

    /// <summary>How many words stand in a row, how large their cards are, and their letters, so that they can be read best where that much height is free.</summary>
    internal static (int Columns, Vector2 Card, float Letters) LargestWords(IReadOnlyList<string> words, float room)
    {
        const int least = 110;
        var longest = words.Max(word => new Label(word, 1000) { Weight = 800 }.Measure().X) / 1000;
        return Enumerable.Range(1, Math.Max(1, (int)room / least)).Select(rows =>
        {
            var columns = (words.Count + rows - 1) / rows;
            var card = new Vector2(Math.Min(450, 1430f / columns - 20), Math.Min(170, room / rows - 14));
            return (columns, card, Letters: Math.Min((card.X - 50) / longest, card.Y * .56f));
        }).MaxBy(way => way.Letters);
    }

    /// <summary>Cards with single letters write them large.</summary>
    public static Node Large(Node scene, float size)
    {
        foreach (var label in scene.AllBelow<Label>())
            if (label.Node is { Name: "text", Parent.Name: "face" }) label.FontSize = size;
        return scene;
    }

    /// <summary>A word card shows before its word what that means, so that those find it who can't read yet.</summary>
    public static Node WithPicture(this Node card, Sprite? picture, float letters)
    {
        var (size, text) = (card.Height * .86f, card["face"]["text"]);
        card["face"].Add(Pic(picture, 24 + (size - card.Width) / 2, 0, size));
        text.Position += new Vector2(size / 2 + 8, 0);
        text.Get<Label>()!.FontSize = letters;
        return card;
    }

    /// <summary>Words and sentences on cards, buttons and boards get their pictures beside them: <c>AskOnPages(…).WithPictures([("diet", "🥗"), …])</c>.</summary>
    /// <param name="letters">How large they are then.</param>
    public static Node WithPictures(this Node scene, IReadOnlyList<(string Text, Sprite Picture)> all, float letters = 1)
    {
        foreach (var label in scene.AllBelow<Label>().Where(label => label.Node.Parent!.Name != "gap").ToArray())
        {
            if (all.FirstOrDefault(one => one.Text == label.Text).Picture is not { } picture) continue;
            var text = label.Node;
            (text.AnchorMin, text.AnchorMax, text.Position, text.Size) = (Vector2.Zero, Vector2.One, new(66, 0), new(-160, -12));
            label.FontSize *= letters;
            text.Parent!.Add(new Node("picture") { Anchor = new(0, .5f), Position = new(78, 0), Size = new(116, 116), With = { new Picture(picture) { Touchable = false } } });
        }
        return scene;
    }

    /// <summary>The words in another order; each comes once before one comes again.</summary>
    static IEnumerable<Word> Mixed(IReadOnlyList<Word> words, int count)
    {
        // The step must share no factor with the number of words.
        var step = new[] { 3, 2, 1 }.First(s => words.Count % s != 0 || s == 1);
        return Enumerable.Range(0, count).Select(i => words[(i * step + 1) % words.Count]);
    }

    /// <summary>Asks for each word once. Those without a question only lie among the others, so that the last one isn't left alone.</summary>
    static IEnumerable<Question> OneQuestionEach(IReadOnlyList<Word> words) => Mixed(words, words.Count).Where(w => w.Question != "").Select(w => Ask(w.Question, w.Text));
}

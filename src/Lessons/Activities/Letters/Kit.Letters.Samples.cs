/*
 * Builds two small quiz scenes from short lists, one about friends and one about words with a gap.
 * Both lay the list out as parallel arrays on a part, so that the same position in each array
 * belongs to the same question, and then put the part and its nodes into a scene. The answers to
 * pick from are made once each and sorted, so their places don't follow the order of the
 * questions. The first entry is read directly, so the list must not be empty.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>Three questions about each friend; the answers, written on cards, stay beside the picture: <c>GetToKnow(("🐼", [("What is her name?", "Lily"), …]), …)</c>.</summary>
    public static Node GetToKnow(params IReadOnlyList<(Sprite Who, (string Question, string Answer)[] Facts)> friends)
    {
        // An answer that two friends share gets one card. Six different answers make three columns
        // in two rows, and seven make four.
        string[] answers = [.. friends.SelectMany(f => f.Facts).Select(f => f.Answer).Distinct().Order()];
        var columns = (answers.Length + 1) / 2;
        var (width, height) = (Math.Min(420, 1700f / columns - 24), 130f);
        Node[] cards = [.. answers.Select(a => Panel(a, 0, 0, width, height, Color.White, RightMark(width, height), Group("face", 0, 0, width, height, Text(a, 64, 0, 0, width - 40, height, weight: 800)), WrongSign(height)))];
        Node[] places = [.. Enumerable.Range(0, 3).Select(i => Panel($"place {i + 1}", 330, 160 - i * 155, 640, 135, Color.White, Text("", 70, 0, 0, 600, 130, weight: 800)).Flat())];
        var picture = Pic(friends[0].Who, -300, 10, 420);
        // The facts lie end to end in problems, and CharacterSecondPart finds the friend as
        // question / 3. Each friend therefore needs exactly three facts, or the pictures after it
        // no longer fit: question 4 belongs to friend 1.
        var part = Script(new CharacterSecondPart
        {
            problems = [.. friends.SelectMany(f => f.Facts).Select(f => Ask(f.Question, f.Answer))],
            cards = [.. answers.Select(a => new Card { _identifier = a })], cardTransList = cards,
            characters = [.. places.Select(p => p["text"].Get<Label>()!)],
            char_Img = picture.Get<Picture>(), char_sprites = [.. friends.Select(f => f.Who)],
        });
        return On(Lesson.Here, Scene(part, Group("friend", 0, 225, 1500, 480, [picture, .. places]),
            Group("answers", 0, -200, 1800, 300, [new Grid { Columns = columns, Cell = new(width, height), Spacing = new(24, 20) }, .. cards])));
    }

    /// <summary>Pick the letter that a word lacks: <c>MissingLetter(("cat", "🐱", 'a'), …)</c>. The words are equally long.</summary>
    public static Node MissingLetter(params IReadOnlyList<(string Word, Sprite Picture, char Letter)> words)
    {
        const string line = "Which letter is missing?";
        var picture = new Picture { Touchable = false };
        var part = Script(new CardSpellSelPart { d_img = picture });
        part.problems = [.. words.Select(w => new Question { _questionText = line, _questionAudio = Spoken($"{w.Word}. {line}"), _answer = $"{w.Letter}" })];
        // Only the first occurrence becomes the gap, and case counts: "cat" with 'a' gives c, _,
        // t. A letter that isn't in the word leaves no gap.
        part.data = [.. words.Select(w => new CardSpell { q_sprite = w.Picture, txts = [.. w.Word.Select((c, i) => i == w.Word.IndexOf(w.Letter) ? "_" : $"{c}")] })];
        var tiles = SideBySide(words[0].Word.Length, 195).Select(x => Panel("letter", BoardMiddle.X + 200 + x, 235, 175, 220, Color.White, Text("", 130, 0, 0, 170, 200, weight: 800))).ToArray();
        part.letters = [.. tiles.Select(t => t["text"].Get<Label>()!)];
        part.sel_letter = Later(RightMark(175, 220));
        char[] letters = [.. words.Select(w => w.Letter).Distinct().Order()];
        part.cards = [.. letters.Select(c => new Card { _identifier = $"{c}", _rightdescription = null })];
        // Centred on the board: three letters lie at -210, 0 and 210 from its middle.
        part.cardTransList = [.. letters.Select((c, i) => WordCard($"{c}", 170, 170, BoardMiddle.X + (i - (letters.Length - 1) / 2f) * 210, -35))];
        return On(Lesson.Here, Scene(part, [Board(), Host(), Panel("card", BoardMiddle.X - 420, 235, 290, 290, Color.White, new Node("picture") { With = { picture } }.Fill(34)), .. tiles, part.sel_letter, .. part.cardTransList]));
    }
}

/*
 * Builds the scenes in which words are spelled: tapping letters under a picture, spelling before a
 * ship sinks, and spelling a word whose card then turns into its picture. Each builder makes a
 * part, fills its arrays in the order of the words, and puts it into a scene with the nodes it
 * works on. Questions, panels and pictures are matched by position, so these orders must change
 * together. Answers and letter cards are both in lower case, because letters are compared as text.
 * KeysFor sizes the letter cards of the tapping and the turning scene, and AskToSpell writes the
 * questions of the ship and the turning scene.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Words to spell by tapping and typing.
public static partial class Kit
{
    /// <summary>Tap the letter with which each word begins, or, with <paramref name="wholeWord"/>, all its letters. With <paramref name="told"/> the words are told first.</summary>
    public static Node TapTheLetter(IReadOnlyList<Word> words, bool wholeWord = false, bool told = false, string others = "")
    {
        static string Spelled(Word word) => word.Text.ToLowerInvariant();
        static string Big(Word word) => char.ToUpperInvariant(word.Text[0]) + word.Text[1..];

        // With wholeWord, told has no effect. The intro count equals the number of words because
        // each word has one tale ahead of the questions.
        InputQuizPart part = wholeWord ? Script(new SerialInputQuizPart()) : told ? Script(new IntroInputQuizPart { introContentCount = words.Count }) : Script(new InputQuizPart());
        // One card for each different letter, however many words use it. Cat, dog and fish with
        // others "ms" give c, d, f, m, s; with wholeWord all ten letters of the words are there.
        char[] letters = [.. words.SelectMany(w => wholeWord ? Spelled(w) : Spelled(w)[..1]).Concat(others).Distinct().Order()];
        var (columns, size) = KeysFor(letters.Length);
        var row = Later(Group("letters", 190, -185, 1400, 0, [new Grid { Columns = columns, Cell = new(size, size), Spacing = new(20, 20), FitHeight = true }, .. letters.Select(l => CardNode($"{l}", size, size))]));
        foreach (var letter in row.Children) letter["face"]["text"].Get<Label>()!.FontSize = size * .6f;
        part.PanelTrans = row;
        part.cardTransList = [.. row.Children];
        part.cards = [.. letters.Select(l => new Card { _identifier = $"{l}", _rightaudio = Spoken($"{char.ToUpperInvariant(l)}!") })];
        Question[] tales = [.. words.Select(w => Ask($"{Big(w)} begins with {char.ToUpperInvariant(w.Text[0])}."))];
        // A whole word is answered letter by letter, with commas between: "cat" becomes "c,a,t".
        // Otherwise the answer is the first letter alone.
        Question[] questions = [.. words.Select(w => wholeWord ? Ask($"Spell the word {Marked(w.Text)}.", string.Join(',', Spelled(w).ToCharArray())) : Ask($"{Big(w)}. Which letter comes first?", Spelled(w)[..1]))];
        part.problems = part is IntroInputQuizPart ? [.. tales, .. questions] : questions;
        // The same order as problems: when the words are told first, three words give six panels,
        // three without gaps for the tales and then three with one gap for the questions.
        Node[] panels = [.. (part is IntroInputQuizPart ? words.Select(w => WordPanel(Spelled(w), w.Picture, 0)) : []), .. words.Select(w => WordPanel(Spelled(w), w.Picture, wholeWord ? w.Text.Length : 1))];
        foreach (var panel in panels.Skip(1)) panel.Hide();
        return On(Lesson.Here, Scene(part, [.. panels, row, Host()]));
    }

    // Many letters stand in two rows, or they would be too small for a finger.
    static (int Columns, float Size) KeysFor(int letters)
    {
        // Eight letters stay in one row at 147.5 each, as 1340 / 8 - 20 is less than 180. Nine go
        // to five columns, where the limit of 150 holds.
        var columns = letters > 8 ? (letters + 1) / 2 : letters;
        return (columns, Math.Min(letters > 8 ? 150 : 180, 1340f / columns - 20));
    }

    // The picture, and the word with so many gaps at its beginning.
    static Node WordPanel(string word, Sprite picture, int gaps)
    {
        // Up to five letters stand 170 apart; from six on they move closer, to about 143 for six,
        // so that the word stays within 860. "cat" has its letters at 35, 205 and 375.
        var step = Math.Min(170, 860f / word.Length);
        float At(int i) => 205 + (i - (word.Length - 1) / 2f) * step;
        Node Letter(string name, string text, int i) => Named(name, Text(text, step * .8f, At(i), 0, step, step * 1.3f, gaps == 0 && i == 0 ? Color.Orange : Color.Ink, weight: 800));
        // The names tell the letters apart: those behind the gaps are "letter", one behind a
        // single gap is "answer", and those behind several are "answer0", "answer1" and so on. The
        // stars of "empty" lie around the first gap only.
        return Group("panel", 190, 205, 1400, 390,
        [
            Panel("back", 0, 0, 1400, 390, Color.White),
            Figure(picture, -470, 0, 330),
            .. Enumerable.Range(0, gaps).Select(i => Pill("gap", At(i), 0, step * .92f, step * 1.2f, Color.Sky.Lighter(.55f))),
            .. word.Select((letter, i) => i >= gaps ? Letter("letter", $"{letter}", i) : Later(Letter(gaps == 1 ? "answer" : $"answer{i}", $"{letter}", i))),
            gaps == 0 ? null! : Group("empty", At(0), 0, step, step, SideBySide(3, step * .4f).Select(x => Later(Pic("✨", x, step * .7f, 60)))),
        ]);
    }

    // Where the question names the word, it stands out: who can't spell it yet copies it.
    static Question AskToSpell(Word word) => Ask(word.Question.Replace(word.Text, Marked(word.Text)), word.Text.ToLowerInvariant());

    /// <summary>Spell the words before the ship is full of water. After so many wrong letters it sinks, and the child may try again.</summary>
    public static Node SaveTheShip(IReadOnlyList<Word> words, int mistakes = 6)
    {
        const float size = 165;
        var part = Script(new ShipSpellPart { wrongMaxCount = mistakes, problems = [.. words.Select(AskToSpell)] });
        // The target has the same place as the ship below, so move both together.
        part.countStartPos = Group("from", -1250, 30, 0, 0);
        part.counterTargetPos = Group("to", -600, 30, 0, 0);
        var again = TextButton("again", "Again!", 0, -160, 300, 110, Color.Green);
        // The 1 is handed to OnRetryClick; the "Once more" button of TapOnBoard passes the same
        // value, and its "Whole lesson" button passes 0.
        again.Get<Button>()!.Clicked.Add(part.OnRetryClick, 1);
        // One picture for each count of mistakes, from none to the last: six mistakes need seven.
        var ship = Later(Group("Ship", -600, 30, 460, 460,
            Group("images", 0, 170, 620, 600, [new Mask(), .. Enumerable.Range(0, mistakes + 1).Select(hits =>
            {
                // It lies lower and lower, and more and more water comes in.
                var mouse = Friend("mouse", -83, hits < 3 ? Pose.Wave : Pose.Head, .55f, -138).Feels(hits < 3 ? Feeling.Happy : Feeling.Scared);
                // The -170 takes back the group's own 170, so the unhurt ship lies at the middle.
                // Each hit lowers it by 12, and the splashes are raised by the same amount to stay
                // at the water; after four of them a new row begins 60 higher.
                var look = Group($"hits {hits}", 0, -170 - hits * 12, 460, 460,
                [
                    Pic("⛵", 0, 0, 430),
                    mouse,
                    .. Enumerable.Range(0, hits).Select(i => Pic("💦", (i % 4 - 1.5f) * 95, -60 + hits * 12 + i / 4 * 60, 100)),
                ]);
                look.Angle = hits * 3;
                return hits == 0 ? look : Later(look);
            })]),
            Pic("scenery/swell", 0, -129, 560),
            Later(Group("buttons", 0, 0, 460, 460, again))));
        // Each row starts with a single place holding the given node, whatever the length of the
        // words.
        Node Row(string name, float y, Node first) => Later(Group(name, 270, y, 1250, size, new Row { Spacing = new(16, 0) }, Group("place", 0, 0, size, size, first)));
        var letter = Panel("letter", 0, 0, size, size, Color.White, new Button(), new ShipSpellPart_Btn(), Text("", 110, 0, 0, size, size, weight: 800), WrongSign(size * .6f));
        var gap = Group("gap", 0, 0, size, size, new Shape { Color = Color.White.Fade(.6f), Radius = 44, Touchable = false }, Text("", 110, 0, 0, size, size, weight: 800),
            Later(Group("mark", 0, 0, size, size, new Shape { Color = Color.Clear, Radius = 44, Border = 10, BorderColor = Color.Yellow, Touchable = false })));
        return On(Place.Sea, Scene(part, part.countStartPos, part.counterTargetPos, ship,
            Group("Main", 270, 280, 360, 360, words.Select(w => Later(Pic(w.Picture, 0, 0, 340)))),
            Row("AnsButtons", 0, gap), Row("ProButtons", -215, letter)));
    }

    /// <summary>Spell each word with letter cards; then touch its card, and see what it is.</summary>
    public static Node SpellAndTurn(IReadOnlyList<Word> words) => SpellAndTurn(Script(new CharacterPart()), [.. words.Select(w => (w, new[] { $"You wrote {Marked(w.Text)}!", "Touch the card." }))]);

    /// <summary>The same with lines of one's own after each word.</summary>
    public static Node SpellAndTurn(CharacterPart part, params IReadOnlyList<(Word Word, string[] Lines)> spelled)
    {
        Word[] words = [.. spelled.Select(s => s.Word)];
        // Lower case as in the answers of AskToSpell, since CharacterPart compares a card with the
        // expected letter exactly. A double letter needs one card, tapped twice.
        char[] letters = [.. words.SelectMany(w => w.Text.ToLowerInvariant()).Distinct().Order()];
        var (columns, size) = KeysFor(letters.Length);
        // The picture must stay the second child, because it is fetched as card[1] below. The word
        // starts empty, as CharacterPart adds each right letter to it.
        var card = Panel("card", BoardMiddle.X, 222, 900, 280, Color.White, Named("word", Text("", 170, 0, 0, 860, 270, weight: 800)), Later(Pic(words[0].Picture, 0, 0, 256)));
        part.problems = [.. words.Select(AskToSpell)];
        (part.cardText, part.cardImage) = (card["word"].Get<Label>(), card[1].Get<Picture>());
        part.cardList = [.. words.Select(w => new Card { _identifier = w.Text, _sprite = w.Picture, _description = w.Sentence, _rightaudio = Spoken(w.Sentence) })];
        // CharacterPart tells these lines one after another, each with the clip at its own
        // position, and only then lets the word's card be touched.
        part.cardQuestions = [.. spelled.Select(s => new MQuestion { _questionText = s.Lines, _questionAudio = Spoken(s.Lines) })];
        part.letterList = [.. letters.Select(l => new Card { _identifier = $"{l}" })];
        // In the order of letterList, because StartQuiz pairs the two by position and writes the
        // identifier on the first child. The wrong sign is required by Lacks.
        part.letterTransList = [.. letters.Select(l => Panel($"{l}", 0, 0, size, size, Color.White, Text($"{l}", size * .62f, 0, 0, size, size, weight: 800), WrongSign(size * .6f)))];
        // It may be connected from the beginning: OnClickCard ignores touches while letters are
        // still being tapped, and after the card has turned.
        card.Need<Button>().Clicked.Add(part.OnClickCard);
        return On(Lesson.Here, Scene(part, Board(cards: 5), Host(), card, Group("letters", BoardMiddle.X, -100, 1380, 0, [new Grid { Columns = columns, Cell = new(size, size), Spacing = new(20, 20), FitHeight = true }, .. part.letterTransList])));
    }
}

using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Finding, guessing and asking around.
public static partial class Kit
{
    /// <summary>Several of each thing lie about in a landscape. A word's question asks for all of one kind: "Find all the shells."</summary>
    /// <param name="onTheGround">They lie in the grass, in the sand or in the snow, without a table.</param>
    public static Node FindAll(IReadOnlyList<Word> words, Place place, int each = 3, bool onTheGround = false)
    {
        var count = words.Count * each;
        var columns = (count + 1) / 2;
        var size = Math.Min(onTheGround ? 185 : 230, 1700f / columns - 20);
        // Neighbours are of different kinds.
        Word[] lying = [.. Enumerable.Range(0, count).Select(i => words[(i + i / words.Count) % words.Count])];
        // Some lie on a long table and the others on the ground before it, just below its board; in the water they swim.
        var table = Ground + size + 100;
        var swims = place.IsUnderwater || place == Place.Space;
        float Height(int i) => swims ? (i < columns ? 190 : -130) + (i % 2 == 0 ? 45 : -45)
            : onTheGround ? i < columns ? -65 : -250
            : (i < columns ? table : Ground + 10) + size / 2;
        // Without a table they lie between each other.
        float Aside(int i) => !onTheGround ? 0 : i < columns ? .2f : -.2f;
        Node[] things = [.. lying.Select((word, i) => Group(word.Text, (i % columns - (columns - 1) / 2f + Aside(i)) * 1740 / columns, Height(i), size, size,
            new Shape { Color = Color.Clear }, RightMark(size, size), Pic(word.Picture, 0, 0, size), WrongSign(size * .6f)))];
        var part = Script(new MultiSelectPart { itemlist = things, items = [.. lying.Select(CardOf)], problems = [.. Mixed(words, words.Count).Select(w => Ask(w.Question, w.Text))] });
        return On(place, Scene(part, [new Backdrop(place) { IsCalm = true }, .. swims || onTheGround ? [] : LongTable(-940, 940, table + 2), .. things]));
    }

    /// <summary>They answer themselves: <c>("bird", "🐦", "Yes, I can fly!", "No, I can't swim.")</c>. An answer may name several, "bird,bee", of whom any will do.</summary>
    public static Node AskThem(Place place, IReadOnlyList<(string Name, Sprite Picture, string Right, string Wrong)> animals, params IReadOnlyList<(string Line, string Answer)> questions)
    {
        Node[] nodes = [.. animals.Select((a, i) => Thing(a.Name, a.Picture, i, animals.Count))];
        return On(place, Scene(Script(new OneTapPart
        {
            itemObjs = nodes,
            items = [.. animals.Select(a => new TapItem { _identifier = a.Name, sprites = [a.Picture], right_answer = a.Right, right_clip = Spoken(a.Right, a.Name), wrong_answer = a.Wrong, wrong_clip = Spoken(a.Wrong, a.Name) })],
            problems = [.. questions.Select(q => Ask(q.Line, q.Answer))],
        }), nodes));
    }

    /// <summary>Who am I? Each riddle has several lines; the answer's shadow turns into its picture, and the word's sentence is said.</summary>
    public static Node Riddles(params IReadOnlyList<(Word Answer, string[] Lines)> riddles)
    {
        var part = Script(new SelectQuizPart
        {
            bigProblems = [.. riddles.Select((r, i) => new BigQuestion
            {
                _questionText = r.Lines,
                _questionAudio = Spoken(r.Lines),
                _answer = $"{i}",
                _replayText = [.. riddles.Select(o => Reply(r.Answer, o.Answer))],
                _replayAudio = Spoken(riddles.Select(o => Reply(r.Answer, o.Answer))),
            })],
        });
        var width = Math.Min(330, 1700f / riddles.Count - 36);
        return On(Lesson.Here, Scene(part, Host(Pose.Think),
            Named("QuizPanel", Panel("", 130, 205, 560, 500, Color.White, riddles.Select(r => Later(Group(r.Answer.Text, 0, 0, 560, 500,
                ShadowOf(r.Answer.Picture, 400), Later("right", Group("", 0, 0, 400, 400, new PopUp(), Pic(r.Answer.Picture, 0, 0, 400)))))))),
            Group("ButtonPanel", 130, -210, 1500, 240, [new Row { Spacing = new(36, 0) }, .. riddles.Select((r, i) =>
                Panel($"{i}", 0, 0, Math.Min(width, 300), 240, Color.White, RightMark(Math.Min(width, 300), 240), Pic(r.Answer.Picture, 0, 0, 200), WrongSign(140)).Calls(part.OnButtonClick))])));

        static string Reply(Word right, Word tapped) => right == tapped ? right.Sentence : $"No, it isn't the {tapped.Text}.";
    }
}

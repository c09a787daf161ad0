using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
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
}

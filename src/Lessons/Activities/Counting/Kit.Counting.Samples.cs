using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    static readonly string[] numerals = ["no", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"];

    // A number to touch. Its first child is the number.
    static Node NumberCard(int number, float size) => Group($"{number}", 0, 0, size, size,
        new Shape { Radius = size * .3f, Shadow = 10 }, Text($"{number}", size * .6f, 0, 0, size, size, weight: 800), RightMark(size, size), WrongSign(size * .6f));

    static Node[] NumberCards(int most)
    {
        var size = Math.Min(170, 1500f / most - 20);
        return [.. Enumerable.Range(1, most).Select(i => NumberCard(i, size))];
    }

    static Node NumberRow(IEnumerable<Node> numbers) => Group("numbers", 0, -215, 1800, 170, [new Row { Spacing = new(20, 0) }, .. numbers]);

    // Up to ten of a kind, close together.
    static Node[] Flock(Sprite thing, int count, float width, float height)
    {
        int Rows(int columns) => (count + columns - 1) / columns;
        // As large as the room lets them be.
        var columns = Enumerable.Range(1, count).MaxBy(c => Math.Min(width / c, height / Rows(c)));
        var rows = Rows(columns);
        var size = Math.Min(Math.Min(width / columns, height / rows), 440) * .94f;
        return [.. InRows(count, columns, size * 1.04f, size * 1.04f).Select(at => Group(thing.Name, at.X, at.Y, size, size, RightMark(size, size), Pic(thing, 0, 0, size * .9f)))];
    }

    /// <summary>Groups of things are shown one after the other: <c>("🦆", 3, "ducks")</c>. Then the child looks how many there are and touches the number.</summary>
    /// <param name="aloud">Each group is counted aloud first, one by one.</param>
    public static Node HowMany(bool aloud, params (Sprite Thing, int Count, string Name)[] groups)
    {
        var most = Math.Max(5, groups.Max(g => g.Count));
        var numbers = NumberCards(most);
        string[] questions = [.. groups.Select(g => $"How many {g.Name} are there?")];
        if (aloud) return CountAloud(numbers, questions, groups);
        var part = Script(new IntroNextNumberPart
        {
            introSectionCount = groups.Length,
            answerList = [.. groups.Select(g => $"{g.Count}")],
            itemTransList = numbers,
            numberList = [.. Enumerable.Range(1, most).Select(i => new Card
            {
                _identifier = $"{i}",
                _rightdescription = $"Yes, {numerals[i]}! Well done!",
                _rightaudio = Spoken($"Yes, {numerals[i]}! Well done!"),
                _wrongdescription = $"{Capital(numerals[i])}? Let's count again.",
                _wrongaudio = Spoken($"{Capital(numerals[i])}? Let's count again."),
            })],
        });
        Tell(part, [.. groups.Select(g => $"Look at the {g.Name}!"), .. questions]);
        var width = 1780f / groups.Length;
        return On(Lesson.Here, Scene(part,
        [
            .. groups.Select((g, i) => Group("page", 0, 0, World.Width, World.Height, [Host(), Panel("card", 195, 90, 1240, 620, Color.White.Fade(.75f), Flock(g.Thing, g.Count, 1180, 560))])),
            Later(Group("panel", 0, 0, World.Width, World.Height,
            [
                .. groups.Select((g, i) => Panel(g.Name, (i - (groups.Length - 1) / 2f) * width, 180, width - 40, 500, Color.White.Fade(.75f), Flock(g.Thing, g.Count, width - 90, 440))),
                NumberRow(numbers),
            ])),
        ]));
    }

    static Node CountAloud(Node[] numbers, string[] questions, (Sprite Thing, int Count, string Name)[] groups)
    {
        var part = Script(new IntroCountNumSecondType { questionNum = groups.Length, numTrans = numbers });
        // Each group comes once to be counted, and once to be asked for.
        var shown = groups.Concat(groups).Select((g, i) => Later(Panel(g.Name, 0, 190, 1500, 500, Color.White.Fade(.8f), Flock(g.Thing, g.Count, 1400, 440)))).ToArray();
        shown[0].Show();
        part.data = [.. groups.Select((g, i) =>
        {
            string[] lines = [.. Enumerable.Range(1, g.Count).Select(n => n < g.Count ? Capital(numerals[n]) + "." : $"{Capital(numerals[n])} {g.Name}!")];
            return new IntroCountNumSecondTypeData { num = lines, aClip = Spoken(lines), t_obj = [.. shown[i].Children] };
        })];
        part.problems = [.. questions.Zip(groups).Select(q => Ask(q.First, $"{q.Second.Count + 50}"))];
        return On(Lesson.Here, Scene(part, [.. shown, NumberRow(numbers)]));
    }

    /// <summary>
    /// Numbers from 1 on. Those of the first lines light up while somebody counts; those of the others the child finds:
    /// <c>CountAlong(10, 1, ("🐇", "Hop, hop! Two, four, six.", "2,4,6"), ("🐸", "Touch two and four.", "2,4"))</c>.
    /// </summary>
    /// <param name="shown">How many lines are only shown.</param>
    public static Node CountAlong(int most, int shown, params (Sprite Picture, string Line, string Numbers)[] lines)
    {
        var part = Script(new IntroCountNumPart { introNum = shown, numTrans = NumberCards(most), problems = [.. lines.Select(l => Ask(l.Line, l.Numbers))] });
        // The number of sections is that of the lines.
        Tell(part, [.. lines.Select(l => l.Line)]);
        return On(Lesson.Here, Scene(part, [.. lines.Select((l, i) => Group("page", 0, 0, World.Width, World.Height, Big(l.Picture, 0, 170, 460))), NumberRow(part.numTrans)]));
    }
}

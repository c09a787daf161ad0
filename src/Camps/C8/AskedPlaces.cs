namespace Kestova.Camps;

/// <summary>The things of an asked grid, where they belong: each plays while it's told and when it's found, seen from close by, and then it has its name on it.</summary>
static class AskedPlaces
{
    /// <summary><see cref="Playing(string, float, float, float, float, Node, IEnumerable{IPiece?})"/> makes the things. They are given in the order in which they are told.
    /// What is told again has none the second time, and what isn't told comes last.</summary>
    public static Node Of(AskedGrid part,
        Place place, string opening,
        IReadOnlyList<IPiece?> scenery, IReadOnlyList<(string Line, Node? Thing)> told,
        params IReadOnlyList<(string Line, string Answer, string Hint)> questions)
    {
        part.TellsAndAsks(opening, told.Select(t => t.Line).Where(line => line != ""), questions);
        Node[] things = [.. told.Select(t => t.Thing).OfType<Node>()];
        var numbers = part.index.Skip(1).Concat(Enumerable.Range(0, things.Length)).Distinct();
        return On(place, Scene(part,
        [
            .. scenery,
            Group("Grid", 0, 0, 0, 0, things.Zip(numbers).OrderBy(t => t.Second).Select(t => Labelled(t.First.Nearer(1.6f).Calls(part.OnButtonClick)))),
            Later(Named("Button", Pic("📣", -800, 250, 150, RightMark(150, 150)).Calls(part.OnRepeat))),
        ]));
    }

    static Node Labelled(Node thing)
    {
        const float letters = 38;
        var width = new Label(thing.Name, letters) { Weight = 800 }.Measure().X;
        return thing.With(
            Group("image", 0, 0, 0, 0),
            Later(Group("text", 0, 20 - thing.Height / 2, 0, 0, Pill("sign", 0, 0, width + 28, 50, Color.White, Text(thing.Name, letters, 0, 0, width + 20, weight: 800)))));
    }
}

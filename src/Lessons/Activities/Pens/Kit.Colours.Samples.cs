using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>
    /// Dip the brush into a colour and paint the thing: <c>PaintThem([("apple", "🍎", "red"), …])</c>. Pages of a story may come first.
    /// </summary>
    public static Node PaintThem(IReadOnlyList<(string Name, Sprite Picture, string Colour)> things, params IReadOnlyList<(string Line, Node Page)> story)
    {
        string[] paints = [.. new[] { "red", "orange", "yellow", "green", "blue", "purple" }.Union(things.Select(t => t.Colour))];
        var part = story.Count == 0 ? Script(new BrushPart()) : Script(new IntroBrushPart { introSectionCount = story.Count });
        part.answerList = [.. things.Select(t => $"{t.Colour},{t.Name}")];
        Tell(part, [.. story.Count == 0 ? ["Take the brush. Let's paint!"] : story.Select(s => s.Line), .. things.Select(t => $"Paint the {t.Name} {t.Colour}.")]);
        part.brushTrans = Brush(paints);
        var table = new Node("table")
        {
            With =
            {
                Host(),
                PaleThings([.. things.Select(t => (t.Name, t.Picture))]).Select(thing => thing.Calls(part.ClickItem)),
                Pots(paints).Select(pot => pot.Calls(part.ClickColor)),
                part.brushTrans,
            },
        }.Fill();
        if (story.Count > 0) table.Hide();
        return On(Lesson.Here, Scene(part, [.. story.Select(s => s.Page), table]));
    }
}
